/*
 * Update adds the unpaused seconds to one clock, and each voice derives its position and end from
 * how far that clock has moved since Play made it.
 */
namespace Quenmara.Engine;

/// <summary>An output that nobody hears: nothing is rendered, yet everything lasts as long as it would.</summary>
public sealed class SilentOutput : ISoundOutput
{
    double time;
    bool paused;

    public IVoice Play(Sound sound, bool loop, float volume) => new Voice(this, sound, loop);

    public void Update(float seconds)
    {
        if (!paused) time += seconds;
    }

    public void Pause(bool paused) => this.paused = paused;

    public void Dispose() { }

    sealed class Voice(SilentOutput output, Sound sound, bool loop) : IVoice
    {
        readonly double start = output.time;
        bool stopped;

        public bool IsWaiting => false;
        /// <summary>
        /// A loop ends only through Stop.
        /// </summary>
        public bool HasEnded => stopped || !loop && Elapsed >= sound.Length;
        /// <summary>
        /// With a length of 4 seconds, 10 after the start, a loop is at 2 and a single sound stays
        /// at 4.
        /// </summary>
        public float Position => loop ? Elapsed % sound.Length : Math.Min(Elapsed, sound.Length);

        float Elapsed => (float)(output.time - start);

        public void SetVolume(float volume) { }

        public void Stop() => stopped = true;
    }
}

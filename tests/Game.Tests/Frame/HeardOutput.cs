/*
 * Wraps SilentOutput, which runs the voices, and records names and voices in order of play for the
 * audio tests to read.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

/// <summary>Silence that remembers what would have been heard.</summary>
public sealed class HeardOutput : ISoundOutput
{
    readonly SilentOutput silence = new();
    readonly List<string> heard = [];

    public readonly List<IVoice> voices = [];
    /// <summary>
    /// Sum of the seconds given to Update; a pause does not stop it.
    /// </summary>
    public double time;
    public bool isRendering;

    public IEnumerable<string> Heard => heard;

    public IVoice Play(Sound sound, bool loop, float volume)
    {
        heard.Add(sound.Name);
        voices.Add(new Voice(this, silence.Play(sound, loop, volume)));
        return voices[^1];
    }

    public void Update(float seconds)
    {
        time += seconds;
        silence.Update(seconds);
    }

    public void Pause(bool paused) => silence.Pause(paused);

    public void Dispose() { }

    sealed class Voice(HeardOutput output, IVoice silent) : IVoice
    {
        /// <summary>
        /// Answered from the shared flag, so switching isRendering holds or releases all voices of
        /// this output at once.
        /// </summary>
        public bool IsWaiting => output.isRendering;
        public bool HasEnded => silent.HasEnded;
        public float Position => silent.Position;
        public void SetVolume(float volume) => silent.SetVolume(volume);
        public void Stop() => silent.Stop();
    }
}

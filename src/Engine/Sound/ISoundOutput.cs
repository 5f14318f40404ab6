namespace Quenmara.Engine;

/// <summary>Where sounds are heard, or at least pass.</summary>
public interface ISoundOutput : IDisposable
{
    IVoice Play(Sound sound, bool loop, float volume);

    /// <summary>Called once a frame with the seconds since the last one.</summary>
    void Update(float seconds);

    /// <summary>Holds everything that plays where it is, or lets it go on.</summary>
    void Pause(bool paused);
}

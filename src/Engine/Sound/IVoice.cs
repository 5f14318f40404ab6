namespace Quenmara.Engine;

/// <summary>One sound on its way through an output.</summary>
public interface IVoice
{
    /// <summary>The sound is still being rendered and will begin by itself.</summary>
    bool IsWaiting { get; }

    bool HasEnded { get; }

    /// <summary>The seconds that have been played; the whole length at the end, and in a loop those since its last start.</summary>
    float Position { get; }

    void SetVolume(float volume);

    void Stop();
}

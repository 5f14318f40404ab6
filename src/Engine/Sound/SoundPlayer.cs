namespace Quenmara.Engine;

/// <summary>Plays one clip, and others once over it.</summary>
public sealed class SoundPlayer(ISoundOutput output)
{
    readonly List<IVoice> once = [];
    IVoice? voice;
    float volume = 1;

    public Sound? clip;
    public bool loop;

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            voice?.SetVolume(value);
            foreach (var other in once) other.SetVolume(value);
        }
    }

    /// <summary>The seconds of the clip that have been played.</summary>
    public float Position => voice?.Position ?? 0;

    /// <summary>The clip was started, but is still being rendered.</summary>
    public bool IsWaiting => voice is { IsWaiting: true };

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        voice?.Stop();
        voice = clip == null ? null : output.Play(clip, loop, volume);
    }

    /// <summary>Plays a sound over whatever else plays here.</summary>
    public void PlayOnce(Sound sound)
    {
        once.RemoveAll(static voice => voice.HasEnded);
        once.Add(output.Play(sound, loop: false, volume));
    }

    /// <summary>Cuts the clip and everything that plays over it.</summary>
    public void Stop()
    {
        voice?.Stop();
        voice = null;
        foreach (var other in once) other.Stop();
        once.Clear();
    }
}

namespace Quenmara.Engine;

/// <summary>The sound of a host: all clips, a player for music and one for effects. It outlives a game that starts again.</summary>
public sealed class SoundDesk : IDisposable
{
    public readonly SoundBook sounds;
    public readonly SoundPlayer music, effects;

    readonly ISoundOutput output;

    public SoundDesk(string folder, ISoundOutput output)
    {
        this.output = output;
        sounds = new(folder);
        music = new(output);
        effects = new(output);
    }

    /// <summary>Plays on the system's sound device, or goes on in silence where there is none.</summary>
    public static SoundDesk Open(string folder)
    {
        if (SdlSoundOutput.Open() is not { } device) return new(folder, new SilentOutput());
        var desk = new SoundDesk(folder, device);
        desk.sounds.PrepareEffects();
        return desk;
    }

    /// <summary>Called once a frame with the seconds since the last one.</summary>
    public void Update(float seconds) => output.Update(seconds);

    /// <summary>Holds all sound while the game is paused.</summary>
    public void Pause(bool paused) => output.Pause(paused);

    public void Dispose() => output.Dispose();
}

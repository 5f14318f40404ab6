using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>The whole game without display and sound, on a clock and a chance that repeat.</summary>
public sealed class Rehearsal : IDisposable
{
    public readonly PictureBook pictures = new(Path.Combine(AppContext.BaseDirectory, "art.pack"));
    public readonly HeadlessHost host;
    public readonly StageTime time;
    public readonly GameRun run;
    readonly SoundDesk sounds = new(Path.Combine(AppContext.BaseDirectory, "sounds"), new SilentOutput());

    public Rehearsal(string language = "en", int width = 1920, int height = 1080, GameSettings? settings = null)
    {
        host = new(pictures, width, height) { Language = language };
        time = new(host.stage.time);
        run = new(host, settings ?? new GameSettings(), sounds, time, new Random(1));
    }

    public GameManager game => run.gameManager!;

    public void Dispose()
    {
        host.Dispose();
        sounds.Dispose();
        pictures.Dispose();
    }
}

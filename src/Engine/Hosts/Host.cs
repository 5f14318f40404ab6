using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Runs a game on a stage. What a frame is, and in which order it does its work, is the same wherever it shows.</summary>
public abstract class Host : IDevice, IDisposable
{
    public const float FrameSeconds = 1 / 60f;

    public readonly Stage stage;
    Renderer? renderer; // made with the first frame: Skia waits for the fonts then, and a window needn't

    /// <summary>The game's main loop, run once a frame.</summary>
    public Action MainLoop { get; set; } = () => { };

    /// <summary>Runs after a frame was drawn.</summary>
    public Action AfterRender { get; set; } = () => { };

    /// <summary>The window has got the focus, or lost it; the game runs on.</summary>
    public Action<bool> FocusChanged { get; set; } = _ => { };

    /// <summary>The window was minimised, or is back; there are no frames between.</summary>
    public Action<bool> PauseChanged { get; set; } = _ => { };

    /// <summary>The last call before the host ends.</summary>
    public Action Quitting { get; set; } = () => { };

    public Action LowMemory { get; set; } = () => { };

    protected Host(PictureBook pictures) => stage = new(pictures);

    public abstract (int Width, int Height) ScreenSize { get; }
    public abstract float Density { get; }
    public abstract int SystemMemoryMB { get; }
    public abstract string SystemLanguage { get; }
    public int MaxRenderHeight { get; set; } = int.MaxValue;

    public void OpenAddress(string address)
    {
        // Some addresses come from a server; it can't make a computer open anything but a page or a letter.
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto") Open(uri.AbsoluteUri);
    }

    protected abstract void Open(string address);

    public abstract void Quit();

    /// <summary>Whether anybody sees this frame.</summary>
    protected virtual bool IsSeen => true;

    /// <summary>One whole frame, drawn only if something has changed.</summary>
    public void Frame(float seconds = FrameSeconds)
    {
        stage.Advance(seconds, MainLoop);
        if (stage.NeedsDrawing && IsSeen) Draw();
        AfterRender();
    }

    /// <summary>Frames until so much time has passed on the stage, however fast they are.</summary>
    public void Run(double seconds)
    {
        for (double until = stage.time.Now + seconds - FrameSeconds / 2; stage.time.Now < until;) Frame();
    }

    /// <summary>Draws the stage to where it shows.</summary>
    public abstract void Draw();

    protected void Draw(SKPixmap target) => (renderer ??= new(stage.pictures)).Draw(stage, target, MaxRenderHeight);

    public virtual void Dispose()
    {
        stage.Dispose();
        renderer?.Dispose();
    }
}

using System.Numerics;
using System.Runtime.InteropServices;

namespace Quenmara.Engine;

/// <summary>Runs a game in a window of the desktop.</summary>
public sealed class DesktopHost : Host
{
    /// <summary>Ctrl+C, the end of the person's session, a terminal that closes: there is still time to save.</summary>
    static readonly PosixSignal[] EndSignals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    readonly SdlWindow window;
    readonly SdlInput input;
    readonly FramePace pace;
    readonly PosixSignalRegistration[] signals;
    bool focused;
    bool hasQuit, hasEnded;

    /// <summary>Opens the window, as large as asked for or as suits the monitor.</summary>
    /// <param name="time">Goes on while the computer sleeps, so that a game can tell what it has missed.</param>
    /// <exception cref="HostException">There is no display.</exception>
    public DesktopHost(PictureBook pictures, TimeProvider time, string title, Vector2? size = null) : base(pictures)
    {
        window = new(title, size);
        window.OnSessionEnd(End);
        input = new(window, stage);
        pace = new(time);
        signals = [.. EndSignals.Select(signal => PosixSignalRegistration.Create(signal, OnSignal))];
        stage.keyboard.Paste = SdlSystem.GetClipboard;
        stage.keyboard.Copy = SdlSystem.SetClipboard;
    }

    static void OnSignal(PosixSignalContext signal)
    {
        signal.Cancel = true;
        SdlSystem.AskToQuit();
    }

    public override (int Width, int Height) ScreenSize => window.PixelSize;
    public override float Density => window.Density;
    public override int SystemMemoryMB => SdlSystem.MemoryMB;
    public override string SystemLanguage => SdlSystem.Language;

    public Picture Icon { set => window.SetIcon(value); }

    protected override void Open(string address) => SdlSystem.Open(address);

    public override void Quit() => hasQuit = true;

    /// <summary>Frame after frame, until the game quits or the window is closed.</summary>
    public void Run()
    {
        while (!hasQuit) Turn();
        End();
    }

    /// <summary>Says goodbye once, whichever comes first: the end of the person's session or that of the loop.</summary>
    void End()
    {
        hasQuit = true;
        if (hasEnded) return;
        hasEnded = true;
        Quitting();
    }

    /// <summary>Shows the stage while something is under way, or until the window is closed.</summary>
    public void RunDuring(Task task)
    {
        while (!hasQuit && !task.IsCompleted) Turn();
    }

    void Turn()
    {
        TakeEvents();
        if (hasQuit) return;
        if (window.IsMinimised)
        {
            Pause();
            return;
        }
        Frame(pace.Begin());
        input.FollowFocus();
        window.Show(stage.pointer.Cursor);
        SdlSystem.Sleep(pace.Rest(window.RefreshRate));
    }

    void TakeEvents()
    {
        input.Take();
        hasQuit |= input.WantsToQuit;
        if (input.MemoryIsLow) LowMemory();
        if (focused == window.HasFocus) return;
        focused = !focused;
        FocusChanged(focused);
    }

    void Pause()
    {
        stage.pointer.LetGo(); // the release may go to another window
        PauseChanged(true);
        while (window.IsMinimised && !hasQuit)
        {
            SdlSystem.WaitForEvent();
            TakeEvents();
        }
        if (!hasQuit) PauseChanged(false);
    }

    public override void Draw()
    {
        Draw(window.TakePixels());
        window.ShowPixels();
    }

    public override void Dispose()
    {
        foreach (var signal in signals) signal.Dispose();
        base.Dispose();
        window.Dispose();
    }
}

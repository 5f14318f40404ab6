using System.Diagnostics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Measures what the frames of a host cost. Every frame is drawn, also where nothing has changed.</summary>
sealed class Meter
{
    readonly DateTime started;
    readonly double[] costs;
    readonly Host host;
    readonly Action mainLoop;
    readonly Action afterRender;
    double firstPicture;
    long begun;
    long allocated;
    int frame = -1;

    /// <summary>Hangs itself around the main loop that the host already has, and lets the host quit after so many frames.</summary>
    public Meter(Host host, int frames, DateTime started)
    {
        this.started = started;
        costs = new double[frames];
        (this.host, mainLoop, afterRender) = (host, host.MainLoop, host.AfterRender);
        host.MainLoop = BeginFrame;
        host.AfterRender = EndFrame;
    }

    void BeginFrame()
    {
        begun = Stopwatch.GetTimestamp();
        host.stage.Redraw();
        mainLoop();
    }

    void EndFrame()
    {
        afterRender();
        if (frame == costs.Length) return;
        if (frame < 0)
        {
            firstPicture = (TimeProvider.System.GetLocalNow().DateTime - started).TotalSeconds;
            allocated = GC.GetTotalAllocatedBytes();
        }
        else costs[frame] = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        if (++frame < costs.Length) return;
        allocated = GC.GetTotalAllocatedBytes() - allocated;
        host.Quit();
    }

    public string Report()
    {
        Array.Sort(costs);
        using var process = Process.GetCurrentProcess();
        return FormattableString.Invariant(
            $"{costs[costs.Length / 2],7:0.00} ms {costs[costs.Length * 95 / 100],7:0.00} ms {allocated / costs.Length,10:N0} B {firstPicture,13:0.00} s {process.PeakWorkingSet64 >> 20,8} MB");
    }
}

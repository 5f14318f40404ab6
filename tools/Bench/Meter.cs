using System.Diagnostics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Measures what the frames of a host cost. Every frame is drawn, also where nothing has changed.</summary>
sealed class Meter
{
    readonly Host host;
    readonly Action mainLoop;
    readonly Action afterRender;
    readonly Costs costs;
    readonly int frames;
    readonly long allocatedBefore = GC.GetTotalAllocatedBytes();
    long allocated;
    long begun;

    /// <summary>Puts itself around the main loop that the host has by now, and lets the host quit after so many frames.</summary>
    public Meter(Host host, int frames)
    {
        (this.host, this.frames, costs) = (host, frames, new(frames)); // room for all, so that measuring allocates nothing
        (mainLoop, afterRender) = (host.MainLoop, host.AfterRender);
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
        if (costs.Count == frames) return;
        costs.Add(begun);
        if (costs.Count < frames) return;
        allocated = GC.GetTotalAllocatedBytes() - allocatedBefore;
        host.Quit();
    }

    public string Report() => FormattableString.Invariant($"{costs} {allocated / frames,10:N0} B");
}

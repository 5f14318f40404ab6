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
    readonly TimeSpan computedBefore = Environment.CpuUsage.TotalTime;
    long allocated;
    TimeSpan computed;
    long begun;

    /// <summary>Puts itself around the main loop that the host has by now, for so many frames.</summary>
    public Meter(Host host, int frames)
    {
        (this.host, this.frames, costs) = (host, frames, new(frames)); // room for all, so that measuring allocates nothing
        (mainLoop, afterRender) = (host.MainLoop, host.AfterRender);
        host.MainLoop = BeginFrame;
        host.AfterRender = EndFrame;
    }

    /// <summary>The last frame was measured, and the host runs on as before.</summary>
    public Action Ended { get; init; } = () => { };

    public bool IsFull => costs.Count == frames;

    void BeginFrame()
    {
        begun = Stopwatch.GetTimestamp();
        host.stage.Redraw();
        mainLoop();
    }

    void EndFrame()
    {
        afterRender();
        costs.Add(begun);
        if (!IsFull) return;
        allocated = GC.GetTotalAllocatedBytes() - allocatedBefore;
        computed = Environment.CpuUsage.TotalTime - computedBefore;
        (host.MainLoop, host.AfterRender) = (mainLoop, afterRender);
        Ended();
    }

    public const string Columns = "    median       95 %      worst   all cores   allocated";

    /// <summary>The time on all cores together hardly depends on what else the computer does.</summary>
    public string Report() => $"{costs} {computed.TotalMilliseconds / frames,8:0.00} ms {allocated / frames,9:N0} B";
}

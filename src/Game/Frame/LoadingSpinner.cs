namespace Quenmara;

/// <summary>Covers the screen while it loads; a load that is done in a moment shows no ring.</summary>
public sealed class LoadingSpinner : Node, IStep
{
    const float MomentSeconds = 0.3f, FadeSeconds = 0.15f;

    readonly Spinner ring = new() { Place = new(900, 480, 120, 120), Alpha = 0 };
    float shownSeconds;
    int lastFrame;

    public LoadingSpinner()
    {
        Size = Stage.Size;
        Solid = true;
        Children = [ring];
    }

    public void Step(FrameTime time)
    {
        if (time.Frame != lastFrame + 1) shownSeconds = 0; // it was away
        lastFrame = time.Frame;
        ring.Alpha = Math.Clamp((shownSeconds - MomentSeconds) / FadeSeconds, 0, 1);
        shownSeconds += time.Delta;
    }
}

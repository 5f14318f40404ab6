namespace Quenmara.Engine;

/// <summary>The time of the frames, in seconds. It stands still while the game is paused.</summary>
public sealed class FrameTime
{
    /// <summary>Game time since the stage was made.</summary>
    public double Now { get; private set; }

    /// <summary>What this frame adds to the game time; after a hitch no more than a tenth of a second, so that nothing jumps.</summary>
    public float Delta { get; private set; }

    /// <summary>What has really passed since the last frame.</summary>
    public float RealDelta { get; private set; }

    /// <summary>The number of this frame.</summary>
    public int Frame { get; private set; }

    const float LongestStep = 0.1f;

    public void Advance(float seconds)
    {
        RealDelta = seconds;
        Delta = MathF.Min(seconds, LongestStep);
        Now += Delta;
        Frame++;
    }
}

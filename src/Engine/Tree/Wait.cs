namespace Quenmara.Engine;

/// <summary>What a task waits for before it goes on.</summary>
public readonly record struct Wait
{
    internal readonly double seconds;
    internal readonly bool real;

    Wait(double seconds, bool real) => (this.seconds, this.real) = (seconds, real);

    public static Wait NextFrame => default;

    /// <summary>Game time, which stops while the game is paused.</summary>
    public static Wait Seconds(double seconds) => new(seconds, false);

    public static Wait RealSeconds(double seconds) => new(seconds, true);
}

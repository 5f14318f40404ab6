namespace Quenmara.Engine;

/// <summary>What a task waits for before it goes on.</summary>
public readonly record struct Wait
{
    internal readonly double seconds;
    internal readonly bool real;
    internal readonly Task? task;

    Wait(double seconds, bool real, Task? task) => (this.seconds, this.real, this.task) = (seconds, real, task);

    public static Wait NextFrame => default;

    /// <summary>Game time, which stops while the game is paused.</summary>
    public static Wait Seconds(double seconds) => new(seconds, false, null);

    public static Wait RealSeconds(double seconds) => new(seconds, true, null);

    /// <summary>Until work in the background is done, well or badly.</summary>
    public static Wait For(Task task) => new(0, false, task);
}

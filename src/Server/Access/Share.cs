namespace Quenmara.Server;

/// <summary>How often somebody may do something: a number at once, and then so many a second.</summary>
public sealed record Share(int Burst, double PerSecond)
{
    public static readonly Share Unlimited = new(int.MaxValue, int.MaxValue);
}

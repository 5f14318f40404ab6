namespace Quenmara;

/// <summary>How a fill bar writes its numbers, and how fast it moves.</summary>
public sealed record FillBarStyle
{
    public static readonly FillBarStyle Default = new();

    public string? MaxValuePrefix { get; init; }
    public string? CurrentValuePostfix { get; init; }

    /// <summary>Stands in place of the number.</summary>
    public string? CurrentValueOverride { get; init; }

    /// <summary>In seconds.</summary>
    public float TimeToFill { get; init; } = 5;

    /// <summary>That is the time for the whole bar, else for each change, however small.</summary>
    public bool ConstantTimeToFillMaxValue { get; init; }

    /// <summary>The shortest time for a change where the whole bar has one.</summary>
    public float MinTimeToFill { get; init; }
}

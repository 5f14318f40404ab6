namespace Quenmara.Tools;

/// <summary>Whose life it is, and how much is told of it.</summary>
public sealed record LifeOptions
{
    public int Seed { get; init; } = 1;

    public string Language { get; init; } = "en";

    /// <summary>How many duels a visit has, and how many steps of the story.</summary>
    public int Endurance { get; init; } = int.MaxValue;

    /// <summary>Nobody calls the player away in the middle of something.</summary>
    public bool IsLeftAlone { get; init; }

    /// <summary>The diary tells of every press.</summary>
    public bool TellsAll { get; init; }

    /// <summary>Gets a picture of every fault, if anybody wants them.</summary>
    public string? PictureFolder { get; init; }
}

using System.Collections.Immutable;
using System.Numerics;

namespace Quenmara;

/// <summary>Where a building stands in the city, and how it looks as it grows. All points are in world units.</summary>
public sealed partial record BuildingPlace
{
    /// <summary>How it looks from a level on, and where the middle of its picture lies.</summary>
    public sealed record Look(uint Level, string PictureName, float X, float Y, params ImmutableArray<MovingPart> Parts)
    {
        public Vector2 Middle => new(X, Y);
    }

    public ImmutableArray<Look> Looks { get; init; }

    /// <summary>In place of the first look, as long as the city hall doesn't allow the building.</summary>
    public string? LockedPicture { get; init; }

    /// <summary>The foot of the sign that tells its level.</summary>
    public Vector2 Sign { get; init; }

    /// <summary>What a generator has ready hangs over this point.</summary>
    public Vector2 Bubble { get; init; }

    /// <summary>The upper left corner of the bar that tells what a storage holds.</summary>
    public Vector2 Bar { get; init; }

    /// <summary>The last look whose level the building has reached.</summary>
    public Look LookAt(uint level) => Looks.Last(look => look.Level <= level);
}

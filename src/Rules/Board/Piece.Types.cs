namespace Quenmara;

public sealed partial class Piece
{
    /// <summary>Up to the last element-driven one, a type's element is its remainder by five.</summary>
    public enum Type : byte
    {
        RegularFire, RegularWind, RegularLightning, RegularEarth, RegularWater, StripedHorizontalFire,
        StripedHorizontalWind, StripedHorizontalLightning, StripedHorizontalEarth, StripedHorizontalWater,
        StripedVerticalFire, StripedVerticalWind, StripedVerticalLightning, StripedVerticalEarth,
        StripedVerticalWater, WrappedFire, WrappedWind, WrappedLightning, WrappedEarth, WrappedWater,
        ColorBomb,

        /// <summary>Asks for any regular piece.</summary>
        Count,
        None,
    }

    /// <summary>What a piece does when it goes off. A regular one only vanishes.</summary>
    public enum Kind : byte { Regular, Striped, Wrapped, ColorBomb }

    public const Type LastRegular = Type.RegularWater;
    public const Type LastElementDriven = Type.WrappedWater;
}

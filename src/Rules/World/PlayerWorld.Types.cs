namespace Quenmara;

public sealed partial class PlayerWorld
{
    public enum ResourceType : byte { Wood, Stone, Gold, Energy, Gem, Count }

    /// <summary>The first three resources are kept in storages.</summary>
    public const int StoragedCount = 3;

    /// <summary>In the order in which they fight, one a game day.</summary>
    public enum RegionType : byte { Desert, Harbour, Forest, Lakes, Volcanic, Count }
}

namespace Quenmara;

/// <summary>The player's city and regions.</summary>
public sealed partial class PlayerWorld(Player player)
{
    public readonly Player player = player;
    public DateTime cityLastUpdate = DateUtil.MinValue;
    public DateTime regionsLastUpdate = DateUtil.MinValue;
    public readonly CityHall cityHall = new();
    public readonly WarRoom warRoom = new();

    /// <summary>By <see cref="RegionType"/>.</summary>
    public readonly Region[] regions =
        [.. Enumerable.Range(0, (int)RegionType.Count).Select(type => new Region((RegionType)type))];

    /// <summary>By <see cref="ResourceType"/>.</summary>
    public readonly Generator[] generators =
        [.. Enumerable.Range(0, (int)ResourceType.Count).Select(type => new Generator((ResourceType)type))];

    /// <summary>Of wood, stone and gold.</summary>
    public readonly Storage[] storages =
        [.. Enumerable.Range(0, StoragedCount).Select(type => new Storage((ResourceType)type))];

    public readonly VpGenerator vpGenerator = new();

    /// <summary>By internal war id: the running war's, and those that were not shown yet.</summary>
    public readonly SortedDictionary<uint, WarSummary> warSummaries = [];

    /// <summary>Where the bonus wheel's arrow rests, in degrees.</summary>
    public float vpWheelArrowRotate;

    public void Load(DateTime now, LoadPlayerResponse playerConfiguration, PlayerData? localPlayerData) { }
}

namespace Quenmara;

/// <summary>
/// The player's city and regions. Nothing in them runs by itself: whoever touches something brings it up to the
/// time first, and what happened since its last update is worked out at once.
/// </summary>
public sealed partial class PlayerWorld(Player player)
{
    /// <summary>How often screens bring the world up to date.</summary>
    public const double UpdateIntervalInSeconds = 1;

    const int NewPlayerVpInSeconds = 300;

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
    public readonly SortedList<uint, WarSummary> warSummaries = [];

    /// <summary>Where the bonus wheel's arrow rests, in degrees.</summary>
    public float vpWheelArrowRotate;

    /// <summary>Reads a new world and brings it up to date.</summary>
    public void Load(DateTime now, LoadPlayerResponse playerConfiguration, PlayerData? localPlayerData)
    {
        SavedField.Read(playerConfiguration.cityHall, cityHall);
        SavedField.Read(playerConfiguration.warRoom, warRoom);
        foreach (var warSummary in SavedField.ReadList(playerConfiguration.warSummaries, () => new WarSummary()))
            warSummaries.Add(GetInternalWarId(warSummary.day), warSummary);
        SavedField.ReadInto(playerConfiguration.regions, regions);
        SavedField.ReadInto(playerConfiguration.generators, generators);
        SavedField.ReadInto(playerConfiguration.storages, storages);
        SavedField.Read(playerConfiguration.vpGenerator, vpGenerator);
        if (localPlayerData?.userId == player.userId) vpWheelArrowRotate = localPlayerData.vpWheelArrowRotationAngle;
        CorrectVpWheelArrow();

        UpdateCityGeneratorCapacities(now);
        if (vpGenerator.lastUpdate == DateUtil.MinValue)
        {
            vpGenerator.lastUpdate = now.AddSeconds(-NewPlayerVpInSeconds);
            RestartVpGenerator(vpGenerator.lastUpdate);
        }
        UpdateVpGeneratorCapacity(now);
    }

    public void UpdateCityGeneratorCapacities(DateTime now)
    {
        foreach (var generator in generators) generator.UpdateCurrentCapacity(now, regions);
        cityLastUpdate = now;
    }

    public void UpdateVpGeneratorCapacity(DateTime now)
    {
        vpGenerator.UpdateCurrentCapacity(now);
        regionsLastUpdate = now;
    }

    public uint GetRegionRank(DateTime now, RegionType regionType) => regions[(int)regionType].GetRank(now);

    public bool IsRegionRankExpiring(DateTime now, RegionType regionType) => regions[(int)regionType].IsRankExpiring(now);
}

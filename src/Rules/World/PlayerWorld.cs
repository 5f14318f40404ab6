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
    public readonly SortedDictionary<uint, WarSummary> warSummaries = [];

    /// <summary>Where the bonus wheel's arrow rests, in degrees.</summary>
    public float vpWheelArrowRotate;

    /// <summary>Reads a new world and brings it up to date.</summary>
    public void Load(DateTime now, LoadPlayerResponse playerConfiguration, PlayerData? localPlayerData)
    {
        cityHall.DecodeFromString(playerConfiguration.cityHall, 0);
        warRoom.DecodeFromString(playerConfiguration.warRoom, 0);
        foreach (var warSummary in DecodeWarSummaries(playerConfiguration.warSummaries))
            warSummaries.Add(GetInternalWarId(warSummary.day), warSummary);
        Decode(playerConfiguration.regions, regions);
        Decode(playerConfiguration.generators, generators);
        Decode(playerConfiguration.storages, storages);
        vpGenerator.DecodeFromString(playerConfiguration.vpGenerator, 0);
        if (localPlayerData?.userId == player.userId) vpWheelArrowRotate = localPlayerData.vpWheelArrowRotationAngle;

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

    static void Decode(string text, IStringEncodable[] values)
    {
        var pieces = text.Split(StringUtil.ListSeparator);
        if (pieces.Length > values.Length)
            throw new FormatException($"{pieces.Length} instead of {values.Length} {values[0].GetType().Name} in \"{text}\"");
        for (var i = 0; i < pieces.Length; i++) values[i].DecodeFromString(pieces[i], 0);
    }

    static WarSummary[] DecodeWarSummaries(string text)
    {
        if (text == "") return [];
        var summaries = ArrayUtil.InitializeAllValues(new WarSummary[text.Split(StringUtil.ListSeparator).Length]);
        Decode(text, summaries);
        return summaries;
    }
}

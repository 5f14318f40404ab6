namespace Quenmara;

/// <summary>A region's ranks, and the victory points of its battle day.</summary>
public sealed class Region(PlayerWorld.RegionType regionType) : IStringEncodable
{
    public const uint MaxRank = 10;

    /// <summary>For one day: the player's own points, and separately those of referred friends.</summary>
    public const uint VpMaxCapacity = 10_000_000;

    const uint DaysBetweenBattles = PlayerWorld.WarLength;

    public readonly PlayerWorld.RegionType regionType = regionType;

    /// <summary>In force from <see cref="currentRankSince"/> on; until then the previous one is.</summary>
    public uint currentRank;

    public uint previousRank;
    public DateTime currentRankSince = DateUtil.MinValue;

    // What the current rank was worked out from.
    public uint rankedPlayerVp;
    public uint rankedRefFriendVp;

    /// <summary>The last battle day whose result was applied, whether it gave a rank or took one.</summary>
    public uint lastRankDay;

    // The victory points of one battle day.
    public uint activeVp;
    public uint passiveVp;
    public uint refFriendVp;
    public uint currentDayForVp;

    public uint GetRank(DateTime now) => now < currentRankSince ? previousRank : currentRank;

    /// <summary>The region's last battle is over, and its result was not applied yet.</summary>
    public bool IsRankExpiring(DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        return currentRankSince > DateUtil.MinValue
            ? today > lastRankDay + DaysBetweenBattles
            : currentDayForVp < today && today < currentDayForVp + DaysBetweenBattles;
    }

    public void SetRank(uint current, uint previous, DateTime currentSince)
    {
        currentRank = current;
        previousRank = previous;
        currentRankSince = currentSince;
    }

    /// <summary>Gives the rank of the battle day before validFrom, and tells whether that was still to do.</summary>
    public bool AssignRank(uint rank, DateTime validFrom, uint playerVp, uint refFriendVp)
    {
        if (validFrom <= currentRankSince) return false;
        SetRank(rank, currentRank, validFrom);
        rankedPlayerVp = playerVp;
        rankedRefFriendVp = refFriendVp;
        lastRankDay = DateUtil.DateTimeToDaysExcludingMidnightTicks(validFrom) - 1;
        return true;
    }

    /// <summary>
    /// Takes the rank if the battle day that ended then has not renewed it. Tells how many ranks were lost:
    /// one still holds for the time before, two leave nothing.
    /// </summary>
    public uint UnassignExpiredRegionRank(DateTime expirationDateTime)
    {
        if (expirationDateTime <= DateUtil.DayOne) return 0;
        uint battleDay = DateUtil.DateTimeToDaysExcludingMidnightTicks(expirationDateTime) - 1;
        if (battleDay < lastRankDay + DaysBetweenBattles) return 0;

        bool isOneBattleMissed = battleDay < lastRankDay + 2 * DaysBetweenBattles;
        SetRank(0, isOneBattleMissed ? currentRank : 0, expirationDateTime);
        rankedPlayerVp = 0;
        rankedRefFriendVp = 0;
        lastRankDay = battleDay;
        return isOneBattleMissed ? 1u : 2u;
    }

    /// <summary>Points won in duels.</summary>
    public void AddActiveVp(DateTime now, Ranking ranking, uint value)
    {
        uint today = PrepareVp(now);
        uint added = Math.Min(value, GetAvailableVp());
        activeVp += added;
        ranking.AddVp(today, added);
    }

    /// <summary>Points that time, quests and friends have brought.</summary>
    public void AddPassiveVp(DateTime now, Ranking ranking, uint playerValue, uint refFriendValue)
    {
        uint today = PrepareVp(now);
        uint added = Math.Min(playerValue, GetAvailableVp());
        uint refFriendAdded = Math.Min(refFriendValue, VpMaxCapacity - refFriendVp);
        passiveVp += added;
        refFriendVp += refFriendAdded;
        ranking.AddVp(today, added + refFriendAdded);
    }

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(currentRank).Add(previousRank).Add(currentRankSince).Add(rankedPlayerVp).Add(rankedRefFriendVp)
        .Add(lastRankDay).Add(activeVp).Add(passiveVp).Add(refFriendVp).Add(currentDayForVp).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        currentRank = reader.ReadNumber();
        previousRank = reader.ReadNumber();
        currentRankSince = reader.ReadTime();
        rankedPlayerVp = reader.ReadNumber();
        rankedRefFriendVp = reader.ReadNumber();
        lastRankDay = reader.ReadNumber();
        activeVp = reader.ReadNumber();
        passiveVp = reader.ReadNumber();
        refFriendVp = reader.ReadNumber();
        currentDayForVp = reader.ReadNumber();
    }

    /// <summary>The points of an older battle day give way to today's.</summary>
    uint PrepareVp(DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        if (currentDayForVp == today) return today;
        currentDayForVp = today;
        activeVp = 0;
        passiveVp = 0;
        refFriendVp = 0;
        return today;
    }

    uint GetAvailableVp() => VpMaxCapacity - activeVp - passiveVp;
}

using static Quenmara.MinionSummonManager.SummonType;

namespace Quenmara;

// Every overall rank offers one kind of recruits, who come with time.
public sealed partial class MinionInfo
{
    public const PlayerWorld.ResourceType RecruitResourceType = PlayerWorld.ResourceType.Wood;

    const CommonReward.Type RecruitCommonRewardType = CommonReward.Type.Wood;

    /// <summary>Those above offer the same, under the same name.</summary>
    const uint LastNamedRank = 10;

    /// <summary>By overall rank, from 1 on.</summary>
    static readonly RecruitOption[] RecruitOptions =
    [   //  tokens, wood, seconds
        new(2, 20, 900, OneStar),
        new(5, 40, 1800, OneOrTwoStar),
        new(5, 30, 180, OneStar),
        new(2, 10, 7200, OneOrTwoStar),
        new(20, 180, 10800, OneOrTwoStarThirdNonKeyElement),
        new(20, 180, 10800, OneOrTwoStarSecondNonKeyElement),
        new(20, 180, 10800, OneOrTwoStarFirstNonKeyElement),
        new(50, 1200, 43200, OneOrTwoOrThreeStarSecondKeyElement),
        new(50, 1200, 43200, OneOrTwoOrThreeStarFirstKeyElement),
        new(200, 4800, 172800, ThreeStar),
        new(200, 4800, 172800, ThreeStar),
        new(200, 4800, 172800, ThreeStar),
    ];

    public static uint GetRecruitTimeInSeconds(uint rank) => RecruitOptions[rank - 1].timeInSeconds;

    public uint GetRecruitCostResourceValue(uint rank) => GetCostAtCityHall(RecruitOptions[rank - 1].baseCost);

    public CommonReward[] GetRecruitCost(uint rank) =>
    [
        new(CommonReward.Type.RecruitToken, RecruitOptions[rank - 1].tokenCount),
        new(RecruitCommonRewardType, GetRecruitCostResourceValue(rank)),
    ];

    public (string name, string description) GetRecruitNameAndDescription(uint rank)
    {
        var texts = player.rules.languageManager;
        int option = (int)Math.Min(rank, LastNamedRank) - 1;
        var (name, description) = (texts.recruitNames[option], texts.recruitDescriptions[option]);
        if (GetRecruitElement(rank) is not { } elementType) return (name, description);
        int element = (int)elementType;
        return (string.Format(name, texts.elementName[element]), string.Format(description, texts.elementNameGen[element]));
    }

    /// <summary>The element that all of a rank's recruits have, if there is one.</summary>
    public Element.ElementType? GetRecruitElement(uint rank)
    {
        var config = player.rules.minionSummonManager.GetMinionSummonConfig(RecruitOptions[rank - 1].summonType);
        return config.elementType == Element.ElementType.Count ? null : config.GetElement(player.heroRace);
    }

    /// <summary>How many the player can pay for, if their rank offers them at all.</summary>
    public uint GetPossibleRecruitCount(DateTime now, uint rank) => GetOverallRank(now) < rank
        ? 0
        : Math.Min(recruitToken / RecruitOptions[rank - 1].tokenCount, Wood.currentCapacity / GetRecruitCostResourceValue(rank));

    public bool AnyPossibleRecruit(DateTime now)
    {
        for (uint rank = GetOverallRank(now); rank > 0; rank--)
            if (GetPossibleRecruitCount(now, rank) > 0) return true;
        return false;
    }

    /// <summary>Puts a recruit at the end of the queue, and tells whether that was possible.</summary>
    public bool StartRecruit(DateTime now, uint rank)
    {
        if (GetPossibleRecruitCount(now, rank) == 0) return false;
        recruitToken -= RecruitOptions[rank - 1].tokenCount;
        Wood.SubtractFromCapacity(GetRecruitCostResourceValue(rank));
        recruitGenerators.TryAdd(rank, new RecruitGenerator(rank));
        var generator = recruitGenerators[rank];
        generator.UpdateCurrentCapacity(now);
        generator.AddToMaxCapacity(now, GetRecruitTimeInSeconds(rank));
        player.inGameAdvices |= (uint)AdvisorManager.InGameAdvice.RecruitMinion;
        player.rules.OnResourcesChanged();
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>Sends the last recruit home for what one costs today, and tells whether there was one on the way.</summary>
    public bool CancelRecruit(DateTime now, uint rank)
    {
        if (!GetRecruitState(now, rank, out uint recruitCount, out _) || recruitCount == 0) return false;
        recruitToken += RecruitOptions[rank - 1].tokenCount;
        Wood.AddToCapacity(GetRecruitCostResourceValue(rank));
        recruitGenerators[rank].SubtractFromMaxCapacity(GetRecruitTimeInSeconds(rank));
        RemoveIfEmpty(rank);
        player.rules.OnResourcesChanged();
        player.rules.saves.SaveDelayed();
        return true;
    }

    /// <summary>How many are on the way, and until when. Tells whether there is a queue.</summary>
    public bool GetRecruitState(DateTime now, uint rank, out uint recruitCount, out uint timeLeftInSeconds)
    {
        (recruitCount, timeLeftInSeconds) = (0, 0);
        if (!recruitGenerators.TryGetValue(rank, out var generator)) return false;
        generator.UpdateCurrentCapacity(now);
        timeLeftInSeconds = generator.maxCapacity - generator.currentCapacity;
        recruitCount = (timeLeftInSeconds + GetRecruitTimeInSeconds(rank) - 1) / GetRecruitTimeInSeconds(rank);
        return true;
    }

    public bool RecruitInProgressOrPossibleToClaim(uint rank) => recruitGenerators.ContainsKey(rank);

    public bool AnyRecruitInProgressOrPossibleToClaim() => recruitGenerators.Count > 0;

    /// <summary>How long the player has to wait for all of them.</summary>
    public uint GetLatestRecruitTimeInSeconds(DateTime now)
    {
        uint latest = 0u;
        foreach (uint rank in recruitGenerators.Keys)
            if (GetRecruitState(now, rank, out _, out uint timeLeftInSeconds)) latest = Math.Max(latest, timeLeftInSeconds);
        return latest;
    }

    public bool AnyRecruitPossibleToClaim(DateTime now) =>
        recruitGenerators.Keys.Any(rank => GetPossibleClaimRecruitCount(now, rank) > 0);

    public uint GetPossibleClaimRecruitCount(DateTime now, uint rank)
    {
        if (!recruitGenerators.TryGetValue(rank, out var generator)) return 0;
        generator.UpdateCurrentCapacity(now);
        return generator.currentCapacity / GetRecruitTimeInSeconds(rank);
    }

    /// <summary>Summons those who have come, as far as there is room for them, and tells how many.</summary>
    public uint ClaimRecruit(DateTime now, uint rank)
    {
        uint recruitCount = GetPossibleClaimRecruitCount(now, rank);
        if (recruitCount == 0) return 0;
        lastRecruitClaimTime = now;
        uint claimedCount = Math.Min(recruitCount, MinionLimitCount - Math.Min(GetMinionCount(), MinionLimitCount));
        if (claimedCount == 0) return 0;
        player.rules.minionSummonManager.AddMinionsToSummon(
            RecruitOptions[rank - 1].summonType, claimedCount, MinionSummonManager.SummonTypeCategory.Multi);
        recruitGenerators[rank].SubtractFromCapacity(claimedCount * GetRecruitTimeInSeconds(rank));
        recruitGenerators[rank].SubtractFromMaxCapacity(claimedCount * GetRecruitTimeInSeconds(rank));
        RemoveIfEmpty(rank);
        player.rules.saves.SaveDelayed();
        return claimedCount;
    }

    /// <summary>Does the same for all ranks.</summary>
    public uint ClaimRecruits(DateTime now) => (uint)recruitGenerators.Keys.ToList().Sum(rank => ClaimRecruit(now, rank));

    /// <summary>Pays diamonds for the time that is left, and tells whether there was any and the player had enough.</summary>
    public bool SkipRecruit(DateTime now, uint rank)
    {
        if (!GetRecruitState(now, rank, out _, out uint timeLeftInSeconds) || timeLeftInSeconds == 0) return false;
        if (!player.UseDiamond(Diamond.GetDiamondsForInterval(timeLeftInSeconds))) return false;
        recruitGenerators[rank].SetCapacityToMaxCapacity();
        player.rules.saves.SaveDelayed();
        return true;
    }

    Storage Wood => player.playerWorld.storages[(int)RecruitResourceType];

    uint GetOverallRank(DateTime now) => player.ranking.GetOverallRank(DateUtil.DateTimeToDaysExcludingMidnightTicks(now), out _);

    void RemoveIfEmpty(uint rank)
    {
        if (recruitGenerators[rank].maxCapacity == 0) recruitGenerators.Remove(rank);
    }

    readonly record struct RecruitOption(uint tokenCount, uint baseCost, uint timeInSeconds, MinionSummonManager.SummonType summonType);
}

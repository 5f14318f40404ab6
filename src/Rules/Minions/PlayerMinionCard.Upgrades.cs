namespace Quenmara;

// Cards rise by levels, for stone and other cards, and at the top of an ascension to the next one, for gold and materials.
public sealed partial class PlayerMinionCard
{
    public const PlayerWorld.ResourceType LevelUpResourceType = PlayerWorld.ResourceType.Stone;
    public const PlayerWorld.ResourceType AscensionResourceType = PlayerWorld.ResourceType.Gold;

    const CommonReward.Type LevelUpCommonRewardType = CommonReward.Type.Stone;
    const CommonReward.Type AscensionCommonRewardType = CommonReward.Type.Gold;

    // In percent: of what was put into a card, and for a card of the same element.
    const uint CurrentLevelXpValueBonusInPercent = 20;
    const uint MatchingElementXpValueBonusInPercent = 20;

    /// <summary>For each level of the card that rises.</summary>
    const uint PerLevelLevelUpCostBoostInPercent = 2;

    /// <summary>What a new card gives, by stars, from 1 on.</summary>
    static readonly uint[] XpBaseValues = [50, 120, 200, 300, 400];

    /// <summary>For each card that is fed, by the stars of the one that rises, from 1 on.</summary>
    static readonly uint[] LevelUpBaseCosts = [10, 12, 21, 30, 50];

    /// <summary>What the card gives when it is fed to one of the target type. The way into its current level is lost.</summary>
    public uint GetLevelUpXpValue(Type targetType)
    {
        var desc = GetDesc();
        uint investedXp = LevelRequirements[perXpData.level - 1];
        foreach (uint levelCount in PerStarMinionDescs[desc.starCount - 1].perAscensionLevelCounts.Take((int)ascension - 1))
            investedXp += LevelRequirements[levelCount - 1];

        uint value = XpBaseValues[desc.starCount - 1] + investedXp * CurrentLevelXpValueBonusInPercent / 100;
        return PlayerMinionPool.CardDescs[(int)targetType].elementType == desc.elementType
            ? value + value * MatchingElementXpValueBonusInPercent / 100
            : value;
    }

    /// <summary>What this card gains from those that were chosen to be fed.</summary>
    public uint GetGainedXp(IEnumerable<PlayerMinionCard> fedCards) =>
        fedCards.Aggregate(0u, (sum, card) => sum + card.GetLevelUpXpValue(type));

    /// <summary>In stone, for each card that is fed.</summary>
    public uint GetPerCardLevelUpCostResourceValue()
    {
        uint percent = 100 + PerLevelLevelUpCostBoostInPercent * (perXpData.level - 1);
        return player.minionInfo.GetCostAtCityHall(percent * LevelUpBaseCosts[GetDesc().starCount - 1] / 100.0);
    }

    /// <summary>For each card that is fed.</summary>
    public CommonReward GetPerCardLevelUpCost() => new(LevelUpCommonRewardType, GetPerCardLevelUpCostResourceValue());

    public bool IsLevelUpPossible(uint cardCount) =>
        perXpData.maxXpPerLevel > 0
        && GetStorage(LevelUpResourceType).currentCapacity >= cardCount * GetPerCardLevelUpCostResourceValue();

    /// <summary>Whether one more card can be fed. The team is spared, and so is every card that the others make needless.</summary>
    public bool IsFeedingPossible(IReadOnlyCollection<PlayerMinionCard> chosenCards, PlayerMinionCard nextCard) =>
        nextCard != this && !chosenCards.Contains(nextCard) && player.minionInfo.poolCards.Contains(nextCard)
        && CalculatePerXpData(type, ascension, xp + GetGainedXp(chosenCards)).maxXpPerLevel > 0;

    /// <summary>Feeds cards to this one, and tells whether that was possible. Experience beyond the last level is lost.</summary>
    public bool LevelUp(IReadOnlyList<PlayerMinionCard> fedCards)
    {
        uint cardCount = (uint)fedCards.Count;
        if (cardCount == 0 || !IsLevelUpPossible(cardCount)) return false;
        if (fedCards.Where((card, i) => !IsFeedingPossible([.. fedCards.Take(i)], card)).Any()) return false;

        GetStorage(LevelUpResourceType).SubtractFromCapacity(cardCount * GetPerCardLevelUpCostResourceValue());
        xp = Math.Min(xp + GetGainedXp(fedCards), LevelRequirements[perXpData.levelCount - 1]);
        player.minionInfo.poolCards.RemoveAll(fedCards.Contains);
        player.newElement.SetHeroProfileMinionsNotification();
        OnUpgraded();
        return true;
    }

    /// <summary>The highest ascension that the card can reach.</summary>
    public uint GetAscensionCount() => (uint)PerStarMinionDescs[GetDesc().starCount - 1].perAscensionLevelCounts.Length;

    public uint GetAscensionCostResourceValue() => player.minionInfo.GetCostAtCityHall(GetAscensionPrice().gold);

    /// <summary>The gold, then the materials, each once. There is no price for the last ascension.</summary>
    public CommonReward[] GetAscensionCost()
    {
        var materials = GetAscensionPrice().materials
            .GroupBy(material => material.GetType(GetDesc().elementType), material => (int)material.count)
            .Select(counts => new CommonReward(CommonReward.FirstMaterial + (byte)counts.Key, counts.Sum()));
        return [new(AscensionCommonRewardType, GetAscensionCostResourceValue()), .. materials];
    }

    public bool IsAscensionPossible() =>
        perXpData.maxXpPerLevel == 0 && ascension < GetAscensionCount()
        && GetStorage(AscensionResourceType).currentCapacity >= GetAscensionCostResourceValue()
        && GetAscensionCost().Skip(1).All(cost => player.minionInfo.materials[GetMaterialIndex(cost)] >= cost.GetRewardValue());

    /// <summary>Begins the next ascension, and tells whether that was possible.</summary>
    public bool Ascend()
    {
        if (!IsAscensionPossible()) return false;
        GetStorage(AscensionResourceType).SubtractFromCapacity(GetAscensionCostResourceValue());
        foreach (var cost in GetAscensionCost().Skip(1)) player.minionInfo.materials[GetMaterialIndex(cost)] -= cost.GetRewardValue();
        ascension++;
        xp = 0;
        OnUpgraded();
        return true;
    }

    static int GetMaterialIndex(CommonReward material) => material.rewardType - CommonReward.FirstMaterial;

    Storage GetStorage(PlayerWorld.ResourceType resourceType) => player.playerWorld.storages[(int)resourceType];

    AscensionPrice GetAscensionPrice() => AscensionPrices[GetDesc().starCount - 1][ascension - 1];

    void OnUpgraded()
    {
        UpdatePerXpData();
        player.rules.OnCardsChanged();
        player.rules.OnResourcesChanged();
        player.rules.saves.SaveDelayed();
    }
}

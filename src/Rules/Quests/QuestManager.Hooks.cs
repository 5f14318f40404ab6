/*
 * Turns reports from the game into quest progress, by two paths. Events go through OnEvent, which
 * brings the periods up to now and then adds to a quest; OnCombatEnd does the same for many quests
 * after a single refresh. Ranks, rarities and gem levels go through OnMeasured, which takes no
 * time, refreshes nothing and passes on how far the value lies above a start.
 */
namespace Quenmara;

// What the rest of the game reports to the quests, right after it has happened.
public sealed partial class QuestManager
{
    /// <summary>The first quests about ranks of regions and wars ask for one more.</summary>
    const uint LastRankWithoutQuest = 4;

    /// <summary>Only for combats that give rewards.</summary>
    public void OnCombatEnd(DateTime now, CombatTally combat)
    {
        // Must precede all progress: starting a new period clears the old one's quests, and
        // progress added earlier would go with them.
        RefreshQuests(now);
        if (combat.isLevelUp) ProgressQuest(Quest.Id.Prodigy, 1);
        ProgressQuest(Quest.Id.Courageous, 1);
        if (combat.isWinner) ProgressQuest(Quest.Id.Victorious, 1);
        ProgressQuest(Quest.Id.Specialist, combat.keyElementCount);
        // An energy flask casts a superb spell.
        ProgressQuest(Quest.Id.Perfectionist, combat.greatSpellCount + combat.superbSpellCount + combat.energyFlaskCount);
        // With 2 great spells, 1 superb spell and 1 flask, Perfectionist gets 4, Godlike 2 and
        // Buffed 1.
        ProgressQuest(Quest.Id.Godlike, combat.superbSpellCount + combat.energyFlaskCount);
        ProgressQuest(Quest.Id.Buffed, combat.energyFlaskCount);
        ProgressQuest(Quest.Id.Bomber, combat.colorBombCount);
        ProgressQuest(Quest.Id.Booster, combat.boostedMinionCount);
        ProgressQuest(Quest.Id.Trickster, combat.ultimateCount);
        // OnAcquireVp feeds the same quest, so reporting these points there too would count them
        // twice.
        ProgressQuest(Quest.Id.Adventurer, combat.vp);
    }

    /// <summary>Outside combats, which report their own.</summary>
    public void OnHeroLevelUp(DateTime now) => OnEvent(now, Quest.Id.Prodigy);

    /// <summary>
    /// Counts for Decorator as well, so a city hall level needs no call of OnOtherBuildingLevelUp.
    /// </summary>
    public void OnCityHallLevelUp(DateTime now)
    {
        OnEvent(now, Quest.Id.Mayor);
        OnEvent(now, Quest.Id.Decorator);
    }

    public void OnOtherBuildingLevelUp(DateTime now) => OnEvent(now, Quest.Id.Decorator);

    public void OnGoldMineBuilt(DateTime now) => OnEvent(now, Quest.Id.GoldMineBuilder);

    public void OnLaboratoryBuilt(DateTime now) => OnEvent(now, Quest.Id.LaboratoryBuilder);

    public void OnWarRoomBuilt(DateTime now) => OnEvent(now, Quest.Id.WarRoomBuilder);

    public void OnGemMineBuilt(DateTime now) => OnEvent(now, Quest.Id.GemMineBuilder);

    /// <summary>
    /// Rank 4 and below report nothing; rank 5 reports 1, rank 6 reports 2.
    /// </summary>
    public void OnAcquireRegionRank(uint rank) => OnMeasured(Quest.Id.Sprinter, rank, LastRankWithoutQuest);

    public void OnAcquireWarRank(uint rank) => OnMeasured(Quest.Id.Veteran, rank, LastRankWithoutQuest);

    public void OnAcquireOverallRank(uint rank) => OnMeasured(Quest.Id.Careerist, rank, 1);

    /// <summary>
    /// Relies on the numeric order of Item.Rarity: only values above Magic count.
    /// </summary>
    public void OnEquipItem(Item item) => OnMeasured(Quest.Id.Trendy, (uint)item.rarity, (uint)Item.Rarity.Magic);

    public void OnAcquireGem(uint level) => OnMeasured(Quest.Id.JewelFreak, level, 0);

    public void OnUseMarket(DateTime now) => OnEvent(now, Quest.Id.Barterer);

    public void OnCollectPeriodicalChest(DateTime now) => OnEvent(now, Quest.Id.Opportunist);

    public void OnBuyChest(DateTime now) => OnEvent(now, Quest.Id.Shopaholic);

    public void OnBonusWheelUse(DateTime now) => OnEvent(now, Quest.Id.Gambler);

    /// <summary>
    /// Every resource type other than wood and stone counts for GoldMiner.
    /// </summary>
    public void OnCollectStoragedResource(DateTime now, PlayerWorld.ResourceType resourceType) => OnEvent(now, resourceType switch
    {
        PlayerWorld.ResourceType.Wood => Quest.Id.Lumberjack,
        PlayerWorld.ResourceType.Stone => Quest.Id.Stonemason,
        _ => Quest.Id.GoldMiner,
    });

    public void OnCollectEnergy(DateTime now) => OnEvent(now, Quest.Id.Alchemist);

    public void OnCollectGem(DateTime now) => OnEvent(now, Quest.Id.Jeweler);

    public void OnCollectVp(DateTime now) => OnEvent(now, Quest.Id.General);

    public void OnAcquireVp(DateTime now, uint vp) => OnEvent(now, Quest.Id.Adventurer, vp);

    public void OnChapterComplete(DateTime now) => OnEvent(now, Quest.Id.Explorer);

    public void OnAcquireSkin(DateTime now) => OnEvent(now, Quest.Id.Fashionable);

    void OnEvent(DateTime now, Quest.Id questId, uint progress = 1)
    {
        RefreshQuests(now);
        ProgressQuest(questId, progress);
    }

    /// <summary>The first step asks for more than start.</summary>
    void OnMeasured(Quest.Id questId, uint value, uint start)
    {
        // The check also keeps the unsigned subtraction from wrapping: 3 - 4 would give
        // 4294967295.
        if (value > start) ProgressNonAdditiveQuest(questId, value - start);
    }
}

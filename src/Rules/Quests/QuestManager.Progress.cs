namespace Quenmara;

public sealed partial class QuestManager
{
    /// <summary>Sets a general quest's progress from a measured value.</summary>
    public void ProgressNonAdditiveQuest(Quest.Id questId, uint max) { }

    public void OnCombatEnd(
        DateTime now, bool isWinner, bool isLevelUp, uint keyElementCount, uint greatSpellCount, uint superbSpellCount,
        uint energyFlaskCount, uint colorBombCount, uint boostedMinionCount, uint criticalDamageCount, uint ultimateCount, uint vp) { }

    public void OnHeroLevelUp(DateTime now) { }

    public void OnCityHallLevelUp(DateTime now) { }

    public void OnOtherBuildingLevelUp(DateTime now) { }

    public void OnGoldMineBuilt(DateTime now) { }

    public void OnLaboratoryBuilt(DateTime now) { }

    public void OnWarRoomBuilt(DateTime now) { }

    public void OnGemMineBuilt(DateTime now) { }

    public void OnAcquireRegionRank(uint rank) { }

    public void OnAcquireWarRank(uint rank) { }

    public void OnAcquireOverallRank(uint rank) { }

    public void OnEquipItem(Item item) { }

    public void OnAcquireGem(uint level) { }

    public void OnUseMarket(DateTime now) { }

    public void OnCollectPeriodicalChest(DateTime now) { }

    public void OnBuyChest(DateTime now) { }

    public void OnBonusWheelUse(DateTime now) { }

    public void OnCollectStoragedResource(DateTime now, PlayerWorld.ResourceType resourceType) { }

    public void OnCollectEnergy(DateTime now) { }

    public void OnCollectGem(DateTime now) { }

    public void OnCollectVp(DateTime now) { }

    public void OnAcquireVp(DateTime now, uint vp) { }

    public void OnChapterComplete(DateTime now) { }

    public void OnAcquireSkin(DateTime now) { }
}

namespace Quenmara;

/// <summary>What the enemies of the story give: experience, and the way on.</summary>
public sealed partial class CombatRewards
{
    const uint LevelWithKnownChest = 5;

    public uint levelBefore;
    public uint xpGained;

    /// <summary>The part of the level that is behind the hero, before the combat and after it.</summary>
    public float levelProgressBefore, levelProgressAfter;

    public ChestManager.ChestType levelUpChestType;

    /// <summary>Shown to those who lost the tutorial's last combat; it wasn't charged.</summary>
    public uint? staminaCost;

    void PayStory()
    {
        PayXp();
        var tile = rules.storyManager.clickedStoryTile!;
        var enemy = (StoryTileEnemy)tile.storyTileExtension!;
        uint level = enemy.configuration.GetEnemyLevel(player);
        var rankType = enemy.configuration.GetEnemyType().rankType;
        if (isWinner)
        {
            if (player.storyInfo.ClaimExtraReward(now, tile.tilePosition, enemy)) lines.Add(new(enemy.configuration.extraReward!));
            if (!rules.advisorManager.IsTutorialCompleted()) player.storyInfo.OnStartCombat(level, rankType); // in the tutorial only a win costs something
            tile.CompleteAction();
            player.SaveLocalData();
        }
        else if (rules.advisorManager.IsUnguidedPvpCombatCompleted() && !rules.advisorManager.IsSpecialStoryCombatCompleted())
            staminaCost = StoryInfo.GetStoryCombatCost(level, rankType);
    }

    void PayXp()
    {
        levelBefore = player.heroLevel;
        if (levelBefore >= Experience.MaxLevel) return;
        levelUpChestType = ChestManager.ChestTypeAfterLevelUp[(int)levelBefore];
        levelProgressBefore = GetLevelProgress();
        xpGained = isGained ? player.GetXpAfterCombat(now, combat.combatResult, combat.mandatory) : 0;
        isLevelUp = player.AddXp(xpGained);
        levelProgressAfter = isLevelUp ? 1 : GetLevelProgress();
        if (!isLevelUp) return;
        if (rules.advisorManager.IsSecondTutorialCombatCompleted())
            rules.chestManager.AddChest(levelUpChestType, predictableItemRarity: player.heroLevel == LevelWithKnownChest);
        else rules.chestManager.AddChest(levelUpChestType, true, ItemManager.FirstItemSlots[0], ItemManager.FirstItemSetIds[0]);
    }

    float GetLevelProgress()
    {
        var (gained, needed) = Experience.GetProgress(levelBefore, player.xp);
        return (float)gained / needed;
    }
}

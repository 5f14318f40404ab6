using System.Collections.Immutable;

namespace Quenmara;

/// <summary>How far the player has come in the story.</summary>
public sealed partial class StoryInfo(Player player) : IStringEncodable
{
    /// <summary>Where the story and every rift begin.</summary>
    public static readonly (int x, int y) StartingTilePosition = (0, 0);

    // Tiles of the introduction that the tutorial leads to.
    public static readonly (int x, int y) TutorialFirstEnemyTile = (3, 2);
    public static readonly (int x, int y) TutorialPowerCrystalTile = (4, 3);
    public static readonly (int x, int y) TutorialSecondEnemyTile = (4, 5);
    public static readonly (int x, int y) TutorialSpecialEnemyTile = (7, 7);
    public static readonly (int x, int y) TutorialGateTile = (10, 8);
    public static readonly (int x, int y) AncientTabletTile = (75, 5);

    /// <summary>What each gate pays that the story asks for.</summary>
    public static readonly ImmutableArray<CommonReward> StoryProgressRewards =
        [new(CommonReward.Type.SpecialSummonToken, 50), new(CommonReward.Type.RecruitToken, 50)];

    const int LevelsPerCombatCost = 5;

    /// <summary>In stamina, by five levels of the enemy, then by <see cref="OpponentMinionCard.RankType"/>.</summary>
    static readonly uint[][] storyCombatCost =
    [
        [8, 10, 12],
        [9, 11, 13],
        [10, 12, 14],
        [11, 13, 15],
        [13, 15, 17],
        [14, 16, 18],
        [16, 18, 20],
        [17, 19, 21],
        [18, 20, 22],
        [19, 21, 23],
        [20, 22, 24],
    ];

    public readonly Player player = player;
    public readonly StaminaGenerator staminaGenerator = new();

    /// <summary>By <see cref="StoryTilePowerCrystal.Type"/>.</summary>
    public readonly SecureUintArray powerCrystalCount = new((uint)StoryTilePowerCrystal.Type.Count);

    /// <summary>By <see cref="StoryTileGate.Type"/>.</summary>
    public readonly SecureUintArray keyCount = new((uint)StoryTileGate.Type.Count);

    public Chapter currentChapter;
    public readonly RiftInfo riftInfo = new(player);
    public StoryQuest currentStoryQuest = new();
    public (int x, int y) currentStoryTile = StartingTilePosition;

    /// <summary>Tiles whose content is used up.</summary>
    public readonly SortedSet<(int x, int y)> completedStoryTiles = [];

    /// <summary>By the enemy's tile, each in an array of one. They stay on the device.</summary>
    public SortedDictionary<(int x, int y), ExtraRewardStatus[]> extraRewards = [];

    public static uint GetStoryCombatCost(uint level, OpponentMinionCard.RankType rankType) =>
        storyCombatCost[level / LevelsPerCombatCost][(int)rankType];

    /// <summary>After decoding: a new player begins rested.</summary>
    public void Load(DateTime now)
    {
        if (staminaGenerator.lastUpdate != DateUtil.MinValue) return;
        RefillStamina(now);
        currentStoryTile = StartingTilePosition;
    }

    public bool IsIntroChapter() => currentChapter == Chapter.Introduction;

    public bool IsRiftChapter() => currentChapter == Chapter.Rifts;

    /// <summary>Back to the start of a map, with nothing that belongs to the old one.</summary>
    public void ResetStory()
    {
        currentStoryTile = StartingTilePosition;
        completedStoryTiles.Clear();
        extraRewards.Clear();
        keyCount.ResetAllValues();
    }

    public void CompleteIntro()
    {
        ResetStory();
        currentChapter = Chapter.Rifts;
        riftInfo.GenerateNew();
    }

    /// <summary>The crystals found in the rift stay.</summary>
    public void CompleteRift()
    {
        ResetStory();
        riftInfo.powerCrystalCount.ResetAllValues();
        riftInfo.OnComplete();
        riftInfo.GenerateNew();
    }

    /// <summary>Gives the rift up: the player has as many crystals as before it.</summary>
    public void ResetRift()
    {
        ResetStory();
        for (int i = 0; i < powerCrystalCount.Length; i++) powerCrystalCount[i] -= riftInfo.powerCrystalCount[i];
        riftInfo.powerCrystalCount.ResetAllValues();
        riftInfo.OnReset();
        riftInfo.GenerateNew();
    }

    public uint GetStamina(DateTime now)
    {
        staminaGenerator.UpdateCurrentCapacity(now);
        return staminaGenerator.currentCapacity;
    }

    public bool HasStamina(DateTime now, uint stamina) => GetStamina(now) >= stamina;

    public void AddStamina(DateTime now, uint value)
    {
        staminaGenerator.UpdateCurrentCapacity(now);
        staminaGenerator.AddExternal(value);
    }

    public void RefillStamina(DateTime now)
    {
        staminaGenerator.UpdateCurrentCapacity(now);
        staminaGenerator.Refill();
    }

    public void LevelUpStaminaGenerator() => staminaGenerator.LevelUp();

    /// <summary>Pays for a combat, and tells whether there was enough stamina.</summary>
    public bool OnStartCombat(uint level, OpponentMinionCard.RankType rankType) =>
        staminaGenerator.Use(GetStoryCombatCost(level, rankType));

    public void AddPowerCrystal(StoryTilePowerCrystal.Type type) => ChangePowerCrystalCount(type, 1);

    /// <summary>Whether there is one for each entry; colours may repeat.</summary>
    public bool HasPowerCrystals(IEnumerable<StoryTilePowerCrystal.Type> types) =>
        types.CountBy(type => type).All(needed => powerCrystalCount[(int)needed.Key] >= needed.Value);

    /// <summary>Pays one for each entry, and tells whether there were enough.</summary>
    public bool UsePowerCrystals(IReadOnlyCollection<StoryTilePowerCrystal.Type> types)
    {
        if (!HasPowerCrystals(types)) return false;
        foreach (var type in types) ChangePowerCrystalCount(type, -1);
        return true;
    }

    public void AddKey(StoryTileGate.Type type) => keyCount[(int)type]++;

    /// <summary>Pays a key, and tells whether there was one.</summary>
    public bool UseKey(StoryTileGate.Type type)
    {
        if (keyCount[(int)type] == 0) return false;
        keyCount[(int)type]--;
        return true;
    }

    /// <summary>Tells whether the gate counted for the quest.</summary>
    public bool OnGateOpened()
    {
        if (currentStoryQuest.id != StoryQuest.Id.Chapter1_FiveGates) return false;
        ProgressStoryQuest(1);
        return true;
    }

    public void OnAncientTabletDiscovered(DateTime now, QuestManager questManager)
    {
        if (currentStoryQuest.id != StoryQuest.Id.Chapter1_AncientTablet) return;
        ProgressStoryQuest(1);
        questManager.OnChapterComplete(now);
    }

    void ProgressStoryQuest(uint progress)
    {
        if (currentStoryQuest.Progress(progress)) currentStoryQuest = new StoryQuest(currentStoryQuest.id + 1);
    }

    /// <summary>The rift keeps its own count, which wraps below 0 when it takes more than it gave.</summary>
    void ChangePowerCrystalCount(StoryTilePowerCrystal.Type type, int change)
    {
        powerCrystalCount[(int)type] += (uint)change;
        if (IsRiftChapter()) riftInfo.powerCrystalCount[(int)type] += (uint)change;
    }
}

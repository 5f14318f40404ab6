namespace Quenmara;

/// <summary>The game's version, and the changes that players saved by older versions need.</summary>
public static class Patch
{
    const uint MinorAndPatchVersionResolution = 100;

    /// <summary>Three plain numbers.</summary>
    public static readonly string AppVersion = GetAppVersion();

    public static readonly uint AppVersionInt = ConvertToAppVersionInt(AppVersion);

    public static readonly uint AppVersion_0_12_0 = ConvertToAppVersionInt("0.12.0");

    public static string GetAppVersion() => typeof(Patch).Assembly.GetName().Version!.ToString(3);

    /// <summary>The version as one number, so that versions compare.</summary>
    public static uint ConvertToAppVersionInt(string appVersion) =>
        appVersion.Split('.').Aggregate(0u, (version, number) =>
            version * MinorAndPatchVersionResolution + uint.Parse(number));

    /// <summary>Brings an old player up to date after loading.</summary>
    public static void Execute(Player player)
    {
        if (!IsOld(player)) return;
        var completedTiles = player.storyInfo.completedStoryTiles;
        if (completedTiles.Contains((1, 1))) MoveToNewIntroduction(completedTiles);
        if (player.dailyReward.streakRewardIndex >= DailyReward.StreakRewardDayCount) player.dailyReward.streakRewardIndex = 0;
        if (completedTiles.Contains(StoryInfo.AncientTabletTile)) player.storyInfo.CompleteIntro();
    }

    /// <summary>Reads a story saved in the old layout, and tells whether it was one.</summary>
    public static bool Execute(StoryInfo storyInfo, string str, uint levelInHierarchy)
    {
        if (!IsOld(storyInfo.player)) return false;
        storyInfo.DecodeFromString_0(str, levelInHierarchy);
        return true;
    }

    /// <summary>Reads a card saved in the old layout, and tells whether it was one.</summary>
    public static bool Execute(PlayerMinionCard playerMinionCard, string str, uint levelInHierarchy)
    {
        if (!IsOld(playerMinionCard.player)) return false;
        playerMinionCard.DecodeFromString_0(str, levelInHierarchy);
        return true;
    }

    /// <summary>The first tiles of the story lay elsewhere.</summary>
    static void MoveToNewIntroduction(SortedSet<(int x, int y)> completedTiles)
    {
        completedTiles.ExceptWith([(1, 1), (3, 3), (5, 4), (5, 6), (6, 7)]);
        completedTiles.UnionWith(
        [
            StoryInfo.TutorialFirstEnemyTile, StoryInfo.TutorialPowerCrystalTile, StoryInfo.TutorialSecondEnemyTile,
            StoryInfo.TutorialSpecialEnemyTile,
        ]);
        if (completedTiles.Remove((8, 10))) completedTiles.Add((7, 9));
    }

    static bool IsOld(Player player) => player.LoadAppVersionInt < AppVersion_0_12_0;
}

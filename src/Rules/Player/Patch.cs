using System.Globalization;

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
            version * MinorAndPatchVersionResolution + uint.Parse(number, CultureInfo.InvariantCulture));

    /// <summary>Brings an old player up to date after loading.</summary>
    public static void Execute(Player player) { }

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

    static bool IsOld(Player player) => player.LoadAppVersionInt < AppVersion_0_12_0;
}

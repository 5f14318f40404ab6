/*
 * Stands in for all three interfaces that GameRules reaches outward through, so one object can be
 * passed as its saves, reports and screens. It holds no state: commands return at once, and
 * queries answer false.
 */
namespace Quenmara;

/// <summary>Does nothing and sees nothing: the outside of the rules in the server and in tests.</summary>
public sealed class Quiet : ISaves, IReports, IScreens
{
    /// <summary>
    /// Nothing is queued, so a change lives only in the player object in memory.
    /// </summary>
    public void SaveDelayed() { }

    public void SavePlayerSync(string source, SavePlayerTask taskId, string taskData) { }

    public void StorePlayer(PlayerData playerData) { }

    public void LogMessage(string rndHash, string message, params object[] p) { }

    public void OnLevelUp(uint newLevel) { }

    public void OnSetCurrentAdvice(AdvisorManager.Advice advice) { }

    public void OnTutorialCompleted() { }

    public bool IsMainSceneLoaded() => false;

    public bool IsCityVisible() => false;

    public bool IsRegionsVisible() => false;

    public bool IsStoryVisible() => false;

    public bool IsWarSummaryVisible() => false;

    public bool IsHeroProfileInventoryVisible() => false;

    public bool IsLobbyCombatVisible() => false;

    public bool IsAnyPanelVisible() => false;

    public bool IsAdvisorActive() => false;

    public bool IsUtilityPanelVisible() => false;

    /// <summary>
    /// True would tell the rules that nothing new should begin.
    /// </summary>
    public bool IsRestartPending() => false;

    public void LoadAdvisor() { }

    public void LoadTutorialProgress() { }
}

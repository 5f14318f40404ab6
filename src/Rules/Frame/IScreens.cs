namespace Quenmara;

/// <summary>What the rules know of the screens: which of them show, and the two that they may open.</summary>
public interface IScreens
{
    bool IsMainSceneLoaded();

    bool IsCityVisible();

    bool IsRegionsVisible();

    bool IsStoryVisible();

    bool IsWarSummaryVisible();

    bool IsHeroProfileInventoryVisible();

    bool IsLobbyCombatVisible();

    bool IsAnyPanelVisible();

    bool IsAdvisorActive();

    bool IsUtilityPanelVisible();

    /// <summary>A restart was offered or confirmed, and nothing new should begin.</summary>
    bool IsRestartPending();

    void LoadAdvisor();

    void LoadTutorialProgress();
}

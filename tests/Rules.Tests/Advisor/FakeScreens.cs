/*
 * Takes the place of the game's screens while the advisor's rules are tested. A test sets shown to
 * say what is visible, and the rules' requests to open the advisor or the tutorial progress are
 * only counted, so they change nothing that the queries answer.
 */
namespace Quenmara.Tests;

/// <summary>Shows what a test says, and notes what the rules open.</summary>
public sealed class FakeScreens : IScreens
{
    /// <summary>
    /// Each view is a bit of its own, so they can be combined: City | Panel is 65, and both queries
    /// answer true.
    /// </summary>
    [Flags]
    public enum View
    {
        None = 0, City = 1, Regions = 2, Story = 4, WarSummary = 8, Inventory = 16, Lobby = 32, Panel = 64, UtilityPanel = 128,
        Restart = 256,
    }

    public View shown;
    public int advisorCount;
    public int tutorialProgressCount;

    public bool IsMainSceneLoaded() => true;

    public bool IsCityVisible() => shown.HasFlag(View.City);

    public bool IsRegionsVisible() => shown.HasFlag(View.Regions);

    public bool IsStoryVisible() => shown.HasFlag(View.Story);

    public bool IsWarSummaryVisible() => shown.HasFlag(View.WarSummary);

    public bool IsHeroProfileInventoryVisible() => shown.HasFlag(View.Inventory);

    public bool IsLobbyCombatVisible() => shown.HasFlag(View.Lobby);

    public bool IsAnyPanelVisible() => shown.HasFlag(View.Panel);

    /// <summary>
    /// Stays false even after LoadAdvisor, which only adds to its count.
    /// </summary>
    public bool IsAdvisorActive() => false;

    public bool IsUtilityPanelVisible() => shown.HasFlag(View.UtilityPanel);

    public bool IsRestartPending() => shown.HasFlag(View.Restart);

    public void LoadAdvisor() => advisorCount++;

    public void LoadTutorialProgress() => tutorialProgressCount++;
}

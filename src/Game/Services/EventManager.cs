/*
 * Turns calls from the game into named events with parameters, which pass through LogEvent to the
 * analytics service or are dropped there. OnStart must come first, since the other methods reach
 * the game through gameManager. Initialize then decides once whether events count, and sends the
 * opening reminder that arrived too early.
 */
namespace Quenmara;

/// <summary>Counts the events of the game, on computers whose tier allows it.</summary>
public sealed class EventManager : IReports
{
    GameManager gameManager = null!;
    /// <summary>
    /// Holds one reminder until Initialize; a later one would replace it.
    /// </summary>
    string? openedThrough;

    /// <summary>Nothing is counted while this is false.</summary>
    public bool firebaseAvailable;

    /// <summary>It is decided whether events are counted; the start waits for it.</summary>
    public bool firebaseInitialized;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        // From here until Initialize, OnNotification stores instead of sending.
        // NotificationManager reports the opening reminder from its own OnStart, which may fall
        // into this time.
        firebaseInitialized = false;
    }

    public void Initialize()
    {
        firebaseAvailable = !gameManager.run.settings.IsEditor && gameManager.Quality.firebaseEnabled;
        // Must be set before OnNotification is called below, which would otherwise store the
        // reminder again, and the last line would then erase it unsent.
        firebaseInitialized = true;
        if (openedThrough != null) OnNotification(openedThrough);
        openedThrough = null;
    }

    /// <summary>
    /// Goes to the game's own messages, not through LogEvent, so firebaseAvailable doesn't hold it
    /// back.
    /// </summary>
    public void LogMessage(string rndHash, string message, params object[] p) => gameManager.LogMessage(rndHash, message, p);

    public void OnLevelUp(uint newLevel) => LogEvent("level_up", ("level", newLevel));

    public void OnCombatEnd(bool combatWon, bool isStoryCombat) =>
        LogEvent("combat_end", ("win", combatWon ? "Win" : "Lost"), ("combat_type", isStoryCombat ? "Story" : "PvP"));

    public void OnSymbolScore(uint symbolscore) => LogEvent("drawing", ("symbol_score", symbolscore));

    public void OnChestBought(uint chestLevel, ChestManager.ChestType chestType) =>
        LogEvent("chest_bought", ("chest_level", chestLevel.ToString()), ("chest_type", chestType.ToString()));

    public void OnRestartPanel(UtilityPanelManager.UtilityPanelType type) => LogEvent("restart_panel", ("panel_type", type.ToString()));

    /// <summary>The game may be opened through a reminder, before it is decided whether events are counted.</summary>
    public void OnNotification(string notificationType)
    {
        if (firebaseInitialized) LogEvent("notification_triggered", ("notification_type", notificationType));
        else openedThrough = notificationType;
    }

    public void OnAutoRetry(uint retryIndex) => LogEvent("auto_retry", ("retry_index", retryIndex.ToString()));

    /// <summary>
    /// Two steps of the advisor double as events; other advice is ignored.
    /// </summary>
    public void OnSetCurrentAdvice(AdvisorManager.Advice advice)
    {
        if (advice == AdvisorManager.Advice.HeroCreated) LogEvent("hero_created");
        else if (advice == AdvisorManager.Advice.TutorialCompleted) LogEvent("tutorial_completed");
    }

    /// <summary>
    /// Informs FacebookManager alone. The event "tutorial_completed" comes from OnSetCurrentAdvice,
    /// so sending it here too would count it twice.
    /// </summary>
    public void OnTutorialCompleted() => gameManager.facebookManager.OnTutorialCompleted();

    void LogEvent(string name, params (string, object)[] parameters)
    {
        if (firebaseAvailable) gameManager.run.services.analytics.LogEvent(name, parameters);
    }
}

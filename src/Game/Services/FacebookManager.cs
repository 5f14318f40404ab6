namespace Quenmara;

/// <summary>Reports that the game is used, and learns by which link a new player came.</summary>
public sealed class FacebookManager
{
    GameManager gameManager = null!;

    /// <summary>Waits for a player to be loaded; the empty text is sent too, none is not.</summary>
    string? deepLink;

    /// <summary>A process asks only once.</summary>
    public bool deepLinkReceived;

    IAnalytics analytics => gameManager.run.services.analytics;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        deepLinkReceived = gameManager.restartState.DeepLinkReceived;
    }

    public void Initialize(bool fetchDeepLink)
    {
        LogEvent("fb_mobile_activate_app");
        if (fetchDeepLink && !deepLinkReceived) analytics.FetchDeferredLink(OnDeferredLink);
    }

    void OnDeferredLink(string? link)
    {
        deepLink = !string.IsNullOrEmpty(link) ? link : gameManager.player.source == Player.Source.Unknown ? "" : null;
        deepLinkReceived = true;
    }

    /// <summary>Once a frame.</summary>
    public void HandleDeepLink()
    {
        if (deepLink == null || !gameManager.IsPlayerLoaded) return;
        gameManager.backendManager.SetSource(gameManager.player.userId, deepLink);
        deepLink = null;
    }

    public void OnHeroCreated() => LogEvent("fb_mobile_complete_registration", ("value", 1));
    public void OnTutorialCompleted() => LogEvent("fb_mobile_tutorial_completion", ("value", 1));
    public void OnHeroLevelUp(uint level) => LogEvent("fb_mobile_level_achieved", ("value", 1), ("fb_level", level));
    public void OnWatchAd() => LogEvent("fb_mobile_content_view", ("value", 1), ("fb_content_type", "ad"));

    void LogEvent(string name, params (string, object)[] parameters) => analytics.LogEvent(name, parameters);
}

namespace Quenmara;

/// <summary>The blocking message that ends a run: it keeps the player's state, stops the game and offers one button.</summary>
public sealed partial class UtilityPanelManager
{
    public enum UtilityPanelType : byte { None, NoAuthentication, ConnectionLost, Exception, InvalidVersion, RestartRequired, Maintenance }

    GameManager gameManager = null!;
    public UtilityPanelType currentUtilityPanelType;

    public void OnStart(GameManager gameManager) => this.gameManager = gameManager;

    public bool IsUtilityPanelVisible() => ultilityPanel.ActiveInTree;

    public void ShowUtilityPanel(UtilityPanelType utilityPanelType)
    {
        // Another game has gone on with the player: what stands here is old and must not overtake it.
        if (utilityPanelType != UtilityPanelType.RestartRequired) Try(KeepPlayer);
        currentUtilityPanelType = utilityPanelType;
        ShowTexts(utilityPanelType);
        gameManager.active = false;
        gameManager.stage.root.Find<AdPanel>()?.Close(); // it would cover this panel
        ultilityPanel.FadeIn();
    }

    /// <summary>Whatever goes wrong besides, the panel is shown; the line about it is a plain one, an error would show the next panel.</summary>
    void Try(Action work)
    {
        try { work(); }
        catch (Exception e) { gameManager.log.Warning($"An error while a panel was being shown: {e}"); }
    }

    void KeepPlayer()
    {
        if (!gameManager.IsPlayerLoaded) return;
        gameManager.saveManager.SavePlayerToStorage();
        gameManager.KeepLastActive();
    }

    void ShowTexts(UtilityPanelType type)
    {
        var texts = gameManager.languageManager;
        title.Text = texts.utilityPanelTitle;
        if (type == UtilityPanelType.None) return;

        infoText.Text = type switch
        {
            UtilityPanelType.NoAuthentication => texts.noAuthenticationText,
            UtilityPanelType.ConnectionLost => texts.connectionLostText,
            UtilityPanelType.Exception => texts.exceptionIssueText,
            UtilityPanelType.InvalidVersion => texts.invalidVersionText,
            UtilityPanelType.RestartRequired => texts.restartRequiredText,
            _ => texts.maintenanceText,
        };
        if (type == UtilityPanelType.InvalidVersion)
        {
            buttonText.Text = texts.updateButtonText;
            return;
        }
        buttonText.Text = texts.restartButtonText;
        gameManager.restartGameStatus = GameManager.RestartGameStatus.Initialized;
        Try(() => gameManager.eventManager.OnRestartPanel(type));
    }

    public void OnUtilityButton()
    {
        ultilityPanel.Active = false;
        var device = gameManager.run.device;
        if (currentUtilityPanelType == UtilityPanelType.InvalidVersion)
        {
            device.OpenAddress(gameManager.run.settings.StoreUrl);
            device.Quit();
        }
        else
        {
            gameManager.log.Log("Restarting the app...");
            gameManager.restartGameStatus = GameManager.RestartGameStatus.Confirmed;
            gameManager.panelsSceneManager.UnloadCurrent();
            gameManager.Restart();
        }
        currentUtilityPanelType = UtilityPanelType.None;
    }
}

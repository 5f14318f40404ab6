using SkiaSharp;

namespace Quenmara;

/// <summary>What the hub offers to the game's developers, when the game was started for them.</summary>
public sealed partial class Main
{
    const int MagicTouchCount = 20;
    const double MagicClickTime = 0.5;

    static readonly Tint developerTint = new(new SKColor(255, 128, 128));

    /// <summary>Its picture turns red in developer mode.</summary>
    readonly RoundButton secretButton = new(1520, 20, Small, "UI/HubGuild");

    double time;
    int count;

    bool IsDeveloperMode => gameManager.appMode == ApplicationMode.Developer;

    Node[] DeveloperButtons => !gameManager.run.settings.IsEditor ? [] :
    [
        With(secretButton, "", OnGuildButton),
        With(new(1386, 20, Small, "UI/HubFriends"), "", OnFriendsButton),
        With(new(1252, 20, Small, "UI/HubSettings"), "", OnSettingsButton),
        With(new(1118, 20, Small, "UI/Clock"), "", gameManager.panelManager.OnToggleFpsCounterButton),
        With(new(984, 20, Small, "UI/HubChat"), "", OnChatButton),
    ];

    public void OnSettingsButton()
    {
        if (IsDeveloperMode) gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.PlayerMgmt);
    }

    /// <summary>Switches saves on the server off and on; the mark behind the hero's level tells which.</summary>
    public void OnChatButton()
    {
        if (!IsDeveloperMode) return;
        levelValue = null;
        player.IsForbiddenSavePlayer = !player.IsForbiddenSavePlayer;
    }

    /// <summary>A run of quick taps switches developer mode on.</summary>
    public void OnGuildButton() => SwitchMode(ApplicationMode.Standard, ApplicationMode.Developer);

    /// <summary>A run of quick taps switches it off again.</summary>
    public void OnFriendsButton() => SwitchMode(ApplicationMode.Developer, ApplicationMode.Standard);

    /// <summary>Raises the hero by one level.</summary>
    public void OnLevelButton()
    {
        if (!IsDeveloperMode || player.heroLevel >= Experience.MaxLevel) return;
        const uint Step = 100;
        uint xp = Step;
        while (Experience.GetLevelFromXp(player.xp + xp) == player.heroLevel) xp += Step;
        player.AddXp(xp);
        gameManager.questManager.OnHeroLevelUp(Now);
        gameManager.facebookManager.OnHeroLevelUp(player.heroLevel);
        gameManager.rules.cityUpgradeSignRebuiltRequired = true;
        gameManager.saveManager.SaveDelayed();
    }

    void FillStorages()
    {
        foreach (var storage in player.playerWorld.storages) storage.AddToCapacityUpToMaxCapacity(uint.MaxValue);
        player.playerWorld.OnStoragesChanged();
    }

    void SwitchMode(ApplicationMode from, ApplicationMode to)
    {
        if (gameManager.appMode != from || !IsMagicTouch()) return;
        gameManager.SetApplicationMode(to);
        ConfigureMode();
    }

    bool IsMagicTouch()
    {
        double now = gameManager.stage.time.Now;
        count = now - time < MagicClickTime ? count + 1 : 0;
        time = now;
        return count == MagicTouchCount - 1;
    }

    void ConfigureMode()
    {
        secretButton.icon.Tint = IsDeveloperMode ? developerTint : null;
        if (!IsDeveloperMode) gameManager.panelManager.DisableFpsCounter();
    }
}

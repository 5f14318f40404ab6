using SkiaSharp;

namespace Quenmara;

/// <summary>What the hub offers to the game's developers, when the game was started for them.</summary>
public sealed class DeveloperBar : Node
{
    const int MagicTouchCount = 20;
    const double MagicClickTime = 0.5;
    const float Diameter = 108;

    static readonly Tint developerTint = new(new SKColor(255, 128, 128));

    readonly GameManager gameManager;

    /// <summary>Its picture turns red in developer mode.</summary>
    readonly RoundButton secretButton;

    double time;
    int count;

    public DeveloperBar(GameManager gameManager)
    {
        this.gameManager = gameManager;
        Children =
        [
            secretButton = new(1520, 20, Diameter, "UI/HubGuild") { Pressed = OnGuildButton },
            new RoundButton(1386, 20, Diameter, "UI/HubFriends") { Pressed = OnFriendsButton },
            new RoundButton(1252, 20, Diameter, "UI/HubSettings") { Pressed = OnSettingsButton },
            new RoundButton(1118, 20, Diameter, "UI/Clock") { Pressed = gameManager.panelManager.OnToggleFpsCounterButton },
            new RoundButton(984, 20, Diameter, "UI/HubChat") { Pressed = OnChatButton },
        ];
    }

    bool IsDeveloperMode => gameManager.appMode == ApplicationMode.Developer;

    void OnSettingsButton()
    {
        if (IsDeveloperMode) gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.PlayerMgmt);
    }

    /// <summary>Switches saves on the server off and on; the mark behind the hero's level tells which.</summary>
    void OnChatButton()
    {
        if (IsDeveloperMode) gameManager.player.IsForbiddenSavePlayer = !gameManager.player.IsForbiddenSavePlayer;
    }

    /// <summary>A run of quick taps switches developer mode on; from then on a tap leads to the guilds.</summary>
    void OnGuildButton()
    {
        if (!IsDeveloperMode) SwitchMode(ApplicationMode.Standard, ApplicationMode.Developer);
        else if (gameManager.stage.time.Now - time >= MagicClickTime) gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.GuildMgmt);
    }

    /// <summary>A run of quick taps switches it off again.</summary>
    void OnFriendsButton() => SwitchMode(ApplicationMode.Developer, ApplicationMode.Standard);

    void SwitchMode(ApplicationMode from, ApplicationMode to)
    {
        if (gameManager.appMode != from || !IsMagicTouch()) return;
        gameManager.SetApplicationMode(to);
        ShowMode();
    }

    bool IsMagicTouch()
    {
        double now = gameManager.stage.time.Now;
        count = now - time < MagicClickTime ? count + 1 : 0;
        time = now;
        return count == MagicTouchCount - 1;
    }

    public void ShowMode()
    {
        secretButton.icon.Tint = IsDeveloperMode ? developerTint : null;
        if (!IsDeveloperMode) gameManager.panelManager.DisableFpsCounter();
    }
}

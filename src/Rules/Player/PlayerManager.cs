namespace Quenmara;

/// <summary>Holds the one player, and closes the past game day.</summary>
public sealed class PlayerManager
{
    public const string BaseUserId = "Base";

    public Player player = null!;
    public DateTime playerLastUpdate = DateUtil.MinValue;
    bool initialized;

    public bool IsInitialized() => initialized;

    public void OnStart(GameRules rules)
    {
        player = new Player(rules);
        playerLastUpdate = DateUtil.MinValue;
        initialized = true;
    }

    /// <summary>Once a frame; forced right after a player was loaded.</summary>
    public void OnUpdate(bool force)
    {
        if (player.rules.screens.IsRestartPending() || !player.IsPlayerLoaded() || !player.CanSavePlayer(player.userId)) return;
        var now = player.rules.clock.CurrentDateTime;
        if (!force && now < playerLastUpdate.AddSeconds(PlayerWorld.UpdateIntervalInSeconds)) return;
        player.playerWorld.CloseDay(now);
        playerLastUpdate = now;
    }
}

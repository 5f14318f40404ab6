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
    public void OnUpdate(bool force) { }
}

namespace Quenmara;

/// <summary>What the device remembers.</summary>
public sealed class StorageManager
{
    RestartState device = null!;

    public void OnStart(GameManager gameManager) => device = gameManager.restartState;

    public PlayerData? LoadPlayer() => device.storedPlayer;
    public void StorePlayer(PlayerData record) => device.storedPlayer = record;

    public ExceptionsData? LoadExceptions() => device.storedExceptions;
    public void StoreExceptions(ExceptionsData record) => device.storedExceptions = record;
}

namespace Quenmara;

/// <summary>Brings the player's state to the server and to the device.</summary>
public sealed class SaveManager : ISaves
{
    GameManager gameManager = null!;

    public void OnStart(GameManager gameManager) => this.gameManager = gameManager;
    public void OnUpdate() { }
    public void SaveDelayed() { }
    public void SavePlayerSync(string source, SavePlayerTask taskId, string taskData) { }
    public void SavePlayerBestEffort() { }
    public void SavePlayerToStorage() { }
    public void StorePlayer(PlayerData playerData) => gameManager.storageManager.StorePlayer(playerData);
}

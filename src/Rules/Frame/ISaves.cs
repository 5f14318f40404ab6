namespace Quenmara;

/// <summary>How the rules have the player saved.</summary>
public interface ISaves
{
    /// <summary>The player has changed; the next save is due.</summary>
    void SaveDelayed();

    /// <summary>Saves at once, with a task for the server. The source names the caller in logs.</summary>
    void SavePlayerSync(string source, SavePlayerTask taskId, string taskData);

    /// <summary>Keeps what lives on the device only.</summary>
    void StorePlayer(PlayerData playerData);
}

namespace Quenmara.Tests;

/// <summary>Notes what the rules have had saved.</summary>
public sealed class RecordedSaves : ISaves
{
    public readonly List<(string source, SavePlayerTask taskId, string taskData)> syncs = [];
    public int delayedCount;
    public PlayerData? stored;
    public int storedCount;

    public void SaveDelayed() => delayedCount++;

    public void SavePlayerSync(string source, SavePlayerTask taskId, string taskData) => syncs.Add((source, taskId, taskData));

    public void StorePlayer(PlayerData playerData) => (stored, storedCount) = (playerData, storedCount + 1);
}

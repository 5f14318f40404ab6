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

    /// <summary>What a deed changes in the player's record, if nobody has it saved. It would be lost with the next crash.</summary>
    public IReadOnlyList<string> FindForgotten(Player player, Action deed)
    {
        var (before, asked) = (PlayerSaveData.Prepare(player).Fields.ToList(), delayedCount + syncs.Count);
        deed();
        return delayedCount + syncs.Count > asked ? [] : [.. PlayerSaveData.Prepare(player).Fields.Except(before).Select(field => field.Name)];
    }
}

using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

/// <summary>Finds what a damaged file still holds. Every save proves by its digest that it is whole.</summary>
static class Rescue
{
    /// <summary>So many places without a save are the end, or a hole that nobody can see across.</summary>
    const uint WidestGap = 10_000;

    /// <summary>Tells whether the other file has players now.</summary>
    public static bool TakeNewerSaves(string damagedFile, string file)
    {
        using var db = new Connection(file, SqliteOpenMode.ReadWrite);
        var players = new Players(db);
        db.Execute($"begin immediate");
        foreach (var (id, save, record) in ReadSaves(damagedFile)) Take(players, id, save, record);
        db.Execute($"commit");
        return db.First($"select 1 from players", _ => true);
    }

    static IEnumerable<(uint Id, Save Save, PlayerSaveData Record)> ReadSaves(string file)
    {
        using var damaged = File.Exists(file) ? TryRead(() => new Connection(file, SqliteOpenMode.ReadWrite)) : null;
        if (damaged == null) yield break;
        var players = new Players(damaged);
        uint last = 2 * Players.FirstId;
        for (uint place = last; place < last + WidestGap; place++)
        {
            if (TryRead(() => players.SaveAt(place)) is not { } save || save.Read() is not { } record) continue;
            last = place;
            yield return (place / 2, save, record);
        }
    }

    static T? TryRead<T>(Func<T?> read) where T : class
    {
        try { return read(); }
        catch (SqliteException) { return null; }
    }

    static void Take(Players players, uint id, Save save, PlayerSaveData record)
    {
        if (players.Find(id) == null) players.Add(record.userId, Players.NewCode(), save, id);
        else if (players.LastSave(id) is var last && last.Version < save.Version) players.AddAfter(last.Place, save);
        else return;
        players.SetFace(id, record.name, record.lvl.ToNumber());
        if (Score.Of(id, record) is { Day: > 0 } score) players.Keep(score);
    }
}

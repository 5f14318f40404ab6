/*
 * Brings a players' file to table layout 2, and judges whether a file is intact. Prepare compares
 * the file's own user_version with the current one and does the whole change in one transaction:
 * it sets an old players table aside, makes the new tables, and has TakeOldPlayers refill them
 * through Players. IsWhole changes no table; it only asks the database questions.
 */
namespace Quenmara.Server;

/// <summary>The tables of the players' file, and how those of the first games become them.</summary>
static class Schema
{
    /// <summary>Makes the tables where there are none, or older ones.</summary>
    public static void Prepare(Connection db)
    {
        const int Current = 2;
        // 0 in a file on which nobody has set it, so a new file and the oldest layout look alike
        // here; the players table tells them apart.
        int version = db.First($"pragma user_version", row => row.GetInt32(0));
        if (version > Current) throw new ServerException("The players come from a newer version of the game. Start that one.");
        if (version == Current) return;
        db.Execute($"begin immediate");
        bool hasPlayers = HasTable(db, "players");
        if (hasPlayers) db.Execute($"alter table players rename to oldPlayers");
        // Only layout 1 has a scores table without this column. For layout 0, CreateTables makes
        // the table with it.
        if (version == 1) db.Execute($"alter table scores add column passedVp integer not null default 0");
        CreateTables(db);
        if (hasPlayers) TakeOldPlayers(db);
        // The number is part of the transaction, so it can't be on the disk without the tables
        // that it stands for.
        db.Execute($"pragma user_version = 2"); // the current one; a pragma takes no parameters
        db.Execute($"commit");
    }

    static bool HasTable(Connection db, string name) => db.First($"select 1 from sqlite_master where name = {name}", _ => true);

    /// <summary>The database knows whether its pages are whole, but not what is written on them. A file without tables has lost them.</summary>
    public static bool IsWhole(Connection db)
    {
        if (!HasTable(db, "players") || db.First($"pragma integrity_check(1)", row => row.GetString(0)) != "ok") return false;
        // SQL can call the function only once this connection knows it. A single save whose text
        // doesn't match its digest condemns the file; a file without a saves table has none to
        // check.
        db.AddFunction("sha256", SecurityManager.GetSha256);
        return !HasTable(db, "saves") || !db.First($"select 1 from saves where sha256(text) <> digest", _ => true);
    }

    /// <summary>
    /// Scores, messages and guilds may be there already and keep their rows; players, saves and
    /// signIns must not exist yet. The log is dropped and starts empty. The row in sqlite_sequence
    /// makes 1000 the first id that is given out.
    /// </summary>
    static void CreateTables(Connection db) => db.Execute($"""
        create table players (
            id integer primary key autoincrement,
            userId text not null unique,
            code text not null unique,
            source text not null default '',
            name text not null default '',
            level integer not null default 1,
            guild integer not null default 0,
            parent integer not null default 0,
            toldDay integer not null default 0,
            friendVp integer not null default 0);
        create index playersOfGuild on players (guild);
        create index playersOfParent on players (parent);
        insert into sqlite_sequence (name, seq) values ('players', {Players.FirstId - 1});

        create table saves (
            place integer primary key,
            version integer not null,
            appVersion text not null,
            digest text not null,
            text text not null);

        create table if not exists scores (
            playerId integer not null,
            day integer not null,
            regionVp integer not null,
            warVp integer not null,
            overallVp integer not null,
            regionRanks text not null,
            passedVp integer not null default 0,
            primary key (playerId, day)) without rowid;

        create table if not exists messages (id integer primary key autoincrement, playerId integer not null, content text not null);
        create index if not exists messagesOfPlayer on messages (playerId);
        create table if not exists guilds (id integer primary key autoincrement, name text not null unique);
        create table signIns (code text primary key, time integer not null) without rowid;

        drop table if exists log;
        create table log (id integer primary key autoincrement, time integer not null, tag text not null, message text not null);
        """);

    static void TakeOldPlayers(Connection db)
    {
        var players = new Players(db);
        foreach (var (id, userId, code, appVersion, text) in db.Query(
            $"select playerId, userId, code, appVersion, record from oldPlayers", row => (row.Number(0), row.GetString(1), row.GetString(2), row.GetString(3), row.GetString(4))))
        {
            var record = Save.ReadText(text);
            // Has to come before Save.Of, so that the save is made from a record with the column's
            // user id.
            record.userId = userId;
            // The old id is handed on, which also fixes the save's place: player 1000 gets place
            // 2000.
            players.Add(userId, code, Save.Of(record, appVersion), id);
            players.SetFace(id, record.name, record.lvl.ToNumber());
            if (Score.Of(id, record) is { Day: > 0 } score) players.Keep(score);
        }
        // Add and SetFace leave these four at their defaults. The old table has no id column, so
        // id means the new player's.
        db.Execute($"""
            update players set (source, guild, parent, toldDay) =
                (select source, record ->> 'guild', record ->> 'parent', summaryDay from oldPlayers where playerId = id)
            """);
        db.Execute($"drop table oldPlayers");
    }
}

/*
 * Keeps players, scores, messages, guilds and a log in one SQLite database, over a single
 * connection. A player's record is stored as JSON, with its version and digest in columns beside
 * it. The public methods pass their SQL to Read or Execute, which take the gate, build a command
 * with parameters and finish with it before they let go. Together holds the same gate around
 * several such calls and makes one transaction of them. The constructor has to bring the tables up
 * to date before anything else can run.
 */
using System.Globalization;
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

/// <summary>The players, and what waits for them. A change is on the disk when its call returns.</summary>
public sealed class PlayerStore : IDisposable
{
    const int FirstPlayerId = 1000;

    const string Schema = """
        pragma journal_mode = wal;
        pragma synchronous = full;
        create table if not exists players (
            playerId integer primary key autoincrement,
            userId text not null unique,
            code text not null unique,
            source text not null default '',
            appVersion text not null,
            version integer not null,
            record text not null,
            digest text not null default '',
            summaryDay integer not null default 0);
        create table if not exists messages (id integer primary key autoincrement, playerId integer not null, content text not null);
        create index if not exists messagesOfPlayer on messages (playerId);
        create table if not exists guilds (id integer primary key autoincrement, name text not null unique);
        create table if not exists log (id integer primary key autoincrement, time text not null, tag text not null, message text not null);
        """;

    /// <summary>What each player had won by the end of each day on which they fought.</summary>
    const string Scores = """
        create table scores (
            playerId integer not null, day integer not null,
            regionVp integer not null, warVp integer not null, overallVp integer not null, regionRanks text not null,
            primary key (playerId, day)) without rowid;
        insert into scores
            select playerId, record ->> 'regionDay', record ->> 'regionVp', record ->> 'warVp', record ->> 'overallVp', record ->> 'warRegionRanks'
            from players where record ->> 'regionDay' <> '0';
        pragma user_version = 1;
        """;

    /// <summary>
    /// The serializer passes over public fields unless told otherwise. Text and Rows must share
    /// these options, or a record would not come back as it was written.
    /// </summary>
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    readonly SqliteConnection connection;
    /// <summary>
    /// One connection can't serve several threads at once. A thread that holds this lock may take
    /// it again, which Together relies on.
    /// </summary>
    readonly Lock gate = new();

    /// <summary>
    /// Without a file the database lives in memory and is gone when the connection closes.
    /// </summary>
    public PlayerStore(string? file)
    {
        // The full path is taken first because a bare file name has no directory part.
        if (file != null) Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        // Without pooling, Dispose really closes the file instead of keeping the connection for
        // later use.
        connection = new(new SqliteConnectionStringBuilder { DataSource = file ?? ":memory:", Pooling = false }.ToString());
        connection.Open();
        Execute(Schema);
        // Version 0 means that there is no scores table yet. It is filled from the records, so the
        // players table has to exist by now; setting version 1 keeps this from running twice.
        if (Read("pragma user_version", row => row.GetInt64(0)).Single() < 1) Execute(Scores);
        // SQLite counts on from the number stored here, so 999 makes 1000 the first id. The table
        // has no unique key to ignore a second row by, hence the check; a count that is already
        // there stays.
        Execute("insert or ignore into sqlite_sequence (name, seq) select 'players', $first where not exists (select 1 from sqlite_sequence where name = 'players')", ("$first", FirstPlayerId - 1));
    }

    /// <summary>One player as stored. The digest is that of the last save as it came, by which a repeated one is known.</summary>
    public sealed record Row(uint PlayerId, string UserId, string Code, string Source, string AppVersion, uint Version, PlayerSaveData Record, string Digest, uint SummaryDay);

    /// <summary>
    /// Rows reads these by position, so a change of order has to be made in both. The space at the
    /// end lets a condition follow.
    /// </summary>
    const string Columns = "select playerId, userId, code, source, appVersion, version, record, digest, summaryDay from players ";

    public Row? Find(string userId) => Rows(Columns + "where userId = $user", ("$user", userId)).FirstOrDefault();
    public Row? Find(uint playerId) => Rows(Columns + "where playerId = $id", ("$id", playerId)).FirstOrDefault();
    public Row? FindByCode(string code) => Rows(Columns + "where code = $code", ("$code", code)).FirstOrDefault();
    public List<Row> All() => Rows(Columns);

    /// <summary>
    /// Source, digest and summaryDay keep their defaults. A user id or code that is already taken
    /// breaks a unique constraint and throws.
    /// </summary>
    public void Add(string userId, string code, PlayerSaveData record, string appVersion) => Execute(
        "insert into players (userId, code, appVersion, version, record) values ($user, $code, $app, $version, $record)",
        ("$user", userId), ("$code", code), ("$app", appVersion), ("$version", record.version.ToNumber()), ("$record", Text(record)));

    /// <summary>
    /// Replaces the only record that is kept. For an unknown user no row changes, and nothing is
    /// thrown.
    /// </summary>
    public void Save(string userId, PlayerSaveData record, string digest, string appVersion) => Execute(
        "update players set appVersion = $app, version = $version, record = $record, digest = $digest where userId = $user",
        ("$user", userId), ("$digest", digest), ("$app", appVersion), ("$version", record.version.ToNumber()), ("$record", Text(record)));

    /// <summary>
    /// One row for a player and day: a later score of the same day replaces the earlier one. The
    /// values follow the order of the table's columns.
    /// </summary>
    public void SetScore(Score score) => Execute(
        "insert or replace into scores values ($id, $day, $region, $war, $overall, $ranks)",
        ("$id", score.PlayerId), ("$day", score.Day), ("$region", score.RegionVp), ("$war", score.WarVp), ("$overall", score.OverallVp),
        ("$ranks", string.Join(',', score.RegionRanks)));

    /// <summary>
    /// With max(day), SQLite takes the other columns from the row that has that day. With scores of
    /// days 3 and 8, asking for day 5 gives those of day 3. The grouping matters for a single
    /// player too: without it, no match would still give one row, full of nulls.
    /// </summary>
    const string ScoreColumns = "select scores.playerId, record ->> 'name', max(day), regionVp, warVp, overallVp, regionRanks from scores join players using (playerId) ";

    /// <summary>Everybody's, as they stood on a day.</summary>
    public List<Score> ScoresBy(uint day) => ReadScores(ScoreColumns + "where day <= $day group by playerId", ("$day", day));

    /// <summary>The player's, as it stood on a day.</summary>
    public Score? ScoreBy(uint day, uint playerId) =>
        ReadScores(ScoreColumns + "where day <= $day and playerId = $id group by playerId", ("$day", day), ("$id", playerId)).FirstOrDefault();

    static Score ReadScore(SqliteDataReader row) => new(
        (uint)row.GetInt64(0), row.GetString(1), (uint)row.GetInt64(2), (uint)row.GetInt64(3), (uint)row.GetInt64(4), (uint)row.GetInt64(5), Score.ReadRanks(row.GetString(6)));

    List<Score> ReadScores(string sql, params (string, object)[] values) => Read(sql, ReadScore, values);

    public List<uint> DaysWithPoints(uint playerId, uint from) =>
        Read("select day from scores where playerId = $id and day >= $from", row => (uint)row.GetInt64(0), ("$id", playerId), ("$from", from));

    /// <summary>
    /// Only the first source sticks; once one is set, the condition finds no row.
    /// </summary>
    public void SetSource(string userId, string source) =>
        Execute("update players set source = $source where userId = $user and source = ''", ("$user", userId), ("$source", source));

    public void SetSummaryDay(uint playerId, uint day) => Execute("update players set summaryDay = $day where playerId = $id", ("$id", playerId), ("$day", day));

    /// <summary>The player's game is told when it asks next.</summary>
    public void Tell(uint playerId, QueueMessage.Type type, params uint[] values) => Execute(
        "insert into messages (playerId, content) values ($id, $content)",
        ("$id", playerId), ("$content", string.Join(StringUtil.LevelSeparator[0], [(uint)type, .. values])));

    /// <summary>
    /// The oldest first, so the last id in the list is the one up to which RemoveMessages can
    /// delete.
    /// </summary>
    public List<QueueMessage> Messages(uint playerId) => Read(
        "select id, content from messages where playerId = $id order by id",
        row => new QueueMessage { id = (uint)row.GetInt64(0), content = row.GetString(1) }, ("$id", playerId));

    /// <summary>
    /// Ids only grow, so a message that was added after the list was read has a higher id and
    /// stays.
    /// </summary>
    public void RemoveMessages(uint playerId, uint lastId) =>
        Execute("delete from messages where playerId = $id and id <= $last", ("$id", playerId), ("$last", lastId));

    /// <summary>None if there is one of that name.</summary>
    public uint? AddGuild(string name) =>
        Read("insert or ignore into guilds (name) values ($name) returning id", row => (uint?)row.GetInt64(0), ("$name", name)).FirstOrDefault();

    public bool HasGuild(uint id) => Read("select 1 from guilds where id = $id", _ => true, ("$id", id)).Count > 0;

    /// <summary>Keeps the newest lines only.</summary>
    public void Log(DateTimeOffset time, string tag, string message)
    {
        // The format u gives universal time, in a form whose text order is the order of time.
        Execute("insert into log (time, tag, message) values ($time, $tag, $message)",
            ("$time", time.ToString("u", CultureInfo.InvariantCulture)), ("$tag", tag), ("$message", message));
        // If the newest id is 25000, ids up to 5000 go and 20000 lines stay.
        Execute("delete from log where id <= (select max(id) from log) - 20000");
    }

    List<Row> Rows(string sql, params (string, object)[] values) => Read(sql, row => new Row(
        (uint)row.GetInt64(0), row.GetString(1), row.GetString(2), row.GetString(3), row.GetString(4), (uint)row.GetInt64(5),
        JsonSerializer.Deserialize<PlayerSaveData>(row.GetString(6), Options)!, row.GetString(7), (uint)row.GetInt64(8)), values);

    static string Text(PlayerSaveData record) => JsonSerializer.Serialize(record, Options);

    /// <summary>
    /// Reads all rows into a list before the gate opens, because the reader needs the connection to
    /// itself. The function make runs under the gate as well.
    /// </summary>
    List<T> Read<T>(string sql, Func<SqliteDataReader, T> make, params (string Name, object Value)[] values)
    {
        lock (gate)
        {
            using var command = Command(sql, values);
            using var reader = command.ExecuteReader();
            var rows = new List<T>();
            while (reader.Read()) rows.Add(make(reader));
            return rows;
        }
    }

    /// <summary>
    /// Outside Together each statement is a transaction of its own, and is on the disk when this
    /// returns.
    /// </summary>
    void Execute(string sql, params (string Name, object Value)[] values)
    {
        lock (gate)
        {
            using var command = Command(sql, values);
            command.ExecuteNonQuery();
        }
    }

    /// <summary>
    /// The caller holds the gate and disposes of the command. Values travel as parameters and never
    /// become part of the SQL.
    /// </summary>
    SqliteCommand Command(string sql, (string Name, object Value)[] values)
    {
        var command = connection.CreateCommand();
        command.CommandText = sql;
        foreach (var (name, value) in values) command.Parameters.AddWithValue(name, value);
        return command;
    }

    /// <summary>Everything in the call is kept together, or nothing of it.</summary>
    public T Together<T>(Func<T> work)
    {
        // Held until the commit, so that no other thread's statement slips into this transaction.
        // The work has to finish within the call: a task that goes on afterwards would run outside
        // it.
        lock (gate)
        {
            // Takes the right to write at once rather than at the first change. SQLite knows no
            // transaction within another, so work must not call Together itself.
            Execute("begin immediate");
            try
            {
                var result = work();
                Execute("commit");
                return result;
            }
            catch
            {
                // Reached when the work throws or the commit fails. The caller then gets the first
                // exception, unless the rollback throws one too.
                Execute("rollback");
                throw;
            }
        }
    }

    public void Dispose() => connection.Dispose();
}

using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

/// <summary>What the server keeps, as one connection sees it.</summary>
public sealed class Players(Connection db) : IDisposable
{
    public const uint FirstId = 1000;

    const string CodeLetters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int CodeLength = 8;
    const uint MostFriendVp = VpGenerator.InternalMaxCapacity;
    const int MostLogLines = 20_000;

    public readonly Connection db = db;

    // ---- who they are

    public Account? Find(string userId) => db.First($"select * from players where userId = {userId}", ReadAccount);
    public Account? Find(uint id) => db.First($"select * from players where id = {id}", ReadAccount);
    public Account? FindByCode(string code) => db.First($"select * from players where code = {code}", ReadAccount);

    static Account ReadAccount(SqliteDataReader row) => new(
        row.Number(0), row.GetString(1), row.GetString(2), row.GetString(3), row.GetString(4), row.Number(5), row.Number(6), row.Number(7), row.Number(8), row.Number(9));

    /// <summary>What a player passes on to friends.</summary>
    public static string NewCode() => RandomNumberGenerator.GetString(CodeLetters, CodeLength);

    /// <summary>Without an id, the next one is taken.</summary>
    public void Add(string userId, string code, Save first, uint? id = null) =>
        Put(2 * db.First($"insert into players (id, userId, code) values ({id}, {userId}, {code}) returning id", row => row.Number(0)), first);

    /// <summary>What others see of the player.</summary>
    public void SetFace(uint id, string name, uint level) =>
        db.Execute($"update players set name = {name}, level = {level} where id = {id} and (name, level) <> ({name}, {level})");

    public void SetSource(string userId, string source) => db.Execute($"update players set source = {source} where userId = {userId} and source = ''");
    public void SetToldDay(uint id, uint day) => db.Execute($"update players set toldDay = {day} where id = {id}");
    public void SetParent(uint id, uint parent) => db.Execute($"update players set parent = {parent} where id = {id}");
    public int CountChildren(uint id) => db.First($"select count(*) from players where parent = {id}", row => row.GetInt32(0));

    // ---- what their games have saved: the last two saves lie in places 2 * id and 2 * id + 1

    /// <summary>The newer one first.</summary>
    public List<Save> Saves(uint id) => db.Query(
        $"select version, appVersion, digest, text from saves where place between {2 * id} and {2 * id + 1} order by version desc", ReadSave);

    public Save? SaveAt(uint place) => db.First($"select version, appVersion, digest, text from saves where place = {place}", ReadSave);

    static Save ReadSave(SqliteDataReader row) => new(row.Number(0), row.GetString(1), row.GetString(2), row.GetString(3));

    public (uint Place, uint Version, string Digest) LastSave(uint id) => db.First(
        $"select place, version, digest from saves where place between {2 * id} and {2 * id + 1} order by version desc",
        row => (row.Number(0), row.Number(1), row.GetString(2)));

    /// <summary>Takes the place of the save before the last one.</summary>
    public void AddAfter(uint lastPlace, Save save) => Put(lastPlace ^ 1, save);

    void Put(uint place, Save save) =>
        db.Execute($"insert or replace into saves values ({place}, {save.Version}, {save.AppVersion}, {save.Digest}, {save.Text})");

    // ---- the points that they have won

    public void Keep(Score score) => db.Execute($"""
        insert into scores (playerId, day, regionVp, warVp, overallVp, regionRanks)
        values ({score.PlayerId}, {score.Day}, {score.RegionVp}, {score.WarVp}, {score.OverallVp}, {string.Join(',', score.RegionRanks)})
        on conflict do update set regionVp = excluded.regionVp, warVp = excluded.warVp, overallVp = excluded.overallVp, regionRanks = excluded.regionRanks
        where (regionVp, warVp, overallVp) <> (excluded.regionVp, excluded.warVp, excluded.overallVp)
        """);

    /// <summary>Everybody's, as they stood on a day.</summary>
    public List<Score> ScoresBy(uint day) => db.Query($"""
        select playerId, name, max(day), regionVp, warVp, overallVp, regionRanks from scores join players on id = playerId
        where day <= {day} group by playerId
        """, ReadScore);

    /// <summary>The player's, as it stood on a day.</summary>
    public Score? ScoreBy(uint day, uint playerId) => db.First($"""
        select playerId, name, day, regionVp, warVp, overallVp, regionRanks from scores join players on id = playerId
        where playerId = {playerId} and day <= {day} order by day desc
        """, ReadScore);

    static Score ReadScore(SqliteDataReader row) => new(
        row.Number(0), row.GetString(1), row.Number(2), row.Number(3), row.Number(4), row.Number(5), Score.ReadRanks(row.GetString(6)));

    public List<uint> DaysWithPoints(uint playerId, uint from) =>
        db.Query($"select day from scores where playerId = {playerId} and day >= {from}", row => row.Number(0));

    /// <summary>Hands the parent his share of what the day has brought, once.</summary>
    public void PassVp(Account player, uint day, uint vp)
    {
        var (won, passed) = db.First($"select regionVp, passedVp from scores where playerId = {player.Id} and day = {day}", row => (row.Number(0), row.Number(1)));
        uint share = Math.Min(vp, VpGenerator.VpToParent(won) - passed);
        if (share == 0) return;
        db.Execute($"update scores set passedVp = passedVp + {share} where playerId = {player.Id} and day = {day}");
        db.Execute($"update players set friendVp = min(friendVp + {share}, {MostFriendVp}) where id = {player.Parent}");
    }

    // ---- what waits for their games

    public void Tell(uint playerId, QueueMessage.Type type, params uint[] values) =>
        db.Execute($"insert into messages (playerId, content) values ({playerId}, {string.Join(StringUtil.LevelSeparator[0], [(uint)type, .. values])})");

    /// <summary>Until the player asks, friends' points wait as one sum.</summary>
    public void TellFriendVp(uint playerId)
    {
        uint vp = Find(playerId)!.FriendVp;
        if (vp == 0) return;
        Tell(playerId, QueueMessage.Type.VpOfReferredFriends, vp);
        db.Execute($"update players set friendVp = 0 where id = {playerId}");
    }

    public List<QueueMessage> Messages(uint playerId) => db.Query(
        $"select id, content from messages where playerId = {playerId} order by id", row => new QueueMessage { id = row.Number(0), content = row.GetString(1) });

    public void RemoveMessages(uint playerId, uint lastId) => db.Execute($"delete from messages where playerId = {playerId} and id <= {lastId}");

    // ---- guilds

    /// <summary>0 if there is one of that name.</summary>
    public uint AddGuild(string name) => db.First($"insert or ignore into guilds (name) values ({name}) returning id", row => row.Number(0));

    public bool HasGuild(uint id) => db.First($"select 1 from guilds where id = {id}", _ => true);

    /// <summary>A guild ends with its last member.</summary>
    public void SetGuild(Account player, uint guild)
    {
        db.Execute($"update players set guild = {guild} where id = {player.Id}");
        db.Execute($"delete from guilds where id = {player.Guild} and not exists (select 1 from players where guild = {player.Guild})");
    }

    // ---- the rest

    /// <summary>Tells whether the code is new.</summary>
    public bool UseSignIn(string code, uint time) => db.Execute($"insert or ignore into signIns values ({code}, {time})") > 0;

    public void Log(uint time, string tag, string message)
    {
        db.Execute($"insert into log (time, tag, message) values ({time}, {tag}, {message})");
        db.Execute($"delete from log where id <= (select max(id) from log) - {MostLogLines}");
    }

    /// <summary>Those who don't know their places of a day before that one yet.</summary>
    public List<Account> NotToldBefore(uint day) => db.Query($"""
        select * from players where toldDay < {day} and exists
            (select 1 from scores where playerId = id and day < {day} and day - day % {PlayerWorld.WarLength} + {PlayerWorld.WarLength - 1} > toldDay)
        """, ReadAccount);

    /// <summary>Of the scores before a day, each player's last one goes on to count.</summary>
    public void ForgetScoresBefore(uint day) => db.Execute($"""
        delete from scores where day < {day} and exists
            (select 1 from scores later where later.playerId = scores.playerId and later.day > scores.day and later.day <= {day})
        """);

    public void ForgetSignInsBefore(uint time) => db.Execute($"delete from signIns where time < {time}");

    public void Dispose() => db.Dispose();
}

/*
 * Makes a player's first save, gives his game the save to go on from, and takes in the saves that
 * the game sends back. Create and Save look the player up in the same database write that stores
 * the save, so that nothing comes between check and change. Load and Save both put a record
 * through a trial load: Load to pass over saves that fail it, Save to turn them down before they
 * are stored.
 */
namespace Quenmara.Server;

/// <summary>Makes, loads and saves players.</summary>
public sealed class Accounts(Database database, Mail mail, ServerSettings settings, ILogger log)
{
    const int LongestName = 20;

    readonly LoadTrial trial = new(settings.Time);

    public async Task<ServerResponse> Create(string userId, string baseUserId, bool marketing, string appVersion)
    {
        // On a server for developers the new player starts from the base player's save at index 0;
        // without such a player, or if that save can't be read, he starts afresh.
        var record = CopyForDevelopers(baseUserId) ?? NewPlayer.Make(userId, marketing, settings.Time, settings.Chance(), settings.SkipsTutorial);
        record.userId = userId;
        var save = Server.Save.Of(record, appVersion);
        await database.Write(players =>
        {
            if (players.Find(userId) == null) players.Add(userId, Players.NewCode(), save); // a first answer may have been lost
        });
        return new CreatePlayerResponse { userId = userId };
    }

    PlayerSaveData? CopyForDevelopers(string userId) =>
        settings.ServesDevelopers ? database.Read(players => players.Find(userId) is { } player ? players.Saves(player.Id)[0].Read() : null) : null;

    public async Task<ServerResponse> Load(string userId)
    {
        var now = settings.Now;
        if (database.Read(players => players.Find(userId)) is not { } player) return new Failure(ResponseCode.UnknownPlayer);
        var saves = database.Read(players => players.Saves(player.Id));
        // Select is lazy, so the saves are tried one by one, each failure is logged, and those
        // behind the first that loads aren't touched.
        var reply = saves.Select(save => Prepare(player, save, now)).FirstOrDefault(reply => reply != null)
            ?? throw new InvalidDataException($"nothing of player {player.Id} can be loaded");
        // If version 12 is damaged and 11 loads, the reply still says 12, because Save would
        // refuse another record numbered 12.
        reply.version = saves[0].Version; // the next save has to be newer, also where the last one can't be read
        reply.queue = await mail.Collect(player, now);
        reply.lastGlobalNewsId = News.LastId;
        return reply;
    }

    /// <summary>None if the game couldn't load it.</summary>
    LoadPlayerResponse? Prepare(Account player, Save save, DateTime now)
    {
        // Stands if Read gives nothing; otherwise the trial's finding replaces it.
        string? fault = "it is damaged";
        if (save.Read() is { } record)
        {
            var reply = Prepare(record, player.Id, player.UserId, save.AppVersion, now);
            (reply.src, reply.playerCode, reply.guild, reply.parent) = (player.Source, player.Code, player.Guild, player.Parent);
            fault = trial.FindFault(reply);
            if (fault == null) return reply;
        }
        log.LogError("Save {Version} of player {Player} can't be loaded: {Fault}", save.Version, player.Id, fault);
        return null;
    }

    static LoadPlayerResponse Prepare(PlayerSaveData record, uint id, string userId, string appVersion, DateTime now)
    {
        var reply = record.ToResponse();
        (reply.playerId, reply.userId, reply.appVersion, reply.currentDateTime) = (id, userId, appVersion, DateUtil.DateTimeToSeconds(now));
        return reply;
    }

    /// <exception cref="BadRequestException">No game could load the record.</exception>
    public Task<ServerResponse> Save(string userId, PlayerSaveData record, string appVersion)
    {
        // The trial's reply is thrown away, so the real id needn't be looked up for it.
        const uint AnyId = 1;
        var now = settings.Now;
        if (!IsName(record.name)) throw new BadRequestException("the name would spoil the lists of others");
        if (trial.FindFault(Prepare(record, AnyId, userId, appVersion, now)) is { } fault) throw new BadRequestException(fault);
        var (save, task) = (Server.Save.Of(record, appVersion), (SavePlayerTask)record.taskId.ToNumber());
        return database.Write<ServerResponse>(players => // another game may be saving the same player
        {
            if (players.Find(userId) is not { } player) return new Failure(ResponseCode.UnknownPlayer);
            var last = players.LastSave(player.Id);
            // With version 7 stored last, 8 is added; 7 with the same digest counts as sent again,
            // so it changes nothing and still gets its task's result; 7 with another digest, or 6,
            // gets RestartRequired.
            bool isRepeated = (save.Version, save.Digest) == (last.Version, last.Digest);
            if (save.Version <= last.Version && !isRepeated) return new Failure(ResponseCode.RestartRequired);
            if (!isRepeated)
            {
                players.AddAfter(last.Place, save);
                players.SetFace(player.Id, record.name, record.lvl.ToNumber());
                if (Score.Of(player.Id, record) is var score && score.IsOfLately(DateUtil.DateTimeToDaysExcludingMidnightTicks(now))) players.Keep(score);
                // Only for a save just added, so that a repeated request doesn't run its task
                // twice.
                SaveTasks.Run(players, task, player, record);
            }
            return new SavePlayerResponse { taskRet = SaveTasks.Result(players, task, player.Id) };
        });
    }

    /// <summary>Names stand among tags.</summary>
    static bool IsName(string name) => name.Length <= LongestName && !name.Any(letter => letter is '<' or '>' || char.IsControl(letter));
}

using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;

namespace Quenmara.Server;

/// <summary>The one address that the game talks to: a form comes in, a record goes out. One method an operation.</summary>
public sealed class Endpoint(ServerSettings settings, PlayerStore players, ILogger<Endpoint> log)
{
    static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    readonly uint oldestVersion = Patch.ConvertToAppVersionInt(settings.OldestVersion);
    readonly Sessions sessions = new(settings.Protocol, settings.ServesDevelopers);
    readonly SaveTasks tasks = new(players);
    readonly DaySummaries summaries = new(players);
    readonly Throttle throttle = new(settings.Time, perSecond: 20, burst: 60);

    DateTime Now => DateUtil.TruncateToSeconds(settings.Time.GetUtcNow().UtcDateTime);

    public async Task<IResult> Answer(HttpContext context)
    {
        try
        {
            var form = await Form.Read(context.Request.Body, context.RequestAborted);
            return Answer(form, context.Connection.RemoteIpAddress?.ToString() ?? "");
        }
        catch (Exception e) when (e is BadRequestException or FormatException or OverflowException)
        {
            log.LogInformation("A request was refused: {Reason}", e.Message);
            return Reply(new Failure { code = ResponseCode.BadRequest });
        }
        catch (Exception e) when (e is not (OperationCanceledException or BadHttpRequestException))
        {
            log.LogError(e, "A request failed");
            return Results.StatusCode(StatusCodes.Status500InternalServerError);
        }
    }

    sealed class Failure : ServerResponse;

    IResult Answer(Form form, string sender)
    {
        string op = form["op"];
        if (Patch.ConvertToAppVersionInt(form["appVersion"]) < oldestVersion) return Reply(new Failure { code = ResponseCode.InvalidVersion });
        bool needsNoProof = op is Operation.Log or Operation.GetPlayerInfoByPlayerCode or Operation.GetPlayerInfoByPlayerIds; // who asks could claim to be anybody
        if (!throttle.Allows(needsNoProof ? sender : form["userId"])) return Results.StatusCode(StatusCodes.Status429TooManyRequests);

        switch (op)
        {
            case Operation.Log: return Log(form);
            case Operation.GetPlayerInfoByPlayerCode: return Reply(GetPlayerInfoByPlayerCode(form));
            case Operation.GetPlayerInfoByPlayerIds: return Reply(GetPlayerInfoByPlayerIds(form));
        }
        if (sessions.Authenticate(form, out var opened) is not { } userId) return Results.StatusCode(StatusCodes.Status401Unauthorized);
        ServerResponse reply = op switch
        {
            Operation.CreatePlayer => CreatePlayer(userId, form),
            Operation.LoadPlayer => LoadPlayer(userId, form),
            Operation.SavePlayer => SavePlayer(userId, form),
            Operation.GetQueueAndStatusMessages => GetQueueAndStatusMessages(userId),
            Operation.GetRanking => GetRanking(userId),
            Operation.GetNews => new GetNewsResponse { news = News.In(form["lang"]) },
            Operation.SetSource => SetSource(userId, form),
            Operation.LogCombat => new Failure(),
            _ => throw new BadRequestException($"there is no operation {op}"),
        };
        (reply.sessionId, reply.token) = (opened.Id, opened.Token ?? "");
        return Reply(reply);
    }

    static IResult Reply(ServerResponse reply) => Results.Text(JsonSerializer.Serialize(reply, reply.GetType(), Options), "application/json");

    // ---- the player

    CreatePlayerResponse CreatePlayer(string userId, Form form)
    {
        if (players.Find(userId) == null)
        {
            var record = CopyForDevelopers(form["baseUserId"]) ?? NewPlayer.Make(userId, form["marketing"] == "1", settings.Time, new Random(RandomNumberGenerator.GetInt32(int.MaxValue)));
            players.Add(userId, RandomNumberGenerator.GetString("ABCDEFGHJKLMNPQRSTUVWXYZ23456789", 8), record, form["appVersion"]);
        }
        return new() { userId = userId };
    }

    PlayerSaveData? CopyForDevelopers(string userId) => settings.ServesDevelopers ? players.Find(userId)?.Record : null;

    ServerResponse LoadPlayer(string userId, Form form)
    {
        if (players.Find(userId) is not { } player) return new Failure { code = ResponseCode.UnknownPlayer };
        if (form["exceptionsData"] is { Length: > 0 } exceptions) players.Log(settings.Time.GetUtcNow(), userId, Cut(exceptions));
        summaries.Add(player, Now);
        var reply = player.Record.ToResponse();
        reply.currentDateTime = DateUtil.DateTimeToSeconds(Now);
        reply.playerId = player.PlayerId;
        reply.userId = userId;
        reply.src = player.Source;
        reply.playerCode = player.Code;
        reply.appVersion = player.AppVersion;
        reply.queue = players.Messages(player.PlayerId);
        reply.lastGlobalNewsId = News.LastId;
        return reply;
    }

    ServerResponse SavePlayer(string userId, Form form)
    {
        var record = ReadRecord(form);
        uint version = form.Number("version");
        string digest = SecurityManager.GetSha256(string.Join('\n', record.Fields.Select(field => field.Value)));
        return players.Together<ServerResponse>(() => // another game may be saving the same player
        {
            if (players.Find(userId) is not { } player) return new Failure { code = ResponseCode.UnknownPlayer };
            if (version < player.Version) return new Failure { code = ResponseCode.RestartRequired };
            var task = (SavePlayerTask)form.Number("taskId");
            if (version == player.Version)
                return digest == player.Digest
                    ? new SavePlayerResponse { taskRet = SaveTasks.Result(task, player.Record) }
                    : new Failure { code = ResponseCode.RestartRequired };
            string result = tasks.Run(task, form["taskData"], player, record);
            players.Save(userId, record, digest, form["appVersion"]);
            if (Score.Of(player.PlayerId, record) is { Day: > 0 } score) players.SetScore(score);
            return new SavePlayerResponse { taskRet = result };
        });
    }

    /// <summary>Numbers must be numbers: the rankings of all players are made of them.</summary>
    static PlayerSaveData ReadRecord(Form form)
    {
        var record = new PlayerSaveData();
        foreach (var field in typeof(PlayerSaveData).GetFields().Where(field => !field.IsStatic)) field.SetValue(record, form[field.Name]);
        _ = record.ToResponse();
        _ = Score.Of(0, record);
        return record;
    }

    ServerResponse SetSource(string userId, Form form)
    {
        players.SetSource(userId, form["source"] == "" ? "org" : "ad");
        return new Failure();
    }

    // ---- everything else

    GetQueueAndStatusMessagesResponse GetQueueAndStatusMessages(string userId)
    {
        if (players.Find(userId) is not { } player) return new() { code = ResponseCode.UnknownPlayer };
        summaries.Add(player, Now);
        return new() { queue = players.Messages(player.PlayerId), status = [], lastGlobalNewsId = News.LastId };
    }

    GetRankingResponse GetRanking(string userId)
    {
        if (players.Find(userId) is not { } player) return new() { code = ResponseCode.UnknownPlayer };
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(Now);
        var standings = new Standings(players.ScoresBy(today), Now);
        var own = players.ScoreBy(today, player.PlayerId) ?? Score.Of(player.PlayerId, player.Record);
        return new()
        {
            regionRanking = standings.Region(own),
            warRanking = standings.War(own),
            overallRanking = standings.Overall(own),
            currentDay = today,
        };
    }

    GetPlayerInfoByPlayerCodeResponse GetPlayerInfoByPlayerCode(Form form) =>
        players.FindByCode(form["playerCode"]) is { } player
            ? new() { playerId = player.PlayerId, name = player.Record.name, lvl = player.Record.lvl.ToNumber(), rank = Rank(player) }
            : new() { code = ResponseCode.UnknownPlayer };

    GetPlayerInfoByPlayerIdsResponse GetPlayerInfoByPlayerIds(Form form)
    {
        const int Most = 50;
        return new()
        {
            playerInfo = [.. form["playerIds"].Split(',').Take(Most).Select(id => players.Find(id.ToNumber())).OfType<PlayerStore.Row>()
                .Select(player => new GetPlayerInfoByPlayerIdsResponse.PlayerInfo
                {
                    playerId = player.PlayerId, name = player.Record.name, lvl = player.Record.lvl.ToNumber(), rank = Rank(player),
                })],
        };
    }

    static string Rank(PlayerStore.Row player) =>
        Ranking.CalculateOverallRank(player.Record.overallVp.ToNumber()).ToString(CultureInfo.InvariantCulture);

    IResult Log(Form form)
    {
        players.Log(settings.Time.GetUtcNow(), form.Has("rndHash") ? form["rndHash"] : "", Cut(form["message"]));
        return Results.Ok();
    }

    static string Cut(string text) => text.Length <= 4000 ? text : text[..4000];
}

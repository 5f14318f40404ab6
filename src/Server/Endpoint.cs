/*
 * Takes the game's form, runs the operation it names, and sends the result back as JSON. The
 * public Answer reads the form and turns exceptions into a status or a coded reply. The private
 * one checks the version first, then parts the operations: logging and looking up players pass
 * with AdmitStranger, while the others work with the user id that visitors.Admit returns.
 * Accounts, mail, standings and the database do the work behind them.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Microsoft.Data.Sqlite;

namespace Quenmara.Server;

/// <summary>The one address that the game talks to: a form comes in, a record goes out.</summary>
public sealed partial class Endpoint(ServerSettings settings, Database database, StandingsCache standings, Mail mail, Visitors visitors, ILogger log)
{
    readonly uint oldestVersion = Patch.ConvertToAppVersionInt(settings.OldestVersion);
    readonly Accounts accounts = new(database, mail, settings, log);

    uint Today => DateUtil.DateTimeToDaysExcludingMidnightTicks(settings.Now);

    public async Task<IResult> Answer(HttpContext context)
    {
        try
        {
            // Awaited here and not just returned, or the catch blocks below would miss what fails
            // later.
            return await Answer(await Form.Read(context.Request.Body, context.RequestAborted), context.Connection);
        }
        catch (RefusedException e)
        {
            context.Response.Headers.Date = settings.Time.GetUtcNow().ToString("R"); // perhaps the game's clock is wrong
            return Results.StatusCode((int)e.status);
        }
        catch (Exception e) when (e is BadRequestException or FormatException or OverflowException)
        {
            // Numbers arrive as texts and go through uint.Parse, so "abc" (FormatException) and
            // "-1" (OverflowException) end here. The reason goes to the log only.
            log.LogInformation("A request was refused: {Reason}", e.Message);
            return Reply(new Failure(ResponseCode.BadRequest));
        }
        catch (SqliteException e)
        {
            log.LogError("The players' file can't be used: {Reason}", e.Message);
            return Reply(new Failure(ResponseCode.NotKept));
        }
        catch (Exception e) when (e is not (OperationCanceledException or BadHttpRequestException))
        {
            // Cancelled requests and broken HTTP aren't caught, and pass on to the web server.
            log.LogError(e, "A request failed");
            return Results.StatusCode(StatusCodes.Status500InternalServerError);
        }
    }

    async Task<IResult> Answer(Form form, ConnectionInfo connection)
    {
        string op = form["op"], appVersion = form["appVersion"];
        if (!IsServed(appVersion)) return Reply(new Failure(ResponseCode.InvalidVersion));
        if (op is Operation.Log or Operation.GetPlayerInfoByPlayerCode or Operation.GetPlayerInfoByPlayerIds)
        {
            visitors.AdmitStranger(connection);
            return op == Operation.Log ? await Log(form) : Reply(GetPlayerInfo(op, form));
        }
        string userId = await visitors.Admit(form, connection);
        // A new player has to pass this as well as Admit, and before anything is created.
        if (op == Operation.CreatePlayer) visitors.AdmitNewPlayer(connection);
        var reply = op switch
        {
            Operation.CreatePlayer => await accounts.Create(userId, form["baseUserId"], form["marketing"] == "1", appVersion),
            Operation.LoadPlayer => await LoadPlayer(userId, form["exceptionsData"]),
            Operation.SavePlayer => await accounts.Save(userId, ReadRecord(form), appVersion),
            Operation.GetQueueAndStatusMessages => await GetQueueAndStatusMessages(userId),
            Operation.GetRanking => await GetRanking(userId),
            Operation.GetNews => new GetNewsResponse { news = News.In(form["lang"]) },
            Operation.SetSource => await SetSource(userId, form["source"]),
            Operation.LogCombat => new Failure(ResponseCode.Done),
            _ => throw new BadRequestException($"there is no operation {op}"),
        };
        // Reached only if the operation didn't throw, so a request that fails that way opens no
        // session. A reply that is only a failure code still gets one.
        if (form["authCode"] != "") (reply.sessionId, reply.token) = visitors.OpenSession(userId);
        return Reply(reply);
    }

    bool IsServed(string appVersion)
    {
        const int Longest = 20;
        // The length is checked first, so a longer text never gets to the conversion.
        return appVersion.Length <= Longest && Patch.ConvertToAppVersionInt(appVersion) >= oldestVersion;
    }

    /// <summary>
    /// The type is taken at run time, because a serializer told only of ServerResponse would leave
    /// out the fields of the derived replies.
    /// </summary>
    static IResult Reply(ServerResponse reply) => Results.Text(JsonSerializer.Serialize(reply, reply.GetType(), ServerResponse.JsonOptions), "application/json");

    async Task<ServerResponse> LoadPlayer(string userId, string exceptions)
    {
        var reply = await accounts.Load(userId);
        // Reports of the game's exceptions are kept only after a successful load, which gives the
        // player's id for the tag.
        if (exceptions != "" && reply is LoadPlayerResponse player) await Log($"player {player.playerId}", exceptions);
        return reply;
    }

    static PlayerSaveData ReadRecord(Form form)
    {
        var record = new PlayerSaveData();
        // Fills the record by reflection from the form values of the same names, so renaming a
        // public field of PlayerSaveData changes what the game has to send.
        foreach (var field in typeof(PlayerSaveData).GetFields().Where(field => !field.IsStatic)) field.SetValue(record, form[field.Name]);
        return record;
    }

    async Task<ServerResponse> SetSource(string userId, string link)
    {
        // The link itself isn't kept, only whether there was one: "org" for none, "ad" for any
        // other.
        await database.Write(players => players.SetSource(userId, link == "" ? "org" : "ad"));
        return new Failure(ResponseCode.Done);
    }

    async Task<ServerResponse> GetQueueAndStatusMessages(string userId)
    {
        if (database.Read(players => players.Find(userId)) is not { } player) return new Failure(ResponseCode.UnknownPlayer);
        return new GetQueueAndStatusMessagesResponse { queue = await mail.Collect(player, settings.Now), status = [], lastGlobalNewsId = News.LastId };
    }

    async Task<ServerResponse> GetRanking(string userId)
    {
        if (database.Read(players => players.Find(userId)) is not { } player) return new Failure(ResponseCode.UnknownPlayer);
        // Without a score today, Score.None stands in, so the player still gets all three
        // rankings.
        var own = database.Read(players => players.ScoreBy(Today, player.Id)) ?? Score.None(player.Id, player.Name);
        var all = await standings.On(Today, settings.Now);
        return new GetRankingResponse { regionRanking = all.Region(own), warRanking = all.War(own), overallRanking = all.Overall(own), currentDay = Today };
    }

    // ---- what needs no proof

    ServerResponse GetPlayerInfo(string op, Form form)
    {
        // Of 60 ids, the last 10 are dropped without an error. OfType leaves out the nulls of
        // unknown ids, but one id that is no number refuses the whole request.
        const int Most = 50;
        if (op == Operation.GetPlayerInfoByPlayerIds)
            return new GetPlayerInfoByPlayerIdsResponse
            {
                playerInfo = [.. form["playerIds"].Split(',').Take(Most).Select(id => Find(id.ToNumber())).OfType<Account>().Select(Describe)],
            };
        if (database.Read(players => players.FindByCode(form["playerCode"])) is not { } player) return new Failure(ResponseCode.UnknownPlayer);
        var info = Describe(player);
        return new GetPlayerInfoByPlayerCodeResponse { playerId = info.playerId, name = info.name, lvl = info.lvl, rank = info.rank };
    }

    Account? Find(uint id) => database.Read(players => players.Find(id));

    GetPlayerInfoByPlayerIdsResponse.PlayerInfo Describe(Account player)
    {
        // No score today counts as 0 points, and the rank is worked out from that.
        uint vp = database.Read(players => players.ScoreBy(Today, player.Id))?.On(Today).OverallVp ?? 0;
        return new() { playerId = player.Id, name = player.Name, lvl = player.Level, rank = Ranking.CalculateOverallRank(vp).ToString() };
    }

    async Task<IResult> Log(Form form)
    {
        await Log(form.Has("rndHash") ? form["rndHash"] : "", form["message"]);
        return Results.Ok();
    }

    Task Log(string tag, string message)
    {
        const int LongestTag = 40, LongestMessage = 4000;
        uint now = DateUtil.DateTimeToSeconds(settings.Now);
        // Ids are blotted out before the text is cut. The other way round, an id lying across the
        // limit of 4000 would lose digits, no longer match the pattern of 20, and stay in the log
        // in part.
        return database.Write(players => players.Log(now, Cut(tag, LongestTag), Cut(SecretId().Replace(message, "#"), LongestMessage)));
    }

    static string Cut(string text, int length) => text.Length <= length ? text : text[..length];

    /// <summary>Whoever knows a made-up id can play with it.</summary>
    [GeneratedRegex(Player.FakeUserMarker + "[0-9]{20}")]
    private static partial Regex SecretId();
}

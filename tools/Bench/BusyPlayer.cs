/*
 * Signs in with a key, then creates, loads and saves a player or asks for the ranking, all by way
 * of Ask, which posts a form and reads the reply. The URL prefix must be set before the first
 * request. The session lives in the security manager and is renewed from each reply, so one player
 * should have only one request under way.
 */
using System.Security.Cryptography;
using System.Text.Json;
using Quenmara.Server;

namespace Quenmara.Tools;

/// <summary>Speaks to a server as a game does, without having one.</summary>
sealed class BusyPlayer(HttpClient http, ECDsa key, TimeProvider time)
{
    readonly string userId = SignInCode.GetUserId(key);
    SecurityManager? security;
    PlayerSaveData? record;

    public string urlPrefix = "";

    /// <summary>The last save that the server is known to have.</summary>
    public uint Saved { get; set; }

    /// <summary>Another server knows nothing of the session.</summary>
    public void MoveTo(string urlPrefix)
    {
        this.urlPrefix = urlPrefix;
        // The next request makes a new one, which signs in for the new address.
        security = null;
    }

    public Task Create() => Ask<CreatePlayerResponse>(Operation.CreatePlayer, [("baseUserId", "Base"), ("marketing", "0")]);

    public Task<LoadPlayerResponse> Load() => Ask<LoadPlayerResponse>(Operation.LoadPlayer, [("exceptionsData", "")]);

    public Task AskRanking() => Ask<GetRankingResponse>(Operation.GetRanking, []);

    /// <summary>With the save's number for diamonds.</summary>
    public async Task Save()
    {
        uint version = Saved + 1;
        record ??= NewPlayer.Make(userId, marketing: false, time, new Random(1), isTaught: true);
        // Both fields get the same number, so that a reader can tell whether a save was stored
        // whole.
        record.version = record.diamond = version.ToString();
        // Ask puts the user id in front itself, so the record's first field is left out.
        await Ask<SavePlayerResponse>(Operation.SavePlayer, record.Fields.Skip(1));
        // Reached only if the server confirmed the save. After a failure the number stays, and the
        // next try uses the same version again.
        Saved = version;
    }

    async Task<T> Ask<T>(string op, IEnumerable<(string Name, string Value)> fields) where T : ServerResponse
    {
        security ??= new(ProtocolSettings.Default, () => SignInCode.Create(key, SignInCode.GetServer(new(urlPrefix)), time.GetUtcNow().UtcDateTime));
        var form = new RequestForm(op, Patch.AppVersion);
        foreach (var (name, value) in fields.Prepend(("userId", userId))) form.AddField(name, value);
        security.AuthenticateRequest(form, 1);
        using var answer = await http.PostAsync(urlPrefix + Operation.Path, new FormUrlEncodedContent(form.Fields));
        var reply = JsonSerializer.Deserialize<T>(await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync(), ServerResponse.JsonOptions)!;
        if (reply.code != 0) throw new InvalidOperationException($"{op} was refused: {reply.code}");
        security.SetSessionToken(reply.sessionId, reply.token);
        return reply;
    }
}

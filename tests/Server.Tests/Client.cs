/*
 * Signs, sends and reads requests for one player, whose id comes from a key made with the client.
 * Ask is the normal way: it builds a form, has Security sign it, posts it and keeps the session
 * from the answer for the next request. Create, Load and Save go through Ask, while tests that
 * cheat use Form, Security and Post one by one.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text.Json;
using Quenmara.Server;

namespace Quenmara.Tests;

/// <summary>Speaks to the server like the game does, and can be told to cheat.</summary>
sealed class Client(GameServer server, TimeProvider? time = null) : IDisposable
{
    readonly HttpClient http = new();
    /// <summary>
    /// Takes its first value from the constructor's parameter and hides it from then on, so MoveTo
    /// changes the server for all methods.
    /// </summary>
    GameServer server = server;
    readonly ECDsa key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    SecurityManager? security;

    public string UserId => SignInCode.GetUserId(key);

    /// <summary>
    /// Made at first use and then kept, because it holds the session between requests. It gets
    /// CreateCode as a method, so a code is made for the server and time of the moment when it is
    /// needed.
    /// </summary>
    public SecurityManager Security => security ??= new(ProtocolSettings.Default, CreateCode);

    public string CreateCode() => SignInCode.Create(key, SignInCode.GetServer(new(server.UrlPrefix)), (time ?? TimeProvider.System).GetUtcNow().UtcDateTime);

    /// <summary>Goes on at another server, or at the same one after a restart.</summary>
    public void MoveTo(GameServer other)
    {
        server = other;
        // The session belongs to the server before, so it is dropped and the next request signs in
        // with a new code.
        Security.ResetToken();
    }

    public RequestForm Form(string op, params (string Name, string Value)[] fields)
    {
        var form = new RequestForm(op, "1.0.0");
        foreach (var (name, value) in fields) form.AddField(name, value);
        return form;
    }

    /// <summary>
    /// Adds no signature and accepts any status, so tests can send forms that are bound to be
    /// refused.
    /// </summary>
    public async Task<(HttpStatusCode Status, string Body)> Post(IEnumerable<KeyValuePair<string, string>> fields)
    {
        using var answer = await http.PostAsync(server.UrlPrefix + Operation.Path, new FormUrlEncodedContent(fields));
        return (answer.StatusCode, await answer.Content.ReadAsStringAsync());
    }

    /// <summary>Asks with a signature, and takes the session that comes back. Several questions may be on their way at once.</summary>
    public async Task<T> Ask<T>(string op, params (string Name, string Value)[] fields) where T : ServerResponse
    {
        var form = Form(op, [("userId", UserId), .. fields]);
        // Requests that run at once share one SecurityManager, so they are signed one after
        // another. Sending happens outside the lock and can overlap.
        lock (key) Security.AuthenticateRequest(form, 1);
        var (status, body) = await Post(form.Fields);
        Assert.Equal(HttpStatusCode.OK, status);
        var reply = JsonSerializer.Deserialize<T>(body, ServerResponse.JsonOptions)!;
        Security.SetSessionToken(reply.sessionId, reply.token);
        return reply;
    }

    public Task<CreatePlayerResponse> Create() => Ask<CreatePlayerResponse>(Operation.CreatePlayer, ("baseUserId", "Base"), ("marketing", "0"));

    public Task<LoadPlayerResponse> Load() => Ask<LoadPlayerResponse>(Operation.LoadPlayer, ("exceptionsData", ""));

    /// <summary>Saves the loaded player with changes.</summary>
    public async Task<SavePlayerResponse> Save(uint version, Action<PlayerSaveData>? change = null) => await Save(await Load(), version, change);

    public async Task<SavePlayerResponse> Save(LoadPlayerResponse loaded, uint version, Action<PlayerSaveData>? change = null)
    {
        var record = new PlayerSaveData();
        // Copies by name from the answer, as text: a diamond of 77 becomes "77". A field that the
        // answer lacks, or that is null there, becomes empty.
        foreach (var field in typeof(PlayerSaveData).GetFields().Where(field => !field.IsStatic))
            field.SetValue(record, typeof(LoadPlayerResponse).GetField(field.Name)?.GetValue(loaded)?.ToString() ?? "");
        (record.userId, record.taskId, record.version) = (UserId, "0", version.ToString());
        // Runs last, so a test can also override the task and version set above.
        change?.Invoke(record);
        return await Save(record);
    }

    /// <summary>
    /// Ask puts the userId in front itself, so the record's first field is skipped.
    /// </summary>
    public Task<SavePlayerResponse> Save(PlayerSaveData record) => Ask<SavePlayerResponse>(Operation.SavePlayer, [.. record.Fields.Skip(1)]);

    public void Dispose()
    {
        http.Dispose();
        key.Dispose();
    }
}

/*
 * Turns each question into a request with an operation and named fields. Most go through Ask,
 * which signs the request and passes it to Send, where the typed handler is attached for the
 * reply. The two lookups of other players use Send directly and are not signed. SetSource and Log
 * expect no reply, so they take no handler and call SendInternal themselves.
 */
namespace Quenmara;

/// <summary>Everything that can be asked of the server.</summary>
public sealed partial class BackendManager
{
    public void CreatePlayer(string userId, string baseUserId, bool marketing, string rndHash, Action<ResponseStatus, CreatePlayerResponse?> handler) =>
        Ask(Operation.CreatePlayer, handler, rndHash, ("userId", userId), ("baseUserId", baseUserId), ("marketing", marketing ? "1" : "0"));

    /// <summary>
    /// Missing exception data is sent as an empty field, so the field is present in either case.
    /// </summary>
    public void LoadPlayer(string userId, ExceptionsData? exceptionsData, string rndHash, Action<ResponseStatus, LoadPlayerResponse?> handler) =>
        Ask(Operation.LoadPlayer, handler, rndHash, ("userId", userId), ("exceptionsData", exceptionsData?.EncodeAsString() ?? ""));

    public void GetQueueAndStatusMessages(string userId, string rndHash, Action<ResponseStatus, GetQueueAndStatusMessagesResponse?> handler) =>
        Ask(Operation.GetQueueAndStatusMessages, handler, rndHash, ("userId", userId));

    public void GetRanking(string userId, Action<ResponseStatus, GetRankingResponse?> handler) => Ask(Operation.GetRanking, handler, "", ("userId", userId));

    public void GetNews(string userId, string lang, Action<ResponseStatus, GetNewsResponse?> handler) => Ask(Operation.GetNews, handler, "", ("userId", userId), ("lang", lang));

    public void GetPlayerInfoByPlayerCode(string playerCode, Action<ResponseStatus, GetPlayerInfoByPlayerCodeResponse?> handler) =>
        Send(Request(Operation.GetPlayerInfoByPlayerCode, "", ("playerCode", playerCode)), handler);

    public void GetPlayerInfoByPlayerIds(string playerIds, Action<ResponseStatus, GetPlayerInfoByPlayerIdsResponse?> handler) =>
        Send(Request(Operation.GetPlayerInfoByPlayerIds, "", ("playerIds", playerIds)), handler);

    public void SavePlayer(PlayerSaveData data, string rndHash, Action<ResponseStatus, SavePlayerResponse?> handler)
    {
        // What fails while the fields are built or the request is handed over is thrown again with
        // a description of the save data, and the first exception is kept inside.
        try { Ask(Operation.SavePlayer, handler, rndHash, [.. data.Fields]); }
        catch (Exception e) { throw new InvalidOperationException(data.Describe(), e); }
    }

    public void SetSource(string userId, string source)
    {
        var request = Request(Operation.SetSource, "", ("userId", userId), ("source", source));
        // Signed by hand, because Ask would need a handler.
        request.Authenticate();
        SendInternal(request);
    }

    /// <summary>One line for the server's log.</summary>
    public void Log(string rndHash, string message)
    {
        var request = Request(Operation.Log, rndHash);
        // The text is left out of the hash, and the request is not signed.
        request.AddField("message", message, excludeFromHash: true);
        SendInternal(request);
    }

    /// <summary>A question with a signature.</summary>
    void Ask<T>(string op, Action<ResponseStatus, T?> handler, string rndHash, params (string Name, string Value)[] fields) where T : ServerResponse
    {
        var request = Request(op, rndHash, fields);
        // Must come after all fields have been added, since the signature is made from the form as
        // it stands at this moment.
        request.Authenticate();
        Send(request, handler);
    }

    void Send<T>(WWWRequest request, Action<ResponseStatus, T?> handler) where T : ServerResponse
    {
        // Set before sending, as the default does nothing and the answer would be lost. The
        // closure also keeps the reply type T, which the request itself does not know.
        request.deliver = () => Deliver(request, handler);
        Send(request);
    }

    WWWRequest Request(string op, string rndHash, params (string Name, string Value)[] fields)
    {
        var request = new WWWRequest(this, op);
        foreach (var (name, value) in fields) request.AddField(name, value);
        // An empty rndHash adds no field at all. Otherwise it travels with the form but stays out
        // of the hash.
        if (rndHash != "") request.AddField("rndHash", rndHash, excludeFromHash: true);
        return request;
    }
}

namespace Quenmara;

/// <summary>Everything that can be asked of the server.</summary>
public sealed partial class BackendManager
{
    public void CreatePlayer(string userId, string baseUserId, bool marketing, string rndHash, WWWResponse response) =>
        Ask(Operation.CreatePlayer, response, rndHash, ("userId", userId), ("baseUserId", baseUserId), ("marketing", marketing ? "1" : "0"));

    public void LoadPlayer(string userId, ExceptionsData? exceptionsData, string rndHash, WWWResponse response) =>
        Ask(Operation.LoadPlayer, response, rndHash, ("userId", userId), ("exceptionsData", exceptionsData?.EncodeAsString() ?? ""));

    public void GetQueueAndStatusMessages(string userId, string rndHash, WWWResponse response) =>
        Ask(Operation.GetQueueAndStatusMessages, response, rndHash, ("userId", userId));

    public void GetRanking(string userId, WWWResponse response) => Ask(Operation.GetRanking, response, "", ("userId", userId));

    public void GetNews(string userId, string lang, WWWResponse response) => Ask(Operation.GetNews, response, "", ("userId", userId), ("lang", lang));

    public void GetPlayerInfoByPlayerCode(string playerCode, WWWResponse response) =>
        Send(Request(Operation.GetPlayerInfoByPlayerCode, "", ("playerCode", playerCode)), response);

    public void GetPlayerInfoByPlayerIds(string playerIds, WWWResponse response) =>
        Send(Request(Operation.GetPlayerInfoByPlayerIds, "", ("playerIds", playerIds)), response);

    /// <summary>Sends the player as it is now, and gives back what was sent.</summary>
    public PlayerSaveData SavePlayer(Player player, SavePlayerTask taskId, string? taskData, WWWResponse response)
    {
        var data = PlayerSaveData.Prepare(player, taskId, taskData);
        SavePlayer(data, player.rndHash, response);
        return data;
    }

    public void SavePlayer(PlayerSaveData data, string rndHash, WWWResponse response)
    {
        try { Ask(SavePlayerOperationName, response, rndHash, [.. data.Fields]); }
        catch (Exception e) { throw new InvalidOperationException(data.Describe(), e); }
    }

    public void SetSource(string userId, string source)
    {
        var request = Request(Operation.SetSource, "", ("userId", userId), ("source", source));
        request.Authenticate();
        SendInternal(request);
    }

    /// <summary>One line for the server's log.</summary>
    public void Log(string rndHash, string message)
    {
        var request = Request(Operation.Log, rndHash);
        request.AddField("message", message, excludeFromHash: true);
        SendInternal(request);
    }

    /// <summary>A tracked request with a signature.</summary>
    void Ask(string op, WWWResponse response, string rndHash, params (string Name, string Value)[] fields)
    {
        var request = Request(op, rndHash, fields);
        request.Authenticate();
        Send(request, response);
    }

    void Send(WWWRequest request, WWWResponse response)
    {
        this.request = request;
        this.response = response;
        Send();
    }

    WWWRequest Request(string op, string rndHash, params (string Name, string Value)[] fields)
    {
        var request = new WWWRequest(this, op);
        foreach (var (name, value) in fields) request.AddField(name, value);
        if (rndHash != "") request.AddField("rndHash", rndHash, excludeFromHash: true);
        return request;
    }
}

using System.Text.Json;

namespace Quenmara;

public sealed partial class BackendManager
{
    static readonly JsonSerializerOptions ReplyOptions = new() { IncludeFields = true };

    /// <summary>The owner's question, once a frame while it waits. The handler gets the outcome, once.</summary>
    public void HandleResponse<T>(Action<ResponseStatus, T?> handler, WWWResponse backendResponse, Action<bool> waitForResponse) where T : ServerResponse
    {
        var status = backendResponse.responseStatus;
        if (status == ResponseStatus.Running) return;
        waitForResponse(false);
        if (status is ResponseStatus.NoAuth or ResponseStatus.Timeout)
        {
            request!.waitForFlag = waitForResponse;
            if (!Retry()) handler(status, null);
        }
        else if (status == ResponseStatus.Completed) HandleReply(handler, Read<T>(backendResponse.response));
        else handler(status, null);
    }

    static T? Read<T>(string? body) where T : ServerResponse
    {
        try { return string.IsNullOrWhiteSpace(body) ? null : JsonSerializer.Deserialize<T>(body, ReplyOptions); }
        catch (JsonException) { return null; }
    }

    void HandleReply<T>(Action<ResponseStatus, T?> handler, T? reply) where T : ServerResponse
    {
        if (reply != null) gameManager.securityManager.SetSessionToken(reply.sessionId, reply.token);
        switch (reply?.code)
        {
            case >= 0: handler(ResponseStatus.Completed, reply); break;
            case ResponseCode.InvalidVersion: handler(ResponseStatus.InvalidVersion, null); break;
            case ResponseCode.RestartRequired: handler(ResponseStatus.RestartRequired, null); break;
            default: handler(ResponseStatus.Error, reply); break;
        }
    }

    /// <summary>Reports a request that failed, and shows the panel that fits.</summary>
    public static void HandleNotCompletedResponse(GameManager gameManager, string operationId, ResponseStatus responseStatus, ServerResponse? response)
    {
        gameManager.log.Log($"[{operationId}] failed: {responseStatus} with code {response?.code.ToString(System.Globalization.CultureInfo.InvariantCulture) ?? "[empty]"}");
        if (responseStatus == ResponseStatus.RestartRequired) gameManager.storageManager.RemovePlayerSave();
        gameManager.utilityPanelManager.ShowUtilityPanel(responseStatus switch
        {
            ResponseStatus.InvalidVersion => UtilityPanelManager.UtilityPanelType.InvalidVersion,
            ResponseStatus.RestartRequired => UtilityPanelManager.UtilityPanelType.RestartRequired,
            ResponseStatus.Maintenance => UtilityPanelManager.UtilityPanelType.Maintenance,
            _ => UtilityPanelManager.UtilityPanelType.ConnectionLost,
        });
    }
}

/*
 * Turns a finished request into one call of its handler. Deliver passes a failed transport
 * straight on with no reply; a completed one is read as JSON and judged by its code in
 * HandleReply. Callers can hand a failure to HandleNotCompletedResponse, which logs it and picks a
 * panel.
 */
using System.Text.Json;

namespace Quenmara;

public sealed partial class BackendManager
{
    void Deliver<T>(WWWRequest request, Action<ResponseStatus, T?> handler) where T : ServerResponse
    {
        if (request.responseStatus == ResponseStatus.Completed) HandleReply(handler, Read<T>(request.response));
        else handler(request.responseStatus, null);
    }

    static T? Read<T>(string? body) where T : ServerResponse
    {
        // An empty body and broken JSON both give null, which HandleReply reports as an error.
        try { return string.IsNullOrWhiteSpace(body) ? null : JsonSerializer.Deserialize<T>(body, ServerResponse.JsonOptions); }
        catch (JsonException) { return null; }
    }

    void HandleReply<T>(Action<ResponseStatus, T?> handler, T? reply) where T : ServerResponse
    {
        // Stored before the handler runs, so that a question asked from within it finds the new
        // token. This happens for replies with an error code too.
        if (reply != null) gameManager.securityManager.SetSessionToken(reply.sessionId, reply.token);
        // A missing reply has a null code, which matches no case and falls to the default. Other
        // negative codes end there as well, but with their reply.
        switch (reply?.code)
        {
            case >= 0: handler(ResponseStatus.Completed, reply); break;
            case ResponseCode.InvalidVersion: handler(ResponseStatus.InvalidVersion, null); break;
            case ResponseCode.RestartRequired: handler(ResponseStatus.RestartRequired, null); break;
            default: handler(ResponseStatus.Error, reply); break;
        }
    }

    /// <summary>Reports a question that failed, and shows the panel that fits.</summary>
    public static void HandleNotCompletedResponse(GameManager gameManager, string operationId, ResponseStatus responseStatus, ServerResponse? response)
    {
        gameManager.log.Log($"[{operationId}] failed: {responseStatus} with code {response?.code.ToString() ?? "[empty]"}");
        // Only this status removes the stored player save.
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

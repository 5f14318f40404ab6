namespace Quenmara;

/// <summary>Watches the log for errors: each goes to the server, into the device's exceptions file, and stops the game.</summary>
public sealed class ExceptionManager
{
    readonly record struct Captured(string LogString, string StackTrace, LogType LogType);

    readonly List<Captured> fromOtherThreads = [];
    GameManager gameManager = null!;
    int mainThread;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        mainThread = Environment.CurrentManagedThreadId;
        gameManager.log.Received += CaptureLogMessage;
    }

    public void OnDestroy() => gameManager.log.Received -= CaptureLogMessage;

    /// <summary>Takes up what other threads have reported; runs even when the game has been stopped.</summary>
    public void OnUpdate()
    {
        if (fromOtherThreads.Count == 0) return;
        Captured[] captured;
        lock (fromOtherThreads)
        {
            captured = [.. fromOtherThreads];
            fromOtherThreads.Clear();
        }
        foreach (var (logString, stackTrace, logType) in captured) Capture(logString, stackTrace, logType);
    }

    public void CaptureLogMessage(string logString, string stackTrace, LogType logType)
    {
        if (logType is not (LogType.Error or LogType.Exception)) return;
        if (Environment.CurrentManagedThreadId == mainThread) Capture(logString, stackTrace, logType);
        else lock (fromOtherThreads) fromOtherThreads.Add(new(logString, stackTrace, logType));
    }

    void Capture(string logString, string stackTrace, LogType logType)
    {
        gameManager.LogMessage(gameManager.player.rndHash, GameManager.ExceptionMessage, logString, stackTrace);
        try { Store(logString, stackTrace, logType); }
        catch (Exception e) { gameManager.log.Warning($"An error could not be kept on the device: {e.Message}"); }
        gameManager.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.Exception);
    }

    void Store(string logString, string stackTrace, LogType logType)
    {
        var desc = new ExceptionsData.ExceptionDesc
        {
            userId = gameManager.player.userId ?? "",
            exceptionDateTime = DateUtil.DateTimeToSeconds(gameManager.rules.clock.GetPhoneUtcTimeTruncatedToSeconds()),
            logType = (byte)logType,
            logString = logString,
            stackTrace = stackTrace,
        };
        var record = gameManager.storageManager.LoadExceptions() ?? new();
        record.exceptions = [.. record.exceptions, desc];
        gameManager.storageManager.StoreExceptions(record);
    }
}

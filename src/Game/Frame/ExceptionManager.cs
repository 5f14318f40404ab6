namespace Quenmara;

/// <summary>Watches the log for errors: each goes to the server, into the device's exceptions file, and stops the game.</summary>
public sealed class ExceptionManager
{
    readonly record struct Captured(DateTime Time, string LogString, string StackTrace, LogType LogType);

    readonly List<Captured> fromOtherThreads = [];
    GameManager gameManager = null!;
    int mainThread;
    bool isCapturing;

    /// <summary>In which an error has stopped the game. Others of this frame may tell why.</summary>
    int stopFrame = int.MaxValue;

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
        foreach (var error in captured) Capture(error);
    }

    public void CaptureLogMessage(string logString, string stackTrace, LogType logType)
    {
        if (logType is not (LogType.Error or LogType.Exception)) return;
        var error = new Captured(gameManager.rules.clock.GetPhoneUtcTimeTruncatedToSeconds(), logString, stackTrace, logType);
        if (Environment.CurrentManagedThreadId == mainThread) Capture(error);
        else lock (fromOtherThreads) fromOtherThreads.Add(error);
    }

    /// <summary>An error that comes of capturing one stays in the device log, or it would never end.</summary>
    void Capture(Captured error)
    {
        int frame = gameManager.stage.time.Frame;
        bool goesOnBehindPanel = stopFrame < frame && gameManager.utilityPanelManager.IsUtilityPanelVisible();
        if (isCapturing || goesOnBehindPanel) return;
        isCapturing = true;
        stopFrame = frame;
        try
        {
            gameManager.LogMessage(gameManager.player?.rndHash ?? "", GameManager.ExceptionMessage, error.LogString, error.StackTrace);
            TryStore(error);
            gameManager.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.Exception);
        }
        finally { isCapturing = false; }
    }

    void TryStore(Captured error)
    {
        try { Store(error); }
        catch (Exception e) { gameManager.log.Warning($"An error could not be kept on the device: {e.Message}"); }
    }

    void Store(Captured error)
    {
        var desc = new ExceptionsData.ExceptionDesc
        {
            userId = gameManager.player?.userId ?? "",
            exceptionDateTime = DateUtil.DateTimeToSeconds(error.Time),
            logType = (byte)error.LogType,
            logString = error.LogString,
            stackTrace = error.StackTrace,
        };
        var record = gameManager.storageManager.LoadExceptions() ?? new();
        record.Add(desc);
        gameManager.storageManager.StoreExceptions(record);
    }
}

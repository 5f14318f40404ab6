namespace Quenmara;

/// <summary>
/// What the program starts: the loader, then the game manager, and both anew when the game restarts in place. Two runs
/// on two stages know nothing of each other.
/// </summary>
public sealed class GameRun : IDisposable
{
    public readonly Stage stage;
    public readonly IDevice device;
    public readonly GameSettings settings;
    public readonly RestartState restartState;
    public readonly Random random;
    public readonly SoundDesk sounds;
    public Network network;
    public readonly Services services;
    public readonly Logger log = new(new ErrorOnlyLogHandler(new ConsoleLogHandler()));

    /// <summary>Everything that this run shows.</summary>
    public Node root = new();
    public Loader? loader;
    public GameManager? gameManager;
    bool restartPending;

    public GameRun(Host host, GameSettings settings, SoundDesk sounds, TimeProvider time, Random random)
    {
        (stage, device) = (host.stage, host);
        (this.settings, this.sounds, this.random) = (settings, sounds, random);
        network = new(settings.ServerUrlPrefix, time);
        restartState = new(new Clock(time), new DeviceFolder(settings.DataFolder));
        services = new(new LocalSignIn(restartState.folder, new(settings.ServerUrlPrefix), () => network.ServerTime), log, stage);
        Theme.NameFonts(stage);
        stage.Caught = log.Exception;
        Action afterRender = () => gameManager?.cameraManager.AfterRender();
        host.MainLoop = OnUpdate;
        host.AfterRender = () => Guard(afterRender);
        host.FocusChanged = focused => Guard(() => gameManager?.OnApplicationFocus(focused));
        host.PauseChanged = paused => Guard(() => OnPause(paused));
        host.Quitting = () => Guard(() => gameManager?.OnApplicationQuit());
        host.LowMemory = () => Guard(() => gameManager?.LowMemory());
        Start();
    }

    /// <summary>The stage looks after the main loop; what the host calls besides must not end the program either.</summary>
    void Guard(Action work)
    {
        try { work(); }
        catch (Exception e) { log.Exception(e); }
    }

    void OnUpdate()
    {
        if (restartPending) StartAgain();
        loader?.OnUpdate();
        gameManager?.OnUpdate();
        gameManager?.audioManager.Step(stage.time.Delta);
        sounds.Update(stage.time.RealDelta);
    }

    void OnPause(bool paused)
    {
        sounds.Pause(paused);
        gameManager?.OnApplicationPause(paused);
    }

    public void Restart() => restartPending = true;

    public void UnloadLoader()
    {
        loader?.Destroy();
        loader = null;
    }

    /// <summary>Starts to bring in a part of the game by its name.</summary>
    public SceneLoad LoadScene(string name) => name switch
    {
        "Story" => new(Task.CompletedTask, () => { }),
        "Game" => new(Task.CompletedTask, StartGame),
        _ => throw new ArgumentException($"no part of the game is called {name}"),
    };

    void Start()
    {
        stage.root.Add(root = new Node { Name = "run", Size = Stage.Size });
        root.Add(loader = new Loader(this));
    }

    void StartGame()
    {
        gameManager = new(this);
        gameManager.OnStart();
    }

    void StartAgain()
    {
        restartPending = false;
        gameManager!.OnDestroy();
        gameManager = null;
        root.Destroy();
        Start();
    }

    public void Dispose()
    {
        services.Dispose();
        network.Dispose();
    }
}

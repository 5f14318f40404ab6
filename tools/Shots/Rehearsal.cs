using System.Security.Cryptography;
using Quenmara.Engine;
using Quenmara.Server;

namespace Quenmara.Tools;

/// <summary>The whole game, its server included, without display and sound, on a clock and a chance that repeat.</summary>
public sealed class Rehearsal : IDisposable
{
    public readonly PictureBook pictures = new(Path.Combine(AppContext.BaseDirectory, "art.pack"));
    public readonly HeadlessHost host;
    public readonly StageTime time;
    public readonly GameServer server;
    readonly GameSettings settings;
    readonly bool ownsServer;
    readonly SoundDesk sounds = new(Path.Combine(AppContext.BaseDirectory, "sounds"), new SilentOutput());

    public GameRun run { get; private set; }

    /// <summary>Off where the server never answers.</summary>
    public bool waitsForServer = true;

    /// <summary>A second game may share the server of the first. New players have the tutorial behind them unless it is asked for.</summary>
    public Rehearsal(string language = "en", int width = 1920, int height = 1080, GameSettings? settings = null, GameServer? server = null, bool withTutorial = false)
    {
        host = new(pictures, width, height) { Language = language, FramesPerPicture = 8 };
        time = new(host.stage.time);
        settings ??= new();
        ownsServer = server == null;
        this.server = server ?? GameServer.Start(new ServerSettings
        {
            Time = time,
            Chance = () => new Random(1),
            ServesDevelopers = settings.IsEditor,
            SkipsTutorial = !withTutorial,
        });
        this.settings = settings with { ServerUrlPrefix = this.server.UrlPrefix };
        run = Start();
        if (ownsServer) run.restartState.folder.Write(LocalSignIn.FileName, MakeKey());
    }

    /// <summary>The same at each call: screens show the player's id, which follows from it.</summary>
    static byte[] MakeKey()
    {
        byte[] secret = new byte[32];
        secret[^1] = 1;
        using var key = ECDsa.Create(new ECParameters { Curve = ECCurve.NamedCurves.nistP256, D = secret });
        return key.ExportPkcs8PrivateKey();
    }

    GameRun Start()
    {
        var started = new GameRun(host, settings, sounds, time, new Random(1));
        var mainLoop = host.MainLoop;
        host.MainLoop = () =>
        {
            Settle();
            mainLoop();
        };
        return started;
    }

    /// <summary>The program is started again, with nothing but its files, after it was closed or killed.</summary>
    public void StartAgain(bool isKilled = false)
    {
        if (!isKilled) host.Quitting();
        Settle();
        run.root.Destroy();
        run.Dispose();
        run = Start();
    }

    /// <summary>Puts weeks of play behind the player: the server is given that record, and the game starts again.</summary>
    public void Grow()
    {
        Screens.OpenHub(host, run);
        var grown = GrownPlayer.Create(game.rules.clock.CurrentDateTime);
        ShowRoom(grown.playerWorld.storages);
        var record = PlayerSaveData.Prepare(grown);
        record.userId = game.player.userId;
        record.version = (game.player.version + 1).ToString();
        game.saveManager.SavePlayerFromDataSync("Rehearsal", record);
        host.Frame();
        host.Frame();
        game.Restart();
        host.Frame();
    }

    /// <summary>Rewards have filled them far beyond their limits, which looks like a fault where nobody can ask.</summary>
    static void ShowRoom(Storage[] storages)
    {
        foreach (var (i, storage) in storages.Index()) storage.currentCapacity = Math.Min(storage.currentCapacity, storage.maxCapacity / 100 * (98 - (uint)i));
    }

    /// <summary>Frames without a display pass faster than any network: what was asked is answered before the next one.</summary>
    void Settle()
    {
        const double Patience = 30;
        if (waitsForServer && run.network.IsBusy) run.network.Finish(TimeSpan.FromSeconds(Patience)).GetAwaiter().GetResult();
    }

    public GameManager game => run.gameManager!;
    public Main hub => game.gameSceneManager.main;

    public void Dispose()
    {
        host.Dispose();
        run.Dispose();
        if (ownsServer) server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        sounds.Dispose();
        pictures.Dispose();
    }
}

using Quenmara.Engine;
using Quenmara.Server;

namespace Quenmara.Tools;

/// <summary>
/// Somebody's whole life with the game, played through its screens alone: looks in some times a day, does whatever there is
/// to do, and leaves again.
/// </summary>
public sealed class Life : IDisposable
{
    readonly LifeOptions options;
    readonly LifeTime time = new();
    readonly GameServer server;
    readonly string folder = Directory.CreateTempSubdirectory("quenmara-").FullName;
    readonly Random random;
    readonly Memory memory = new();
    public readonly Diary diary;
    Rehearsal rehearsal = null!;
    Person person = null!;

    public Life(TextWriter page, LifeOptions options)
    {
        this.options = options;
        random = new(options.Seed);
        diary = new(page, time, options.TellsAll);
        server = GameServer.Start(new ServerSettings { Time = time });
        StartGame();
    }

    public void Play(double days)
    {
        while (true)
        {
            Visit();
            if (diary.Day >= days) return;
            QuitGame();
            time.Skip(TimeSpan.FromHours(3 + 8 * random.NextDouble()));
            StartGame();
        }
    }

    void StartGame()
    {
        const int FramesPerPicture = 60;
        var (width, height) = options.PictureFolder == null ? (192, 108) : (1280, 720); // hardly anybody looks
        rehearsal = new(options.Language, width, height, new GameSettings { DataFolder = folder }, server) { host = { FramesPerPicture = FramesPerPicture } };
        time.GoOnWith(rehearsal.time);
        person = new(rehearsal, memory, diary, options.PictureFolder);
    }

    void QuitGame()
    {
        rehearsal.host.Quit();
        rehearsal.host.Frame(); // what it saves arrives
        rehearsal.Dispose();
    }

    /// <summary>Ends early where there is no way on.</summary>
    void Visit()
    {
        try
        {
            foreach (var errand in PlanVisit())
            {
                person.GoHome();
                errand.Do();
            }
            person.GoHome();
        }
        catch (TimeoutException e)
        {
            diary.Complain(e.Message);
            person.Look();
        }
        var player = person.Game.player;
        diary.Write($"level {player.heroLevel}, {player.inventoryItems.Count} items in the bag");
    }

    Errand[] PlanVisit() =>
    [
        new TakeGifts(person), new TendCity(person), new MindRegions(person), new WearBetter(person), new GoShopping(person), new SetGems(person),
        new ChangeSkin(person), new FightDuels(person, options.Endurance), new FollowStory(person, options.Endurance), new TakeGifts(person), new WearBetter(person),
    ];

    public void Dispose()
    {
        rehearsal.Dispose();
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(folder, true);
    }
}

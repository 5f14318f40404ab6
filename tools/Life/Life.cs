using Quenmara.Server;

namespace Quenmara.Tools;

/// <summary>
/// Somebody's whole life with the game, played through its screens alone: looks in some times a day, does whatever there is
/// to do, and leaves again.
/// </summary>
public sealed class Life : IDisposable
{
    /// <summary>At most; the tutorial takes a quarter of an hour.</summary>
    const double MinutesToCall = 20;

    /// <summary>In days. The server forgets scores a little sooner.</summary>
    const double LongestHoliday = 35;

    const int VisitsToHoliday = 150;

    readonly LifeOptions options;
    readonly LifeTime time = new();
    readonly GameServer server;
    readonly string folder = Directory.CreateTempSubdirectory("quenmara-").FullName;
    readonly Random random;
    readonly Memory memory = new();
    readonly Ledger ledger;
    public readonly Diary diary;
    Rehearsal rehearsal = null!;
    Road road = null!;
    Person person = null!;

    public Life(TextWriter page, LifeOptions options)
    {
        this.options = options;
        random = new(options.Seed);
        diary = new(page, time, options.TellsAll);
        ledger = new(diary);
        server = GameServer.Start(new ServerSettings { Time = time });
        StartGame();
    }

    public void Play(double days)
    {
        while (true)
        {
            Visit();
            if (diary.Day >= days || memory.hasSeenAll)
            {
                ledger.EndDay();
                return;
            }
            GoAway(random.Next(VisitsToHoliday) == 0 ? TimeSpan.FromDays(LongestHoliday * random.NextDouble()) : TimeSpan.FromHours(3 + 8 * random.NextDouble()));
        }
    }

    /// <summary>Some end the game, some minimise it, some just close the lid.</summary>
    void GoAway(TimeSpan length)
    {
        int way = random.Next(6);
        if (way == 0) time.Skip(length);
        else if (way == 1)
        {
            rehearsal.host.PauseChanged(true);
            time.Skip(length);
            rehearsal.host.PauseChanged(false);
        }
        else
        {
            QuitGame();
            time.Skip(length);
            StartGame();
        }
    }

    void StartGame()
    {
        const int FramesPerPicture = 60;
        var (width, height) = options.PictureFolder == null ? (192, 108) : (1280, 720); // hardly anybody looks
        rehearsal = new(options.Language, width, height, new GameSettings { DataFolder = folder }, server) { host = { FramesPerPicture = FramesPerPicture } };
        rehearsal.run.network = new(server.UrlPrefix, rehearsal.time, road = new());
        time.GoOnWith(rehearsal.time);
        person = new(rehearsal, memory, diary, ledger, options.PictureFolder);
    }

    void QuitGame()
    {
        rehearsal.host.Quit();
        rehearsal.host.Frame(); // what it saves arrives
        rehearsal.Dispose();
    }

    /// <summary>Where there is no way on, the player kills the game.</summary>
    void Visit()
    {
        if (!options.IsLeftAlone && random.Next(4) == 0) person.IsCalledAt = person.Now + MinutesToCall * 60 * random.NextDouble();
        try
        {
            person.Settle();
            ledger.OnVisitBegin(person.Game.player);
            foreach (var errand in PlanVisit())
            {
                person.GoHome();
                errand.Do();
            }
            person.GoHome();
            ledger.OnVisitEnd(person.Game.player);
        }
        catch (CalledAwayException e)
        {
            diary.Write(e.Message);
            ledger.Forget();
            QuitGame();
            StartGame();
        }
        catch (TimeoutException e)
        {
            diary.Complain(e.Message);
            diary.Write($"   stuck at {DescribeScreen()}");
            person.Look();
            ledger.Forget();
            rehearsal.Dispose();
            StartGame();
        }
    }

    /// <summary>What it says, and what moves on it: somebody may wait for that.</summary>
    string DescribeScreen() => person.Screen is { } screen ? $"{Eyes.Describe(screen)}; moving: {string.Join(", ", screen.activeAnimations.Select(animation => animation.GetType().Name))}" : person.Place;

    Errand[] PlanVisit() =>
    [
        .. OnceIn(10, new ChangeLanguage(person)), .. OnceIn(3, new LookAround(person, random)),
        new TakeGifts(person), new TendCity(person), new MindRegions(person), new WearBetter(person), new GoShopping(person), new SetGems(person),
        new RaiseMinions(person), new ChangeSkin(person), .. OnceIn(10, new LoseConnection(person, road)), new FightDuels(person, options.Endurance), new FollowStory(person, options.Endurance), new TakeGifts(person), new WearBetter(person),
    ];

    /// <summary>Not in every visit.</summary>
    IEnumerable<Errand> OnceIn(int visits, Errand errand) => random.Next(visits) == 0 && options.Endurance > 1 ? [errand] : [];

    public void Dispose()
    {
        rehearsal.Dispose();
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(folder, true);
    }
}

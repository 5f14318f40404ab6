/*
 * Six fighters play against a server in this process, which runs on a clock that the tests move by
 * hand and keeps its data in a temporary folder. On a visit a fighter loads his player, reads the
 * queued messages, may win points, and saves; he also writes those points into a ledger of his
 * own. The first test works out the places from these ledgers and the rivals, and compares them
 * with the places told. The second looks at the ranking instead. After a restart the clients have
 * to be moved before anybody comes again.
 */
using Quenmara.Server;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>Players who come at all hours fight wars with the game's own rules, and are told the places that they won.</summary>
public sealed class WarTests : IAsyncDisposable
{
    /// <summary>The places of one day; 0 where nothing was won.</summary>
    sealed record Places(uint Day, uint Overall, uint War, uint Region);

    /// <summary>One who fights, and reads what the server tells.</summary>
    sealed class Fighter(GameServer server, ManualTime time, string name) : IDisposable
    {
        public readonly Client client = new(server, time);
        readonly Quiet quiet = new();
        public readonly List<Places> told = [];

        /// <summary>Also what is not yet on the server.</summary>
        public readonly SortedDictionary<uint, uint> won = [];

        public readonly string name = name;

        public async Task Come(uint vp)
        {
            // Made anew for each visit, so that whatever the player still has must have come back
            // from the server.
            var rules = new GameRules(new Clock(time), new RandomUtil(new Random(1)), quiet, quiet, quiet);
            rules.OnStart(LanguageManager.Language.English);
            var response = await client.Load();
            if (response.code == ResponseCode.UnknownPlayer)
            {
                await client.Create();
                response = await client.Load();
            }
            var player = rules.player;
            player.Load(response, null);
            player.heroName = name;
            foreach (var message in response.queue) Read(message);
            if (vp > 0)
            {
                player.playerWorld.CollectActiveVp(time.Now, vp);
                // The day comes from the same clock that the player's points were booked with, so
                // that both agree on it. Several visits on one day add up.
                uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(time.Now);
                won[day] = won.GetValueOrDefault(day) + vp;
            }
            player.version++;
            // The id of the last message goes along only if there were messages. Were they not
            // consumed, the next visit would read them again, and places would be told twice.
            var record = response.queue is [.., var last]
                ? PlayerSaveData.Prepare(player, SavePlayerTask.ConsumeQueueMessages, last.id.ToString())
                : PlayerSaveData.Prepare(player);
            Assert.Equal(0, (await client.Save(record)).code);
        }

        void Read(QueueMessage message)
        {
            // Part 0 is the type, 2 the day, and 4 to 6 are the places. A part that is no number
            // throws and fails the test.
            uint[] content = [.. message.content.Split('|').Select(uint.Parse)];
            Assert.Equal((uint)QueueMessage.Type.RankingSummary, content[0]);
            told.Add(new(content[2], content[4], content[5], content[6]));
        }

        /// <summary>
        /// Sums the days of the same war up to the given one: 100 points on its first day and 50 on
        /// its second give 100 for the first and 150 for the second.
        /// </summary>
        public uint WonInWar(uint day) => (uint)won.Where(pair => pair.Key <= day && PlayerWorld.GetInternalWarId(pair.Key) == PlayerWorld.GetInternalWarId(day)).Sum(pair => pair.Value);

        public void Dispose() => client.Dispose();
    }

    const uint FirstDay = 2900;
    const int Days = 50;

    readonly ManualTime time = new(DateUtil.DaysToDateTimeIncludingMidnightTicks(FirstDay));
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("quenmara");
    readonly Fighter[] fighters;
    GameServer server;

    public WarTests()
    {
        server = Start();
        fighters = [.. "Ada Bo Cid Dot Eve Flo".Split(' ').Select(name => new Fighter(server, time, name))];
    }

    GameServer Start() => GameServer.Start(new ServerSettings { Time = time, DataFile = Path.Combine(folder.FullName, "server.db") });

    public async ValueTask DisposeAsync()
    {
        // Clients go before the server that they speak to, and the folder goes last, because the
        // server has its file in there.
        foreach (var fighter in fighters) fighter.Dispose();
        await server.DisposeAsync();
        folder.Delete(recursive: true);
    }

    /// <summary>Old scores go when a server starts and ends.</summary>
    async Task Restart()
    {
        // The old server has to be done with the file before the new one opens it. What was saved
        // carries over in that file.
        await server.DisposeAsync();
        server = Start();
        foreach (var fighter in fighters) fighter.client.MoveTo(server);
    }

    [Fact]
    public async Task Everybody_is_told_each_place_once_whoever_came_when()
    {
        var random = new Random(7);
        for (int hour = 0; hour < Days * 24; hour += 3)
        {
            if (hour % (7 * 24) == 0) await Restart();
            var present = hour < 5 * 24 ? fighters : fighters[1..]; // one comes back only in the end
            // With eight steps a day and a chance of one in twelve, each comes about twice in
            // three days. A quarter of the visits win nothing.
            foreach (var fighter in present)
                if (random.Next(12) == 0) await fighter.Come(random.Next(4) == 0 ? 0 : (uint)random.Next(1, 90_000));
            time.Pass(TimeSpan.FromHours(3));
        }
        time.Pass(TimeSpan.FromDays(5)); // the last war ends
        foreach (var fighter in fighters) await fighter.Come(0);

        // Compared in order and in number, so a place that is missing, told twice or told out of
        // turn fails.
        foreach (var fighter in fighters) Assert.Equal(Expected(fighter), fighter.told.Select(places => places with { Overall = 0 }));
    }

    /// <summary>Counted from what everybody won. Of the order over all, only the last war's end can be told without knowing how points shrink.</summary>
    IEnumerable<Places> Expected(Fighter fighter) =>
        fighter.won.Keys.SelectMany(day => new[] { day, PlayerWorld.GetInternalWarId(day) }).Distinct().Order().Select(day =>
        {
            var rivals = Rivals.At(DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1).AddSeconds(-1));
            uint own = fighter.won.GetValueOrDefault(day), ownInWar = fighter.WonInWar(day);
            // Only those with more points count, so equals share a place: 500 against 700, 600 and
            // 500 has two above it and is third.
            int better = fighters.Count(other => other.won.GetValueOrDefault(day) > own) + rivals.Count(rival => rival.RegionVp > own);
            int betterInWar = fighters.Count(other => other.WonInWar(day) > ownInWar) + rivals.Count(rival => rival.WarVp > ownInWar);
            // A day without points does occur, since the war's id is taken as a day too; it has a
            // place in the war but 0 for the region.
            return new Places(day, 0, (uint)betterInWar + 1, own == 0 ? 0 : (uint)better + 1);
        });

    [Fact]
    public async Task Who_stays_away_sinks_in_the_order_of_all_time()
    {
        // The one who leaves starts 5,000 points ahead, so the order has to turn round during the
        // three wars.
        var (gone, faithful) = (fighters[0], fighters[1]);
        await gone.Come(100_000);
        await faithful.Come(95_000);
        for (int war = 0; war < 3; war++)
        {
            time.Pass(TimeSpan.FromDays(5));
            await faithful.Come(10_000);
        }
        using var watcher = new Client(server, time);
        await watcher.Create();
        string[] names = [.. (await watcher.Ask<GetRankingResponse>(Operation.GetRanking)).overallRanking.Skip(1).Select(row => row.name)];
        Assert.True(Array.IndexOf(names, faithful.name) < Array.IndexOf(names, gone.name));
    }
}

/*
 * Runs two games from one seed side by side and compares their text after each visit, while one of
 * them is rebuilt from its own saved form at random moments. Game joins the rules to a clock moved
 * by hand. Visit lets time pass, then claims, fights, trades and raises levels, and SaveAndLoad
 * puts newly read objects in place of the player's world, ranking, pvpInfo and market. A value
 * that gets lost or changed on the way shows up in ToText, at once or when later play depends on
 * it.
 */
namespace Quenmara.Tests;

/// <summary>Two players do the same for weeks. One of them plays on, the other's game is closed and opened at odd moments.</summary>
public sealed class WeeksTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Saving_and_loading_at_any_moment_changes_nothing(int seed)
    {
        var playsOn = new Game(seed);
        var reloads = new Game(seed);
        var random = new Random(seed);
        // Day moves on only through Visit, which adds at most 299,999 seconds, about three and a
        // half days. The loop ends once day 2070 is reached.
        while (playsOn.Day < Game.StartDay + 70)
        {
            // Mostly hours pass, and now and then some days.
            int seconds = random.Next(1, random.Next(10) == 0 ? 300_000 : 30_000);
            // One number seeds a Random for each game, so both make the same choices. A single
            // Random shared by the two would give the second game other draws than the first.
            int visit = random.Next();
            playsOn.Visit(seconds, new Random(visit));
            reloads.Visit(seconds, new Random(visit));
            if (random.Next(2) == 0) reloads.SaveAndLoad();
            Assert.Equal(playsOn.ToText(), reloads.ToText());
        }
        // Two games in which nothing happens would be equal too, so these checks make sure that
        // the weeks brought progress.
        Assert.True(playsOn.World.cityHall.level > 7);
        Assert.All(playsOn.World.generators, generator => Assert.True(generator.level > 0));
        Assert.True(playsOn.player.energy > 0);
        Assert.True(playsOn.player.diamond > 0);
    }

    sealed class Game
    {
        public const uint StartDay = 2000;

        readonly ManualTime time = new();
        readonly GameRules rules;
        public readonly Player player;

        public Game(int seed)
        {
            rules = TestRules.Create(time, seed);
            player = rules.player;
            player.userId = "someone";
            player.heroId = 1;
            player.heroLevel = 1;
            player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
            // Now is read from this clock, so the clock gets its day before the pvpInfo below is
            // loaded with Now.
            rules.clock.OnPlayerLoaded(GameDay.At(StartDay));
            player.pvpInfo.Load(Now);
            foreach (var storage in World.storages) storage.AddToCapacity(60);
            // Even the game that plays on is saved and loaded once here, so both start from
            // objects that were read.
            SaveAndLoad();
        }

        public PlayerWorld World => player.playerWorld;

        public uint Day => DateUtil.DateTimeToDaysExcludingMidnightTicks(Now);

        DateTime Now => rules.clock.CurrentDateTime;

        public void Visit(int seconds, Random random)
        {
            // Time passes before anything else, so the updates and claims below happen at the new
            // moment.
            time.Pass(seconds);
            rules.clock.OnUpdate(isPlayerLoaded: true);
            rules.playerManager.OnUpdate(force: false);
            World.UpdateCityGeneratorCapacities(Now);
            World.UpdateVpGeneratorCapacity(Now);

            // One level more for every two days, by whole-number division: day 2005 gives 1 + 5 /
            // 2 = 3. The days are unsigned, so Day must not lie before StartDay, or the difference
            // would wrap to a huge number.
            player.heroLevel = Math.Min(Experience.MaxLevel, 1 + (Day - StartDay) / 2);
            foreach (var generator in World.generators) World.ClaimResource(Now, generator.resourceType, out _);
            if (random.Next(2) == 0) World.ClaimVp(Now, out _);
            if (random.Next(4) == 0) World.AssignRefFriendVp((uint)random.Next(5000));
            if (random.Next(4) == 0) World.SpinVpWheel(Now);
            // Goes on until there is no ticket or the combat can't start. Each combat counts as
            // won, and its points are collected before the next.
            while (player.pvpInfo.HasTicket(Now, 1) && player.pvpInfo.OnStartCombat())
                World.CollectActiveVp(Now, World.GetActiveVpAfterCombat(CombatManager.CombatResult.Win, BotPvp.Difficulty.Medium));
            if (World.GetWarSummaryToConsume() is { } summary) World.ConsumeWarSummary(summary);
            Trade();
            Raise();
        }

        /// <summary>As when a player is loaded: new objects read what the old ones wrote.</summary>
        public void SaveAndLoad()
        {
            // The new objects are filled while the player still holds the old ones, which
            // SaveRanking and the encoders read. They are swapped in together afterwards.
            var world = new PlayerWorld(player);
            world.Load(Now, SavedWorld.Save(World), null);
            var ranking = new Ranking(rules.questManager);
            ranking.Load(SaveRanking());
            var pvpInfo = new PvpInfo();
            pvpInfo.DecodeFromString(player.pvpInfo.EncodeAsString(0), 0);
            pvpInfo.Load(Now);
            var market = new Market();
            market.DecodeFromString(player.market.EncodeAsString(0), 0);
            (player.playerWorld, player.ranking, player.pvpInfo, player.market) = (world, ranking, pvpInfo, market);
            // Comes after the swap, so that the update meets the new objects.
            rules.playerManager.OnUpdate(force: true);
        }

        /// <summary>
        /// What is missing from this text can differ between the two games unnoticed, so new state
        /// that is saved should be added here.
        /// </summary>
        public string ToText()
        {
            var ranking = SaveRanking();
            return string.Join('\n', Now, SavedWorld.ToText(World), player.pvpInfo.EncodeAsString(0), player.market.EncodeAsString(0),
                player.diamond, player.energy, ranking.regionVp, ranking.warRank, ranking.warVp, ranking.warRegionRanks, ranking.overallVp);
        }

        void Trade()
        {
            if (World.cityHall.level < MarketManager.MarketReq) return;
            // An offer that is due is loaded before the offers are read below, so the trade uses
            // the current one.
            if (Now >= player.market.nextMarketOffer) rules.marketManager.LoadNextMarketOffer(Now);
            rules.marketManager.UseOffer(Now, rules.marketManager.GetMarketOffers()[MarketManager.SpecialOfferId]);
        }

        void Raise()
        {
            World.LevelUpCityHall(Now);
            World.LevelUpWarRoom(Now);
            foreach (var storage in World.storages) World.LevelUpStorage(Now, storage.resourceType);
            foreach (var generator in World.generators) World.LevelUpGenerator(Now, generator.resourceType);
        }

        /// <summary>
        /// Ranking reads its state from a server's answer, so the saved form is such an answer. A
        /// field left out here would come back with its default after loading.
        /// </summary>
        LoadPlayerResponse SaveRanking() => new()
        {
            regionDay = player.ranking.regionDay,
            regionVp = player.ranking.regionVp,
            warDay = player.ranking.warDay,
            warRank = player.ranking.warRank,
            warVp = player.ranking.warVp,
            warRegionRanks = player.ranking.warRegionRanks.EncodeAsString(","),
            overallVp = player.ranking.overallVp,
            lastWarDay = player.ranking.lastWarDay,
            lastWarRank = player.ranking.lastWarRank,
            lastWarVp = player.ranking.lastWarVp,
            lastOverallVp = player.ranking.lastOverallVp,
        };
    }
}

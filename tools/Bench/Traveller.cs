/*
 * Plays one simulated player through the story by calling the game rules directly, and records how
 * each beaten enemy was met. The constructor sets up the rules and loads a new player, and Play
 * then takes one story tile after another. Enemies go to Beat, which calls Visit when a combat
 * can't start and Fight when it can. Duels in Visit use the same Fight. Simulated time is held in
 * now, which moves on only in Visit, so days are counted in steps of half a day.
 */
using Quenmara.Server;
using static Quenmara.MinionSummonManager.SummonType;

namespace Quenmara.Tools;

/// <summary>
/// A player who looks in twice a day: fights duels while there are tickets, takes what quests, chests and the city bring, grows
/// stronger by all of it, and spends the stamina on the story, with the weakest enemy first.
/// </summary>
sealed class Traveller
{
    /// <summary>How an enemy was met, and what it took to beat him.</summary>
    public sealed record Meeting(uint Enemy, uint HeroLevel, uint Power, double Day, int Fights, double Days);

    const int HoursBetweenVisits = 12;

    /// <summary>Nobody tries more often.</summary>
    const int MostFights = 40;

    readonly GameRules rules;
    readonly List<Meeting> meetings = [];
    readonly DateTime start = new(2030, 1, 1, 8, 0, 0, DateTimeKind.Utc);
    DateTime now;

    public Traveller(int seed)
    {
        var quiet = new Quiet();
        rules = new(new Clock(new ManualTime()), new RandomUtil(new Random(seed)), quiet, quiet, quiet);
        rules.OnStart(LanguageManager.Language.English);
        now = start;
        rules.clock.OnPlayerLoaded(now);
        // Made with the system's time, so the date is overwritten with the simulated one before
        // the player is loaded.
        var newPlayer = NewPlayer.Make("traveller", marketing: false, TimeProvider.System, new Random(seed), isTaught: true).ToResponse();
        (newPlayer.appVersion, newPlayer.currentDateTime) = (Patch.AppVersion, DateUtil.DateTimeToSeconds(now));
        Player.Load(newPlayer, null);
    }

    Player Player => rules.player;
    StoryManager Story => rules.storyManager;

    public List<Meeting> Play()
    {
        Story.EnterMap(Player);
        Visit();
        // A note ranks behind all else in FindNext, so meeting one means that nothing else can be
        // done. The journey ends there, or when no tile is left.
        while (FindNext() is { storyTileExtension: not StoryTileNote } tile)
        {
            Story.clickedStoryTile = tile;
            switch (tile.storyTileExtension)
            {
                case StoryTileEnemy enemy: Beat(enemy); break;
                case StoryTileFind: Story.Collect(now); break;
                // The choice alternates with the number of enemies beaten: after three it is 1,
                // after four 0.
                case StoryTileChest: Story.CollectChest(now, meetings.Count % 2); break;
                case StoryTileGate: Story.OpenGate(now, out _); break;
            }
            Story.MoveTo(tile);
            GrowStronger();
        }
        return meetings;
    }

    /// <summary>What lies there first, then the weakest enemy.</summary>
    StoryTile? FindNext() => Story.map!.Tiles
        .Where(tile => tile.accessible && tile.IsBlocking() && tile.storyTileExtension is not StoryTileBlocker)
        .Where(tile => tile.storyTileExtension is not StoryTileGate gate || Player.storyInfo.keyCount[(int)gate.type] > 0)
        .MinBy(tile => tile.storyTileExtension switch
        {
            StoryTileNote => int.MaxValue,
            StoryTileEnemy enemy => (int)enemy.uniqueId + 1,
            _ => 0,
        });

    void Beat(StoryTileEnemy enemy)
    {
        var tile = Story.clickedStoryTile!;
        // Taken before the first try, so a meeting tells how strong the hero was on arrival, not
        // at the victory. Two visits before the win make Days 1.0.
        var (level, power, met) = (Player.heroLevel, BotRift.GetBotConfiguration(Player), now);
        var rank = enemy.configuration.GetEnemyType().rankType;
        // Has no end condition of its own: the last permitted fight is spared and so counts as
        // won. Where the combat can't start, visits pass until it can, and these add to the days
        // but not to the fights.
        for (int fights = 1; ; fights++)
        {
            while (!Player.storyInfo.OnStartCombat(enemy.configuration.level, rank)) Visit();
            Player.storyInfo.UpdateExtraReward(tile.tilePosition, enemy);
            Story.clickedStoryTile = tile;
            bool isWon = Fight(enemy.CreateOpponent(Player), enemy.configuration.combatTraits, fights == MostFights);
            GrowStronger();
            if (!isWon) continue;
            meetings.Add(new(enemy.uniqueId, level, power, (met - start).TotalDays, fights, (now - met).TotalDays));
            return;
        }
    }

    bool Fight(Bot opponent, CombatTrait[]? traits, bool isSpared = false)
    {
        var combat = rules.combatManager;
        combat.CreateCombat(Player, opponent, traits, mandatory: false);
        // A spared fight, or one of symbol drawing only, is won without a Fighter playing it.
        bool isWon = isSpared || CombatTrait.IsSymbolDrawingOnly(traits) || new Fighter(rules).Fight() == CombatManager.CombatResult.Win;
        // Set before the rewards are paid, since Pay gets nothing but the rules to learn the
        // outcome from.
        combat.combatResult = isWon ? CombatManager.CombatResult.Win : CombatManager.CombatResult.Lost;
        CombatRewards.Pay(rules);
        combat.CleanUp();
        return isWon;
    }

    /// <summary>What a player does in the city and the arena before he goes on.</summary>
    void Visit()
    {
        now = now.AddHours(HoursBetweenVisits);
        rules.clock.OnPlayerLoaded(now);
        rules.playerManager.OnUpdate(force: true);
        while (Player.pvpInfo.HasTicket(now, 1) && Player.pvpInfo.OnStartCombat())
        {
            var rival = new BotPvp(rules);
            rival.Load(Player, BotPvp.Difficulty.Easy);
            Fight(rival, null);
            GrowStronger();
        }
        rules.chestManager.ClaimPeriodicalChest(now);
        while (Player.dailyReward.IsRewardReady(now) is var reward and not DailyReward.Type.Count) Player.dailyReward.TryClaim(now, reward, out _);
        // Copied to a list first, so claiming may change the quests without disturbing the loop.
        foreach (var quest in Player.quests.SelectMany(quests => quests.Values).ToList()) rules.questManager.ClaimReward(now, quest);
        while (Player.minionInfo.ClaimRecruits(now) > 0) GrowStronger(); // the reserve has room again
        RunCity();
        // Highest rank first, and of each rank no more than can be finished one after another
        // until the next visit: at 7200 seconds apiece, 43200 / 7200 = 6. A rank that takes longer
        // than a visit gets 0.
        for (uint rank = Ranking.MaxOverallRank; rank > 0; rank--)
            for (uint left = HoursBetweenVisits * 3600 / MinionInfo.GetRecruitTimeInSeconds(rank); left > 0 && Player.minionInfo.StartRecruit(now, rank);) left--;
        GrowStronger();
    }

    void RunCity()
    {
        var world = Player.playerWorld;
        world.UpdateCityGeneratorCapacities(now);
        foreach (var generator in world.generators)
        {
            world.ClaimResource(now, generator.resourceType, out _);
            world.LevelUpGenerator(now, generator.resourceType);
        }
        foreach (var storage in world.storages) world.LevelUpStorage(now, storage.resourceType);
        world.LevelUpCityHall(now);
    }

    /// <summary>Wears the best items, and has the strongest minions, whom the others feed.</summary>
    void GrowStronger()
    {
        for (var type = ChestManager.ChestType.Epic; type > ChestManager.ChestType.Common; type--) while (StoreGoods.BuyChest(now, Player, type)) { }
        while (rules.chestManager.OpenChest() != null) { }
        // Weakest first, so each better item replaces the last: 10, 20 and 30 for one empty slot
        // end with 30 worn. An empty slot counts as 0.
        foreach (var item in Player.inventoryItems.OrderBy(item => item.healthPoints).ToList())
            if (item.healthPoints > (Player.GetEquippedItemForSlot(item.slot)?.healthPoints ?? 0)) Inventory.Equip(Player, item);

        // Goes upward, so gems made at one level can be upgraded again at the next. At most one
        // gem of each level is inserted per call.
        for (uint level = 1; level < Player.GemLevelCount; level++)
        {
            GemWorkshop.UpgradeGem(Player, level);
            var element = (Element.ElementType)(meetings.Count % (int)Element.ElementType.Count);
            if (Player.GetEquippedItemWithFreeSocket() is { } item) GemWorkshop.InsertGem(Player, item, level, element);
        }
        for (uint skin = 0; skin < Skin.SkinDescs.Length; skin++) SkinShop.Buy(now, Player, skin, Skin.Type.Normal);

        var minions = Player.minionInfo;
        while (StoreGoods.BuySummon(Player, StoreSpecial) || StoreGoods.BuySummon(Player, StoreNormal)) { }
        while (rules.minionSummonManager.SummonMinions().Count > 0) { }
        var team = new TeamEdit(Player, forRifts: false);
        // Ends because each swap puts a strictly stronger card in the hand. With 8 and 5 in hand
        // and 9 and 6 in the pool, 9 replaces 8, then 8 comes back for 5.
        while (minions.poolCards.MaxBy(card => card.perXpData.power) is { } best
            && minions.handCards.Find(card => card.perXpData.power < best.perXpData.power) is { } weaker) team.Swap(weaker, best);
        team.Apply();
        // Starts over after each success, as the order of power may have changed. The weakest of
        // the team is tried first and eats the weakest of the pool, one at a time, until no card
        // can rise.
        while (minions.handCards.OrderBy(card => card.perXpData.power).ToList().Exists(card =>
            card.Ascend() || card.LevelUp([.. minions.poolCards.OrderBy(other => other.perXpData.power).Take(1)]))) { }
    }
}

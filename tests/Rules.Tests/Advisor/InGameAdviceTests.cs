/*
 * Checks which advice the advisor gives during play, when it stays silent and how much time lies
 * between two pieces of advice. The constructor builds the rules on a hand-driven clock and fake
 * screens, with a player who has finished the tutorial. A test then changes the player or the
 * shown view, calls OnUpdate or a combat hook, and reads currentInGameAdvice and the number of
 * advisor scenes that the fake screens counted. The helpers at the end bring the player into the
 * state that a rule needs.
 */
using static Quenmara.AdvisorManager;
using static Quenmara.PlayerWorld;
using View = Quenmara.Tests.FakeScreens.View;

namespace Quenmara.Tests;

public sealed class InGameAdviceTests
{
    readonly ManualTime time = new();
    readonly FakeScreens screens = new();
    readonly GameRules rules;
    readonly Player player;
    readonly AdvisorManager advisor;

    public InGameAdviceTests()
    {
        rules = TestRules.Create(time, screens: screens);
        advisor = rules.advisorManager;
        advisor.hasPanel = true;
        player = rules.player;
        player.heroId = 7;
        // Level 20 lies below the 50 that brings BlockGame but above the 5 that brings
        // UnlockPvpDifficulty, so cases that show the lobby set a level of their own.
        player.heroLevel = 20; // too old for guides
        player.currentAdvice = Advice.TutorialCompleted;
        // OfferSpin counts from this same instant, so a spin in 0 seconds is due at once and one
        // in 1 second is not.
        rules.clock.OnPlayerLoaded(GameDay.At(2000, 2));
    }

    /// <summary>Each rule by itself, where it holds and where it barely doesn't.</summary>
    public static TheoryData<string, InGameAdvice, View, uint, Action<Player>> Rules => new()
    {
        { "a war was won", InGameAdvice.WarSummary, View.Regions | View.WarSummary, 0, _ => { } },
        { "harder duels", InGameAdvice.UnlockPvpDifficulty, View.Lobby, 0, player => player.heroLevel = 5 },
        { "no harder duels", InGameAdvice.None, View.Lobby, 0, player => player.heroLevel = 4 },
        { "harder duels chosen alone", InGameAdvice.None, View.Lobby, 0, player => (player.heroLevel, player.pvpInfo.currentDifficulty) = (5, BotPvp.Difficulty.Medium) },
        { "a minion", InGameAdvice.ReceiveMinion, View.Story, 0, player => player.minionInfo.poolCards.Add(new(player)) },
        { "the gold mine", InGameAdvice.BuildGoldMine, View.City, 0, player => Enrich(player, wins: 5) },
        { "the gold mine, from afar", InGameAdvice.BuildGoldMine, View.Story, 1, player => Enrich(player, wins: 5) },
        { "the gold mine, too early", InGameAdvice.None, View.Story, 0, player => Enrich(player, wins: 4) },
        { "the laboratory", InGameAdvice.BuildLaboratory, View.City, 0, player => Enrich(player, cityHall: 4) },
        { "the war room", InGameAdvice.BuildWarRoom, View.City, 0, player => Build(player, 5, ResourceType.Energy) },
        { "the gem mine", InGameAdvice.BuildGemMine, View.City, 0, player => Build(player, 6, ResourceType.Energy, warRoom: 1) },
        { "the city hall", InGameAdvice.UpgradeCityHall, View.City, 0, player => Enrich(player, cityHall: 1) },
        { "the city hall, from afar", InGameAdvice.UpgradeCityHall, View.Story, 1, player => Enrich(player, cityHall: 1) },
        { "the market", InGameAdvice.UnlockMarket, View.City, 0, player => player.playerWorld.cityHall.level = 3 },
        { "no market yet", InGameAdvice.None, View.City, 0, player => player.playerWorld.cityHall.level = 2 },
        { "a gem", InGameAdvice.AcquireGem, View.Regions, 0, player => AddGem(player, mineLevel: 1) },
        { "a gem without a mine", InGameAdvice.None, View.Regions, 0, player => AddGem(player, mineLevel: 0) },
        { "an amulet", InGameAdvice.AcquireRewardBonus, View.Story, 0, GetAmulet },
        { "an amulet in the inventory", InGameAdvice.AcquireRewardBonus, View.Inventory, 1, GetAmulet },
        { "a worn amulet", InGameAdvice.AcquireRewardBonus, View.Story, 2, WearAmulet },
        { "a worn amulet in the inventory", InGameAdvice.AcquireRewardBonus, View.Inventory, 3, WearAmulet },
        { "the wheel", InGameAdvice.SpinVpBonusWheel, View.Regions, 0, player => OfferSpin(player, inSeconds: 0) },
        { "no wheel yet", InGameAdvice.None, View.Regions, 0, player => OfferSpin(player, inSeconds: 1) },
        { "summoning", InGameAdvice.SummonMinion, View.Story, 0, player => OpenGate(player, tokens: 100) },
        { "no tokens to summon with", InGameAdvice.None, View.Story, 0, player => OpenGate(player, tokens: 99) },
        { "a recruit", InGameAdvice.RecruitMinion, View.Regions, 1, player => OfferRecruit(player, InGameAdvice.ReceiveMinion) },
        { "a recruit before the first minion", InGameAdvice.None, View.Regions, 0, player => OfferRecruit(player, InGameAdvice.None) },
        { "rifts", InGameAdvice.Rifts, View.City, 0, player => player.storyInfo.currentChapter = StoryInfo.Chapter.Rifts },
        { "the last level", InGameAdvice.BlockGame, View.Story, 0, player => player.heroLevel = 50 },
        { "the last level but one", InGameAdvice.None, View.Story, 0, player => player.heroLevel = 49 },
    };

    /// <summary>
    /// Neighbouring rows often lie on both sides of a limit: 5 wins make 400 xp and bring the gold
    /// mine, 4 make 320 and bring nothing. The progress depends on where the player stands: a
    /// building has 0 in the city and 1 on the story map, while for the amulet the inventory adds 1
    /// and wearing it adds 2, which gives 0 to 3.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rules))]
    public void Advice_comes_when_it_helps(string reason, InGameAdvice advice, View shown, uint progress, Action<Player> prepare)
    {
        // Puts the wheel out of reach, since a spin already due would bring its own advice
        // wherever the regions are shown. It must come before prepare, because the rows about the
        // wheel overwrite it there.
        player.playerWorld.vpGenerator.freeSpinDateTime = DateUtil.MaxValue;
        screens.shown = shown;
        prepare(player);
        advisor.OnUpdate(force: true);
        // Compared as one tuple in Assert.True, because that takes the reason and so names the
        // failing row. A row that expects None also demands that no scene was opened.
        Assert.True(
            (advice, progress, advice == InGameAdvice.None ? 0 : 1)
                == (advisor.currentInGameAdvice, advisor.currentInGameAdviceProgress, screens.advisorCount), reason);
    }

    [Fact]
    public void Advice_follows_advice_in_its_order_and_never_comes_twice()
    {
        // Several rules hold at once from here on, so the list below shows their rank. Nothing
        // gets built during the loop; completing an advice is enough to let the next one come.
        Enrich(player, wins: 10, cityHall: 12);
        player.heroLevel = 50;
        player.minionInfo.poolCards.Add(new(player));
        player.storyInfo.currentChapter = StoryInfo.Chapter.Rifts;
        // One token short of the 100 that SummonMinion needs, so it is missing from the list, and
        // yet the last assertion finds it no longer open.
        OpenGate(player, tokens: 99);
        AddGem(player, mineLevel: 0);
        screens.shown = View.City | View.Lobby | View.WarSummary;

        var given = new List<(InGameAdvice advice, int seconds)>();
        // The last advice comes at second 212, so the 387 seconds after it show that none is
        // repeated.
        for (int second = 0; second < 600; second++)
        {
            // Time passes first, then the clock takes it over, then the advisor decides; otherwise
            // the advisor would be a second behind.
            time.Pass(1);
            rules.clock.OnUpdate(isPlayerLoaded: true);
            advisor.OnUpdate(force: false);
            if (advisor.currentInGameAdvice == InGameAdvice.None) continue;
            given.Add((advisor.currentInGameAdvice, second));
            // Frees the advisor, which gives nothing new while an advice is current. The first
            // three come in successive seconds, then 30 seconds lie between two: 2, 32, 62 and so
            // on.
            advisor.CompleteCurrentInGameAdvice();
        }
        Assert.Equal(
        [
            (InGameAdvice.WarSummary, 0), (InGameAdvice.UnlockPvpDifficulty, 1), (InGameAdvice.ReceiveMinion, 2),
            (InGameAdvice.BuildGoldMine, 32), (InGameAdvice.BuildLaboratory, 62), (InGameAdvice.BuildWarRoom, 92),
            (InGameAdvice.BuildGemMine, 122), (InGameAdvice.UnlockMarket, 152), (InGameAdvice.Rifts, 182), (InGameAdvice.BlockGame, 212),
        ], given);
        Assert.False(advisor.IsInGameAdvisorNotCompleted(InGameAdvice.SummonMinion)); // too late to be of use
    }

    /// <summary>
    /// City hall 3 brings UnlockMarket when nothing stands in the way, so the silence comes from
    /// what varies: a panel, a restart, no view, or a combat that has a player.
    /// </summary>
    [Theory]
    [InlineData(View.City | View.Panel)]
    [InlineData(View.City | View.UtilityPanel)]
    [InlineData(View.City | View.Restart)]
    [InlineData(View.None)]
    public void The_advisor_does_not_interrupt(View shown)
    {
        player.playerWorld.cityHall.level = 3;
        screens.shown = shown;
        advisor.OnUpdate(force: true);
        Assert.Equal(0, screens.advisorCount);

        screens.shown = View.City;
        rules.combatManager.player = player;
        advisor.OnUpdate(force: true);
        Assert.Equal(0, screens.advisorCount);

        rules.combatManager.player = null;
        advisor.OnUpdate(force: true);
        // The count is never reset, so 1 also proves that the silent updates opened nothing and
        // did not use up the advice.
        Assert.Equal(1, screens.advisorCount);
    }

    /// <summary>Each is reason enough to say nothing.</summary>
    public static TheoryData<string, Action<Player, AdvisorManager>> Silences => new()
    {
        { "nobody there", (_, advisor) => advisor.hasPanel = false },
        { "the tutorial leads", (player, _) => player.currentAdvice = Advice.TutorialCompleted - 1 },
        { "speaking already", (_, advisor) => advisor.currentInGameAdvice = InGameAdvice.Rifts },
        { "an offer is made", (_, advisor) => advisor.currentGadaboutState = GadaboutState.OfferPresented },
        { "no player", (player, _) => player.Unload() },
        { "told before", (player, _) => player.inGameAdvices = uint.MaxValue },
    };

    /// <summary>
    /// A row spoils one thing in a state that would otherwise bring UnlockMarket. prepare runs
    /// last, as it may unload the player whose city was just set.
    /// </summary>
    [Theory]
    [MemberData(nameof(Silences))]
    public void The_advisor_knows_when_to_be_silent(string reason, Action<Player, AdvisorManager> prepare)
    {
        player.playerWorld.cityHall.level = 3;
        screens.shown = View.City;
        prepare(player, advisor);
        advisor.OnUpdate(force: true);
        Assert.True(screens.advisorCount == 0, reason);
    }

    [Theory]
    [InlineData(0, 2, true, GemAdvice.Socket.Free, Element.ElementType.Earth)]
    [InlineData(0, 0, true, GemAdvice.Socket.Added, Element.ElementType.Earth)]
    [InlineData(100, 0, true, GemAdvice.Socket.Added, Element.ElementType.Fire)]
    [InlineData(0, 2, false, GemAdvice.Socket.NoItemWorn, Element.ElementType.Count)]
    public void The_first_gem_goes_where_it_helps_most(
        uint fire, uint sockets, bool isWorn, GemAdvice.Socket socket, Element.ElementType element)
    {
        var item = HeroPlayer.CreateItem(Item.Slot.Torso, socketCount: sockets);
        // Only the first figure varies. With 0 the gem goes to Earth, with 100 to Fire although 50
        // is lower, so the choice is not simply the lowest or the highest figure.
        item.stats = [fire, 900, 900, 50, 900];
        player.heroRace = Hero.Race.Untamed;
        player.TakeOnRace();
        if (isWorn) player.EquipItem(item);
        AddGem(player, mineLevel: 1);
        // The gem in gems[2] is expected as 3, one above its index. Without a worn item there is
        // none to name, and Count stands in place of an element.
        Assert.Equal(new GemAdvice(3, isWorn ? item : null, element, socket), GemAdvice.Create(player));
    }

    /// <summary>
    /// The steps share one advisor and one player, so their order counts: completed advice stays
    /// completed, and ultimates and energy stay set.
    /// </summary>
    [Fact]
    public void Combats_bring_advice_of_their_own()
    {
        var fields = new SortedList<(uint x, uint y), CombatField.Type> { [(0, 1)] = CombatField.Type.HpBoost };
        AssertAdvice(InGameAdvice.BonusFieldsArmor, () => advisor.LoadInGameAdvicesOnClassicCombatStart(null, [CombatField.Type.ArmorBoost]));
        // ArmorBoost is passed again, but its advice was completed above, which leaves the HpBoost
        // in fields to be explained.
        AssertAdvice(InGameAdvice.BonusFieldsHp, () => advisor.LoadInGameAdvicesOnClassicCombatStart(fields, [CombatField.Type.ArmorBoost]));

        var enemy = new OpponentMinionCard(StoryTileEnemy.Type.Greenman, OpponentMinionCard.RankType.Easy);
        AssertAdvice(InGameAdvice.None, () => advisor.LoadInGameAdvicesOnNewWave([enemy]));
        var taunting = enemy with { traits = [new(OpponentMinionTrait.Type.Taunt, [])] };
        AssertAdvice(InGameAdvice.EnemyTrait, () => advisor.LoadInGameAdvicesOnNewWave([enemy, taunting]));

        player.ultimates[1] = Item.Ultimate.Nuke;
        // Slot 1 alone brings nothing; the same call succeeds once slot 0 is filled too.
        AssertAdvice(InGameAdvice.None, () => advisor.LoadInGameAdvicesOnMinionSpawning(1, true, true));
        AssertAdvice(InGameAdvice.None, () => advisor.LoadInGameAdvicesOnMinionSpawning(2, true, false));
        player.ultimates[0] = Item.Ultimate.Reshuffle;
        AssertAdvice(InGameAdvice.FirstUltimate, () => advisor.LoadInGameAdvicesOnMinionSpawning(1, true, true));

        AssertAdvice(InGameAdvice.None, () => advisor.LoadInGameAdvicesOnCastingSpell());
        player.energy = 1;
        AssertAdvice(InGameAdvice.FirstEnergyFlask, () => advisor.LoadInGameAdvicesOnCastingSpell());
        AssertAdvice(InGameAdvice.None, () => advisor.LoadInGameAdvicesOnCombatSummary(isRiftCombat: false));
        AssertAdvice(InGameAdvice.Fitness, () => advisor.LoadInGameAdvicesOnCombatSummary(isRiftCombat: true));

        // Runs the hook twice with a completion in between: the first run must bring the advice
        // and the second none, so every use also checks that advice is given once.
        void AssertAdvice(InGameAdvice advice, Action hook)
        {
            hook();
            Assert.Equal(advice, advisor.currentInGameAdvice);
            advisor.CompleteCurrentInGameAdvice();
            hook();
            Assert.Equal(InGameAdvice.None, advisor.currentInGameAdvice);
        }
    }

    /// <summary>
    /// A win counts as 80 xp. The default city hall of 2 stays just below the 3 at which
    /// UnlockMarket comes, and the full storages keep a lack of resources from holding advice back.
    /// </summary>
    static void Enrich(Player player, uint wins = 0, uint cityHall = 2)
    {
        player.xp = wins * 80;
        player.playerWorld.cityHall.level = cityHall;
        foreach (var storage in player.playerWorld.storages) storage.currentCapacity = 1_000_000;
    }

    /// <summary>
    /// given becomes the whole mask of advice already told. With ReceiveMinion in it the recruit is
    /// offered, with None it is not, though wins and tokens are the same.
    /// </summary>
    static void OfferRecruit(Player player, InGameAdvice given)
    {
        Enrich(player, wins: 6);
        player.inGameAdvices = (uint)given;
        player.minionInfo.recruitToken = 2;
    }

    static void Build(Player player, uint cityHall, ResourceType built, uint warRoom = 0)
    {
        Enrich(player, cityHall: cityHall);
        player.playerWorld.generators[(int)built].level = 1;
        player.playerWorld.warRoom.level = warRoom;
    }

    /// <summary>
    /// The gem is there either way; the mine's level decides between AcquireGem at 1 and silence at
    /// 0.
    /// </summary>
    static void AddGem(Player player, uint mineLevel)
    {
        player.playerWorld.generators[(int)ResourceType.Gem].level = mineLevel;
        player.gems[2] = 1;
    }

    static void GetAmulet(Player player) => player.inventoryItems.Add(new() { slot = Item.Slot.Amulet });

    static void WearAmulet(Player player) => player.rewardBonus[0].type = Item.RewardBonusType.Wood;

    static void OfferSpin(Player player, int inSeconds) =>
        player.playerWorld.vpGenerator.freeSpinDateTime = GameDay.At(2000, 2).AddSeconds(inSeconds);

    static void OpenGate(Player player, uint tokens)
    {
        player.storyInfo.currentStoryQuest = new StoryQuest { id = StoryQuest.Id.Chapter1_FiveGates, currentValue = 1 };
        player.minionInfo.specialSummonToken = tokens;
    }
}

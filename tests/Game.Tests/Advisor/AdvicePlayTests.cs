/*
 * Plays the hub with a grown player and checks that an advice starts by itself once its cause
 * holds, and that doing what the pointing hand shows closes the advisor's panel. A test applies a
 * cause to the player, calls Allow so that one advice is left to give, lets the hub run until the
 * advisor comes, and then calls Follow. The rows of each table run one after another on the same
 * player, so whatever a row builds, wears or empties is still there for the next, and each cause
 * must set up what it needs itself. Allow comes before the frames in which the advice is expected,
 * because it also ends the advisor's silence.
 */
using Quenmara.Tools;

namespace Quenmara.Tests;

using InGameAdvice = AdvisorManager.InGameAdvice;
using Resource = PlayerWorld.ResourceType;

/// <summary>What the advisor tells in the hub after the tutorial: each comes by itself once there is a reason, and is followed to its end.</summary>
public sealed class AdvicePlayTests : GameTest
{
    /// <summary>
    /// Go parses these names as members of the scene enums, so each must be spelt exactly like its
    /// member.
    /// </summary>
    const string City = nameof(City), Regions = nameof(Regions), Story = nameof(Story);

    /// <summary>Where each comes up, and the reason that there was none for before.</summary>
    static readonly (InGameAdvice Advice, uint Variant, string Screen, Action<Player> Cause)[] advices =
    [
        (InGameAdvice.BuildGoldMine, 0, City, player => Miss(player, Resource.Gold)),
        (InGameAdvice.BuildGoldMine, 1, Story, player => Miss(player, Resource.Gold)),
        (InGameAdvice.BuildLaboratory, 0, City, player => Miss(player, Resource.Energy)),
        (InGameAdvice.BuildWarRoom, 0, City, player => player.playerWorld.warRoom.level = 0),
        (InGameAdvice.BuildGemMine, 0, City, player => Miss(player, Resource.Gem)),
        (InGameAdvice.UnlockMarket, 0, City, _ => { }),
        (InGameAdvice.AcquireGem, 0, Regions, player => player.playerWorld.generators[(int)Resource.Gem].level = 1),
        (InGameAdvice.AcquireRewardBonus, 0, City, player => GetAmulet(player, isWorn: false)),
        (InGameAdvice.AcquireRewardBonus, 1, nameof(HeroProfileInventory), player => GetAmulet(player, isWorn: false)),
        (InGameAdvice.AcquireRewardBonus, 2, City, player => GetAmulet(player, isWorn: true)),
        (InGameAdvice.AcquireRewardBonus, 3, nameof(HeroProfileInventory), player => GetAmulet(player, isWorn: true)),
        (InGameAdvice.UnlockPvpDifficulty, 0, nameof(LobbyCombat), _ => { }),
        (InGameAdvice.SummonMinion, 0, Regions, OpenGate),
        (InGameAdvice.ReceiveMinion, 0, City, _ => { }),
        (InGameAdvice.RecruitMinion, 0, City, Recruit),
        (InGameAdvice.RecruitMinion, 1, Regions, Recruit),
        (InGameAdvice.Rifts, 0, City, player => player.storyInfo.currentChapter = StoryInfo.Chapter.Rifts),
        (InGameAdvice.SpinVpBonusWheel, 0, Regions, player => player.playerWorld.GrantVpWheelSpin()),
        (InGameAdvice.UpgradeCityHall, 0, City, player => player.playerWorld.cityHall.level = 1),
        (InGameAdvice.UpgradeCityHall, 1, Story, player => player.playerWorld.cityHall.level = 1),
        (InGameAdvice.WarSummary, 0, Regions, EndBattle),
        (InGameAdvice.BlockGame, 0, Story, player => player.heroLevel = Experience.MaxLevel),
    ];

    AdvisorManager advisor => game.advisorManager;

    /// <summary>
    /// xUnit builds the class anew for each test, so this runs before each of them. The player is
    /// grown before the hub opens, so the hub shows him as he is then.
    /// </summary>
    public AdvicePlayTests()
    {
        rehearsal.Grow();
        Screens.OpenHub(host, run);
    }

    [Fact]
    public void All_advice_comes_by_itself_and_can_be_followed_to_its_end()
    {
        // Failures are gathered and asserted once at the end, so that one bad row doesn't hide
        // those after it.
        List<string> wrong = [];
        foreach (var (advice, variant, screen, cause) in advices)
        {
            // The cause is applied while Help is open, and only then does Go open the row's own
            // screen, so the advice has to come up on a fresh opening.
            Screens.Open(host, run, Story);
            Screens.Open(host, run, nameof(Help));
            cause(game.player);
            Allow(advice);
            Go(screen);
            // For BlockGame the expectation is turned round: after all the patience of Follow the
            // panel must still be open and the advice not completed.
            bool hasEnd = advice != InGameAdvice.BlockGame; // that one has no end
            // Follow runs only if the right advice and variant have come, since it stands in the
            // else branch. The tuple is evaluated from left to right, so completion is read after
            // the advice has been followed.
            if ((advisor.currentInGameAdvice, advisor.currentInGameAdviceProgress) != (advice, variant))
                wrong.Add($"{advice} {variant} doesn't come, but {advisor.currentInGameAdvice} {advisor.currentInGameAdviceProgress}");
            else if ((Follow(), !advisor.IsInGameAdvisorNotCompleted(advice)) != (hasEnd, hasEnd))
                wrong.Add($"{advice} {variant} is stuck at {game.panelsSceneManager.advisor.State}");
            // Every bit set means that all advice is known, so nothing else comes while the next
            // row is prepared. Clearing the current one drops an advice that got stuck or has no
            // end.
            game.player.inGameAdvices = uint.MaxValue;
            advisor.currentInGameAdvice = InGameAdvice.None;
        }
        Assert.Empty(wrong);
    }

    /// <summary>
    /// A ring slot and a ring are chosen first, so the inventory shows something other than the
    /// amulet when the advice comes. The hand must still lead to the amulet, and the last line
    /// checks that it is really worn.
    /// </summary>
    [Fact]
    public void The_amulet_is_pointed_out_whatever_was_chosen_before()
    {
        var inventory = (HeroProfileInventory)Screens.Open(host, run, nameof(HeroProfileInventory));
        GetAmulet(game.player, isWorn: false);
        inventory.OnSlotTapped(Item.Slot.Ring);
        inventory.OnItemTapped(game.player.inventoryItems.First(item => item.slot == Item.Slot.Ring));
        Allow(InGameAdvice.AcquireRewardBonus);
        host.Run(1);
        Assert.True(Follow());
        Assert.NotNull(game.player.GetEquippedItemForSlot(Item.Slot.Amulet));
    }

    /// <summary>Advice whose end is out of reach when it has come there.</summary>
    static readonly (InGameAdvice Advice, Action<Player> Before, Action<Player> Meanwhile)[] deadEnds =
    [
        (InGameAdvice.AcquireGem, FillSockets, _ => { }),
        (InGameAdvice.AcquireRewardBonus, player => GetAmulet(player, isWorn: false), player => player.inventoryItems.Clear()),
        (InGameAdvice.ReceiveMinion, _ => { }, player => player.minionInfo.poolCards.Clear()),
    ];

    /// <summary>
    /// Before makes the end unreachable ahead of the advice, Meanwhile only once it has come. With
    /// the gems, for example, no socket is free from the start, while the minion pool is emptied
    /// under the advisor's eyes.
    /// </summary>
    [Fact]
    public void Advice_that_leads_nowhere_ends_and_does_not_come_again_in_this_run()
    {
        foreach (var (advice, before, meanwhile) in deadEnds)
        {
            Screens.Open(host, run, Regions);
            before(game.player);
            Allow(advice);
            host.Run(1);
            Assert.Equal(advice, advisor.currentInGameAdvice);
            meanwhile(game.player);
            Assert.True(Follow(), $"{advice} is stuck at {game.panelsSceneManager.advisor.State}");
            // Allow clears the bit of this advice again, and yet nothing may come. The second
            // value shows that it is held back without being marked as completed.
            Screens.Open(host, run, Regions);
            Allow(advice);
            host.Run(1);
            Assert.Equal((InGameAdvice.None, true), (advisor.currentInGameAdvice, advisor.IsInGameAdvisorNotCompleted(advice)));
        }
    }

    /// <summary>
    /// The advice is set and its panel loaded by hand, and the button he would point at is clicked
    /// before he gets to it. Follow must still see the panel close.
    /// </summary>
    [Fact]
    public void Who_chooses_harder_duels_just_before_he_is_told_to_is_not_held_up()
    {
        Screens.Open(host, run, nameof(LobbyCombat));
        advisor.currentInGameAdvice = InGameAdvice.UnlockPvpDifficulty;
        game.gameSceneManager.LoadAdvisor();
        hub.tabsSceneManager.lobbyCombat.difficultyButtons[(int)BotPvp.Difficulty.Medium].Click();
        Frames(3);
        Assert.True(Follow());
    }

    [Fact]
    public void A_newcomer_whose_element_the_team_has_not_replaces_the_first()
    {
        var minions = game.player.minionInfo;
        var newcomer = minions.poolCards.First();
        // Made into an array at once: a lazy query would run only after the hand has been cleared
        // below.
        PlayerMinionCard[] others = [.. minions.GetAllCards().Where(card => card.GetDesc().elementType != newcomer.GetDesc().elementType)];
        minions.handCards.Clear();
        minions.handCards.AddRange(others.Take((int)MinionInfo.HandMinionCount));
        minions.poolCards.Clear();
        minions.poolCards.Add(newcomer);
        // Max goes by the cards' own ordering. It is read before the exchange, because this is the
        // card that must end up in the pool.
        var first = minions.handCards.Max()!;
        Allow(InGameAdvice.ReceiveMinion);
        host.Run(1);
        Assert.True(Follow());
        Assert.Contains(newcomer, minions.handCards);
        Assert.Equal([first], minions.poolCards);
    }

    // ---- causes

    /// <summary>The only advice that is left, and the advisor has been silent for long.</summary>
    void Allow(InGameAdvice advice)
    {
        // A set bit stands for advice already given, so the complement leaves just this one open:
        // a value of 4 gives 0xFFFFFFFB. The earliest possible date makes the advisor's last word
        // long past, so no delay holds him back.
        foreach (var storage in game.player.playerWorld.storages) storage.currentCapacity = storage.maxCapacity;
        game.player.inGameAdvices = ~(uint)advice;
        game.player.advisorLastActive = DateUtil.MinValue;
    }

    /// <summary>
    /// The socket count is raised first, so that the loop fills the added sockets too. It ends only
    /// when no socket is empty, which leaves the gem advice without a target.
    /// </summary>
    static void FillSockets(Player player)
    {
        foreach (var item in player.equippedItems.Values)
        {
            item.socketCount = Item.MaxSocketCount;
            while (item.HasAnyEmptySocket()) item.InsertGem(1, Element.ElementType.Fire);
        }
    }

    static void Miss(Player player, Resource resource) => player.playerWorld.generators[(int)resource].level = 0;

    /// <summary>
    /// A worn amulet is taken off in both cases, so the result doesn't depend on the row before. To
    /// put one on, the inventory must hold one, or First throws.
    /// </summary>
    static void GetAmulet(Player player, bool isWorn)
    {
        if (player.GetEquippedItemForSlot(Item.Slot.Amulet) is { } worn) Inventory.Unequip(player, worn);
        if (isWorn) Inventory.Equip(player, player.inventoryItems.First(item => item.slot == Item.Slot.Amulet));
    }

    /// <summary>
    /// Advice to summon needs both the quest at this step and tokens to spend.
    /// </summary>
    static void OpenGate(Player player)
    {
        player.storyInfo.currentStoryQuest = new(StoryQuest.Id.Chapter1_FiveGates) { currentValue = 1 };
        player.minionInfo.specialSummonToken = 100;
    }

    static void Recruit(Player player)
    {
        player.minionInfo.ClaimRecruits(player.rules.clock.CurrentDateTime); // they would be welcomed first
        player.minionInfo.recruitToken = 100;
    }

    /// <summary>
    /// The rank is calculated after points and region ranks are set, as it is worked out from the
    /// summary. The key in the dictionary is the same as the summary's day.
    /// </summary>
    static void EndBattle(Player player)
    {
        var summary = new WarSummary { day = 2000, playerVp = 5000, regionRanks = { [0] = 3 } };
        summary.CalculateWarRank();
        player.playerWorld.warSummaries[2000] = summary;
    }

    // ---- the player

    /// <summary>Opens a screen of the hub. Where the advisor is asked as soon as it opens, he isn't asked again.</summary>
    void Go(string screen)
    {
        const int Frames = 60;
        // The time is written before every frame: the largest value keeps the regular check from
        // falling due, zero makes it due at once. So on the first kind of screen only the opening
        // itself can bring the advice.
        bool isAskedAtOnce = screen is City or Regions or nameof(HeroProfileInventory);
        // A name that is no tab is taken for a view of the main scene. The tab is unloaded and
        // given its frames first, so that the view doesn't open over one that is still leaving.
        if (Enum.TryParse(screen, out TabsSceneManager.SceneType tab)) hub.tabsSceneManager.LoadScene(tab);
        else
        {
            hub.tabsSceneManager.UnloadCurrent();
            Wait();
            hub.ShowView(Enum.Parse<MainSceneManager.SceneType>(screen));
        }
        Wait();

        void Wait()
        {
            for (int frame = 0; frame < Frames; frame++)
            {
                advisor.inGameAdviceLastHandledTime = isAskedAtOnce ? double.MaxValue : 0;
                host.Frame();
            }
        }
    }

    /// <summary>Tells whether the panel has closed.</summary>
    bool Follow()
    {
        // The hand acts on every sixth frame, so 200 times at most. The result is also true if no
        // panel was open to begin with, which is why the first test looks at the current advice
        // before it calls this.
        const int Patience = 1200; // frames
        var hand = new PupilHand(host, run);
        for (int frame = 0; frame < Patience && game.gameSceneManager.IsAdvisorActive(); frame += 6)
        {
            hand.Act();
            Frames(6);
        }
        return !game.gameSceneManager.IsAdvisorActive();
    }
}

/*
 * Simulates a player's life by running the game's own rules through a fixed number of visits.
 * Create starts the life in the past, lets Begin build and load a fresh player, then repeats Visit
 * until the wanted time is reached. Each visit moves the clock, fights, and then goes through
 * city, minions, equipment, rewards and gifts. Deeds that belong to the game's screens pass
 * through Do to the caller's carryOut, while combats and their pay run directly. All chance comes
 * from one seeded Random shared with the rules, so an added, dropped or moved draw changes
 * everything after it.
 */
using System.Runtime.CompilerServices;
using static Quenmara.CombatManager.CombatResult;
using static Quenmara.MinionSummonManager.SummonType;

namespace Quenmara.Tools;

/// <summary>
/// A player who has come back every day for weeks, and has some of everything: for pictures, measurements and tests.
/// The same seed gives the same life.
/// </summary>
public sealed class GrownPlayer
{
    /// <summary>
    /// From this hero level on, OnCombatEnd adds no more experience.
    /// </summary>
    const uint Level = 30;
    /// <summary>
    /// With 6 hours between visits, 50 days make 50 * 24 / 6 = 200 visits, the last one exactly at
    /// the time asked for.
    /// </summary>
    const int Days = 50;
    const int HoursBetweenVisits = 6;
    const int RiftLength = 9;
    /// <summary>
    /// Items that aren't worn are sold only while the inventory holds more than this.
    /// </summary>
    const int BagSize = 30;

    readonly Random random;
    readonly GameRules rules;
    /// <summary>
    /// Has to run the deed before it returns: Do reads the deed's result right afterwards, and some
    /// loops go on until a deed has had its effect.
    /// </summary>
    readonly Action<Player, Action, string> carryOut;
    DateTime now;

    /// <summary>
    /// Without saves or carryOut from the caller, Quiet stands in for the saves and each deed
    /// simply runs at once.
    /// </summary>
    GrownPlayer(DateTime start, int seed, ISaves? saves, Action<Player, Action, string>? carryOut)
    {
        random = new Random(seed);
        now = start;
        this.carryOut = carryOut ?? ((_, deed, _) => deed());
        var quiet = new Quiet();
        rules = new GameRules(new Clock(new ManualTime()), new RandomUtil(random), saves ?? quiet, quiet, quiet);
        rules.OnStart(LanguageManager.Language.English);
    }

    Player Player => rules.player;

    PlayerWorld World => Player.playerWorld;

    /// <summary>The player as they are at a time. What they do on the game's screens is handed out to be carried out, with its name.</summary>
    public static Player Create(
        DateTime time, int seed = 1, Action<Player>? afterVisit = null, ISaves? saves = null, Action<Player, Action, string>? carryOut = null)
    {
        var life = new GrownPlayer(time.AddDays(-Days), seed, saves, carryOut);
        life.Begin();
        while (life.now < time)
        {
            life.Visit();
            afterVisit?.Invoke(life.Player);
        }
        return life.Player;
    }

    /// <summary>
    /// Sets up a new player, turns it into a server response and loads that, so the life begins the
    /// way a saved game does. What the save should carry has to be set before Prepare; the fields
    /// set on the response afterwards override what Prepare put there.
    /// </summary>
    void Begin()
    {
        Player.userId = "grown";
        Player.heroLevel = 1;
        (Player.currentAdvice, Player.inGameAdvices) = (AdvisorManager.Advice.TutorialCompleted, uint.MaxValue);
        // Takes consecutive card types from Skarde on until the hand is full.
        for (var type = PlayerMinionCard.Type.Skarde; Player.minionInfo.handCards.Count < MinionInfo.HandMinionCount; type++)
            Player.minionInfo.handCards.Add(new(Player, type, ascension: 1, isNew: false, fitness: 0, isOnRiftHand: false));

        var response = PlayerSaveData.Prepare(Player).ToResponse();
        response.currentDateTime = DateUtil.DateTimeToSeconds(now);
        response.playerId = 1000;
        response.appVersion = Patch.AppVersion;
        response.name = "Runa";
        response.marketing = 1;
        (response.sex, response.race, response.head, response.pet) = ((uint)Hero.Sex.Woman, (uint)Hero.Race.Seaborn, 2, 3);
        (response.parent, response.refFriends, response.guild) = (1001, "1002|12,1003|7", 5);
        Player.Load(response, null);
    }

    void Visit()
    {
        // Time moves before anything else, and the rules' clock is set to it, so that the rules
        // and the calls that are handed now agree.
        now = now.AddHours(HoursBetweenVisits);
        rules.clock.OnPlayerLoaded(now);
        Do(() => rules.playerManager.OnUpdate(force: true));
        World.UpdateCityGeneratorCapacities(now);
        World.UpdateVpGeneratorCapacity(now);
        FightDuels();
        FollowStory();
        RunCity();
        RaiseMinions();
        DressHero();
        TakeRewards();
        TakeGifts();
    }

    /// <summary>
    /// The name defaults to the source text of the lambda, so editing a deed also changes the name
    /// that carryOut receives.
    /// </summary>
    void Do(Action deed, [CallerArgumentExpression(nameof(deed))] string name = "") => carryOut(Player, deed, name);

    /// <summary>
    /// Lambdas whose expression yields a bool bind to this overload. The result stays false if
    /// carryOut doesn't run the deed.
    /// </summary>
    bool Do(Func<bool> deed, [CallerArgumentExpression(nameof(deed))] string name = "")
    {
        bool isDone = false;
        carryOut(Player, () => isDone = deed(), name);
        return isDone;
    }

    void FightDuels()
    {
        // Every duel is won; the loop ends when no ticket is left or a start is refused.
        while (Player.pvpInfo.HasTicket(now, 1) && Player.pvpInfo.OnStartCombat())
        {
            uint vp = World.GetActiveVpAfterCombat(Win, BotPvp.Difficulty.Medium);
            World.CollectActiveVp(now, vp);
            OnCombatEnd(Win, Player.GetXpAfterCombat(now, Win, mandatory: false), vp);
        }
    }

    /// <summary>From rift to rift, with the introduction long over.</summary>
    void FollowStory()
    {
        var story = Player.storyInfo;
        if (story.IsIntroChapter() && Player.heroLevel >= 5) story.CompleteIntro();
        while (story.HasStamina(now, 20) && story.OnStartCombat(Player.heroLevel, OpponentMinionCard.RankType.Hard))
        {
            // Next(4) gives 0 to 3 and only 0 loses, so three of four combats are won on average.
            // A lost one still pays through OnCombatEnd but completes no tile.
            var result = random.Next(4) > 0 ? Win : Lost;
            OnCombatEnd(result, Player.GetXpAfterCombat(now, result, mandatory: true), 0);
            if (result == Lost) continue;
            if (story.IsRiftChapter()) story.riftInfo.OnAfterCombat(result, mandatoryCombat: true);
            // The number of tiles completed before this one, which also picks the crystal, the key
            // and the tile's second value in turn. A rift can first be completed at step 10, when
            // the eleventh tile has been added.
            int step = story.completedStoryTiles.Count;
            story.AddPowerCrystal((StoryTilePowerCrystal.Type)(step % (int)StoryTilePowerCrystal.Type.Count));
            story.AddKey((StoryTileGate.Type)(step % (int)StoryTileGate.Type.Count));
            story.completedStoryTiles.Add((step, step % 3));
            if (step > RiftLength && story.IsRiftChapter()) story.CompleteRift();
        }
    }

    void OnCombatEnd(CombatManager.CombatResult result, uint xp, uint vp)
    {
        // AddXp isn't even called once Level is reached. The chest is looked up after it, by the
        // hero level as it is then; index 0 belongs to level 1.
        bool isLevelUp = Player.heroLevel < Level && Player.AddXp(xp);
        if (isLevelUp) AddChest(ChestManager.ChestTypeAfterLevelUp[(int)Player.heroLevel - 1]);
        rules.questManager.OnCombatEnd(now, new()
        {
            isWinner = result == Win, isLevelUp = isLevelUp, vp = vp,
            keyElementCount = 9, greatSpellCount = 1, superbSpellCount = 1, energyFlaskCount = 1, colorBombCount = 1, boostedMinionCount = 6, ultimateCount = 1,
        });
        // Three separate draws, so the same material can come more than once. Lost combats are
        // paid as well.
        for (int i = 0; i < 3; i++) Pay(CommonReward.FirstMaterial + (byte)random.Next((int)MinionInfo.MaterialType.Count), 5);
        Pay(CommonReward.Type.Stone, CommonReward.BaseResourceReward[(int)Player.heroLevel - 1]);
    }

    void RunCity()
    {
        foreach (var generator in World.generators)
        {
            Do(() => World.ClaimResource(now, generator.resourceType, out _));
            Do(() => World.LevelUpGenerator(now, generator.resourceType));
        }
        foreach (var storage in World.storages) Do(() => World.LevelUpStorage(now, storage.resourceType));
        Do(() => World.LevelUpCityHall(now));
        Do(() => World.LevelUpWarRoom(now));
        Do(() => World.ClaimVp(now, out _));
        Do(() => World.SpinVpWheel(now));
        // Ends the method until the city hall is high enough, so only market deeds belong below.
        if (World.cityHall.level < MarketManager.MarketReq) return;
        if (now >= Player.market.nextMarketOffer) Do(() => rules.marketManager.LoadNextMarketOffer(now));
        Do(() => rules.marketManager.UseOffer(now, rules.marketManager.GetMarketOffers()[MarketManager.SpecialOfferId]));
    }

    /// <summary>The strongest fight, and the weakest feed them.</summary>
    void RaiseMinions()
    {
        var minions = Player.minionInfo;
        Do(() => minions.ClaimRecruits(now));
        for (uint rank = 1u; rank <= Ranking.MaxOverallRank; rank++) Do(() => minions.StartRecruit(now, rank));
        Do(() => StoreGoods.BuySummon(Player, StoreSpecial));
        Do(() => StoreGoods.BuySummon(Player, StoreNormal));
        // The call in the condition does the work: it repeats until a round brings no more
        // minions.
        while (rules.minionSummonManager.SummonMinions().Count > 0) { }

        var team = new TeamEdit(Player, forRifts: false);
        var best = minions.poolCards.MaxBy(card => card.perXpData.power);
        var weakest = minions.handCards.MinBy(card => card.perXpData.power)!;
        Do(() =>
        {
            // At most one card changes place in a visit. With an empty pool best is null, the
            // comparison is false and the team is applied unchanged.
            if (best?.perXpData.power > weakest.perXpData.power) team.Swap(weakest, best);
            team.Apply();
        }, "change the team");
        minions.GetHandCards(forRifts: true)[random.Next((int)MinionInfo.HandMinionCount)].DecrementFitness();
        // Minions are fed to others only when there is no more room for new ones.
        if (minions.GetMinionCount() < MinionInfo.MinionLimitCount) return;
        foreach (var card in minions.handCards)
            if (!Do(() => card.Ascend())) Do(() => card.LevelUp([.. minions.poolCards.OrderBy(other => other.perXpData.power).Take(2)]));
    }

    void DressHero()
    {
        // Goes from the least health upwards, so the weakest are sold first and better finds
        // replace lesser ones: with 10 worn, 12 is put on and then 15. An empty slot counts as 0.
        // The list is a copy because equipping and selling can change the inventory.
        foreach (var item in Player.inventoryItems.OrderBy(item => item.healthPoints).ToList())
        {
            if (item.healthPoints > (Player.GetEquippedItemForSlot(item.slot)?.healthPoints ?? 0)) Do(() => Inventory.Equip(Player, item));
            else if (Player.inventoryItems.Count > BagSize) Do(() => Inventory.Sell(Player, item));
        }
        for (uint level = 1u; level < Player.GemLevelCount; level++)
        {
            Do(() => GemWorkshop.UpgradeGem(Player, level));
            // The element is drawn inside the deed, so a carryOut that skips it also shifts all
            // later draws.
            if (Player.GetEquippedItemWithFreeSocket() is { } item)
                Do(() => GemWorkshop.InsertGem(Player, item, level, (Element.ElementType)random.Next(5)));
        }
        uint skin = (uint)random.Next(Skin.SkinDescs.Length);
        // One skin is drawn for both purchases; only the normal one is worn, and only if it was
        // bought.
        if (Do(() => SkinShop.Buy(now, Player, skin, Skin.Type.Normal))) Do(() => SkinShop.Wear(Player, skin, Skin.Type.Normal));
        Do(() => SkinShop.Buy(now, Player, skin, Skin.Type.Premium));
    }

    void TakeRewards()
    {
        Do(() => rules.chestManager.ClaimPeriodicalChest(now));
        while (rules.chestManager.OpenChest() != null) { }
        // Type.Count means that no reward is ready. Only the claim can bring the loop to that
        // point, so carryOut has to run it.
        while (Player.dailyReward.IsRewardReady(now) is var reward and not DailyReward.Type.Count)
            Do(() => Player.dailyReward.TryClaim(now, reward, out _));
        if (World.GetWarSummaryToConsume() is { } summary) Do(() => World.ConsumeWarSummary(summary));

        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        Do(() => Ranking.HandleRankingSummary(Player, DateUtil.DateTimeToSeconds(now), day, Player.ranking.overallVp, 70, 30, 8));
        // Keeps the last eight: of 20 messages 12 are cleared, and with eight or fewer Take gets
        // zero or less and yields none.
        foreach (var message in Player.messages.Values.Take(Player.messages.Count - 8).ToList()) Clear(message);

        // What the weeks pay is taken late, and some is left lying.
        var expired = Player.unclaimedExpiredQuests.SelectMany(quests => quests.Skip(2));
        // The first two of each expired group stay unclaimed, and of the current quests about two
        // in three are claimed. ToList settles the choice before claiming can change the
        // collections.
        foreach (var quest in expired.Concat(Player.quests.SelectMany(quests => quests.Values).Where(_ => random.Next(3) > 0)).ToList())
            Do(() => rules.questManager.ClaimReward(now, quest));
    }

    /// <summary>What the server brings: news, friends' points, and bonuses for tomorrow.</summary>
    void TakeGifts()
    {
        Do(() => Player.newElement.OnNewsCheck(Player.lastNews + 1));
        Do(() => World.AssignRefFriendVp(500));
        // One visit in eight on average, about 25 in the whole life.
        if (random.Next(8) == 0) Player.gadabout.OnVpOfferCompleted(now);
        // Each list gets its own bonus for a randomly drawn period of tomorrow; of the resource
        // generators only the first has one.
        foreach (var bonuses in (SortedList<uint, MultiplierSlotBonus>[])[Player.xpBonuses, World.vpGenerator.speedUps, World.generators[0].speedUps])
        {
            var bonus = new MultiplierSlotBonus();
            bonus.Set(SlotBonus.ConvertToKey(now.AddDays(1), (uint)random.Next((int)SlotBonus.PeriodCount)), 120);
            bonus.AddTo(bonuses);
        }
    }

    /// <summary>
    /// Deleting comes last, as reading and claiming still need the message.
    /// </summary>
    void Clear(Message message)
    {
        Do(() => message.Read(Player));
        Do(() => message.Claim(now, Player));
        Do(() => message.Delete(Player));
    }

    void AddChest(ChestManager.ChestType chestType) =>
        rules.chestManager.AddChest(chestType);

    /// <summary>
    /// Claims at once without going through carryOut, since this is pay and not something done on a
    /// screen.
    /// </summary>
    void Pay(CommonReward.Type type, uint value) =>
        new CommonReward(type, value).Claim(now, Player, quest: null, expired: false, updateStorages: false);
}

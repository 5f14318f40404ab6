/*
 * Checks what a finished combat pays and what it costs to enter one. Most tests go through EndDuel
 * or EndStoryCombat, which create a combat and hand it to End; there the result is simply set,
 * without a fight, and CombatRewards.Pay changes the player. The tests then compare the returned
 * rewards with the player's own state, so both have to agree. The player starts each test at the
 * bottom of level 10 with the tutorial behind him, and tests that need another level or tutorial
 * step set it before the combat is created.
 */
using static Quenmara.AdvisorManager.Advice;
using static Quenmara.CombatManager.CombatResult;
using Reward = Quenmara.CommonReward.Type;

namespace Quenmara.Tests;

public sealed class CombatRewardsTests
{
    const uint Level = 10;

    static readonly DateTime now = GameDay.At(2000, 12);

    readonly RecordedSaves saves = new();
    readonly Player player;

    public CombatRewardsTests()
    {
        // The tutorial has payments of its own, so it is marked as completed for the tests of
        // ordinary combats.
        player = StoryPlayer.Create(saves);
        (player.currentAdvice, player.inGameAdvices) = (TutorialCompleted, uint.MaxValue);
        (player.heroLevel, player.xp) = (Level, Experience.LevelRequirements[(int)Level - 1]);
        // The clock is set to the same moment that the tests pass to GetStamina and GetTicket, so
        // no time goes by in which either could grow.
        player.rules.clock.OnPlayerLoaded(now);
    }

    GameRules rules => player.rules;

    CombatManager combat => rules.combatManager;

    uint Stored(PlayerWorld.ResourceType type) => player.playerWorld.storages[(int)type].currentCapacity;

    [Theory]
    [InlineData(BotPvp.Difficulty.Easy, Win, 7200u, 2u, 16u)]
    [InlineData(BotPvp.Difficulty.Hard, Win, 14400u, 4u, 32u)]
    [InlineData(BotPvp.Difficulty.Easy, Lost, 3600u, 0u, 6u)] // a duel has one wave, so that its last was reached
    [InlineData(BotPvp.Difficulty.Hard, Lost, 5400u, 2u, 12u)]
    public void Duels_pay_by_result_and_difficulty(BotPvp.Difficulty difficulty, CombatManager.CombatResult result, uint vp, uint stamina, uint tokens)
    {
        // Stamina is compared with what was there before, whereas the tokens are compared as a
        // total and therefore have to start at none.
        uint before = player.storyInfo.GetStamina(now);
        var rewards = EndDuel(result, difficulty);
        Assert.Equal((vp, before + stamina, tokens), (rewards.vpGained, player.storyInfo.GetStamina(now), player.minionInfo.recruitToken));
        Assert.Equal(vp, player.ranking.regionVp);
        // What is passed on is a tenth of the points, as text: 7200 gives "720". Exactly one such
        // call may be made for a duel.
        Assert.Equal(("CollectActiveVp", SavePlayerTask.PassVpToParent, $"{vp / 10}"), Assert.Single(saves.syncs));
    }

    [Fact]
    public void Every_fifth_duel_and_every_fifth_win_brings_a_chest()
    {
        CombatManager.CombatResult[] results = [Win, Win, Lost, Win, Win, Win];
        // The fifth duel is only the fourth win, so it brings the chest for duels; the sixth is
        // the fifth win and brings the other. The select is lazy: the duels take place while the
        // comparison reads it, so the counters below must be looked at afterwards.
        Assert.Equal([0, 0, 0, 0, 1, 2], results.Select(result =>
        {
            EndDuel(result);
            return rules.chestManager.chestsToOpen.Count;
        }));
        // The count of duels began again after the fifth and stands at 1 from the sixth; the count
        // of wins has just gone back to 0.
        Assert.Equal((1u, 0u), (player.pvpInfo.combatWithoutChestCount, player.pvpInfo.winWithoutChestCount));
    }

    [Fact]
    public void A_won_enemy_gives_experience_and_the_way()
    {
        uint xp = player.xp;
        var rewards = EndStoryCombat(Win);
        Assert.True(rewards.xpGained > 0);
        Assert.Equal(xp + rewards.xpGained, player.xp);
        Assert.Contains(rules.storyManager.clickedStoryTile!.tilePosition, player.storyInfo.completedStoryTiles);
        // The timed resources come last in the list, behind whatever else the win has brought.
        Assert.Equal([(Reward.WoodTimed, 600m), (Reward.StoneTimed, 600m)], rewards.lines.TakeLast(2).Select(line => (line.reward.rewardType, line.reward.rewardValue)));
    }

    [Fact]
    public void A_new_level_brings_the_chest_of_the_old_one_and_the_last_level_nothing()
    {
        // One point short of level 11, so that any experience at all lifts the hero over it.
        player.xp = Experience.LevelRequirements[(int)Level] - 1;
        var rewards = EndStoryCombat(Win);
        Assert.True(rewards.isLevelUp);
        // The table of chests is indexed by the level that was left, 10, and not by the new one.
        Assert.Equal((Level + 1, ChestManager.ChestTypeAfterLevelUp[(int)Level], 1), (player.heroLevel, rewards.levelUpChestType, rules.chestManager.chestsToOpen.Count));

        (player.heroLevel, player.xp) = (Experience.MaxLevel, Experience.GetMaxXp());
        rewards = EndStoryCombat(Win);
        // At the last level the experience is already at its maximum, and a win may neither add to
        // it nor report a level.
        Assert.Equal((0u, false, Experience.GetMaxXp()), (rewards.xpGained, rewards.isLevelUp, player.xp));
    }

    [Fact]
    public void The_bar_shows_the_way_from_one_level_to_the_next()
    {
        uint start = Experience.LevelRequirements[(int)Level - 1], length = Experience.LevelRequirements[(int)Level] - start;
        // Progress is measured from the start of the current level and not from zero: a quarter of
        // the way to the next level must show as 0.25, however much experience the earlier levels
        // took.
        player.xp = start + length / 4;
        var rewards = EndStoryCombat(Win);
        Assert.Equal(0.25, rewards.levelProgressBefore, 0.01);
        Assert.Equal(0.25 + rewards.xpGained / (double)length, rewards.levelProgressAfter, 0.01);
    }

    /// <summary>Later chests can hold more than they promise.</summary>
    [Theory]
    [InlineData(4u, true)]
    [InlineData(7u, false)]
    public void The_chest_of_the_fifth_level_holds_what_it_promises(uint level, bool isSure)
    {
        // A hundred chests are gathered, each from the same rise in level. For level 4 all must
        // have the promised rarity; for level 7 one that differs is enough.
        for (int i = 0; i < 100; i++)
        {
            (player.heroLevel, player.xp) = (level, Experience.LevelRequirements[(int)level] - 1);
            EndStoryCombat(Win);
            // The enemy is opened again, since MeetEnemy takes the first one not yet completed and
            // would run out of them in a hundred wins.
            rules.storyManager.clickedStoryTile!.storyTileExtension!.completed = false;
        }
        var rarity = (Item.Rarity)ChestManager.ChestTypeAfterLevelUp[(int)level];
        Assert.Equal(isSure, rules.chestManager.chestsToOpen.TrueForAll(chest => chest.item.rarity == rarity));
    }

    /// <summary>Every win brings a material, and every fifth another, which can be of the same kind.</summary>
    [Fact]
    public void Wins_bring_materials()
    {
        int second = 0, same = 0;
        for (int i = 0; i < 500; i++)
        {
            uint before = player.minionInfo.materials.Sum();
            var lines = EndDuel(Win).lines.FindAll(line => line.reward.rewardType is >= CommonReward.FirstMaterial and <= CommonReward.LastMaterial);
            int amount = (int)lines.Sum(line => line.reward.rewardValue);
            // Amounts are added up over the lines, because two materials can also come as a single
            // line with the value 2.
            Assert.InRange(amount, 1, 2);
            Assert.Equal(before + amount, player.minionInfo.materials.Sum());
            Assert.Distinct(lines.Select(line => line.reward.rewardType));
            if (amount == 2) second++;
            // Fewer lines than materials means that both were of one kind and were put together;
            // the assertion above rules out two lines of the same kind.
            if (amount > lines.Count) same++;
        }
        // The second material is drawn by chance: a fifth of 500 wins is 100, and the bounds leave
        // 30 on either side.
        Assert.InRange(second, 70, 130);
        Assert.InRange(same, 1, 30);
    }

    [Fact]
    public void Who_loses_early_gets_nothing()
    {
        uint xp = player.xp;
        MeetEnemy();
        // The added wave is empty, but it is enough to make the first one no longer the last, and
        // only a loser who reached the last wave is paid.
        combat.opponent!.opponentMinionCards = [.. combat.opponent.opponentMinionCards, []]; // another wave would have come
        var rewards = End(Lost);
        Assert.Equal((false, xp), (rewards.isGained, player.xp));
        Assert.Empty(rewards.lines);
        Assert.Empty(player.storyInfo.completedStoryTiles);
        // Nothing may be sent or put off for later either, since nothing about the player has
        // changed.
        Assert.Equal(0, saves.syncs.Count + saves.delayedCount);
    }

    /// <summary>Whoever loses can try again at once: the tutorial charges only what was won, and builds on what its first combats pay.</summary>
    [Theory]
    [InlineData(FirstCombatCompleted, Lost, 0u, 30u)]
    [InlineData(FirstCombatCompleted, Win, 0u, 30u)]
    [InlineData(SecondCombatCompleted, Lost, 30u, 0u)]
    [InlineData(SecondCombatCompleted, Win, 30u, 0u)]
    public void The_first_combats_pay_for_the_first_buildings(AdvisorManager.Advice end, CombatManager.CombatResult result, uint wood, uint stone)
    {
        // The combat is fought in the step just before the one it completes.
        player.currentAdvice = end - 1;
        uint stamina = player.storyInfo.GetStamina(now);
        var (woodBefore, stoneBefore) = (Stored(PlayerWorld.ResourceType.Wood), Stored(PlayerWorld.ResourceType.Stone));
        var rewards = EndStoryCombat(result);
        Assert.Equal((true, end == FirstCombatCompleted), (rewards.isExitHandled, rewards.isExitPointed));
        // The first combat pays 30 stone and the second 30 wood, the same for winners and losers.
        Assert.Equal((woodBefore + wood, stoneBefore + stone), (Stored(PlayerWorld.ResourceType.Wood), Stored(PlayerWorld.ResourceType.Stone)));
        // EndStoryCombat never calls PayEntry, and the result is only set in End, so the stamina
        // of a win is taken while the rewards are paid.
        Assert.Equal(result == Win, player.storyInfo.GetStamina(now) < stamina);
        Assert.Single(player.refFriends);
    }

    /// <summary>Who wins the tutorial's last combat has nearly finished it. Who loses is told to try again, and what that costs.</summary>
    [Theory]
    [InlineData(Win, StoryGrandFinaleIntro)]
    [InlineData(Lost, SpecialStoryCombatLost)]
    public void The_last_combat_of_the_tutorial_must_be_won(CombatManager.CombatResult result, AdvisorManager.Advice next)
    {
        player.currentAdvice = SpecialStoryCombatLost - 1;
        var rewards = EndStoryCombat(result);
        // Both results start from the same step. A loss moves on to the one right after it, points
        // at the exit and names the price of another try; a win does neither.
        Assert.Equal((next, result == Lost, result == Lost), (player.currentAdvice, rewards.isExitPointed, rewards.staminaCost > 0));
        Assert.Equal((0, 0u), (rewards.tiredCards.Length, player.storyInfo.riftInfo.wonCombatCount)); // only rifts are tiring
    }

    /// <summary>Level 10 gives 151 for each of three; an odd amount is raised by one, and then halved for those who lost.</summary>
    [Theory]
    [InlineData(Win, 454)]
    [InlineData(Lost, 227)]
    public void Resources_are_rounded_up_and_halved_for_the_loser(CombatManager.CombatResult result, int amount)
    {
        Reward[] stored = [Reward.Wood, Reward.Stone, Reward.Gold];
        var rewards = EndDuel(result);
        // Just one of the three resources is paid for a duel. Which one is left open, because all
        // have the same amount here.
        Assert.Equal(amount, Assert.Single(rewards.lines, line => stored.Contains(line.reward.rewardType)).reward.rewardValue);
    }

    /// <summary>
    /// Each generator makes 360 an hour. Energy is paid for 20 minutes, a gem for 30, and what is stored by the hero's level:
    /// 453 at level 10. The amulet's bonus comes on top of its own resource, before the amount is made even.
    /// </summary>
    [Theory]
    [InlineData(Win, 454, 680, 120, 20u, 180, 30u)]
    [InlineData(Lost, 227, 340, 60, 10u, 90, 15u)]
    public void Combats_pay_by_the_hour_and_the_amulet_adds_its_part(
        CombatManager.CombatResult result, int stored, int gold, int energy, uint energyMinutes, int gem, uint gemMinutes)
    {
        // With all generators on one level, the differences between the resources come from the
        // rules of payment alone.
        foreach (var generator in player.playerWorld.generators) generator.level = 1;
        player.rewardBonus[1] = new() { type = Item.RewardBonusType.Gold, value = 50 };
        Reward[] resources = [Reward.Wood, Reward.Stone, Reward.Gold, Reward.Energy, Reward.Gem];
        // The set keeps one entry for each kind as long as its amount stays the same. A kind that
        // paid two different amounts would show up twice and fail the comparison.
        var paid = new HashSet<(Reward, decimal, uint)>();
        // Each duel shows one of the five kinds, so it takes many until all have come up.
        for (int i = 0; i < 60; i++)
        {
            var line = Assert.Single(EndDuel(result).lines, line => resources.Contains(line.reward.rewardType));
            paid.Add((line.reward.rewardType, line.reward.rewardValue, line.minutes));
        }
        (Reward, decimal, uint)[] expected =
            [(Reward.Wood, stored, 0), (Reward.Stone, stored, 0), (Reward.Gold, gold, 0), (Reward.Energy, energy, energyMinutes), (Reward.Gem, gem, gemMinutes)];
        Assert.Equal(expected, paid.OrderBy(line => Array.IndexOf(resources, line.Item1)));
    }

    [Fact]
    public void Enemies_cost_stamina_by_their_leader_and_duels_a_ticket()
    {
        combat.CreateCombat(player, new StoryTileEnemy(20).CreateOpponent(player), null, mandatory: false);
        uint cost = StoryInfo.GetStoryCombatCost(6, OpponentMinionCard.RankType.Hard);
        player.storyInfo.GetStamina(now); // what came until now is counted
        // One point less than two entries cost, in thousandths. With a cost of 5 there would be 9:
        // the first entry leaves 4, and the second is refused and takes nothing.
        player.storyInfo.staminaGenerator.currentCapacityScaled = (2 * cost - 1) * 1000;
        Assert.Equal([(true, cost - 1), (false, cost - 1)], Enumerable.Range(0, 2).Select(_ => (combat.PayEntry(now), player.storyInfo.GetStamina(now))).ToArray());

        combat.CreateCombat(player, new BotPvp(rules), null, mandatory: false);
        uint tickets = player.pvpInfo.GetTicket(now);
        Assert.True(combat.PayEntry(now));
        Assert.Equal(tickets - 1, player.pvpInfo.GetTicket(now));

        player.currentAdvice = TutorialCompleted - 1; // only a win costs something then
        Assert.True(combat.PayEntry(now));
        Assert.Equal(tickets - 1, player.pvpInfo.GetTicket(now));
    }

    [Fact]
    public void A_won_rift_combat_tires_those_who_fought()
    {
        player.storyInfo.CompleteIntro();
        player.minionInfo.ResetRiftCards();
        MeetEnemy();
        combat.StartClassicCombat();
        combat.currentHealthPoints = 0; // as many as can be
        // Of all the minions in the hand only this one counts as having fought, so his card alone
        // may lose fitness.
        combat.handMinions[0].activeRoundCount = 1;
        var card = combat.handMinions[0].card;
        // Both numbers are read before the payment, which changes them.
        uint fitness = card.GetFitness(), won = player.storyInfo.riftInfo.wonCombatCount;
        var rewards = End(Win);
        Assert.Equal([card], rewards.tiredCards);
        Assert.Equal((fitness - 1, won + 1), (card.GetFitness(), player.storyInfo.riftInfo.wonCombatCount));
    }

    [Fact]
    public void Quests_hear_what_was_done_in_a_combat_that_pays()
    {
        // The combat has to be created first, because creating it sets all these counters back to
        // 0.
        MeetEnemy();
        (combat.greatSpellCount, combat.superbSpellCount, combat.energyFlaskCount) = (100, 20, 3);
        (combat.colorBombCount, combat.boostedMinionCount, combat.criticalDamageCount, combat.ultimateCount) = (4, 5, 6, 7);
        End(Win);
        (Quest.Id, uint)[] progress =
        [
            (Quest.Id.Courageous, 1), (Quest.Id.Victorious, 1), (Quest.Id.Perfectionist, 123), (Quest.Id.Godlike, 23),
            (Quest.Id.Buffed, 3), (Quest.Id.Bomber, 4), (Quest.Id.Booster, 5), (Quest.Id.Trickster, 7),
        ];
        // Some quests add up several counters: Perfectionist has 100 + 20 + 3 = 123 and Godlike 20
        // + 3 = 23. The flasks thus count three times, as Buffed takes them too.
        Assert.Equal(progress, progress.Select(quest => (quest.Item1, rules.GetQuest(Quest.Type.General, quest.Item1).currentValue)));
    }

    CombatRewards EndDuel(CombatManager.CombatResult result, BotPvp.Difficulty difficulty = BotPvp.Difficulty.Easy)
    {
        // A new bot is loaded for each duel, so several can be ended one after the other with the
        // same player.
        var bot = new BotPvp(rules);
        bot.Load(player, difficulty);
        combat.CreateCombat(player, bot, null, mandatory: false);
        return End(result);
    }

    CombatRewards EndStoryCombat(CombatManager.CombatResult result)
    {
        MeetEnemy();
        return End(result);
    }

    void MeetEnemy()
    {
        // The map is entered before a tile is chosen from it, and the tile is remembered as the
        // clicked one, which a win then marks as completed.
        rules.storyManager.EnterMap(player);
        var tile = rules.storyManager.map!.Tiles.First(tile => tile.storyTileExtension is StoryTileEnemy { completed: false });
        rules.storyManager.clickedStoryTile = tile;
        var enemy = (StoryTileEnemy)tile.storyTileExtension!;
        combat.CreateCombat(player, enemy.CreateOpponent(player), enemy.configuration.combatTraits, mandatory: false);
    }

    CombatRewards End(CombatManager.CombatResult result)
    {
        combat.combatResult = result;
        CombatRewards rewards = null!;
        // The payment runs inside FindForgotten, whose list must come back empty in every test
        // that ends a combat. The null above only stands until the callback has set the rewards.
        Assert.Empty(saves.FindForgotten(player, () => rewards = CombatRewards.Pay(rules)));
        return rewards;
    }
}

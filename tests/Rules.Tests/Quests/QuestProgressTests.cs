/*
 * Follows quests from the events that move them to the claim of their reward, and on to the order,
 * suggestions and texts a player sees. The tests start from saved quests at a fixed moment, then
 * report events through the quest manager or through the city, ranking and market that pass them
 * on. An event moves a quest in each list that holds it. GetProgress therefore reads all these
 * lists and fails if they disagree or if none has the quest. Some tests write values directly, and
 * must then tell the manager that its sorted lists are out of date.
 */
namespace Quenmara.Tests;

public sealed class QuestProgressTests
{
    /// <summary>On this day every kind of quest stands in some list.</summary>
    static readonly DateTime Now = GameDay.At(2004);

    readonly GameRules rules = SavedQuests.CreateRules(Now);
    readonly QuestManager questManager;
    readonly Player player;

    public QuestProgressTests()
    {
        questManager = rules.questManager;
        player = rules.player;
    }

    [Fact]
    public void A_combat_counts_for_many()
    {
        // The counts differ where possible, so that a mixed-up pair would show. Prodigy stands at
        // 1 before the combat and the level-up makes it 2; Adventurer takes the 14400 points as
        // they are.
        questManager.OnCombatEnd(Now, new()
        {
            isWinner = true, isLevelUp = true, vp = 14_400,
            keyElementCount = 7, greatSpellCount = 2, superbSpellCount = 1, energyFlaskCount = 1, colorBombCount = 3, boostedMinionCount = 4, ultimateCount = 5,
        });
        AssertProgress(
            "Prodigy 2, Courageous 1, Victorious 1, Buffed 1, Specialist 7, Perfectionist 4, Godlike 2, Bomber 3, " +
            "Trickster 5, Booster 4, Adventurer 14400");
        // A lost combat with nothing in it still counts for Courageous, but not for Victorious.
        questManager.OnCombatEnd(Now, new());
        Assert.Equal((2u, 1u), (GetProgress(Quest.Id.Courageous), GetProgress(Quest.Id.Victorious)));
    }

    [Fact]
    public void The_city_and_the_regions_report_what_happens()
    {
        var world = player.playerWorld;
        // A high hero level, a city hall of level 12 and full storages keep requirements and costs
        // from stopping the upgrades below.
        player.heroLevel = 50;
        world.cityHall.level = 12;
        foreach (var storage in world.storages)
        {
            storage.SetLevel(12);
            storage.AddToCapacity(10_000_000);
        }
        Assert.True(world.LevelUpCityHall(Now));
        Assert.True(world.LevelUpStorage(Now, PlayerWorld.ResourceType.Wood));
        Assert.True(world.LevelUpWarRoom(Now));
        // The second level is no longer a building: WarRoomBuilder stays at 1 below.
        Assert.True(world.LevelUpWarRoom(Now));
        foreach (var generator in world.generators) Assert.True(world.LevelUpGenerator(Now, generator.resourceType));
        // Gold is raised a second time after the loop, and GoldMineBuilder likewise stays at 1.
        Assert.True(world.LevelUpGenerator(Now, PlayerWorld.ResourceType.Gold));
        AssertProgress("Prodigy 1, GoldMineBuilder 1, LaboratoryBuilder 1, WarRoomBuilder 1, GemMineBuilder 1, Decorator 4, Mayor 1");

        var later = Now.AddHours(4);
        // Lowered from the millions above, which leaves room for what is claimed.
        foreach (var storage in world.storages) storage.currentCapacity = 100_000;
        foreach (var generator in world.generators)
        {
            // Filled by hand, so that each claim has something to collect and moves the quest of
            // its resource by one.
            generator.currentCapacityScaled = 450_000;
            Assert.True(world.ClaimResource(later, generator.resourceType, out _));
        }
        world.vpGenerator.currentCapacityScaled = 2_000_000;
        Assert.True(world.ClaimVp(later, out uint vp));
        // Points from a quest count for Adventurer just as claimed ones do, hence vp + 500 below.
        // General counts the claim itself and stays at 1.
        world.CollectPassiveVpFromQuest(later, 500);
        Assert.NotEqual(0u, world.SpinVpWheel(later));
        rules.marketManager.LoadNextMarketOffer(later);
        Assert.True(rules.marketManager.UseOffer(later, rules.marketManager.GetMarketOffers()[0]));
        Assert.Equal([1, 1, 1, 1, 1, 1, 1, 1, vp + 500], new[]
        {
            Quest.Id.Lumberjack, Quest.Id.Stonemason, Quest.Id.GoldMiner, Quest.Id.Alchemist, Quest.Id.Jeweler,
            Quest.Id.General, Quest.Id.Gambler, Quest.Id.Barterer, Quest.Id.Adventurer,
        }.Select(GetProgress));
    }

    [Fact]
    public void Points_bring_the_quests_of_ranks_forward()
    {
        player.ranking.AddVp(2000, 300_000);
        Assert.Equal(6u, GetProgress(Quest.Id.Sprinter)); // rank 10
        Assert.Equal(1u, GetProgress(Quest.Id.Careerist)); // overall rank 2
        Assert.Equal(0u, GetProgress(Quest.Id.Veteran)); // war rank 2
        // With day 2000 this makes five days of equal points. A single one was not enough for the
        // Veteran, who needs the rank in all the regions.
        for (uint day = 2001; day < 2005; day++) player.ranking.AddVp(day, 300_000);
        Assert.Equal(6u, GetProgress(Quest.Id.Veteran)); // rank 10 in all regions
    }

    /// <summary>
    /// The first step of the Sprinter is rank 5, so the progress is the rank less 4, less the steps
    /// already claimed: rank 7 gives 3 at level 0 and 1 at level 2.
    /// </summary>
    [Theory]
    [InlineData(0u, new[] { 4u, 7u, 5u, 3u }, new[] { 0u, 3u, 1u, 1u })]
    [InlineData(2u, new[] { 6u, 7u }, new[] { 0u, 1u })] // two steps are claimed
    public void Ranks_are_measured_from_the_next_step(uint level, uint[] ranks, uint[] progress)
    {
        rules.GetQuest(Quest.Type.General, Quest.Id.Sprinter).level = level;
        // One quest goes through the whole row, so the order matters: after rank 7, rank 5 brings
        // the progress from 3 to 1, and rank 3, below the first step, leaves it there.
        Assert.Equal(progress, ranks.Select(rank =>
        {
            questManager.OnAcquireRegionRank(rank);
            return GetProgress(Quest.Id.Sprinter);
        }));
    }

    [Fact]
    public void A_legendary_item_is_worth_two_steps()
    {
        var trendy = rules.GetQuest(Quest.Type.General, Quest.Id.Trendy);
        // A magic item does not reach the first step, so there is nothing to claim.
        questManager.OnEquipItem(new Item { rarity = Item.Rarity.Magic });
        Assert.False(questManager.ClaimReward(Now, trendy));
        questManager.OnEquipItem(new Item { rarity = Item.Rarity.Legendary });
        Assert.True(questManager.ClaimReward(Now, trendy));
        // The first claim moves the quest to level 1, where the same item is enough again. That is
        // the last step, so this claim marks the quest as claimed and leaves the level at 1.
        Assert.True(questManager.ClaimReward(Now, trendy));
        Assert.False(questManager.ClaimReward(Now, trendy));
        Assert.Equal((1u, true), (trendy.level, trendy.claimed));
    }

    [Fact]
    public void Completing_all_others_completes_the_completionist()
    {
        var completionist = rules.GetQuest(Quest.Type.Daily, Quest.Id.Completionist);
        // Each quest goes to one short of its goal, then to the goal, then beyond. Just the middle
        // call may raise the badge.
        foreach (var quest in player.quests[0].Values.Where(quest => quest != completionist))
        {
            Assert.False(completionist.IsCompleted());
            player.newElement.questsDailyNotification = false;
            questManager.ProgressQuest(quest.id, quest.targetValue - 1);
            Assert.False(player.newElement.questsDailyNotification);
            questManager.ProgressQuest(quest.id, 1);
            Assert.True(player.newElement.questsDailyNotification);
            // Going past the goal must not count for the Completionist again, or the total would
            // exceed 6.
            questManager.ProgressQuest(quest.id, 1);
        }
        Assert.Equal((6u, 6u), (completionist.currentValue, completionist.targetValue));
    }

    [Fact]
    public void Lists_begin_with_what_can_be_claimed()
    {
        foreach (var quest in player.quests[0].Values) quest.currentValue = quest.id switch
        {
            Quest.Id.Victorious or Quest.Id.Gambler or Quest.Id.Courageous => quest.targetValue,
            Quest.Id.Adventurer => quest.targetValue / 10,
            Quest.Id.Lumberjack => 3,
            _ => 0,
        };
        // The values were written without ProgressQuest, so the manager has to be told to sort
        // again.
        questManager.sortedQuestDirty[0] = true;
        Assert.True(questManager.ClaimReward(Now, rules.GetQuest(Quest.Type.Daily, Quest.Id.Courageous)));
        // Claimable quests come first, then the others by the share they have reached: Lumberjack
        // has 3 of 7, Adventurer a tenth. Those at zero follow, and the claimed Courageous is
        // last.
        Assert.Equal(
            [
                Quest.Id.Victorious, Quest.Id.Gambler, Quest.Id.Lumberjack, Quest.Id.Adventurer, Quest.Id.Specialist,
                Quest.Id.Completionist, Quest.Id.Courageous,
            ],
            questManager.GetSortedQuests(Quest.Type.Daily).Select(quest => quest.id));
    }

    [Fact]
    public void The_last_step_of_a_ladder_counts_as_finished()
    {
        var explorer = rules.GetQuest(Quest.Type.General, Quest.Id.Explorer);
        // Explorer has a single step, so one chapter and one claim finish it.
        questManager.OnChapterComplete(Now);
        Assert.True(questManager.ClaimReward(Now, explorer));
        Assert.Equal(1u, questManager.completedAndClaimedGeneralQuests);
        // Building the sorted list must not count the finished quest a second time.
        questManager.GetSortedQuests(Quest.Type.General);
        Assert.Equal(1u, questManager.completedAndClaimedGeneralQuests);
    }

    [Fact]
    public void A_quest_of_an_older_period_is_claimed_once()
    {
        var quest = rules.GetQuest(Quest.Type.Daily, Quest.Id.Victorious);
        questManager.ProgressQuest(quest.id, 5);
        var tomorrow = Now.AddDays(1);
        // The claim itself brings in the new day: the old quest moves to the expired ones and is
        // taken from there. The second call finds it gone, and the daily list holds a new
        // Victorious.
        Assert.True(questManager.ClaimReward(tomorrow, quest)); // nobody had noticed the new day yet
        Assert.False(questManager.ClaimReward(tomorrow, quest));
        Assert.Empty(player.unclaimedExpiredQuests[0]);
        Assert.NotSame(quest, rules.GetQuest(Quest.Type.Daily, Quest.Id.Victorious));
    }

    [Fact]
    public void Suggestions_lead_through_the_city()
    {
        var world = player.playerWorld;
        AssertSuggested(Quest.Id.Courageous);
        // The first goal of Courageous is 3 combats, so the suggestion moves on.
        questManager.ProgressQuest(Quest.Id.Courageous, 3);
        AssertSuggested(Quest.Id.GoldMineBuilder);
        questManager.OnGoldMineBuilt(Now);
        AssertSuggested(Quest.Id.Prodigy); // 1 of 5 levels: nothing else has begun

        // Level 2 in all generators makes way for the Mayor. Setting them back to 0 under a city
        // hall of level 12 then brings up the remaining buildings in their order.
        foreach (var generator in world.generators) generator.level = 2;
        AssertSuggested(Quest.Id.Mayor);
        questManager.OnCityHallLevelUp(Now);
        foreach (var generator in world.generators) generator.level = 0;
        world.cityHall.level = 12;
        foreach (var id in (Quest.Id[])[Quest.Id.LaboratoryBuilder, Quest.Id.WarRoomBuilder, Quest.Id.GemMineBuilder])
        {
            AssertSuggested(id);
            questManager.ProgressQuest(id, 1);
        }
        // With that whole list at its goals, there is nothing left to suggest.
        foreach (var quest in player.quests[3].Values) quest.currentValue = quest.targetValue;
        Assert.Null(questManager.GetSuggestedQuest());

        void AssertSuggested(Quest.Id id) => Assert.Equal(id, questManager.GetSuggestedQuest()?.id);
    }

    /// <summary>
    /// Levels count from 0 and are shown as Roman numerals from I. Quests of a period and ladders
    /// of a single step have no numeral. Mayor at level 22 is XXIII and asks for city hall level
    /// 24, since its first step is level 2.
    /// </summary>
    [Theory]
    [InlineData(Quest.Type.General, Quest.Id.Courageous, 0u, "Courageous I", "Play 3 combats.")]
    [InlineData(Quest.Type.Daily, Quest.Id.Courageous, 0u, "Courageous", "Play 8 combats.")]
    [InlineData(Quest.Type.General, Quest.Id.Explorer, 0u, "Explorer", "Complete the Chapter 1.")]
    [InlineData(Quest.Type.General, Quest.Id.Trendy, 1u, "Trendy II", "Equip a Legendary item.")]
    [InlineData(Quest.Type.General, Quest.Id.JewelFreak, 3u, "Jewel Freak IV", "Acquire a gem of level 4.")]
    [InlineData(Quest.Type.General, Quest.Id.Careerist, 0u, "Careerist I", "Reach at least Bronze Master Overall Rank.")]
    [InlineData(Quest.Type.General, Quest.Id.Sprinter, 5u, "Sprinter VI", "Reach at least X Region Rank.")]
    [InlineData(Quest.Type.General, Quest.Id.Mayor, 22u, "Mayor XXIII", "Upgrade the City Hall\nto level 24.")]
    [InlineData(Quest.Type.General, Quest.Id.Buffed, 0u, "Buffed I", "Use an energy flask to boost a minion.")]
    [InlineData(Quest.Type.Monthly, Quest.Id.Jeweler, 0u, "Jeweler", "Collect 60 gems.")]
    [InlineData(Quest.Type.General, Quest.Id.Gambler, 0u, "Gambler I", "Use the Victory Points bonus wheel once.")]
    [InlineData(Quest.Type.General, Quest.Id.WarRoomBuilder, 0u, "War Room Builder", "Build the War Room\nin the settlement.")]
    [InlineData(Quest.Type.Weekly, Quest.Id.Completionist, 0u, "Completionist", "Complete all Weekly quests.")]
    public void Texts(Quest.Type type, Quest.Id id, uint level, string name, string description)
    {
        var quest = new Quest(id, type) { level = level };
        // The level is set after the constructor has run, so the goal for that level has to be
        // loaded before the description can name it.
        quest.LoadConfig();
        Assert.Equal((name, description), (questManager.GetQuestName(quest), questManager.GetQuestDescription(quest, suggested: false)));
    }

    /// <summary>
    /// Polish has three forms for counted things. 14 ends in 4 like numbers that take the second
    /// form, but belongs to the third.
    /// </summary>
    [Theory]
    [InlineData(1u, "Zbierz flaszkę energii.")]
    [InlineData(2u, "Zbierz 2 flaszki energii.")]
    [InlineData(14u, "Zbierz 14 flaszek energii.")]
    public void Polish_counts(uint target, string description)
    {
        rules.languageManager.OnStart(LanguageManager.Language.Polish);
        var quest = new Quest(Quest.Id.Alchemist, Quest.Type.Weekly) { targetValue = target };
        Assert.Equal(description, questManager.GetQuestDescription(quest, suggested: false));
    }

    [Fact]
    public void Every_step_has_its_texts()
    {
        // Walks the ladders to their ends. A placeholder that received no value would leave its
        // brace in the text.
        foreach (var (id, config) in QuestManager.QuestsConfig)
            for (uint level = 0u; level < config.generalQuest.Length; level++)
            {
                var quest = new Quest(id, Quest.Type.General) { level = level };
                Assert.DoesNotContain("{", questManager.GetQuestName(quest) + questManager.GetQuestDescription(quest, suggested: true));
            }
    }

    /// <summary>All that anything was counted for.</summary>
    void AssertProgress(string expected) => Assert.Equal(expected, string.Join(", ",
        Enumerable.Range(0, (int)Quest.Id.Count).Select(id => (Quest.Id)id)
            .Where(id => id != Quest.Id.Completionist && GetProgress(id) > 0).Select(id => $"{id} {GetProgress(id)}")));

    /// <summary>The same in every list that has it.</summary>
    uint GetProgress(Quest.Id id) =>
        player.quests.Where(quests => quests.ContainsKey((uint)id)).Select(quests => quests[(uint)id].currentValue).Distinct().Single();
}

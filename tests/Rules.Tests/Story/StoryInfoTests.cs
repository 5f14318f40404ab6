/*
 * Follows a player's StoryInfo through saving, stamina, crystals, quests and the extra rewards of
 * enemies. The constructor gives each test a fresh player whose saves are recorded, and the tests
 * then call StoryInfo directly, without a map. Within a test the order of calls matters, since
 * crystals, keys and switches build up in the one StoryInfo and are checked between the steps.
 */
using static Quenmara.OpponentMinionCard.RankType;
using static Quenmara.StoryInfo.ExtraRewardStatus;
using static Quenmara.StoryTilePowerCrystal.Type;

namespace Quenmara.Tests;

public sealed class StoryInfoTests
{
    static readonly DateTime Now = GameDay.At(2000);
    static readonly (int x, int y) EnemyTile = (7, 7);

    readonly RecordedSaves saves = new();
    readonly Player player;
    readonly StoryInfo storyInfo;

    public StoryInfoTests()
    {
        player = StoryPlayer.Create(saves);
        storyInfo = player.storyInfo;
    }

    [Theory]
    [InlineData("1/0/0|0:0:0:0:0|0:0:0:0:0|0||0/0|0_0|")]
    [InlineData("3/53400/220000000|2:0:0:0:1|0:1:0:0:0|0||0/3|12_7|3_2:4_3:10_8")]
    [InlineData("3/53400/220000000|2:0:0:0:1|0:1:0:0:0|1|2/2/0/1140/12005/1250/50;-1;20/3/0/5/1/1;0;0;0;0|2/0|-1_-2|-3_4")]
    public void Saved_texts_come_back_to_the_letter(string text)
    {
        storyInfo.DecodeFromString(text, 0);
        Assert.Equal(text, storyInfo.EncodeAsString(0));
    }

    [Fact]
    public void A_new_player_begins_rested()
    {
        // The text of a new StoryInfo replaces the state that StoryPlayer.Create has loaded
        // already. The 72000 is 72 stamina, for the scaled amount counts thousandths. After a
        // combat and a day of rest there are 64, so the first 72 don't come back.
        storyInfo.DecodeFromString(new StoryInfo(player).EncodeAsString(0), 0);
        storyInfo.Load(Now);
        Assert.Equal($"1/72000/{DateUtil.DateTimeToSeconds(Now)}|0:0:0:0:0|0:0:0:0:0|0||0/0|0_0|", storyInfo.EncodeAsString(0));
        storyInfo.OnStartCombat(1, Easy);
        storyInfo.Load(Now.AddDays(1));
        Assert.Equal(64u, storyInfo.staminaGenerator.currentCapacity);
    }

    [Fact]
    public void Players_from_before_the_rifts_are_in_the_introduction()
    {
        // The version has to be set before decoding, which goes by it. The old text has six
        // sections and the new one eight, with "0" and an empty section put in before "1/0".
        player.LoadAppVersionInt = Patch.AppVersion_0_12_0 - 1;
        storyInfo.DecodeFromString("3/53400/220000000|2:0:0:0:1|0:1:0:0:0|1/0|12_7|3_2:4_3", 0);
        Assert.Equal("3/53400/220000000|2:0:0:0:1|0:1:0:0:0|0||1/0|12_7|3_2:4_3", storyInfo.EncodeAsString(0));
    }

    [Fact]
    public void A_damaged_tile_is_named()
    {
        // Tiles are written as x_y and separated by colons, so the last one here, "4", lacks its
        // second number. The message has to quote that part.
        var error = Assert.Throws<FormatException>(() => storyInfo.DecodeFromString("1/0/0|0|0|0||0/0|0_0|3_2:4", 0));
        Assert.Contains("\"4\"", error.Message);
    }

    [Theory]
    [InlineData(0u, Easy, 8u)]
    [InlineData(5u, Medium, 11u)]
    [InlineData(24u, Hard, 17u)]
    [InlineData(54u, Hard, 24u)]
    public void Combats_cost_more_against_stronger_enemies(uint level, OpponentMinionCard.RankType rank, uint cost)
    {
        Assert.Equal(cost, StoryInfo.GetStoryCombatCost(level, rank));
        // Just enough for one combat, in thousandths: a cost of 8 becomes 8000. The first start
        // spends it all and the second is refused.
        storyInfo.staminaGenerator.currentCapacityScaled = cost * 1000;
        Assert.True(storyInfo.OnStartCombat(level, rank));
        Assert.False(storyInfo.OnStartCombat(level, rank));
    }

    [Theory]
    [InlineData(new StoryTilePowerCrystal.Type[0], true)]
    [InlineData(new[] { Red, Blue }, true)]
    [InlineData(new[] { Red, Red }, false)]
    public void Crystals_are_paid_together_or_not_at_all(StoryTilePowerCrystal.Type[] costs, bool isPaid)
    {
        storyInfo.AddPowerCrystal(Red);
        storyInfo.AddPowerCrystal(Blue);
        Assert.Equal(isPaid, storyInfo.UsePowerCrystals(costs));
        // One red crystal can't pay for two, so that case leaves both crystals in place; the
        // others take what they cost and leave 2 or 0.
        Assert.Equal(isPaid ? 2 - (uint)costs.Length : 2, storyInfo.powerCrystalCount.Sum());
        Assert.Equal(0u, storyInfo.riftInfo.powerCrystalCount.Sum()); // there is no rift yet
    }

    [Fact]
    public void A_rift_that_is_given_up_takes_its_crystals_back()
    {
        // These three come before the rift and stay out of its tally, which counts only what
        // changes during the rift: one red spent and one blue found.
        for (int i = 0; i < 3; i++) storyInfo.AddPowerCrystal(Red);
        storyInfo.CompleteIntro();
        storyInfo.UsePowerCrystals([Red]);
        storyInfo.AddPowerCrystal(Blue);
        // Spending a crystal from before the rift takes the unsigned tally below zero, and 0 - 1
        // wraps around to uint.MaxValue. That value has to survive saving, or the reset below
        // would miscount.
        Assert.Equal(uint.MaxValue, storyInfo.riftInfo.powerCrystalCount[(int)Red]);
        string text = storyInfo.EncodeAsString(0);
        storyInfo.DecodeFromString(text, 0);
        Assert.Equal(text, storyInfo.EncodeAsString(0));

        storyInfo.ResetRift();
        // Two red less a tally of -1 makes 3, and one blue less 1 makes 0.
        Assert.Equal(new SecureUintArray([3, 0, 0, 0, 0]), storyInfo.powerCrystalCount);
        Assert.Equal(0u, storyInfo.riftInfo.powerCrystalCount.Sum());
    }

    [Fact]
    public void A_completed_rift_leaves_its_crystals_and_nothing_else()
    {
        storyInfo.CompleteIntro();
        storyInfo.AddPowerCrystal(Blue);
        storyInfo.AddKey(StoryTileGate.Type.Green);
        storyInfo.currentStoryTile = (5, 5);
        storyInfo.completedStoryTiles.Add((5, 5));
        storyInfo.extraRewards[(5, 5)] = [On];

        storyInfo.CompleteRift();
        Assert.Equal((1u, 1u), (storyInfo.powerCrystalCount[(int)Blue], storyInfo.riftInfo.currentRift));
        Assert.Equal((0u, (0, 0)), (storyInfo.keyCount.Sum(), storyInfo.currentStoryTile));
        Assert.Empty(storyInfo.completedStoryTiles);
        Assert.Empty(storyInfo.extraRewards);
    }

    [Fact]
    public void The_story_asks_for_five_gates_and_then_for_the_tablet()
    {
        storyInfo.OnAncientTabletDiscovered(Now, player.rules.questManager); // too early
        // Each of the five gates counts and a sixth doesn't, because the quest has moved on to the
        // tablet by then.
        Assert.All(Enumerable.Range(0, 5), _ => Assert.True(storyInfo.OnGateOpened()));
        Assert.False(storyInfo.OnGateOpened());
        Assert.Equal((StoryQuest.Id.Chapter1_AncientTablet, 0u), (storyInfo.currentStoryQuest.id, storyInfo.currentStoryQuest.currentValue));

        var explorer = player.rules.GetQuest(Quest.Type.General, Quest.Id.Explorer);
        storyInfo.OnAncientTabletDiscovered(Now, player.rules.questManager);
        // Calling again must change nothing: of the three calls only the second, made while the
        // tablet was asked for, counts for Explorer.
        storyInfo.OnAncientTabletDiscovered(Now, player.rules.questManager);
        Assert.Equal((StoryQuest.Id.Count, 1u), (storyInfo.currentStoryQuest.id, explorer.currentValue));
    }

    [Fact]
    public void The_switch_of_an_extra_reward_follows_the_crystals_until_it_is_set_by_hand()
    {
        var enemy = new StoryTileEnemy(12); // Energy for a green and a red crystal
        Assert.Equal(Off, storyInfo.UpdateExtraReward(EnemyTile, enemy));
        Assert.Equal(Off, storyInfo.ToggleExtraReward(EnemyTile, enemy));
        storyInfo.AddPowerCrystal(Green);
        storyInfo.AddPowerCrystal(Red);
        Assert.Equal(On, storyInfo.UpdateExtraReward(EnemyTile, enemy));
        storyInfo.UsePowerCrystals([Green]);
        Assert.Equal(Off, storyInfo.UpdateExtraReward(EnemyTile, enemy));
        storyInfo.AddPowerCrystal(Green);

        // No update comes after the new crystal, so the toggle itself has to see that the reward
        // can be paid again; the switch last stood at Off.
        Assert.Equal(Disabled, storyInfo.ToggleExtraReward(EnemyTile, enemy));
        Assert.Equal(Disabled, storyInfo.UpdateExtraReward(EnemyTile, enemy));
        Assert.Equal(Disabled, saves.stored!.storyModeExtraRewards[EnemyTile][0]);
        Assert.False(storyInfo.ClaimExtraReward(Now, EnemyTile, enemy));
        Assert.Equal(2u, storyInfo.powerCrystalCount.Sum());
    }

    [Fact]
    public void An_extra_reward_is_paid_once()
    {
        var enemy = new StoryTileEnemy(12);
        storyInfo.AddPowerCrystal(Green);
        storyInfo.AddPowerCrystal(Red);
        storyInfo.UpdateExtraReward(EnemyTile, enemy);
        Assert.True(storyInfo.ClaimExtraReward(Now, EnemyTile, enemy));
        Assert.False(storyInfo.ClaimExtraReward(Now, EnemyTile, enemy));
        Assert.Equal(0u, storyInfo.powerCrystalCount.Sum());
        Assert.Empty(storyInfo.extraRewards);
        Assert.Null(storyInfo.UpdateExtraReward(EnemyTile, new StoryTileEnemy(0))); // offers nothing
    }
}

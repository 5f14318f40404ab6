/*
 * Checks how a reward is shown, what it is worth and where it goes when claimed. Most tests go
 * through the Claim helper, which gives the reward to one player at a fixed time, and then read
 * the storage or counter that should have changed. Timed rewards are given in seconds of
 * production, and periodical ones depend on xp.
 */
using Reward = Quenmara.CommonReward.Type;

namespace Quenmara.Tests;

public sealed class CommonRewardTests
{
    static readonly DateTime Now = GameDay.At(2000, 1);

    readonly Player player = SavedQuests.CreateRules(Now).player;

    PlayerWorld World => player.playerWorld;

    /// <summary>
    /// The value means something else for each type: an amount for diamonds, a level for a gem,
    /// seconds for a timed reward. The text contains no-break spaces, which are replaced so that
    /// the rows can be typed plainly.
    /// </summary>
    [Theory]
    [InlineData(Reward.Diamond, 12_345, "12.3k")]
    [InlineData(Reward.Gem, 3, "Lvl 3")]
    [InlineData(Reward.WoodTimed, 600, "10m 0s")]
    public void Amounts_read_as_what_they_are(Reward type, int value, string text) =>
        Assert.Equal(text, new CommonReward(type, value).GetRewardValueString(player.rules).Replace('\u00A0', ' '));

    [Fact]
    public void Rewards_may_overfill_a_storage()
    {
        World.storages[0].currentCapacity = 300;
        Claim(Reward.Wood, 50);
        Assert.Equal(350u, World.storages[0].currentCapacity);
        Assert.True(player.rules.cityStorageFillbarRebuiltRequired);
    }

    [Theory]
    [InlineData(Reward.Wood, 0)]
    [InlineData(Reward.Stone, 1)]
    [InlineData(Reward.Gold, 2)]
    [InlineData(Reward.WoodTimed, 0)]
    [InlineData(Reward.StoneTimed, 1)]
    [InlineData(Reward.GoldTimed, 2)]
    public void Every_resource_has_its_storage(Reward type, int storage)
    {
        // A timed reward yields nothing from a generator at level 0, so they are all raised first.
        foreach (var generator in World.generators) generator.level = 3;
        foreach (var other in World.storages) other.currentCapacity = 0;
        Claim(type, 3600);
        // Lists the storages that hold something, so a reward that also reached a second one would
        // fail too.
        Assert.Equal([storage], Enumerable.Range(0, 3).Where(i => World.storages[i].currentCapacity > 0));
    }

    [Fact]
    public void Timed_rewards_follow_the_generator()
    {
        var quarry = World.generators[1];
        quarry.level = 0;
        Claim(Reward.StoneTimed, 3600);
        Assert.Equal(0u, World.storages[1].currentCapacity);
        quarry.level = 1;
        Claim(Reward.StoneTimed, 600);
        // The speed is per hour, and 600 seconds are a sixth of one.
        Assert.Equal(quarry.EstimateGenerationSpeed(Now, World.regions) / 6, World.storages[1].currentCapacity);
    }

    [Fact]
    public void A_late_quest_pays_what_it_was_worth()
    {
        // The quest remembers the xp at its own start, here 0, while the player already has 50,000
        // for the current week. An expired quest is paid by its own number, a running one by that
        // of the player.
        var quest = new Quest(Quest.Id.Courageous, Quest.Type.Weekly) { initialXp = 0 };
        player.questInfo.initialXp[(int)Quest.Type.Weekly] = 50_000;
        var reward = new CommonReward(Reward.GoldRelative, 0);
        Assert.Equal(QuestManager.GetPeriodicalQuestReward(Quest.Type.Weekly, 0), reward.GetRewardValue(player, quest, expired: true));
        Assert.Equal(QuestManager.GetPeriodicalQuestReward(Quest.Type.Weekly, 50_000), reward.GetRewardValue(player, quest, expired: false));
    }

    [Theory]
    [InlineData(AdvisorManager.Advice.CreateHero, 5u, 72u)] // filled up, whatever it says
    [InlineData(AdvisorManager.Advice.HeroCreated, 12u, 79u)]
    public void Before_the_hero_is_made_nothing_can_be_saved_up(AdvisorManager.Advice advice, uint tickets, uint stamina)
    {
        // Has to be set before the claims. While the hero is being created both counters stay at
        // their full 5 and 72, and afterwards the 7 is added to each.
        player.currentAdvice = advice;
        Claim(Reward.CombatToken, 7);
        Claim(Reward.Stamina, 7);
        Assert.Equal((tickets, stamina), (player.pvpInfo.GetTicket(Now), player.storyInfo.staminaGenerator.currentCapacity));
    }

    [Fact]
    public void Everything_else_is_counted()
    {
        // Each type is claimed once with the value 3, so a reward that went to the wrong counter
        // would show as a 0 in one place and too much in another.
        for (var type = Reward.Energy; type < Reward.Count; type++) Claim(type, 3);
        var minions = player.minionInfo;
        // For a gem the 3 is a level, so one gem appears at index 2.
        Assert.Equal((3u, 1u, 3u, 3u), (player.energy, player.gems[2], player.diamond, player.skinToken));
        Assert.Equal((3u, 3u, 3u), (minions.normalSummonToken, minions.specialSummonToken, minions.recruitToken));
        Assert.Equal((60u, 2u, 3u), (minions.materials.Sum(), player.storyInfo.staminaGenerator.level, player.ranking.overallVp));
    }

    /// <summary>
    /// Claims outside a quest and brings the storages up to date, which the tests need before they
    /// read them.
    /// </summary>
    void Claim(Reward type, decimal value) =>
        new CommonReward(type, value).Claim(Now, player, quest: null, expired: false, updateStorages: true);
}

/*
 * Checks single rules of the player: who may be saved, paying, gaining experience and levels,
 * bonuses, and the duration of a tutorial combat. Each test sets the few fields it needs on a
 * fresh player, calls one rule and reads the fields back. Calls repeated within a test matter, as
 * they show what the first call left behind.
 */
namespace Quenmara.Tests;

public sealed class PlayerTests
{
    static readonly DateTime Now = DateUtil.GetDateTime(2024, 6, 1, 12, 0, 0);

    readonly Player player = TestRules.Create().player;

    [Theory]
    [InlineData("", false)]
    [InlineData("Base", false)]
    [InlineData("#Dev", false)]
    [InlineData("#Expo", false)]
    [InlineData("#01234567890123456789", true)]
    [InlineData("someone", true)]
    public void Ids_without_a_player_on_the_server_are_not_saved(string userId, bool canSave)
    {
        Assert.Equal(canSave, player.CanSavePlayer(userId));
        // The ban outweighs the id: even one that could be saved a moment ago is refused.
        player.IsForbiddenSavePlayer = true;
        Assert.False(player.CanSavePlayer(userId));
    }

    [Fact]
    public void Nobody_pays_with_what_they_do_not_have()
    {
        player.AddDiamond(3);
        Assert.False(player.UseDiamond(4));
        // Paying all 3 works only if the refused payment of 4 before it took nothing.
        Assert.True(player.UseDiamond(3));
        Assert.False(player.UseEnergy());
        Assert.Equal((0u, 0u), (player.diamond, player.energy));
    }

    [Fact]
    public void A_gain_over_several_levels_raises_one_at_a_time()
    {
        player.heroLevel = 3;
        // The gain is large enough for two levels, but one call raises only one. The surplus
        // stays, so a call with 0 raises the next level, and a third finds too little left and
        // returns false.
        Assert.True(player.AddXp(Experience.LevelRequirements[4]));
        Assert.Equal(4u, player.heroLevel);
        Assert.True(player.AddXp(0));
        Assert.Equal(5u, player.heroLevel);
        Assert.False(player.AddXp(0));
    }

    [Fact]
    public void The_last_level_takes_no_more_experience()
    {
        player.heroLevel = Experience.MaxLevel - 1;
        // Two points below the top, a win is worth only those 2. A gain of 100 is cut in the same
        // way: the experience stops at the maximum, and from then on AddXp returns false.
        player.xp = Experience.GetMaxXp() - 2;
        Assert.Equal(2u, player.GetXpAfterCombat(Now, CombatManager.CombatResult.Win, mandatory: false));
        Assert.True(player.AddXp(100));
        Assert.Equal(Experience.GetMaxXp(), player.xp);
        Assert.False(player.AddXp(100));
        Assert.Equal(Experience.GetMaxXp(), player.xp);
    }

    [Theory]
    [InlineData(-1, "1")]
    [InlineData(0, "2.2")]
    [InlineData(7199, "2.2")]
    [InlineData(7200, "1")] // over, though not removed yet
    public void An_experience_bonus_holds_for_its_slot(int seconds, string multiplier)
    {
        // The multiplier is kept in percent, so 220 comes out as 2.2. The start belongs to the
        // slot and the end does not: second 0 counts, second 7200 no longer does.
        player.xpBonuses.Add(1, new MultiplierSlotBonus { multiplier = 220, startDateTime = Now, endDateTime = Now.AddHours(2) });
        Assert.Equal(decimal.Parse(multiplier), player.GetXpMultiplier(Now.AddSeconds(seconds)));
        Assert.Single(player.xpBonuses);
        // Asking for the multiplier also tidies up: an hour after the end, this call removes the
        // bonus, which right at the end was only ignored.
        Assert.Equal(1, player.GetXpMultiplier(Now.AddHours(3)));
        Assert.Empty(player.xpBonuses);
    }

    [Fact]
    public void An_amulet_adds_to_the_experience_of_a_combat()
    {
        player.rewardBonus[0].type = Item.RewardBonusType.XpVp;
        player.rewardBonus[0].value = 12;
        Assert.Equal(89u, player.GetXpAfterCombat(Now, CombatManager.CombatResult.Win, mandatory: false));
        // The amulet adds nothing to a lost combat, which stays at 0.
        Assert.Equal(0u, player.GetXpAfterCombat(Now, CombatManager.CombatResult.Lost, mandatory: false));
    }

    [Fact]
    public void A_tutorial_combat_keeps_its_first_duration()
    {
        var time = new ManualTime();
        var rules = TestRules.Create(time);
        time.Pass(90.5);
        // The clock has to be refreshed to take in the time that has passed.
        rules.clock.Refresh(isPlayerLoaded: false);
        rules.player.OnCombatEnd(1, 5, 30);
        rules.player.OnCombatEnd(1, 5, 0);
        // 90.5 seconds less the 30 of the first call are 60.5, saved as 60. The second call would
        // have made it 90, so a duration that is already there must stay.
        Assert.Equal("1|60", rules.player.refFriends[1].EncodeAsString(0));
    }
}

/*
 * Tests when the guides step in: after a lost combat, when recruiting is neglected, near the end
 * of a battle, and at a full storage. The constructor prepares the player and the clock, and each
 * test then changes what its guide depends on. The Check methods leave their choice in
 * currentGuide, where Type.Count means none, and OnUpdate opens the advisor for it and saves the
 * day. ManualTime is moved by the tests, and the clock must be refreshed to take the new time.
 */
using static Quenmara.AdvisorManager;
using View = Quenmara.Tests.FakeScreens.View;

namespace Quenmara.Tests;

public sealed class GuideTests
{
    readonly ManualTime time = new();
    readonly RecordedSaves saves = new();
    readonly FakeScreens screens = new() { shown = View.City };
    readonly GameRules rules;
    readonly Player player;

    public GuideTests()
    {
        rules = TestRules.Create(time, saves: saves, screens: screens);
        rules.advisorManager.hasPanel = true;
        player = rules.player;
        player.heroId = 7;
        player.heroLevel = 10;
        player.currentAdvice = Advice.TutorialCompleted;
        player.inGameAdvices = uint.MaxValue;
        // This lies more than 24 hours before the time the clock is set to, so the reminder to
        // recruit is due unless a test says otherwise.
        player.minionInfo.lastRecruitClaimTime = GameDay.At(1999);
        rules.clock.OnPlayerLoaded(GameDay.At(2000, 2));
    }

    Guide Guide => player.guide;

    [Fact]
    public void Each_guide_comes_once_a_day()
    {
        Guide.CheckLostCombatGuide(isWinner: false, isClassicCombat: true);
        rules.advisorManager.OnUpdate(force: true);
        Assert.Equal((1, 2000u), (screens.advisorCount, saves.stored!.guideLastActiveDays[(int)Guide.Type.LostCombat]));
        Guide.currentGuide = Guide.Type.Count;

        // After 29 seconds, and after 89 in all, the day is still the same and the guide is
        // refused. A full day more brings the next day, and the guide again.
        PassAndLose(29);
        Assert.Equal(Guide.Type.Count, Guide.currentGuide);
        PassAndLose(60);
        Assert.Equal(Guide.Type.Count, Guide.currentGuide);
        PassAndLose(24 * 3600);
        Assert.Equal(Guide.Type.LostCombat, Guide.currentGuide);

        void PassAndLose(double seconds)
        {
            time.Pass(seconds);
            rules.clock.Refresh(isPlayerLoaded: true);
            Guide.CheckLostCombatGuide(isWinner: false, isClassicCombat: true);
        }
    }

    [Theory]
    [InlineData(false, true, Guide.Type.LostCombat)]
    [InlineData(true, true, Guide.Type.Count)]
    [InlineData(false, false, Guide.Type.Count)] // only a spell was drawn
    public void Who_loses_is_consoled(bool isWinner, bool isClassic, Guide.Type guide)
    {
        Guide.CheckLostCombatGuide(isWinner, isClassic);
        Assert.Equal(guide, Guide.currentGuide);
    }

    /// <summary>
    /// 30 seconds must lie between the showing of one guide and the choice of another. At 29 the
    /// reminder is held back, though it is due.
    /// </summary>
    [Theory]
    [InlineData(29, Guide.Type.Count)]
    [InlineData(30, Guide.Type.NoRecruitment)]
    public void One_guide_lets_the_other_finish(int seconds, Guide.Type guide)
    {
        Guide.CheckLostCombatGuide(isWinner: false, isClassicCombat: true);
        rules.advisorManager.OnUpdate(force: true);
        Guide.currentGuide = Guide.Type.Count;
        time.Pass(seconds);
        rules.clock.Refresh(isPlayerLoaded: true);
        Guide.CheckNoRecruitmentGuide();
        Assert.Equal(guide, Guide.currentGuide);
    }

    /// <summary>
    /// Level 10 and 24 hours are the limits that still pass, and each of the other cases misses one
    /// of them by one.
    /// </summary>
    [Theory]
    [InlineData(10u, 24, Guide.Type.NoRecruitment)]
    [InlineData(10u, 23, Guide.Type.Count)]
    [InlineData(11u, 24, Guide.Type.Count)]
    public void Young_heroes_are_reminded_to_recruit(uint level, int hoursSinceLast, Guide.Type guide)
    {
        player.heroLevel = level;
        player.minionInfo.lastRecruitClaimTime = rules.clock.CurrentDateTime.AddHours(-hoursSinceLast);
        Guide.CheckNoRecruitmentGuide();
        Assert.Equal(guide, Guide.currentGuide);
    }

    [Theory]
    [InlineData(7200, 8, 299_999u, Guide.Type.EndOfBattle)]
    [InlineData(7201, 8, 299_999u, Guide.Type.Count)]
    [InlineData(7200, 7, 299_999u, Guide.Type.Count)] // too few combats
    [InlineData(7200, 8, 300_000u, Guide.Type.Count)] // nothing left to win
    public void The_end_of_a_battle_is_announced(int secondsLeft, uint wins, uint regionVp, Guide.Type guide)
    {
        // Combats are counted through experience, 80 for each: 8 give 640 and pass, 7 give 560 and
        // do not.
        player.xp = wins * 80;
        (player.ranking.regionDay, player.ranking.regionVp) = (2000, regionVp);
        // The time is passed in without moving the clock. Two hours before day 2001 is still day
        // 2000, which matches regionDay.
        Guide.CheckPeriodicalGuides(GameDay.At(2001).AddSeconds(-secondsLeft));
        Assert.Equal(guide, Guide.currentGuide);
    }

    /// <summary>
    /// One full storage out of several is enough, but a city hall of level 1 keeps the guide
    /// silent.
    /// </summary>
    [Theory]
    [InlineData(2u, Guide.Type.FullStorage)]
    [InlineData(1u, Guide.Type.Count)]
    public void A_full_storage_is_announced(uint cityHallLevel, Guide.Type guide)
    {
        player.playerWorld.cityHall.level = cityHallLevel;
        player.playerWorld.storages[1].currentCapacity = player.playerWorld.storages[1].maxCapacity;
        Guide.CheckPeriodicalGuides(rules.clock.CurrentDateTime);
        Assert.Equal(guide, Guide.currentGuide);
    }
}

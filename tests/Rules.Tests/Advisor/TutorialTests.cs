/*
 * Checks the tutorial: which step each map opens next, what the milestones pay, and how a step is
 * saved and reported. Everything turns on the player's currentAdvice, which a test sets through
 * Step, lets the advisor move on by loading a map or by an update, and reads again. The fake
 * screens count advisor scenes and milestone scenes apart, so a test can tell which of the two
 * came.
 */
using static Quenmara.AdvisorManager;

namespace Quenmara.Tests;

public sealed class TutorialTests
{
    readonly FakeScreens screens = new();
    readonly RecordedReports reports = new();
    readonly RecordedSaves saves = new();
    readonly GameRules rules;
    readonly AdvisorManager advisor;

    public TutorialTests()
    {
        rules = TestRules.Create(saves: saves, reports: reports, screens: screens);
        advisor = rules.advisorManager;
        advisor.hasPanel = true;
    }

    Advice Step
    {
        get => rules.player.currentAdvice;
        set => rules.player.currentAdvice = value;
    }

    /// <summary>
    /// A step in the middle of a section may fall back to an earlier one, as 16 to 9 or 34 to 28.
    /// isMilestone is true for a milestone scene, false for an advisor scene and null for neither;
    /// even then the step can move, as from 79 to 255.
    /// </summary>
    [Theory]
    [InlineData(0, 2, true)]
    [InlineData(2, 2, true)]
    [InlineData(3, 4, false)]
    [InlineData(5, 6, true)]
    [InlineData(7, 8, false)]
    [InlineData(16, 9, false)]
    [InlineData(17, 18, true)]
    [InlineData(18, 18, true)]
    [InlineData(20, 20, false)]
    [InlineData(21, 21, false)]
    [InlineData(22, 27, false)]
    [InlineData(34, 28, false)]
    [InlineData(35, 36, false)]
    [InlineData(37, 38, false)]
    [InlineData(39, 40, true)]
    [InlineData(41, 42, false)]
    [InlineData(43, 72, false)] // whatever is left in the city and the regions
    [InlineData(73, 72, false)]
    [InlineData(74, 72, false)]
    [InlineData(76, 76, false)]
    [InlineData(77, 78, true)]
    [InlineData(79, 255, null)]
    [InlineData(255, 255, null)]
    public void The_story_map_goes_on_with_the_tutorial(byte step, byte next, bool? isMilestone) =>
        AssertOpens(advisor.LoadTutorialStory, step, next, isMilestone);

    /// <summary>
    /// The same step can lead elsewhere than on the story map: 20 stays 20 there but becomes 21
    /// here.
    /// </summary>
    [Theory]
    [InlineData(20, 21, false)]
    [InlineData(22, 22, false)]
    [InlineData(23, 24, true)]
    [InlineData(25, 26, false)]
    [InlineData(27, 43, false)]
    [InlineData(44, 45, false)]
    [InlineData(46, 47, true)]
    [InlineData(48, 49, false)]
    [InlineData(50, 50, null)]
    [InlineData(255, 255, null)]
    public void The_city_goes_on_with_the_tutorial(byte step, byte next, bool? isMilestone) =>
        AssertOpens(advisor.LoadTutorialCity, step, next, isMilestone);

    /// <summary>
    /// Step 72, to which the story map sends 43, 73 and 74, opens nothing here and stays.
    /// </summary>
    [Theory]
    [InlineData(49, 50, false)]
    [InlineData(51, 51, false)]
    [InlineData(52, 53, false)]
    [InlineData(54, 54, false)]
    [InlineData(55, 57, false)]
    [InlineData(66, 57, false)]
    [InlineData(67, 68, false)]
    [InlineData(69, 69, true)]
    [InlineData(70, 71, false)]
    [InlineData(72, 72, null)]
    [InlineData(255, 255, null)]
    public void The_regions_go_on_with_the_tutorial(byte step, byte next, bool? isMilestone) =>
        AssertOpens(advisor.LoadTutorialRegions, step, next, isMilestone);

    /// <summary>
    /// The sawmill's milestone needs the city with nothing over it; the story map or a panel on top
    /// leaves the step alone. Where next equals step, no scene may open.
    /// </summary>
    [Theory]
    [InlineData(Advice.BuildSawmillCompleted, FakeScreens.View.City, Advice.TutorialProgressBuildSawmill)]
    [InlineData(Advice.BuildSawmillCompleted, FakeScreens.View.Story, Advice.BuildSawmillCompleted)]
    [InlineData(Advice.BuildSawmillCompleted, FakeScreens.View.City | FakeScreens.View.Panel, Advice.BuildSawmillCompleted)]
    [InlineData(Advice.SkinsCompleted, FakeScreens.View.Story, Advice.TutorialProgressSkinsCompleted)]
    [InlineData(Advice.RegionsRanking, FakeScreens.View.Regions, Advice.RegionsRanking)] // who comes back to it hasn't seen the rankings yet
    [InlineData(Advice.RegionsRules, FakeScreens.View.Regions, Advice.RegionsRules)]
    public void A_milestone_shows_when_its_map_is_back(Advice step, FakeScreens.View shown, Advice next)
    {
        Step = step;
        screens.shown = shown;
        advisor.OnUpdate(force: false);
        Assert.Equal((next, next == step ? 0 : 1), (Step, screens.tutorialProgressCount));
    }

    /// <summary>
    /// Rows stand in the order of the milestones, and the empty second string is one for which this
    /// table holds nothing.
    /// </summary>
    [Fact]
    public void Each_milestone_has_its_reward() => Assert.Equal(
        [
            "72 Stamina, 5 CombatToken", "", "20 SpecialSummonToken, 50 RecruitToken", "20 SpecialSummonToken, 300 WoodTimed",
            "20 SpecialSummonToken, 10 SkinToken", "20 SpecialSummonToken, 300 StoneTimed", "10000 VictoryPoints, 1 CombatToken", "20 SpecialSummonToken, 10 Diamond",
        ],
        TutorialProgressRewards.Select(row => string.Join(", ", row.Select(reward => $"{reward.rewardValue} {reward.rewardType}"))));

    [Fact]
    public void Each_milestone_pays_once_and_leads_on()
    {
        rules.player.heroLevel = 1;
        // Indexed by the milestone just claimed. There are seven entries for eight milestones,
        // since nothing follows the last, and so the loop breaks before the lookup.
        Advice[] next = [Advice.CreateHero, Advice.StoryGoal, Advice.FirstCombatEpilog, Advice.SecondCombatProlog,
            Advice.GoToCity, Advice.GoToRegions, Advice.SpecialStoryCombatIntro];
        for (var state = TutorialProgressState.StoryBegins; state <= TutorialProgressState.TutorialCompleted; state++)
        {
            advisor.LoadTutorialProgress(state);
            Assert.False(advisor.IsTutorialProgressStateCompleted(state));
            // The claim itself runs inside FindForgotten, which must return nothing. A second
            // claim of the same milestone must then be refused.
            Assert.Empty(saves.FindForgotten(rules.player, () => Assert.True(advisor.ClaimTutorialProgress(GameDay.At(2000)))));
            Assert.False(advisor.ClaimTutorialProgress(GameDay.At(2000)));
            Assert.True(advisor.IsTutorialProgressStateCompleted(state));
            // Asked in every round, so minions left over from HeroCreated would show up in the
            // next one.
            Assert.Equal(state == TutorialProgressState.HeroCreated ? 5 : 0, rules.minionSummonManager.SummonMinions().Count);
            if (state == TutorialProgressState.TutorialCompleted) break;
            advisor.LoadAdvisorSceneWithNextAdvice();
            Assert.Equal(next[(int)state], Step);
        }
    }

    [Fact]
    public void A_step_is_told_once()
    {
        advisor.LoadAdvisorScene(Advice.HeroCreated);
        advisor.currentTrigger = AdviceTrigger.ScreenClicked;
        advisor.LoadAdvisorScene(Advice.HeroCreated);
        // Loading the same step again resets the trigger and opens the scene a second time, but
        // saves and reports nothing more.
        Assert.Equal((AdviceTrigger.None, 2, 1), (advisor.currentTrigger, screens.advisorCount, saves.delayedCount));
        Assert.Equal(["Tutorial progress to 5"], reports.lines);
    }

    /// <summary>
    /// None counts as a story step before there is a hero. No row claims both maps, and CityIntro,
    /// GoToRegions and TutorialCompleted claim neither.
    /// </summary>
    [Theory]
    [InlineData(Advice.None, false, true, false)]
    [InlineData(Advice.FirstCombatEpilog, true, true, false)]
    [InlineData(Advice.CityIntro, true, false, false)]
    [InlineData(Advice.GoToCity, true, true, false)]
    [InlineData(Advice.GoToRegions, true, false, false)]
    [InlineData(Advice.RegionsIntro, true, false, true)]
    [InlineData(Advice.SpecialStoryCombatIntro, true, false, true)]
    [InlineData(Advice.SpecialStoryCombat, true, true, false)]
    [InlineData(Advice.TutorialCompleted, true, false, false)]
    public void The_tutorial_chooses_the_map(Advice step, bool isHeroCreated, bool isStory, bool isRegions)
    {
        Step = step;
        Assert.Equal(
            (isHeroCreated, isStory, isRegions),
            (advisor.IsHeroCreated(), advisor.IsStoryRelatedTutorialActive(), advisor.IsRegionsRelatedTutorialActive()));
    }

    /// <summary>
    /// load runs inside FindForgotten, so the step and the counts are read after it. Comparing with
    /// false and true separately makes null expect no scene of either kind.
    /// </summary>
    void AssertOpens(Action load, byte step, byte next, bool? isMilestone)
    {
        Step = (Advice)step;
        Assert.Empty(saves.FindForgotten(rules.player, load));
        Assert.Equal((Advice)next, Step);
        Assert.Equal((isMilestone == false ? 1 : 0, isMilestone == true ? 1 : 0), (screens.advisorCount, screens.tutorialProgressCount));
    }
}

using Quenmara.Engine;

namespace Quenmara.Tests;
/// <summary>What is paid when, and that the player can always go on.</summary>
public sealed class DailyRewardScreensTests : GameTest
{
    DailyReward Reward => game.player.dailyReward;

    public DailyRewardScreensTests()
    {
        OpenHub();
        game.player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
    }

    void OpenRewards()
    {
        hub.OnDailyButton();
        host.RunUntil(() => hub.tabsSceneManager.currentScene?.GetSceneStatus() == Scene.SceneStatus.Showing, "the rewards show");
        host.Run(0.3);
    }

    [Fact]
    public void The_button_leads_through_both_tracks_and_each_pays_once_a_day()
    {
        OpenRewards();
        Assert.Equal(1u, Reward.initialRewardIndex);
        host.Press(Key.Escape);
        host.Run(0.3);
        Assert.IsType<DailyRewardInitial>(hub.tabsSceneManager.currentScene); // it must be taken first
        Assert.True(game.rules.mainValuesRebuiltBlocked);

        Press("Claim");
        host.Run(1);
        Assert.False(game.rules.mainValuesRebuiltBlocked);
        Leave();
        host.RunUntil(() => hub.tabsSceneManager.currentScene is DailyRewardStreak { } streak && streak.GetSceneStatus() == Scene.SceneStatus.Showing, "the streak shows");
        host.Run(6);
        Assert.Contains(hub.tabsSceneManager.currentScene!.FindAll<PointingHand>(), hand => hand.ActiveInTree);
        Press("Claim");
        host.Run(1);
        Leave();
        host.RunUntil(() => !hub.tabsSceneManager.IsAnyTabVisible(), "the hub is free");
        Assert.Equal((1u, 1u), (Reward.initialRewardIndex, Reward.streakRewardIndex));

        OpenRewards(); // nothing is left for today
        Assert.Contains("Continue", ShownTexts());
        Assert.Equal(1u, Reward.initialRewardIndex);
    }

    [Fact]
    public void A_tab_that_stays_open_takes_the_day_and_goes_on_with_the_next()
    {
        OpenRewards();
        rehearsal.time.Skip(TimeSpan.FromDays(1));
        host.RunUntil(() =>
        {
            if (game.panelsSceneManager.IsAnyPanelVisible()) host.Press(Key.Escape);
            return Reward.initialRewardIndex == 2;
        }, "the next day is paid");
        host.Run(0.5);
        Assert.Contains("Claim", ShownTexts());
    }

    /// <summary>Whatever a reward has opened is closed first.</summary>
    void Leave()
    {
        while (game.panelsSceneManager.IsAnyPanelVisible())
        {
            host.Press(Key.Escape);
            host.Run(0.3);
        }
        host.Run(0.5);
        Press("Continue");
    }
}

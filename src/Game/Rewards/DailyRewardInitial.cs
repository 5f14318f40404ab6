namespace Quenmara;

/// <summary>The rewards of the first seven days, each with a minion.</summary>
public sealed class DailyRewardInitial() : DailyRewardBase(DailyReward.Type.Initial, (int)DailyReward.InitialRewardDayCount)
{
    /// <summary>The day that the tab was opened with.</summary>
    uint initialRewardIndex;

    protected override (string Title, string Subtitle) Titles => (texts.dailyRewardsTitles[0], texts.dailyRewardsTitles[1]);
    protected override uint ClaimedDays => dailyReward.initialRewardIndex;
    protected override float Distance => 262;

    public override void LoadScene()
    {
        base.LoadScene();
        initialRewardIndex = rewardIndex;
    }

    protected override void OnClaimed()
    {
        gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.MinionSummon);
        if (initialRewardIndex != 1) state.Enter(DailyRewardSceneState.WaitingForSummon);
    }

    /// <summary>A player who asked for the rewards sees the other track next.</summary>
    public override void OnSceneDisable()
    {
        base.OnSceneDisable();
        if (dailyReward.dailyRewardTriggeredByUser) hub.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.DailyRewardStreak);
    }
}

namespace Quenmara;

using static DailyRewardBase.DailyRewardSceneState;

/// <summary>
/// One track of the daily rewards. Opening it pays the day's bundle, which the player then takes; a tab that stays open
/// goes on by itself when the next day begins.
/// </summary>
public abstract class DailyRewardBase(DailyReward.Type type, int dayCount) : RewardScene
{
    public enum DailyRewardSceneState : byte { None, Default, WaitingForExit, WaitingForSummon }

    protected readonly ScreenState<DailyRewardSceneState> state = new();
    DailyRewardPanel[] dailyRewardPanels = [];
    RewardScreenView view = null!;
    DateTime lastUpdate;

    /// <summary>The day of the track that is the present one, from 1 on; 0 before a streak begins.</summary>
    protected uint rewardIndex { get; private set; }

    protected DailyReward dailyReward => player.dailyReward;

    protected abstract (string Title, string Subtitle) Titles { get; }

    /// <summary>The days of the track that were claimed already.</summary>
    protected abstract uint ClaimedDays { get; }

    /// <summary>From one day to the next.</summary>
    protected abstract float Distance { get; }

    protected override void Build()
    {
        float width = Distance * (dayCount - 1) + DailyRewardPanel.PanelSize.X;
        dailyRewardPanels = [.. Enumerable.Range(0, dayCount).Select(_ => new DailyRewardPanel())];
        var steps = RewardStep.Stand(dailyRewardPanels, Distance, new((Stage.Size.X - width) / 2, 236));
        Children = [view = new(texts, Titles.Title, Titles.Subtitle, steps, HandleEscape)];
    }

    public override void LoadScene()
    {
        base.LoadScene();
        InitializeDay();
    }

    void InitializeDay()
    {
        uint claimed = dailyReward.TryClaim(Now, type, out uint streakRewardType);
        rewardIndex = claimed == 0 ? ClaimedDays : claimed;
        foreach (var (i, panel) in dailyRewardPanels.Index())
            panel.Init(gameManager, (uint)i + 1, rewardIndex, claimed != 0, OnClaimButton, type, Math.Max(1, streakRewardType));
        if (rewardIndex > 0) dailyRewardPanels[rewardIndex - 1].MoveToLast(); // it is larger than its neighbours
        lastUpdate = DateTime.MinValue;
        UpdateTimer();
        view.AllowExit(false);
        if (claimed == 0)
        {
            state.Enter(WaitingForExit);
            return;
        }
        WaitForClaim();
        if (type == DailyReward.Type.Streak) gameManager.saveManager.SavePlayerBestEffort();
        state.Enter(Default);
    }

    protected override bool CanLeave => state.Current == WaitingForExit;

    protected override void OnShowing()
    {
        UpdateTimer();
        switch (state.Current)
        {
            case Default: OnDefault(); break;
            case WaitingForExit: OnWaitingForExit(); break;
            case WaitingForSummon: OnWaitingForSummon(); break;
        }
    }

    /// <summary>Once a second.</summary>
    void UpdateTimer()
    {
        var now = Now;
        if (now == lastUpdate || rewardIndex >= dayCount) return;
        lastUpdate = now;
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        dailyRewardPanels[rewardIndex].UpdateTimer(texts, DateUtil.DaysToDateTimeIncludingMidnightTicks(today + 1) - now);
    }

    void OnDefault()
    {
        var panel = dailyRewardPanels[rewardIndex - 1];
        if (dailyReward.IsDue(Now, type)) panel.OnClaimButton(); // the next day has come
        else PointAtClaim(panel);
    }

    protected override void OnClaimButton(RewardStep panel)
    {
        state.Enter(WaitingForExit);
        base.OnClaimButton(panel);
    }

    void OnWaitingForSummon()
    {
        if (!gameManager.panelsSceneManager.IsSceneActiveOrLoading()) state.Enter(WaitingForExit);
    }

    void OnWaitingForExit()
    {
        if (state.TakeEntry()) view.AllowExit(true);
        if (dailyReward.IsDue(Now, type) && !gameManager.panelsSceneManager.IsSceneActiveOrLoading()) InitializeDay();
    }
}

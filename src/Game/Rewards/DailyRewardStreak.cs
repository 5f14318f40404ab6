/*
 * Sets up DailyRewardBase for the streak track, with its titles, spacing and count of claimed
 * days.
 */
namespace Quenmara;

/// <summary>The rewards for coming back three days in a row.</summary>
public sealed class DailyRewardStreak() : DailyRewardBase(DailyReward.Type.Streak, (int)DailyReward.StreakRewardDayCount)
{
    protected override string LoadingName => "DailyRewardStreakSceneState scene";
    protected override (string Title, string Subtitle) Titles => (texts.dailyRewardsTitles[2], texts.dailyRewardsTitles[3]);
    protected override uint ClaimedDays => dailyReward.streakRewardIndex;
    protected override float Distance => 360;

    public override void OnSceneDisable()
    {
        base.OnSceneDisable();
        // Cleared before the hub's check, because the flag stands for one visit that the player
        // asked for.
        dailyReward.dailyRewardTriggeredByUser = false;
        hub.CheckAutoLoad(Now);
    }
}

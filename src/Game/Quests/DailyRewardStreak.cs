namespace Quenmara;

/// <summary>The rewards for coming back every day.</summary>
public sealed class DailyRewardStreak() : PlainScreen("UI/HubDaily")
{
    protected override string Title => texts.dailyRewardsTitles[2];

    /// <summary>Who comes gets it.</summary>
    public override void LoadScene()
    {
        base.LoadScene();
        player.dailyReward.TryClaim(Now, DailyReward.Type.Streak, out _);
    }
}

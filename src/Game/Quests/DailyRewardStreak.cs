namespace Quenmara;

/// <summary>The rewards for coming back every day.</summary>
public sealed class DailyRewardStreak() : PlainScreen("UI/HubDaily")
{
    protected override string Title => texts.dailyRewardsTitles[2];
}

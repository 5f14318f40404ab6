namespace Quenmara;

/// <summary>The rewards of the first seven days.</summary>
public sealed class DailyRewardInitial() : PlainScreen("UI/HubDaily")
{
    protected override string Title => texts.dailyRewardsTitles[0];
}

namespace Quenmara;

/// <summary>The rewards of the first seven days.</summary>
public sealed class DailyRewardInitial() : PlainScreen("UI/HubDaily")
{
    protected override string Title => texts.dailyRewardsTitles[0];

    /// <summary>Who comes gets it.</summary>
    public override void LoadScene()
    {
        base.LoadScene();
        player.dailyReward.TryClaim(Now, DailyReward.Type.Initial, out _);
    }
}

namespace Quenmara;

/// <summary>The ranking of all players.</summary>
public sealed class RankingOverall() : PlainScreen("UI/HubRanking")
{
    protected override string Title => texts.rankingMainTitles[2];
}

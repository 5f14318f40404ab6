namespace Quenmara;

/// <summary>The ranking of a region's battle.</summary>
public sealed class RankingBattle() : PlainScreen("UI/HubRanking")
{
    protected override string Title => texts.rankingMainTitles[0];
}

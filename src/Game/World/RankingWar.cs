namespace Quenmara;

/// <summary>The ranking of the war.</summary>
public sealed class RankingWar() : PlainScreen("UI/HubRanking")
{
    protected override string Title => texts.rankingMainTitles[1];
}

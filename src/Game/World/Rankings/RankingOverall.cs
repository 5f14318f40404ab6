/*
 * Gives the shared ranking scene its version for the points of all wars, with diamonds as the
 * reward. BuildDetails creates the progress bar and a reward row that stays inactive until
 * ShowDetails has an answer to fill it with. The end day isn't overridden, so the countdown runs
 * to the end of the war.
 */
namespace Quenmara;

/// <summary>The ranking of all points that a player has won, of which each war leaves most.</summary>
public sealed class RankingOverall() : RankingBase(RankingType.Overall)
{
    RankingProgress progress = null!;
    Row rewards = null!;
    Label reward = null!;

    protected override IEnumerable<Node> BuildDetails() =>
    [
        progress = new(texts.nextOverallRank),
        rewards = new()
        {
            Place = new(96, 876, 600, 146), Along = Along.Middle, Gap = 8, Active = false,
            Children = [new Image("UI/DiamondIcon") { Size = new(120) }, reward = new() { Style = Theme.Outlined(60), Lines = 1 }],
        },
    ];

    protected override string Describe(uint day, string countdown) =>
        string.Format(texts.rankingDescriptions[2], Ranking.MaxOverallRank, countdown, Ranking.OverallVpLossPercent);

    protected override IReadOnlyList<Ranking.RankingEntry> GetEntries(GetRankingResponse response) => response.overallRanking;

    protected override void ShowDetails(GetRankingResponse response)
    {
        // Ranks count from 1 and both tables below from 0, so rank 1 reads entry 0. A rank of 0
        // would give index -1 and throw.
        uint rank = Ranking.CalculateOverallRankAndProgress(response.overallRanking[0].vp, out uint toNext);
        view.rankImage.PictureName = $"UI2/Rank{rank}";
        progress.Show($"UI2/Rank{rank}", toNext);
        view.rewardsTitle.Text = string.Format(texts.rankingRewards[2], texts.rankingOverallRankNames[(int)rank - 1]);
        reward.Text = "x" + NumberUtil.NumberWithSeparator(Diamond.DiamondsForOverallRank[(int)rank - 1]);
        rewards.FadeIn();
    }
}

/*
 * Gives the shared ranking scene its battle version, where the points of a single day count. The
 * base scene calls BuildDetails once while it builds, which creates the fields that ShowDetails
 * fills later. With each answer it takes the entries from GetEntries and then calls ShowDetails,
 * which sets the seal and the progress bar and passes the unclamped rank to ShowWorkers.
 */
namespace Quenmara;

using ResourceType = PlayerWorld.ResourceType;

/// <summary>The ranking of the day's battle for a region, and the workers that it would bring.</summary>
public sealed class RankingBattle() : RankingBase(RankingType.Battle)
{
    /// <summary>
    /// The index is the resource: ShowWorkers uses the same number for the generator, the reward
    /// type and the column here.
    /// </summary>
    readonly RankingReward[] regionRewards = [.. Enumerable.Range(0, (int)ResourceType.Count).Select(_ => new RankingReward())];
    RankingProgress progress = null!;
    Row rewards = null!;

    protected override IEnumerable<Node> BuildDetails()
    {
        view.rewardsTitle.Text = texts.rankingRewards[0];
        return
        [
            progress = new(texts.nextRegionRank),
            rewards = new() { Place = new(96, 876, 600, 146), Along = Along.Middle, Gap = 28, Active = false, Children = regionRewards },
        ];
    }

    /// <summary>
    /// The base counts down to the day after this one, so for day 100 the battle's countdown aims
    /// at day 101 instead of the war's end.
    /// </summary>
    protected override uint GetLastDay(uint day) => day;

    protected override string Describe(uint day, string countdown) =>
        string.Format(texts.rankingDescriptions[0], texts.regionNames[(int)PlayerWorld.GetRegion(day)], countdown);

    protected override IReadOnlyList<Ranking.RankingEntry> GetEntries(GetRankingResponse response) => response.regionRanking;

    protected override void ShowDetails(GetRankingResponse response)
    {
        uint rank = Ranking.CalculateRegionRankAndProgress(response.regionRanking[0].vp, out uint toNext);
        uint seal = Math.Max(rank, 1); // nobody has a rank before the day's first point
        view.rankImage.PictureName = $"UI/WaxSealGlow{seal}";
        progress.Show($"UI/WaxSeal{seal}", toNext);
        // Uses the seal, not the rank: both are unsigned, so rank 0 minus 1 would wrap round to a
        // huge level.
        progress.estimatedRankProgress.AddFixedLevels(seal - 1, Region.MaxRank, currentValueForMaxLevel: "100%");
        ShowWorkers(response.currentDay, rank);
    }

    /// <summary>What changes for the region's workers if the battle ends with this rank.</summary>
    void ShowWorkers(uint day, uint rank)
    {
        var world = player.playerWorld;
        var region = PlayerWorld.GetRegion(day);
        var start = DateUtil.DaysToDateTimeIncludingMidnightTicks(day);
        for (int i = 0; i < regionRewards.Length; i++)
        {
            var generator = world.generators[i];
            uint current = generator.GetWorkerCount(start, world.regions, region);
            uint estimated = generator.GetWorkerCount(start, world.regions, region, region, rank);
            // Both counts become signed before the subtraction, so 3 workers instead of 5 gives
            // -2. Adding the index needs the worker reward types to follow the order of the
            // resources.
            regionRewards[i].Init(CommonReward.Type.WorkersWood + (byte)i, (int)estimated - (int)current);
        }
        rewards.FadeIn();
    }
}

/*
 * Gives the shared ranking scene its war version, with a seal and a label for each battle and two
 * chests and diamonds as the reward. BuildDetails creates the parts, and ShowDetails fills them
 * from the player's own entry once an answer is there. SetupRegionRanks is static because the bars
 * of the top list use it too, for their own smaller seals.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>The ranking of the war: five battles, whose ranks make that of the war.</summary>
public sealed class RankingWar() : RankingBase(RankingType.War)
{
    /// <summary>
    /// One battle per region, so a day's index in the war is also the index of its region.
    /// </summary>
    const int DayCount = (int)PlayerWorld.RegionType.Count;
    const float EnabledRegionImage = 1, DisabledRegionImage = 0.28f;

    static readonly SKColor dayToCome = new(0x8E, 0x9B, 0xF0);

    /// <summary>
    /// Each seal is 104 wide at 112 and its label 112 wide at 108, so both are centred on 164, and
    /// the next pair lies 116 further right.
    /// </summary>
    readonly Image[] regionRanksImages = [.. Enumerable.Range(0, DayCount).Select(day => new Image { Place = new(112 + day * 116, 620, 104, 104) })];
    readonly Image[] warChestRewards = [new() { Size = new(146) }, new() { Size = new(146) }];
    Label[] battleDayText = [];
    Row rewards = null!;
    Label warDiamondRewardCount = null!;

    protected override IEnumerable<Node> BuildDetails()
    {
        // Days count from 0 in the code and from 1 for the player.
        battleDayText = [.. Enumerable.Range(0, DayCount).Select(day => new Label(string.Format(texts.battleDay, day + 1))
        {
            Style = Theme.Outlined(27), Align = TextAlign.Middle, Lines = 1, Place = new(108 + day * 116, 728, 112, 40),
        })];
        return
        [
            .. regionRanksImages, .. battleDayText,
            rewards = new()
            {
                Place = new(96, 874, 600, 146), Along = Along.Middle, Gap = 22, Active = false,
                Children =
                [
                    .. warChestRewards,
                    new Row { Gap = 8, Children = [new Image("UI/DiamondIcon") { Size = new(104) }, warDiamondRewardCount = new() { Style = Theme.Outlined(54), Lines = 1 }] },
                ],
            },
        ];
    }

    protected override string Describe(uint day, string countdown) => string.Format(texts.rankingDescriptions[1], countdown);

    protected override IReadOnlyList<Ranking.RankingEntry> GetEntries(GetRankingResponse response) => response.warRanking;

    protected override void ShowDetails(GetRankingResponse response)
    {
        var own = response.warRanking[0];
        var region = PlayerWorld.GetRegion(response.currentDay);
        // Without a rank yet, the player sees the seal and rewards of rank 1, which also keeps the
        // table indexes below from becoming -1.
        int rank = (int)Math.Max(own.warRank, 1);
        view.rankImage.PictureName = $"UI/WaxSealGlowWar{rank}";
        SetupRegionRanks(own.regionRanks, regionRanksImages, region);
        // With the current region at index 2, the labels of days 3 and 4 get the pale colour and
        // the others white.
        for (int day = 0; day < DayCount; day++) battleDayText[day].Colour = day > (int)region ? dayToCome : SKColors.White;
        // The Roman numbers are indexed by the rank itself, unlike the reward tables, which start
        // at rank - 1.
        view.rewardsTitle.Text = string.Format(texts.rankingRewards[1], StringUtil.RomanNumbers[rank]);
        // The row is the rank and the column the chest, so the table needs a column for each of
        // the two images.
        for (int i = 0; i < warChestRewards.Length; i++) warChestRewards[i].PictureName = $"UI/Chest{ChestManager.ChestTypeAfterWar[rank - 1, i]}";
        warDiamondRewardCount.Text = "x" + NumberUtil.NumberWithSeparator(Diamond.DiamondsAfterWar[rank - 1]);
        rewards.FadeIn();
    }

    /// <summary>A seal for each battle, a white flag for one without a rank, and a pale seal for one that is still to come.</summary>
    public static void SetupRegionRanks(uint[] regionRanks, Image[] regionRanksImages, PlayerWorld.RegionType currentRegion)
    {
        // Runs over the ranks, so there must be at least as many images as ranks.
        for (int day = 0; day < regionRanks.Length; day++)
        {
            // With the current region at index 2 and ranks 4, 0, 1, 0, 0, the images are seal 4, a
            // white flag, seal 1 and two faint seals. Alpha is set in both cases because bars of
            // the list are filled repeatedly.
            bool isToCome = day > (int)currentRegion;
            regionRanksImages[day].Alpha = isToCome ? DisabledRegionImage : EnabledRegionImage;
            regionRanksImages[day].PictureName = isToCome ? "UI/WaxSeal1" : regionRanks[day] > 0 ? $"UI/WaxSeal{regionRanks[day]}" : "UI2/RegionWhiteFlag";
        }
    }
}

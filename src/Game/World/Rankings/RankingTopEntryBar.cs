/*
 * Shows one player of the top list: position, name, points and rank picture, and for the war a
 * seal per battle as well. The constructor lays out the parts that the ranking type needs, and
 * Init fills them. RankingView's list calls Init with an entry whenever a bar has to show a row,
 * so Init sets each changing part in both directions and leaves nothing of an earlier entry
 * behind.
 */
namespace Quenmara;

using RankingType = RankingBase.RankingType;

/// <summary>One of the best players.</summary>
public sealed class RankingTopEntryBar : Node
{
    const string NonExistingName = "John Doe";
    const int MedalCount = 3;

    static readonly TextStyle plain = Theme.Body(38) with { Font = Font.Black };
    static readonly TextStyle onMedal = Theme.Outlined(33);

    readonly RankingType type;
    readonly Image row, medal, rankImage;
    readonly Label positionText, playerNameText, vpText;
    /// <summary>
    /// Created for all types but added to the children only for the war. The name is narrower
    /// there: it ends at 122 + 300 = 422, before the first seal at 434.
    /// </summary>
    readonly Image[] regionRanksImages = [.. Enumerable.Range(0, (int)PlayerWorld.RegionType.Count).Select(day => new Image { Place = new(434 + day * 70, 13, 66, 66) })];

    public RankingTopEntryBar(RankingType type)
    {
        this.type = type;
        bool isWar = type == RankingType.War;
        Size = new(1034, 92);
        Children =
        [
            row = Theme.Stretched("Kit/Row", new(0, 0, 1034, 92)),
            medal = new() { Place = new(14, 2, 84, 84) },
            positionText = new() { Align = TextAlign.Middle, Lines = 1, Size = new(92, 56) },
            playerNameText = new() { Style = plain with { Size = 36 }, Lines = 1, Place = new(122, 18, isWar ? 300 : 640, 56) },
            .. isWar ? regionRanksImages : [],
            vpText = new() { Style = plain, Align = TextAlign.Right, Lines = 1, Place = new(788, 18, 126, 56) },
            rankImage = new() { Place = new(934, 2, 88, 88) },
        ];
    }

    public void Init(Ranking.RankingEntry entry, PlayerWorld.RegionType currentRegion, bool isPlayer)
    {
        bool hasMedal = entry.pos <= MedalCount;
        row.PictureName = isPlayer ? "Kit/RowDone" : "Kit/Row";
        // Null takes away the medal that an earlier entry may have left.
        medal.PictureName = hasMedal ? $"UI2/Medal{entry.pos}" : null;
        positionText.Text = $"{entry.pos}.";
        positionText.Style = hasMedal ? onMedal : plain;
        positionText.Position = new(12, hasMedal ? 27 : 18); // on the medal's disc, below its ribbon
        playerNameText.Text = string.IsNullOrWhiteSpace(entry.name) ? NonExistingName : entry.name;
        vpText.Text = NumberUtil.NumberWithShortendEncoding(entry.vp, false);
        // The war needs entries of the type WarRankingEntry, or the cast throws. Its rank is
        // raised to at least 1 because the seal pictures are numbered from there.
        rankImage.PictureName = type switch
        {
            RankingType.Battle => $"UI/WaxSeal{Ranking.CalculateRegionRank(entry.vp)}",
            RankingType.War => $"UI/WaxSealWar{Math.Max(((Ranking.WarRankingEntry)entry).warRank, 1)}",
            _ => $"UI2/RankSmall{Ranking.CalculateOverallRank(entry.vp)}",
        };
        // Fills the seals by the same rules as the player's own row in RankingWar.
        if (entry is Ranking.WarRankingEntry war) RankingWar.SetupRegionRanks(war.regionRanks, regionRanksImages, currentRegion);
    }
}

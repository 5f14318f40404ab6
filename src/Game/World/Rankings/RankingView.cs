/*
 * Lays out what the three rankings have in common: countdown, the player's seal, position and
 * points, the reward heading, the scrolling list of the best and the tooltip with the rules.
 * RankingBase writes to the public labels and calls Clear when the scene loads and ShowEntries
 * when an answer arrives. ShowEntries stores the entries and the region before it shows the list,
 * because the list calls back into ShowEntry, which reads both. The tooltip is created here, but
 * RankingBase adds it to the scene.
 */
using SkiaSharp;

namespace Quenmara;

using RankingType = RankingBase.RankingType;

/// <summary>What all rankings show. The room below the player's seal, and below that for the rewards, is left to each.</summary>
public sealed class RankingView : Node
{
    /// <summary>
    /// Bars are 92 high, which leaves a gap of 6 between rows.
    /// </summary>
    const float RowPitch = 98;

    static readonly SKColor pale = new(0xC9, 0xD2, 0xFF);

    public readonly Label position, victoryPoints, countdown, rewardsTitle;
    public readonly Image rankImage;

    /// <summary>The rules of the ranking. They open from the question mark, and belong over everything else.</summary>
    public readonly Tooltip explanation;

    /// <summary>
    /// Lies inside the tooltip. RankingBase rewrites it together with the countdown, which is part
    /// of the text.
    /// </summary>
    public readonly Label rankingDescription;
    readonly ScrollView rankingTopPanel;
    readonly LongGrid<RankingTopEntryBar> rankingEntries;
    /// <summary>
    /// Entry 0 is the player's own and the list starts at entry 1. Empty until an answer arrives.
    /// </summary>
    IReadOnlyList<Ranking.RankingEntry> entries = [];
    PlayerWorld.RegionType currentRegion;

    public RankingView(LanguageManager texts, RankingType type)
    {
        Size = Stage.Size;
        // The first function makes a bar for this ranking type, the second fills one by its row
        // index. The padding of 10 on both sides brings 1034 to the panel's width of 1054.
        rankingEntries = new(() => new(type), ShowEntry) { Pitch = new(1034, RowPitch), Padding = new(10, 4) };
        rankingTopPanel = new() { Place = new(744, 302, 1054, 724), Content = rankingEntries };
        explanation = new()
        {
            Place = new(1000, 206, 800, 430),
            Children =
            [
                Theme.Stretched("Kit/PanelPlain", new(0, 0, 800, 430)),
                rankingDescription = new() { Style = Theme.Body(32), Lines = 12, Place = new(40, 30, 720, 370) },
            ],
        };
        var help = new TooltipButton
        {
            Look = Theme.RoundButton, Place = new(1700, 120, 76, 76),
            Children = [new Label("?") { Floats = true, Style = Theme.Outlined(46), Align = TextAlign.Middle, Place = new(8, 4, 60, 62) }],
        };
        help.Init(sharedExternalTooltip: explanation, onTooltipActivationFunction: button => button.FadeOnlyWhenClicked());
        // The order matters where parts overlap: panels come before what stands on them, and the
        // stage before the seal and its labels.
        Children =
        [
            Theme.Stretched("Kit/Glass", new(1182, 130, 500, 60), 0.6875f),
            new Image("UI/Clock") { Place = new(1206, 134, 50, 50) },
            new Label(type == RankingType.Battle ? texts.battleTimerText : texts.warTimerText)
            {
                Style = Theme.Outlined(32) with { Font = Font.Bold, Colour = pale, OutlineWidth = 0.12f }, Lines = 1, Place = new(1270, 136, 200, 48),
            },
            countdown = new() { Style = Theme.Outlined(36), Align = TextAlign.Right, Lines = 1, Place = new(1460, 134, 200, 52) },
            help,

            Theme.Stretched("Kit/PanelPlain", new(76, 228, 640, 572)),
            new RankingStage { Position = new(96, 248) },
            new Label(texts.rankingMyRankingTitle) { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(116, 256, 560, 58) },
            rankImage = new() { Place = new(276, 318, 240, 240) },
            new Label(texts.rankingRankFlags[(int)type]) { Style = Theme.Outlined(30) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(196, 558, 400, 44) },
            Heading(texts.rankingPositionFlag, 104), position = Number(104),
            Heading(texts.rankingVictoryPointsFlag, 528), victoryPoints = Number(528),

            Theme.Stretched("Kit/Inset", new(76, 812, 640, 222)),
            rewardsTitle = new(texts.rankingRewardInitial) { Style = Theme.Body(36) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(96, 822, 600, 52) },

            Theme.Stretched("Kit/Inset", new(736, 228, 1108, 806)),
            new Label(texts.rankingTop50Title) { Style = Theme.Body(40) with { Font = Font.Black }, Lines = 1, Place = new(766, 242, 900, 56) },
            rankingTopPanel, new ScrollBar(rankingTopPanel) { Place = new(1800, 306, 28, 710) },
        ];
    }

    /// <summary>
    /// Shares its x and width with Number, so that a heading and its value are centred on the same
    /// column.
    /// </summary>
    static Label Heading(string text, float x) => new(text)
    {
        Style = Theme.Outlined(27) with { Colour = pale, OutlineWidth = 0.16f }, Align = TextAlign.Middle, VerticalAlign = VerticalAlign.Bottom, Lines = 2,
        Place = new(x, 330, 160, 76),
    };

    static Label Number(float x) => new() { Style = Theme.Outlined(50), Align = TextAlign.Middle, Lines = 1, Place = new(x, 402, 160, 68) };

    /// <summary>As before the first answer of a visit.</summary>
    public void Clear()
    {
        explanation.Hide();
        // Drops the old entries along with their rows and returns the list to the top, so a new
        // visit doesn't start with the last answer scrolled halfway.
        entries = [];
        rankingEntries.Show(0);
        rankingTopPanel.Offset = 0;
    }

    /// <summary>The first one, which is the player's own, isn't part of the list.</summary>
    public void ShowEntries(IReadOnlyList<Ranking.RankingEntry> newEntries, PlayerWorld.RegionType region)
    {
        (entries, currentRegion) = (newEntries, region);
        // One row less than there are entries: 51 entries make 50 rows. The list must hold at
        // least the player's own entry, which RankingBase has already read by then.
        rankingEntries.Show(entries.Count - 1);
        foreach (var answer in new Node[] { rankImage, position, victoryPoints, rankingTopPanel }) answer.FadeIn();
    }

    void ShowEntry(RankingTopEntryBar bar, int index)
    {
        // Row 0 shows entry 1, since entry 0 is the player's own.
        var entry = entries[index + 1];
        // The player's row is recognised by its position alone. If entry 0 has position 7, the row
        // with position 7 is highlighted.
        bar.Init(entry, currentRegion, isPlayer: entry.pos == entries[0].pos);
    }
}

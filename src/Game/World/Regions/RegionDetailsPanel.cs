/*
 * Shows the standing of one region: its picture, a wax seal or a sandglass, two point totals and
 * the number of workers for each resource. The constructor builds the whole tree once and keeps
 * the nodes that change in fields; Show fills these for a region and a moment, then opens the
 * panel. The images and labels of the workers are two arrays with the same index, paired into rows
 * by Zip. Nothing here refreshes an open panel, so it keeps the values of the moment when it was
 * opened.
 */
namespace Quenmara;

using RegionType = PlayerWorld.RegionType;
using ResourceType = PlayerWorld.ResourceType;

/// <summary>Tells how a region's last battle ended, and who works for the player since.</summary>
public sealed class RegionDetailsPanel : ViewPanel
{
    readonly LanguageManager texts;
    readonly Label title = new() { Style = Theme.Outlined(64), Align = TextAlign.Middle, Lines = 1, Place = new(720, 36, 480, 86) };

    /// <summary>So large that the drawing's own frame, made for small pictures, lies outside.</summary>
    readonly Image preview = new() { Place = new(-70, -49, 840, 588) };

    /// <summary>
    /// Shares its row with the sandglass group. Show lets at most one of the two be active, and
    /// neither for a settled rank of 0.
    /// </summary>
    readonly Image waxSeal = new() { Size = new(180) };
    readonly Label playerVp = Amount(), refFriendVp = Amount();
    readonly Row calculatingPanel;

    /// <summary>By <see cref="ResourceType"/>: the more of them stand there, the more work for it.</summary>
    readonly Image[] populations = [.. Enumerable.Range(0, (int)ResourceType.Count).Select(_ => new Image { Size = new(116) })];
    readonly Label[] workers =
        [.. Enumerable.Range(0, (int)ResourceType.Count).Select(_ => new Label { Style = Theme.Body(56) with { Font = Font.Black }, Align = TextAlign.Right, Lines = 1, Grow = 1 })];

    public RegionDetailsPanel(LanguageManager texts, Action onRules, Action onExit)
    {
        this.texts = texts;
        Content =
        [
            Theme.Panel(new(200, 96, 1520, 940)),
            Theme.TitlePlate(new(640, 22, 640, 128)), title,
            new Button { Look = Theme.CloseButton, Place = new(1644, 62, 108, 108), Pressed = onExit },
            new GoldFrame { Place = new(258, 184, 700, 490), Children = [preview] },
            Theme.Stretched("Kit/Inset", new(258, 694, 700, 296), 0.7f),
            new Label(texts.battleSummaryTitle) { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(278, 702, 660, 58) },
            new Button
            {
                Look = Theme.RoundButton, Place = new(876, 704, 64, 64), Pressed = onRules,
                Children = [new Label("?") { Floats = true, Style = Theme.Outlined(38), Align = TextAlign.Middle, Place = new(6, 4, 52, 52) }],
            },
            new Row
            {
                Place = new(288, 766, 640, 210), Along = Along.Middle, Gap = 48,
                Children =
                [
                    waxSeal,
                    calculatingPanel = new()
                    {
                        Gap = 12,
                        Children =
                        [
                            new Image("Regions/Sandglass") { Size = new(104) },
                            new Label(texts.warSummaryCalculatingText) { Style = Theme.Body(30) with { Font = Font.Bold }, Width = 210, Lines = 3 },
                        ],
                    },
                    new Column { Gap = 18, Across = Across.Start, Children = [Points("UI/VictoryPointsIcon", playerVp), Points("UI/HubFriends", refFriendVp)] },
                ],
            },
            new Column
            {
                Place = new(1006, 200, 654, 790), Along = Along.Apart, Across = Across.Stretch,
                Children = [.. populations.Zip(workers, (population, count) => new Row
                {
                    Height = 146, Padding = new(26, 0, 48, 0), Gap = 30,
                    Children = [new Image("Kit/Row") { Slice = Slice.All(32, 0.7f), Fills = true }, population, count],
                })],
            },
        ];
    }

    static Label Amount() => new() { Style = Theme.Outlined(44), Lines = 1 };

    static Row Points(string iconName, Label amount) => new() { Gap = 14, Children = [new Image(iconName) { Size = new(72) }, amount] };

    /// <summary>
    /// Reads everything for the same moment, so that rank, counting state and workers agree with
    /// each other.
    /// </summary>
    public void Show(PlayerWorld world, RegionType regionType, DateTime now)
    {
        var region = world.regions[(int)regionType];
        uint rank = region.GetRank(now);
        bool isCounting = region.IsRankExpiring(now);
        title.Text = texts.regionNames[(int)regionType];
        preview.PictureName = $"UI/RegionDetails{regionType}";
        calculatingPanel.Active = isCounting;
        // A seal needs a settled rank above 0. While the points are counted the sandglass stands
        // instead. Rank 2, once settled, gives "UI/WaxSeal2"; with rank 0 the picture name is left
        // alone, so a seal numbered 0 is not asked for.
        waxSeal.Active = !isCounting && rank > 0;
        if (waxSeal.Active) waxSeal.PictureName = $"UI/WaxSeal{rank}";
        playerVp.Text = NumberUtil.NumberWithShortendEncoding(region.rankedPlayerVp, false);
        refFriendVp.Text = NumberUtil.NumberWithShortendEncoding(region.rankedRefFriendVp, false);

        // The loop runs over what the world returns, so this array may not be longer than
        // ResourceType.Count, or the indexing below throws.
        uint[] counts = world.GetWorkerCount(now, regionType);
        for (int resource = 0; resource < counts.Length; resource++)
        {
            // The number at the end comes from the default distribution for this region and
            // resource, not from the actual count: a 2 in the table picks the picture whose name
            // ends in 2, however many workers the label beside it tells.
            populations[resource].PictureName = $"UI/RegionDetails{(ResourceType)resource}{PlayerWorld.DefaultWorkerDistribution[(int)regionType, resource]}";
            workers[resource].Text = NumberUtil.NumberWithSeparator(counts[resource]);
        }
        // Opened last, when all nodes already hold the new region's values.
        Open();
    }
}

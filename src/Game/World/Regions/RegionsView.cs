/*
 * Lays out what stands over the map and offers one method for each group of values, which Regions
 * calls with data already worked out. The constructor fixes all places and ties the buttons to the
 * handlers of Regions; the Show methods only change texts, badges and pictures. Points and rank
 * have two ways in: Init sets them at once, Set lets them run. The rank bar counts levels from 0
 * while ranks and seals count from 1, and LevelOf and OnRegionRankLevelChange translate between
 * the two.
 */
namespace Quenmara;

using RegionType = PlayerWorld.RegionType;
using ResourceType = PlayerWorld.ResourceType;

/// <summary>What the war tells over the island: its ends, today's points and the rank they give, the workers, and the ways to its panels.</summary>
public sealed class RegionsView : Node
{
    const float RegionRankProgressBarFillTimeToMax = 2, RegionRankProgressBarMinFillTime = 0.5f;

    /// <summary>By <see cref="RegionType"/>.</summary>
    public readonly RegionMarks[] marks;

    /// <summary>
    /// Public because Regions sets these counters directly, and makes them wait while collected
    /// points are still flying.
    /// </summary>
    public readonly VictoryPoints playerVp = new(Amount(new(414, 954, 112, 52))), refFriendVp = new(Amount(new(414, 1004, 112, 52)));
    public readonly FillBar estimatedRankProgress;
    public readonly RoundButton wheelButton, recruitButton;

    /// <summary>
    /// Lies over the lower right corner of the wheel button, so it must not take the touches meant
    /// for it.
    /// </summary>
    readonly Label wheelFactor = new()
    {
        Style = Theme.Outlined(38) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(278, 1014, 80, 54), Touchable = false,
    };
    readonly Image currentRegionRankImage = new() { Place = new(976, 944, 116, 116) };
    readonly Label battleTimeLeft = Countdown(), warTimeLeft = Countdown();

    /// <summary>By <see cref="ResourceType"/>.</summary>
    readonly AnimatedNumbers[] workers;

    public RegionsView(Regions regions, LanguageManager texts)
    {
        Size = Stage.Size;
        // Made before the children, which spread this array and take its length for the icons.
        // Both step down by 75 for each resource: for index 2 the icon is at 340 and its number at
        // 348.
        workers = [.. Enumerable.Range(0, (int)ResourceType.Count).Select(resource => new AnimatedNumbers(new()
        {
            Style = Theme.Outlined(42), Align = TextAlign.Right, Lines = 1, Place = new(1802, 198 + 75 * resource, 86, 58),
        }))];
        Children =
        [
            .. marks = [.. RegionsMap.Middles.Select(middle => new RegionMarks(middle, regions.OnVpCollectButton))],

            Clock(new(756, 24, 410, 62), texts.battleTimerText, battleTimeLeft),
            Clock(new(1184, 24, 440, 62), texts.warTimerText, warTimeLeft),

            Theme.Stretched("Kit/Glass", new(1716, 176, 186, 404)),
            .. Enumerable.Range(0, workers.Length).Select(resource => new Image($"UI/RegionDetails{(ResourceType)resource}1") { Place = new(1732, 190 + 75 * resource, 74, 74) }),
            .. workers,

            recruitButton = new(1676, 606, 96, "UI/RecruitToken", letters: 21) { Pressed = regions.OnRecruitmentPanelButton },
            new RoundButton(1796, 606, 96, "Regions/Rules", texts.warRulesTitle, 20) { Pressed = regions.OnWarRulesButton },

            Theme.Stretched("Kit/Glass", new(200, 940, 894, 126)),
            wheelButton = new(212, 932, 128, "Regions/Wheel") { Pressed = regions.OnVictoryPointsButton },
            wheelFactor,
            new Image("UI/VictoryPointsIcon") { Place = new(360, 956, 50, 50) }, playerVp,
            new Image("UI/HubFriends") { Place = new(360, 1006, 50, 50) }, refFriendVp,
            new Label(texts.nextRegionRank) { Style = Soft, Align = TextAlign.Middle, Lines = 1, Place = new(556, 950, 430, 42) },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(556, 994, 430, 54) },
            estimatedRankProgress = new(
                new Image("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(565.8f, 1003.8f, 410.4f, 34.4f) },
                new Label { Style = Theme.Outlined(34), Align = TextAlign.Middle, Lines = 1, Place = new(566, 997, 410, 46) }),
            currentRegionRankImage,
        ];
    }

    static TextStyle Soft => Theme.Outlined(28) with { Font = Font.Bold, Colour = new(0xC9, 0xD2, 0xFF), OutlineWidth = 0.14f };

    static Label Amount(Box place) => new() { Style = Theme.Outlined(36), Align = TextAlign.Right, Lines = 1, Place = place };

    static Label Countdown() => new() { Style = Theme.Outlined(34), Align = TextAlign.Right, Lines = 1, Grow = 1 };

    static Row Clock(Box place, string title, Label timeLeft) => new()
    {
        Place = place, Padding = new(22, 0), Gap = 14,
        Children = [new Image("Kit/Glass") { Slice = Slice.All(32, 0.8f), Fills = true }, new Label(title) { Style = Soft, Lines = 1 }, timeLeft],
    };

    public void ShowTimes(RegionType today, TimeSpan battle, TimeSpan war)
    {
        battleTimeLeft.Text = DateUtil.FormatAsCountdown(battle);
        warTimeLeft.Text = DateUtil.FormatAsCountdown(war);
        // Only today's mark gets the text; the plates of the other regions are hidden by their own
        // Show.
        marks[(int)today].ShowTimeLeft(battleTimeLeft.Text);
    }

    public void ShowWheel(bool isFree, uint multiplier)
    {
        wheelButton.badge.Active = isFree;
        // A multiplier of 1 changes nothing and is hidden; 3 is shown as "3x".
        wheelFactor.Active = multiplier > 1;
        wheelFactor.Text = $"{multiplier}x";
    }

    public void ShowRecruits(uint secondsLeft, bool anyToClaim, string freeText)
    {
        // With 0 seconds left, the label carries the free text instead of a countdown. The badge
        // does not depend on this time but on whether somebody can be claimed.
        recruitButton.label.Text = secondsLeft > 0 ? DateUtil.FormatAsCountdown(0, 0, secondsLeft) : freeText;
        recruitButton.badge.Active = anyToClaim;
    }

    /// <summary>Rank 0 is that of a day without points.</summary>
    public void InitRank(uint rank, uint progress)
    {
        uint level = LevelOf(rank);
        // At rank 0 the given progress is ignored and the bar starts empty. Otherwise it is a
        // percentage, so 100 is a full bar.
        estimatedRankProgress.Init(rank == 0 ? 0 : progress, 100, new()
        {
            CurrentValuePostfix = "%", TimeToFill = RegionRankProgressBarFillTimeToMax, MinTimeToFill = RegionRankProgressBarMinFillTime, ConstantTimeToFillMaxValue = true,
        });
        estimatedRankProgress.AddFixedLevels(level, Region.MaxRank, OnRegionRankLevelChange, currentValueForMaxLevel: "100%");
        // Called by hand to set the seal for the starting level, without waiting for the bar to
        // change level.
        OnRegionRankLevelChange(level);
    }

    public void SetRank(uint rank, uint progress)
    {
        // A day without points begins afresh: the bar is set up again at the lowest level instead
        // of running there from yesterday's value.
        if (rank == 0)
        {
            InitRank(rank, progress);
            return;
        }
        estimatedRankProgress.SetValue(progress, LevelOf(rank));
        if (!estimatedRankProgress.IsFinished()) estimatedRankProgress.Join();
    }

    /// <summary>
    /// The maximum comes first because the numbers are unsigned: 0 - 1 would wrap round to a huge
    /// level. Ranks 0 and 1 both give level 0, and rank 3 gives level 2.
    /// </summary>
    static uint LevelOf(uint rank) => Math.Max(rank, 1) - 1;

    /// <summary>
    /// Turns the level back into a rank, so level 2 shows seal 3. A day of rank 0 therefore shows
    /// seal 1, with an empty bar.
    /// </summary>
    void OnRegionRankLevelChange(uint level) =>
        currentRegionRankImage.PictureName = $"UI/WaxSeal{level + 1}";

    public void ShowWorkers(uint[] counts)
    {
        // Zip ends with the shorter of the two: surplus counts are ignored, and a number without a
        // count keeps its old value.
        foreach (var (number, count) in workers.Zip(counts)) number.Init(count);
    }
}

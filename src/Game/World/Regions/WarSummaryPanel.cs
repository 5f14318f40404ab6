/*
 * Tells the result of one battle as a short timed sequence. Show fills in all texts, pictures and
 * starting numbers, copies what is needed later, queues the steps and then hands the summary back
 * to the player's world to be consumed. Step adds up the time and runs each queued action when its
 * moment comes: the region's seal, the workers, their differences and, after the last region, the
 * war's rank with its rewards. The queue and the clock are reset at each Show, so one panel serves
 * every battle.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

using RegionType = PlayerWorld.RegionType;
using ResourceType = PlayerWorld.ResourceType;

/// <summary>The small ceremony after a battle: its points, its rank, the workers that it brings, and at the war's end the rewards.</summary>
public sealed class WarSummaryPanel : ViewPanel, IStep
{
    const float SealSize = 176, ToldSealSize = 224, WaitingAlpha = 0.5f;

    /// <summary>So far the seals stand above the middles of their regions, clear of the panel.</summary>
    const float Raised = 110;

    /// <summary>The map tells which region each seal belongs to, so it stays in sight.</summary>
    static readonly SKColor mapVeil = new(0x10, 0x11, 0x3F, 0x80);

    /// <summary>
    /// Swells to 1.12 and returns to 1, so the loop closes without a jump.
    /// </summary>
    static readonly Clip rankBlink = new("RankBlink", 1.4f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Scale, [new(0, 1, Ease.Soft), new(0.7f, 1.12f, Ease.Soft), new(1.4f, 1)])],
    };

    /// <summary>
    /// Starts from the alpha that ShowRewards leaves on the rewards, so they brighten without a
    /// jump.
    /// </summary>
    static readonly Clip rewardsReached = new("RewardsReached", 0.5f) { Tracks = [new(Channel.Alpha, [new(0, WaitingAlpha), new(0.5f, 1)])] };

    public readonly Button exitButton, closeButton;

    readonly GameManager gameManager;
    readonly LanguageManager texts;

    /// <summary>Behind the seal of the battle that is told.</summary>
    readonly Node glory = new()
    {
        Size = new(460),
        Children =
        [
            new Image("Cards/Rays") { Fills = true, Children = [new Turning { Speed = 0.04f }] },
            new Sparkle(72, 118, 56), new Sparkle(320, 108, 44), new Sparkle(320, 270, 60),
        ],
    };

    /// <summary>From each region's seal to that of the war.</summary>
    readonly LightBeam[] beams;

    /// <summary>By <see cref="RegionType"/>.</summary>
    readonly Image[] seals = [.. RegionsMap.Middles.Select(middle => new Image { Place = SealAt(middle, SealSize) })];

    readonly Image warRank = new() { Place = new(813, 554, 294, 294) }, regionIcon = new() { Place = new(126, 818, 260, 182) };
    readonly Label scoreTitle = Title(98), rewardsTitle = Title(1262);
    readonly Label advice = new() { Style = Theme.Body(36) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 2, Place = new(680, 846, 560, 92) };
    readonly Label description = new() { Style = Theme.Body(26), Align = TextAlign.Middle, Lines = 2, Place = new(1280, 950, 524, 74) };
    readonly AnimatedNumbers playerVp = new(Points(822)), refFriendVp = new(Points(910));
    readonly Image[] chests = [new() { Place = new(1298, 804, 148, 148) }, new() { Place = new(1460, 804, 148, 148) }];
    readonly Label diamonds = new() { Style = Theme.Outlined(48), Lines = 1, Place = new(1734, 844, 90, 68) };
    readonly Node rewards = new() { Size = Stage.Size };
    readonly ClipPlayer rewardsAnimator = new();

    /// <summary>By <see cref="ResourceType"/>.</summary>
    readonly AnimatedNumbers[] workers = [.. Resources.Select(resource => new AnimatedNumbers(new()
    {
        Style = Theme.Outlined(34), Align = TextAlign.Right, Lines = 1, Place = new(1690, 178 + 79 * resource, 102, 50),
    }))];

    readonly Label[] workersDiff = [.. Resources.Select(resource => new Label
    {
        Style = Theme.Outlined(28), Align = TextAlign.Right, Lines = 1, Place = new(1798, 182 + 79 * resource, 86, 42),
    })];

    /// <summary>What is still to come, and when.</summary>
    readonly Queue<(float Seconds, Action Act)> steps = [];
    /// <summary>
    /// Time since the last Show, on the same scale as the moments in the queue.
    /// </summary>
    float seconds;

    public WarSummaryPanel(GameManager gameManager, Action onExit) : base(mapVeil)
    {
        this.gameManager = gameManager;
        texts = gameManager.languageManager;
        // The player of clips is a child of the node that it animates, as in Blink.
        rewards.Children = [.. chests, new Image("UI/DiamondIcon") { Place = new(1632, 828, 96, 96) }, diamonds, rewardsAnimator];
        // Built once from the seals' first places. That holds although Show changes their size,
        // because SealAt keeps the middle where it is.
        beams = [.. seals.Select(seal => new LightBeam(seal.Place.Middle, warRank.Place.Middle))];
        Content =
        [
            glory, .. beams, .. seals,
            Theme.TitlePlate(new(640, 10, 640, 112)),
            new Label(texts.warSummaryTitle) { Style = Theme.Outlined(56), Align = TextAlign.Middle, Lines = 1, Place = new(720, 20, 480, 80) },
            Theme.Stretched("Kit/Glass", new(1600, 150, 296, 424)),
            .. Resources.Select(resource => new Image($"UI/RegionDetails{(ResourceType)resource}1") { Place = new(1612, 164 + 79 * resource, 78, 78) }),
            .. workers, .. workersDiff,
            Theme.Panel(new(60, 706, 1800, 366)),
            Theme.Stretched("Kit/Inset", new(98, 740, 560, 290), 0.7f), scoreTitle, regionIcon,
            new Image("UI/VictoryPointsIcon") { Place = new(412, 822, 78, 78) }, playerVp,
            new Image("UI/HubFriends") { Place = new(412, 910, 78, 78) }, refFriendVp,
            Theme.Stretched("Kit/Inset", new(1262, 740, 560, 290), 0.7f), rewardsTitle, rewards, description,
            warRank, advice,
            exitButton = new()
            {
                Look = Theme.GoldButton, Place = new(770, 944, 380, 96), Pressed = onExit, Children = [new Label(texts.claimButton) { Style = Theme.Outlined(50), Lines = 1 }],
            },
            closeButton = new() { Look = Theme.CloseButton, Place = new(1796, 652, 104, 104), Pressed = onExit },
        ];
    }

    /// <summary>
    /// One number for each resource type; it serves as index into the arrays and as row in the
    /// list, 79 units apart.
    /// </summary>
    static IEnumerable<int> Resources => Enumerable.Range(0, (int)ResourceType.Count);

    /// <summary>The advisor speaks of it only then.</summary>
    public bool IsFirstStep { get; private set; }

    static Label Title(float x) => new() { Style = Theme.Body(36) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(x + 16, 748, 528, 58) };

    static Label Points(float y) => new() { Style = Theme.Outlined(44), Lines = 1, Place = new(504, y + 8, 146, 62) };

    /// <summary>
    /// Centred on the middle and lifted by Raised, whatever the size. For a middle of (500, 400),
    /// size 176 starts at (412, 202) and size 224 at (388, 178); both have their middle at (500,
    /// 290).
    /// </summary>
    static Box SealAt(Vector2 middle, float size) => new(middle.X - size / 2, middle.Y - size / 2 - Raised, size, size);

    /// <summary>What it tells is copied first: once seen, a summary is emptied, and pays if the war is over.</summary>
    public void Show(WarSummary summary)
    {
        var region = PlayerWorld.GetRegion(summary.day);
        // The volcanic region closes the war; only then are there a fourth step, the war's seal
        // and a claim button.
        bool isEndOfWar = region == RegionType.Volcanic;
        uint tier = Math.Max(summary.warRank, 1); // damaged data may know no rank
        ShowTexts(summary, region, isEndOfWar, tier);
        ShowRewards(tier, isEndOfWar);
        for (int i = 0; i < seals.Length; i++)
        {
            // Rank 0 has no seal of its own and shows a ruin instead.
            seals[i].PictureName = summary.regionRanks[i] > 0 ? $"UI/WaxSealGlow{summary.regionRanks[i]}" : "Regions/Ruin";
            // Set for every seal each time, since another region may have had the larger one at
            // the last showing.
            seals[i].Place = SealAt(RegionsMap.Middles[i], i == (int)region ? ToldSealSize : SealSize);
            // Only the regions before this one are visible from the start; the seal of the told
            // region waits for ShowRegion.
            seals[i].Active = i < (int)region;
            // Removes the animator that Blink may have left there at an earlier showing.
            seals[i].Children = [];
            beams[i].Active = false;
        }
        // The new counts are read again only after 1.6 seconds, when the summary has long been
        // consumed, so the panel needs arrays of its own.
        var (newCounts, oldCounts) = ((uint[])summary.workerCounts.Clone(), (uint[])summary.prevWorkerCounts.Clone());
        for (int i = 0; i < workers.Length; i++) ShowWorkers(i, oldCounts[i], newCounts[i]);
        Count(playerVp, summary.playerVp);
        Count(refFriendVp, summary.refFriendVp);

        // A panel closed early may still hold steps of the previous battle, which would otherwise
        // run in this one.
        steps.Clear();
        seconds = 0;
        IsFirstStep = true;
        // The steps must be queued in order of time, because Step looks only at the foremost one.
        steps.Enqueue((0.9f, () => ShowRegion(region, blinks: !isEndOfWar)));
        steps.Enqueue((1.6f, () => CountWorkers(newCounts)));
        steps.Enqueue((2.3f, ShowDifferences));
        if (isEndOfWar) steps.Enqueue((2.9f, () => ShowWarRank(region)));
        // Comes after the last read of the summary. The queued actions hold only the region, a
        // flag and the copied counts.
        gameManager.player.playerWorld.ConsumeWarSummary(summary);
        Open();
    }

    void ShowTexts(WarSummary summary, RegionType region, bool isEndOfWar, uint tier)
    {
        scoreTitle.Text = string.Format(texts.warSummaryRegionScoreTitle, texts.regionNames[(int)region]);
        rewardsTitle.Text = string.Format(texts.warSummaryRewardsTitle, tier);
        int line = isEndOfWar ? 2 : 0;
        description.Text = $"{texts.warSummaryRewardDescriptions[line]}\n{texts.warSummaryRewardDescriptions[line + 1]}";
        // At the end it names the rank that was reached; before that, the highest region rank and
        // the war rank which that would bring. The break after an exclamation mark splits the
        // sentence over the label's two lines.
        advice.Text = isEndOfWar
            ? string.Format(texts.warSummaryEndOfWarAdvice, StringUtil.RomanNumbers[(int)tier]).Replace("! ", "!\n")
            : string.Format(texts.warSummaryInWarAdvice, StringUtil.RomanNumbers[(int)Region.MaxRank], summary.CheckWarRankWithNextMaxRegionRank());
        regionIcon.PictureName = $"UI/RegionDetails{region}";
    }

    /// <summary>
    /// The tier counts from one and the tables from zero, so tier 1 reads row 0. It must not be 0,
    /// which Show ensures; as an unsigned number, 0 - 1 would wrap around.
    /// </summary>
    void ShowRewards(uint tier, bool isEndOfWar)
    {
        for (int i = 0; i < chests.Length; i++) chests[i].PictureName = $"UI/Chest{ChestManager.ChestTypeAfterWar[tier - 1, i]}";
        diamonds.Text = $"x{Diamond.DiamondsAfterWar[(int)tier - 1]}";
        rewardsAnimator.Rest();
        // Set after Rest, so the rewards start out faint whatever state the animator was left in.
        rewards.Alpha = WaitingAlpha;
        warRank.Active = glory.Active = false;
        warRank.PictureName = $"UI/WaxSealGlowWar{tier}";
        // Both buttons call the same action; one of them is active, depending on whether there is
        // something to claim.
        exitButton.Active = isEndOfWar;
        closeButton.Active = !isEndOfWar;
    }

    void ShowWorkers(int resource, uint before, uint now)
    {
        // Starts at the old count and stays there until CountWorkers gives it the new one.
        workers[resource].Init(before, timeToFill: 0.5f, changeColorWhenValueChanges: true);
        var difference = workersDiff[resource];
        difference.Active = false;
        // The counts are unsigned, so the smaller is taken from the larger and the sign written
        // separately: 5 to 3 gives -2, 3 to 5 gives +2, and no change gives +0 in the positive
        // colour.
        difference.Text = now < before ? $"-{NumberUtil.NumberWithSeparator(before - now)}" : $"+{NumberUtil.NumberWithSeparator(now - before)}";
        difference.Colour = now < before ? LabelText.NegativeColor : LabelText.PositiveColor;
    }

    static void Count(AnimatedNumbers number, uint value)
    {
        // Points count up from zero as soon as the panel is shown, unlike the workers, which wait
        // for their step.
        number.Init(0, timeToFill: 0.5f, shortendEncoding: true);
        number.SetValue(value);
        number.Join();
    }

    public void Step(FrameTime time)
    {
        // A long frame can pass several moments at once: from 0.8 to 1.8 seconds, the region and
        // the workers both get their turn, in that order.
        seconds += time.Delta;
        while (steps.TryPeek(out var next) && seconds >= next.Seconds) steps.Dequeue().Act();
    }

    void ShowRegion(RegionType region, bool blinks)
    {
        var seal = seals[(int)region];
        IsFirstStep = false;
        // Moves the rays' middle onto the middle of this seal, as the same node serves all
        // regions.
        glory.Position = seal.Place.Middle - glory.Size / 2;
        glory.FadeIn();
        // Blinking starts only after the stamp, so the two don't scale the seal together. At the
        // war's end it is left to ShowWarRank.
        seal.Stamp(then: () => { if (blinks) Blink(seal); });
    }

    void CountWorkers(uint[] counts)
    {
        // Pairs by position; both sides are ordered by resource type.
        foreach (var (number, count) in workers.Zip(counts))
        {
            number.SetValue(count);
            number.Join();
        }
    }

    void ShowDifferences()
    {
        foreach (var difference in workersDiff) difference.FadeIn();
    }

    /// <summary>All five have made it.</summary>
    void ShowWarRank(RegionType region)
    {
        foreach (var beam in beams) beam.FadeIn();
        warRank.Stamp(then: () => Blink(warRank));
        // Held back by ShowRegion at the war's end, so that it starts in this step, together with
        // the beams.
        Blink(seals[(int)region]);
        rewards.Alpha = 1;
        rewardsAnimator.Play(rewardsReached);
    }

    static void Blink(Node seal)
    {
        var animator = new ClipPlayer();
        // Replaces the children instead of adding to them, so repeated calls leave a single
        // animator.
        seal.Children = [animator];
        animator.Play(rankBlink);
    }
}

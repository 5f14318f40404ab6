/*
 * Presents the outcome of a combat: result, progress, rewards and, for a won rift, the team. The
 * constructor builds the tree once; Show fills it for a combat, fades the view in and drops the
 * result picture onto the panel. The landing clip's event then lets off the fireworks of a victory
 * and starts the bars and fades that were only prepared. When the fade-in ends, OnFinish reports
 * it through Arrived. Close fades out the report but leaves the scenery, and the next Show brings
 * the report back.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>The summary of a combat, which fades in over it. Only what changes has a name.</summary>
public sealed class CombatSummaryView : Fade
{
    static readonly SKColor victoryLight = new(0xFF, 0xE9, 0xA0), defeatLight = new(0xA9, 0x9B, 0xE8);
    static readonly SKColor victoryOutline = new(0x3E, 0x08, 0x18), defeatOutline = new(0x1A, 0x14, 0x38);

    /// <summary>In seconds.</summary>
    const float TransitionTime = 0.35f;

    /// <summary>Without any, the rest moves to the middle.</summary>
    const float RoomForSpoils = 608;

    /// <summary>So many lines show at once; more need a scroll bar beside them.</summary>
    const int LinesInView = 4;

    static readonly Box panelPlace = new(320, 402, 1280, 560);
    /// <summary>
    /// The result stands at (620, 8), so its middle is at 620 + 340 = 960, like the panel's at 320
    /// + 640. Its bottom edge at 484 reaches over the panel's top edge at 402.
    /// </summary>
    static readonly Vector2 resultSize = new(680, 476);

    /// <summary>The result drops in when the panel can be seen, and lands on its upper edge.</summary>
    static readonly Clip landing = new("Landing", 0.62f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Y, [new(0.18f, -540, Ease.In), new(0.42f, 0)]),
            new(Channel.ScaleX, [new(0.42f, 1, Ease.Out), new(0.47f, 1.05f), new(0.62f, 1)]),
            new(Channel.ScaleY, [new(0.42f, 1, Ease.Out), new(0.47f, 0.9f), new(0.62f, 1)]),
        ],
        Events = [new(0.42f, 0)],
    };

    /// <summary>Where the shards of a victory fly up from, behind the result.</summary>
    static readonly Vector2 heart = new(960, 250);

    readonly Image scenery, combatResultIcon;

    /// <summary>Everything but the scenery behind it.</summary>
    readonly Node report;

    readonly ClipPlayer resultMotion = new(landing);
    /// <summary>
    /// Enum.GetValues sorts by value, so SkipLast leaves out the element with the highest one. An
    /// element added above it would take its place as the one without a fountain.
    /// </summary>
    readonly Particles[] fireworks = [.. from element in Enum.GetValues<Element.ElementType>().SkipLast(1) select Fountain(element)];
    readonly Rays rays;
    readonly Label combatResultText;

    /// <summary>What the hero has become, and what he takes home.</summary>
    readonly Node progress, spoils;

    /// <summary>
    /// Public because nothing in this class calls its ShowNewLevel; that is up to whoever shows the
    /// summary.
    /// </summary>
    public readonly CombatSummaryStory storySummary;
    readonly CombatSummaryPvp pvpSummary;

    readonly Column rewardsPanel = new() { Gap = 8, Across = Across.Stretch };
    readonly ScrollView rewardsView;

    /// <summary>The team of a won rift combat, beside the panel.</summary>
    readonly Node combatSummaryMinionsPanel;

    /// <summary>
    /// In the order of the column, from top to bottom. ShowRiftTeam fills them from the bottom up.
    /// </summary>
    readonly CombatSummaryMinion[] combatSummaryMinions;

    public readonly Button exitButton, skipRiftButton;

    /// <summary>The tutorial's hand at the way out.</summary>
    public readonly Image exitPointer;

    /// <summary>Nothing of the combat can be seen any more.</summary>
    public required Action Arrived { get; init; }

    /// <summary>
    /// The order of the children is the order of the layers: rays behind the panel, shards in front
    /// of it but behind the result. Fields are assigned while the tree is being built, so
    /// rewardsView has to come before the ScrollBar that takes it.
    /// </summary>
    public CombatSummaryView(LanguageManager texts, Action onExit, Action onSkipRift)
    {
        Size = Stage.Size;
        Children =
        [
            new Kept { Size = Stage.Size, Children = [scenery = new() { Size = Stage.Size }, new Image("Combat/SummaryVeil") { Size = Stage.Size, Solid = true }] },
            report = new()
            {
                Size = Stage.Size,
                Children =
                [
                    rays = new() { Place = new(960, 210, 0, 0) },
                    Theme.Panel(panelPlace),
                    .. fireworks,
                    new Node
                    {
                        Position = new(620, 8), Size = resultSize, Pivot = new(0.5f, 1),
                        Children = [combatResultIcon = new() { Fills = true }, combatResultText = new() { Align = TextAlign.Middle, Lines = 1, Place = new(120, 332, 440, 92) }, resultMotion],
                    },

                    progress = new() { Size = Stage.Size, Children = [Theme.Stretched("Kit/Inset", new(376, 500, 560, 408)), storySummary = new(texts), pvpSummary = new(texts)] },
                    spoils = new()
                    {
                        Size = Stage.Size,
                        Children =
                        [
                            Theme.Stretched("Kit/Inset", new(962, 500, 582, 408)),
                            rewardsView = new() { Place = new(978, 516, 528, 376), Content = rewardsPanel },
                            new ScrollBar(rewardsView) { Place = new(1510, 520, 24, 368) },
                        ],
                    },

                    combatSummaryMinionsPanel = new()
                    {
                        Place = new(44, 392, 252, 580),
                        Children =
                        [
                            new Image("Kit/Glass") { Slice = Slice.All(32), Fills = true },
                            new Column
                            {
                                Place = new(16, 14, 220, 552), Gap = 8, Children = combatSummaryMinions = [.. Enumerable.Range(0, (int)MinionInfo.HandMinionCount).Select(_ => new CombatSummaryMinion())],
                            },
                        ],
                    },

                    new Row
                    {
                        Place = new(320, 966, 1280, 100), Gap = 40, Along = Along.Middle,
                        Children = [skipRiftButton = Exit(Theme.BlueButton, texts.skipRiftButton, onSkipRift), exitButton = Exit(Theme.GoldButton, texts.exitCombat, onExit)],
                    },
                    exitPointer = new("Advisor/Pointer") { Place = new(1060, 1000, 120, 120), Touchable = false, Children = [new Breathing()] },
                ],
            },
        ];
        // Set after the tree is built, because Exit makes both buttons alike and only this one is
        // to stand out.
        exitButton.Breathes = true;
    }

    static Button Exit(ButtonLook look, string text, Action pressed) => new()
    {
        Look = look, Size = new(380, 100), Pressed = pressed,
        Children = [new Label(text) { Style = Theme.Outlined(46), Lines = 1 }],
    };

    /// <summary>A bar of what the hero earns, with its frame.</summary>
    public static FillBar Bar(string pictureName, Box place) => new(
        new Image(pictureName) { Slice = Slice.Sideways(16), Place = place },
        new Label { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = place with { Y = place.Y - 6, Height = place.Height + 12 } });

    /// <summary>The large ones, which take a while to make.</summary>
    public static Image[] PicturesOf(bool isWinner)
    {
        // Built by the same call as the panel in the constructor, so that what is made ahead
        // matches what is shown. A change of place or size has to reach both.
        var panel = Theme.Panel(panelPlace);
        panel.Patient = true;
        return [new("Combat/SummaryVeil") { Size = Stage.Size, Patient = true }, new(ResultPicture(isWinner)) { Size = resultSize, Patient = true }, panel];
    }

    /// <summary>
    /// Used by PicturesOf and ShowResult alike, so the picture made ahead is the one that gets
    /// shown.
    /// </summary>
    static string ResultPicture(bool isWinner) => isWinner ? "Combat/ResultVictory" : "Combat/ResultDefeat";

    /// <summary>
    /// Belongs to the fade-in that Show starts. Close fades the report, a child, and not this node.
    /// </summary>
    public override void OnFinish() => Arrived();

    /// <summary>It has been read. The chests lie over it, and it doesn't come back after them.</summary>
    public void Close() => report.FadeOut();

    public void Show(GameManager gameManager, CombatRewards rewards, string sceneryName)
    {
        // Undoes the fade-out of an earlier Close; without it the next summary would show its
        // scenery and no report.
        report.Settle(isThere: true);
        scenery.PictureName = sceneryName;
        ShowResult(gameManager.languageManager, rewards);
        // One of the two is active at a time. ShowProgress skips what is inactive, so the hidden
        // one's animations are not started.
        storySummary.Active = rewards.isStory;
        pvpSummary.Active = !rewards.isStory;
        if (rewards.isStory) storySummary.Show(rewards);
        else pvpSummary.Show(rewards);
        ShowRewardLines(gameManager, rewards);
        ShowRiftTeam(gameManager, rewards);
        exitPointer.Active = false;
        // If the exit is to be pointed at, the button starts out hidden, and so does the pointer.
        // Nothing here shows them later; the caller does that through the public fields.
        exitButton.Active = !rewards.isExitPointed;
        exitButton.Enabled = skipRiftButton.Enabled = true;
        // Offered after a lost rift combat, and not before the tutorial is completed.
        skipRiftButton.Active = rewards.isRift && !rewards.isWinner && gameManager.advisorManager.IsTutorialCompleted();
        Active = true;
        // Start value, target, then Join, which sets it moving. It comes last, so the contents are
        // complete before the view fades in.
        Init(MinAlpha, TransitionTime);
        SetAlpha(MaxAlpha);
        Join();
    }

    void ShowResult(LanguageManager texts, CombatRewards rewards)
    {
        // The enum value is the index into the texts, so their order has to follow CombatResult.
        // Anything but a victory is shown as lost.
        combatResultText.Text = texts.combatResult[(int)(rewards.isWinner ? CombatManager.CombatResult.Win : CombatManager.CombatResult.Lost)];
        combatResultText.Style = Theme.Outlined(62) with { Outline = rewards.isWinner ? victoryOutline : defeatOutline };
        combatResultIcon.PictureName = ResultPicture(rewards.isWinner);
        rays.Colour = rewards.isWinner ? victoryLight : defeatLight;
        // Set before Play, and replaced by each Show, so the handler sees the rewards of this
        // combat. The clip has a single event, at 0.42 seconds, so its argument can be ignored.
        resultMotion.Event = _ =>
        {
            if (rewards.isWinner) LetOffFireworks();
            ShowProgress();
        };
        // The drop starts at 0.18 seconds, about halfway through the fade-in of 0.35, and lands at
        // 0.42, when the view is already fully visible.
        resultMotion.Play(landing);
    }

    /// <summary>Bars fill and stars light up when there is nothing else to look at.</summary>
    void ShowProgress()
    {
        // Finds whatever storySummary or pvpSummary has given a target but not joined. What is at
        // its target already is left alone, so a bar that gained nothing stays still.
        foreach (var change in progress.FindAll<Animatable>())
            if (change.ActiveInTree && !change.IsFinished()) change.Join();
    }

    /// <summary>Shards of one element, which fly up in a wide arch.</summary>
    static Particles Fountain(Element.ElementType element) => new(
        new($"Combat/Shard{element}")
        {
            Life = new(0.9f, 1.5f), Size = new(28, 60), Growth = Swarms.Shrinking, Direction = new(195, 345),
            Speed = new(450, 1250), Gravity = new(0, 1150), Angle = new(0, 360), Turn = new(-420, 420),
        },
        new Random((int)element));

    void LetOffFireworks()
    {
        // 14 shards per element from the same point. Each fountain has its own Random, seeded with
        // the element's number, so the elements don't fly in step.
        foreach (var shards in fireworks) shards.Emit(14, heart);
    }

    void ShowRewardLines(GameManager gameManager, CombatRewards rewards)
    {
        // Lines of the previous combat would otherwise stay above the new ones.
        rewardsPanel.Children = [];
        foreach (var (place, line) in rewards.lines.Index())
        {
            var reward = new CombatSummaryReward();
            reward.Init(gameManager, line);
            reward.Appear(place);
            rewardsPanel.Add(reward);
        }
        // With a scroll bar the lines end at 978 + 528 = 1506, just before the bar at 1510.
        // Without one they reach 1528, which leaves 16 to the inset's right edge at 1544, as much
        // as on the left.
        rewardsView.Width = rewards.lines.Count > LinesInView ? 528 : 550;
        // The view is used again for each combat and may have been left scrolled down.
        rewardsView.Offset = 0;
        spoils.Active = rewards.lines.Count > 0;
        // Without rewards the inset moves by 304 from 376 to 680. Being 560 wide, it then has its
        // middle at 960, which is the middle of the panel.
        progress.X = spoils.Active ? 0 : RoomForSpoils / 2;
    }

    void ShowRiftTeam(GameManager gameManager, CombatRewards rewards)
    {
        // All three have to hold. Otherwise the tiles keep their former cards, out of sight.
        combatSummaryMinionsPanel.Active = rewards.isRift && rewards.isClassic && rewards.isWinner;
        if (!combatSummaryMinionsPanel.Active) return;
        var team = gameManager.player.minionInfo.GetHandCards(forRifts: true);
        // The first card of the team goes to the lowest tile. Zip stops at the shorter side, so a
        // tile without a card is left as it was.
        foreach (var (card, shown) in team.Zip(combatSummaryMinions.Reverse())) shown.Init(gameManager, card, rewards.tiredCards.Contains(card));
    }
}

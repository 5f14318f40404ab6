/*
 * Builds the combat screen's tree of nodes and fills in what differs from one combat to the next.
 * Fixed nodes are made with the fields, the constructor adds those that need the instance, and
 * Build makes the lanes, opponents and ultimates from combatManager and then stacks everything,
 * later children lying over earlier ones. Presses come back through the delegates handed to the
 * views here. ShowHero and PreparePictures then read the combat's player and hand, so
 * combatManager must hold both before they run.
 */
namespace Quenmara;

public sealed partial class MatchThreeCombat
{
    // In seconds.
    const float TimeToFillProgressBar = 1.2f, TimeToFillHealthBar = 4;

    const string ProgressBarBlinkAnimationName = "MatchThreeProgressBarBlink";

    /// <summary>The advisor points at pieces on it.</summary>
    public readonly BoardGrid grid;

    /// <summary>The scenery. While a spell is drawn it makes way for the one behind it.</summary>
    readonly Image background = new("Combat/BackgroundForest") { Size = Stage.Size, Solid = true };

    /// <summary>All of the board and the minions; hidden while a spell is drawn.</summary>
    readonly Node mainScreen = new() { Size = Stage.Size };

    /// <summary>
    /// Inactive at first. Build places it behind only the tooltip and the wings in the order of
    /// children, so while active it lies over the board, the lanes and the cards.
    /// </summary>
    readonly Blocker raycastBlocker = new() { Active = false };

    // What the round has earned.
    readonly FillBar spawnProgressBar;
    readonly Label spawnProgressText = new() { Style = Theme.Outlined(31), Place = new(98, 196, 360, 46) };
    readonly Node spawnProgress = new() { Place = new(60, 186, 728, 66) };
    /// <summary>
    /// Two pulses in 0.7 seconds: scale and glow peak together at 0.14 and 0.49. The tracks end at
    /// scale 1 and alpha 0, the values they start from, so a replay begins without a jump. The
    /// second track finds its target by the name "glow", which BuildSpawnProgress has to register.
    /// </summary>
    readonly ClipPlayer progressBarAnimation = new(new Clip(ProgressBarBlinkAnimationName, 0.7f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, 1, Ease.Out), new(0.14f, 1.045f), new(0.35f, 1), new(0.49f, 1.045f), new(0.7f, 1)]),
            new("glow", Channel.Alpha, [new(0, 0), new(0.14f, 1), new(0.35f, 0.3f), new(0.49f, 1), new(0.7f, 0)]),
        ],
    });

    // The hero, and the elements of the hand.
    HeroPortrait portrait = null!;
    readonly Label playerNameText = new() { Style = Theme.Outlined(42), Lines = 1, Place = new(186, 14, 376, 58) };
    readonly HealthFillBar playerHealthBar;
    /// <summary>
    /// One icon for each minion of the hand, 44 wide with a gap of 3: the third, i = 2, stands at
    /// 583 + 94 = 677. ShowHero gives them their pictures.
    /// </summary>
    readonly Image[] availableElements = [.. Enumerable.Range(0, (int)MinionInfo.HandMinionCount).Select(i => new Image { Place = new(583 + 47 * i, 79, 44, 44) })];

    /// <summary>Only in a rift.</summary>
    readonly StaminaThresholds staminaThresholds = new() { Place = new(184, 84, 366, 36) };

    /// <summary>
    /// Right-aligned in a node that ends at x = 1322 + 40 = 1362, just where maxWaveText begins, so
    /// the two numbers stay together however wide this one grows.
    /// </summary>
    readonly AnimatedNumbers currentWaveText = new(new Label { Style = Theme.Outlined(42), Align = TextAlign.Right, Lines = 1, Place = new(0, 0, 40, 60) });
    readonly ClipPlayer currentWaveTextAnimator = new(CombatStat.ValueUpdate);
    readonly Label maxWaveText = new() { Style = Theme.Outlined(42), Lines = 1, Place = new(1362, 30, 90, 60) };

    /// <summary>
    /// Null until Build has run; then one view for each of combatManager.combatFields, in the same
    /// order.
    /// </summary>
    public CombatFieldView[] combatFields { get; private set; } = null!;
    CombatOpponentMinionView[] combatOpponentMinions = null!;
    CombatUltimate[] playerUltimates = null!;
    readonly Label ultimatesText = new() { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(1616, 140, 280, 44) };

    /// <summary>The offered cards, over the board.</summary>
    readonly Node selectionTab = new() { Size = Stage.Size, Active = false };

    readonly Label pickMinionText = new() { Style = Theme.Outlined(34), Align = TextAlign.Middle, Lines = 1, Place = new(324, 268, 200, 54) };
    readonly MinionSelectionCard[] minionSelectionCards = [.. Enumerable.Range(0, CombatManager.MinionSelectionCount).Select(i => new MinionSelectionCard { Position = new(26 + 267 * i, 347), Scale = 0.985f })];

    /// <summary>What to do next, over the fields.</summary>
    readonly Node selectionTab2 = new() { Size = Stage.Size, Active = false, Touchable = false };

    readonly Node selectionTip = new() { Place = new(932, 210, 480, 66) };
    readonly Label selectionTipText = new() { Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(16, 6, 448, 54) };

    /// <summary>
    /// One tooltip shared by the fields, the opponents and the ultimates.
    /// </summary>
    readonly TextTooltip tooltip = new();

    /// <summary>Beside the stage, where pictures of the hand are made in the background until they are needed.</summary>
    readonly Node wings = new() { X = -Stage.Size.X };

    /// <summary>
    /// What is made here can't be a field initializer throughout, because those have no access to
    /// the instance: the grid's callbacks need state and OnPieceLanded, and BuildHealthBar is an
    /// instance method.
    /// </summary>
    public MatchThreeCombat()
    {
        PlayerMinionAttackAnimatorController.CheckClips();
        OpponentMinionAttackAnimatorController.CheckClips();
        // AllowsDrag reads the state whenever it is called, not now. Being in PlayerInput isn't
        // enough: while the entry of that state is still due, pieces stay where they are.
        grid = new() { Position = new(24, 264), AllowsDrag = () => state.Current == MatchThreeCombatSceneState.PlayerInput && !state.IsEntryDue, Landed = OnPieceLanded };
        // The gold fill leaves 12 free on each side of its 728 by 66 frame: 12 + 704 + 12 across,
        // 12 + 42 + 12 down. Resize them together.
        spawnProgressBar = new(
            new Image("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(12, 12, 704, 42) },
            new Label { Style = Theme.Outlined(36) with { Colour = Theme.Gold }, Align = TextAlign.Right, Place = new(500, 8, 190, 50) });
        playerHealthBar = BuildHealthBar();
    }

    /// <summary>
    /// The bar gets its fill, its blinking and its two figures here, but the figures have no place
    /// yet: HeroRow takes them out of the bar again and lets a row lay them out.
    /// </summary>
    HealthFillBar BuildHealthBar()
    {
        // The default clip has no tracks and so moves nothing; the other one loops the alpha from
        // 1 to 0.55 and back in 0.8 seconds.
        var blinking = new ClipPlayer(
            new Clip("HealthBarBlinkingDefault"),
            new Clip("HealthBarBlinking", 0.8f, ClipEnd.Loop) { Tracks = [new(Channel.Alpha, [new(0, 1), new(0.4f, 0.55f), new(0.8f, 1)])] });
        var fill = new Image("Kit/BarGreen") { Slice = Slice.Sideways(16), Place = new(184, 84, 366, 36), Children = [blinking] };
        return new(blinking, fill, new Label { Style = Theme.Outlined(33) }, new Label { Style = Theme.Outlined(33) });
    }

    protected override void Build()
    {
        symbolSheet.Log = gameManager.log.Log;
        (spawnProgressText.Text, pickMinionText.Text, ultimatesText.Text) = (texts.spawnProgress, texts.pickMinion, texts.combatUltimates);
        var manager = combatManager;
        portrait = new(gameManager) { Position = new(35, 31) };
        // The lambda captures the field of its own lane, so a press arrives at
        // OnLanePositionButton with the field and not with the view.
        combatFields = [.. manager.combatFields.Select(field => new CombatFieldView(gameManager, tooltip, field, () => OnLanePositionButton(field)))];
        combatOpponentMinions = [.. manager.combatOpponentMinions.Select(lane => new CombatOpponentMinionView(gameManager, tooltip, lane))];
        playerUltimates = [.. Enumerable.Range(0, (int)Player.MaxUltimateCount).Select(BuildUltimate)];
        // The loop variable is a new one in each pass, so each card's delegate keeps its own card.
        foreach (var card in minionSelectionCards) card.Pressed = () => OnMinionSelectionCardButton(card);
        BuildSpawnProgress();
        BuildSelection();
        // The order decides what covers what. The selection tabs come after the grid and the
        // lanes, the effects after the tabs, and the tooltip after the blocker, so that it isn't
        // covered by it.
        mainScreen.Children =
        [
            .. combatFields.Reverse(), .. combatOpponentMinions,
            grid, spawnProgress,
            .. HeroRow(),
            Theme.TitlePlate(new(1186, 12, 338, 96)), new Image("Combat/Wave") { Place = new(1246, 24, 66, 66) },
            new Node { Place = new(1322, 30, 40, 60), Children = [currentWaveText, currentWaveTextAnimator] }, maxWaveText,
            .. playerUltimates, ultimatesText,
            selectionTab, selectionTab2,
            clashEffects, animations,
            raycastBlocker,
            tooltip, wings,
        ];
        BuildSymbolDrawing();
        BuildSummary();
        // symbolDrawingBackground comes first, so it shows only when background makes way; the
        // summary comes last and lies over everything else.
        Children = [symbolDrawingBackground, background, mainScreen, symbolDrawingScreen, symbolDrawingTransition, resultSummaryPanel];
    }

    /// <summary>
    /// Listed from back to front: the thresholds share the place of the health bar and lie on it,
    /// and the row with "current / maximum" lies over both, centred.
    /// </summary>
    Node[] HeroRow() =>
    [
        portrait, playerNameText,
        new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(174, 74, 386, 56) }, playerHealthBar,
        staminaThresholds,
        new Row { Place = new(184, 76, 366, 52), Along = Along.Middle, Gap = 8, Children = [playerHealthBar.currentValueText!, new Label("/") { Style = Theme.Outlined(33) }, playerHealthBar.maxValueText!] },
        Theme.Stretched("Kit/Glass", new(574, 62, 250, 78), 0.75f), .. availableElements,
    ];

    CombatUltimate BuildUltimate(int slot)
    {
        // The press handler needs the very button it is handed to, which doesn't exist yet. The
        // captured local is therefore declared first and assigned by the return; by the time of a
        // press it is set.
        CombatUltimate ultimate = null!;
        return ultimate = new(gameManager, tooltip, slot, () => OnUltimateButton(ultimate)) { Position = new(1624 + 140 * slot, 14) };
    }

    void BuildSpawnProgress()
    {
        // Larger than the frame by 8 at the sides and 6 above and below: 728 + 16 = 744 and 66 +
        // 12 = 78. It is transparent until the clip raises its alpha.
        var glow = new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(-8, -6, 744, 78), Tint = new(Theme.Gold), Alpha = 0 };
        progressBarAnimation.Parts["glow"] = glow;
        // The label was placed in stage coordinates and now becomes a child of spawnProgress: 98 -
        // 60 = 38 and 196 - 186 = 10 keep it on the same spot.
        spawnProgressText.Position = new(38, 10);
        spawnProgress.Children = [glow, new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Fills = true }, spawnProgressBar, spawnProgressText, progressBarAnimation];
    }

    void BuildSelection()
    {
        selectionTab.Children =
        [
            new Node { Place = new(70, 310, 708, 708), Children = [new Blocker { Colour = Theme.Veil }] },
            Theme.TitlePlate(new(284, 258, 280, 76)), pickMinionText,
            .. minionSelectionCards,
        ];
        selectionTip.Children = [Theme.Stretched("Kit/Glass", new(0, 0, 480, 66), 0.9f), selectionTipText];
        selectionTab2.Children = [selectionTip];
    }

    // ---- one combat's

    void ShowHero()
    {
        var player = combatManager.player!;
        portrait.Init(player);
        playerNameText.Text = player.heroName;
        playerHealthBar.Init(combatManager.currentHealthPoints, player.maxHealthPoints, new() { TimeToFill = TimeToFillHealthBar, ConstantTimeToFillMaxValue = true });
        playerHealthBar.OnUpdate(); // after a lost combat it still blinks
        staminaThresholds.Active = combatManager.IsRiftCombat();
        // The index is the element and the value is how often it occurs, so counts of 2, 0, 1
        // become the elements 0, 0, 2, one for each icon.
        var elements = combatManager.perElementHandMinionCounts.SelectMany((count, element) => Enumerable.Repeat(element, (int)count));
        foreach (var (icon, element) in availableElements.Zip(elements)) icon.PictureName = $"UI/HeroCreationKeyElement{element}";
    }

    /// <summary>
    /// Takes one minion of each card type, since duplicates would ask for the same pictures, and
    /// collects what its card and its field will show. The assignment replaces whatever the wings
    /// held before.
    /// </summary>
    void PreparePictures() => wings.Children =
    [
        .. from minion in combatManager.handMinions.DistinctBy(minion => minion.card.type)
           from picture in MinionSelectionCard.PicturesOf(minion).Concat(CombatFieldView.PicturesOf(minion))
           select picture,
    ];
}

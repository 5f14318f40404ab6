/*
 * Holds the screen's nodes, joins them into one tree and switches between its looks. Build makes
 * the figures and connects the buttons; ShowCombat then dresses and arranges everything for the
 * combat at hand. ShowArrival brings the figures on, and ShowTeamEditor exchanges the Fight button
 * and its tip for the reserve and the two buttons that end a change. Tiles and tip text are
 * supplied by the class's other methods, and the tip must be set before ShowTeamEditor, which
 * looks at it.
 */
using System.Numerics;

namespace Quenmara;

public sealed partial class CombatLoading
{
    const float HeroScale = 1.34f, PetScale = 1.1f;
    /// <summary>
    /// PoolScale sizes both the reserve's tiles and the cells of poolPanel, so the two stay
    /// matched.
    /// </summary>
    const float HandScale = 1.07f, PoolScale = 0.88f;

    /// <summary>Where Fight stands beside the team, and where it stands without one.</summary>
    const float ActionsBesideTeam = 1290, ActionsAlone = 659;

    readonly Image scenery = new("Combat/BackgroundForest") { Patient = true, Size = Stage.Size };
    readonly Image sides = new("Combat/VersusSides") { Patient = true, Size = Stage.Size };

    /// <summary>Both figures and what stands between them; they come on as soon as the screen shows.</summary>
    readonly Node duel = new() { Size = Stage.Size, Touchable = false };

    /// <summary>
    /// Null until Build, because the figures need the game's resources and random source.
    /// </summary>
    SpineHero playerHero = null!, opponentHero = null!;
    SpinePet pet = null!;
    /// <summary>
    /// The player's side comes from 700 units to the left, the opponent's from 700 to the right.
    /// </summary>
    readonly ClipPlayer playerEntrance = new(Entrance(-700)), opponentEntrance = new(Entrance(700));
    readonly Image versus = new("Hero/Versus") { Place = new(800, 190, 320, 320) };

    CombatUltimate[] playerUltimates = null!;
    readonly TextTooltip ultimateTooltip = new();

    readonly Node minions = new() { Size = Stage.Size };
    readonly Row handPanel = new() { Place = new(59, 785, 1168, 264), Gap = 42 };
    readonly Node selectMinion = new() { Place = new(40, 684, 1210, 66) };
    readonly Label selectMinionText = new() { Style = Theme.Outlined(33), Align = TextAlign.Middle, Lines = 1, Place = new(24, 6, 1162, 54) };

    /// <summary>Fight and a tip, or what ends a change of the team.</summary>
    readonly Node actions = new() { Place = new(ActionsBesideTeam, 782, 602, 282) };
    readonly Button fightButton = new() { Look = Theme.LargeGoldButton, Place = new(26, 0, 550, 178), Breathes = true };
    readonly Label fightButtonText = new() { Style = Theme.Outlined(84), Lines = 1 };
    readonly Node bottomLine = new() { Place = new(0, 194, 602, 88) };
    readonly Label bottomText = LineText();
    /// <summary>
    /// As large as actions itself and laid over the same area as the Fight button and its line, so
    /// one or the other may show, not both.
    /// </summary>
    readonly Node editTeamDescriptionPanel = new() { Size = new(602, 282) };
    readonly Label editTeamDescription = LineText();

    // The reserve, over a veil.
    readonly Blocker minionsMask = new() { Colour = Theme.Veil };
    readonly Node parentPoolPanel = new() { Place = new(34, 14, 1222, 732) };
    /// <summary>
    /// ShowEmptySlots counts with the same five columns; change both together.
    /// </summary>
    readonly Grid poolPanel = new() { Columns = 5, CellSize = MinionCardFace.CardSize * PoolScale, Gap = new(38, 26), Padding = new(18, 34, 18, 24) };
    readonly Blocker poolBlocker = new() { Colour = new(0xE9, 0xCF, 0x9C, 0x90) };
    readonly HeroProfileMinionTooltip tooltipForMinions = new() { Position = new(1290, 134) };

    readonly Button exitButton = new() { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100) };

    static Label LineText() => new() { Style = Theme.Outlined(29), Align = TextAlign.Middle, Lines = 2, Place = new(18, 4, 566, 80) };

    static Clip Entrance(float from) => new("Entrance", 0.45f, ClipEnd.Rest)
    {
        Tracks = [new(Channel.X, [new(0, from, Ease.Out), new(0.45f, 0)])],
    };

    /// <summary>
    /// The scene is not ready before both large background pictures are.
    /// </summary>
    protected override bool IsReady => scenery.IsReady && sides.IsReady;

    protected override void Build()
    {
        var (resources, random) = (gameManager.resourceManager, gameManager.rules.random);
        playerHero = new(resources, random) { Feet = new(430, 652), Scale = HeroScale };
        pet = new(resources, random) { Feet = new(680, 668), Scale = PetScale };
        // The negative X scale mirrors the opponent, so that the two heroes face each other.
        opponentHero = new(resources, random) { Feet = new(1500, 656), Scale2 = new(-HeroScale, HeroScale) };
        // The slots stand 134 units apart: X is 34, 168, 302 and so on.
        playerUltimates = [.. Enumerable.Range(0, (int)Player.MaxUltimateCount).Select(slot => new CombatUltimate(gameManager, ultimateTooltip, slot) { Position = new(34 + 134 * slot, 28) })];
        fightButton.Pressed = OnFightButton;
        exitButton.Pressed = OnExitButton;
        (fightButtonText.Text, selectMinionText.Text) = (texts.combatLobbyFightButton, texts.combatLoadingEditMinions);
        editTeamDescription.Text = texts.combatLoadingEditTeamDescription;

        fightButton.Children = [fightButtonText];
        // Hero and pet share a node with one entrance player, so they come on together. The versus
        // picture stands outside both nodes and arrives by itself.
        duel.Children =
        [
            new Node { Children = [playerHero, pet, playerEntrance] },
            new Node { Children = [opponentHero, opponentEntrance] },
            versus,
        ];
        selectMinion.Children = [Glass(), selectMinionText];
        bottomLine.Children = [Glass(), bottomText];
        editTeamDescriptionPanel.Children =
        [
            TeamButton(Theme.GoldButton, texts.heroProfileMinionsApplyTeamButtonText, 0, OnApplyTeamButton),
            TeamButton(Theme.BlueButton, texts.heroProfileMinionsDiscardTeamButtonText, 306, OnDiscardTeamButtton),
            new Node { Place = bottomLine.Place, Children = [Glass(), editTeamDescription] },
        ];
        minions.Children = [selectMinion, BuildPool(), handPanel];
        actions.Children = [fightButton, bottomLine, editTeamDescriptionPanel];
        // Later children lie over earlier ones. The veil thus covers figures and ultimates but not
        // the cards, the actions or the exit, and the tooltips come last so that nothing hides
        // them.
        Children =
        [
            new Kept { Size = Stage.Size, Solid = true, Children = [scenery, sides] },
            duel,
            new Image("Kit/ShadeLower") { Place = new(0, 560, Stage.Size.X, 520) },
            .. playerUltimates,
            minionsMask,
            minions, actions, exitButton,
            ultimateTooltip, tooltipForMinions,
        ];
    }

    /// <summary>
    /// Makes a new image at each call, because a node has a single parent and the glass is used in
    /// several places.
    /// </summary>
    static Image Glass() => new("Kit/Glass") { Slice = Slice.All(32, 0.8f), Fills = true };

    /// <summary>
    /// Each button is 296 wide. At X 0 and 306 they leave a gap of 10 and fill the panel's 602
    /// exactly.
    /// </summary>
    static Button TeamButton(ButtonLook look, string text, float x, Action pressed) => new()
    {
        Look = look, Place = new(x, 30, 296, 130), Pressed = pressed,
        Children = [new Label(text) { Style = Theme.Outlined(46), Lines = 1 }],
    };

    /// <summary>While it is blocked it can still be scrolled.</summary>
    Node BuildPool()
    {
        var view = new ScrollView { Place = new(52, 44, 1082, 644), Content = poolPanel };
        // Added to the view and not to poolPanel, where it would take up a cell of the grid.
        view.Add(poolBlocker);
        parentPoolPanel.Children =
        [
            Theme.Panel(new(0, 0, 1222, 732)),
            Theme.Stretched("Kit/Inset", new(40, 36, 1142, 660)), view,
            new ScrollBar(view) { Place = new(1142, 52, 28, 628) },
        ];
        return parentPoolPanel;
    }

    // ---- one combat's

    void ShowCombat()
    {
        bool isClassic = combatManager.IsClassicCombat();
        // Hidden until OnDefault finds it so and calls ShowArrival. The entrance therefore plays
        // once for each combat and not again after the editor closes.
        duel.Active = false;
        DressFigures();
        foreach (var ultimate in playerUltimates) ultimate.Init();
        // Other kinds of combat show no team, so Fight moves to its place alone.
        minions.Active = isClassic;
        actions.X = isClassic ? ActionsBesideTeam : ActionsAlone;
        // HandleEscape holds to the same rule, so the tutorial can't be left by either way.
        exitButton.Active = advisorManager.IsTutorialCompleted();
        // OnFightButton switches it off, and the button lives on from one combat to the next.
        exitButton.Enabled = true;
    }

    /// <summary>
    /// Runs for each combat, since the same figures are used again while the hero's looks, the pet
    /// and the opponent may have changed.
    /// </summary>
    void DressFigures()
    {
        playerHero.Init(false);
        playerHero.SetupSlotsForHero(player);
        pet.Init();
        pet.SelectPet(player.pet);
        opponentHero.Init(false);
        opponentHero.SetupOpponent(combatManager.opponent!);
    }

    void ShowArrival()
    {
        duel.Active = true;
        // Both clips bear the same name, each in its own player, and differ in where they start.
        playerEntrance.Play("Entrance");
        opponentEntrance.Play("Entrance");
        versus.Arrive();
    }

    void ShowTeamEditor(bool isOpen)
    {
        fightButton.Active = !isOpen;
        // Asked anew at each call, so a change of the team counts as soon as the editor closes.
        // The faded label shows that Fight is locked.
        fightButton.Enabled = IsFullTeam();
        fightButtonText.Alpha = fightButton.Enabled ? 1 : 0.5f;
        // An empty tip hides the glass as well, which would otherwise stand there without text.
        bottomLine.Active = !isOpen && bottomText.Text != "";
        selectMinion.Active = !isOpen;
        minionsMask.Active = parentPoolPanel.Active = editTeamDescriptionPanel.Active = isOpen;
    }

    /// <summary>Fills the last row, and the first rows in any case.</summary>
    void ShowEmptySlots(int cardCount)
    {
        const int Columns = 5, UsualCells = 45;
        // The usual 45 cells make nine rows. With 12 cards 33 slots are needed, with 45 none; with
        // 47 two cards stand in the tenth row, and 3 slots complete it.
        int count = cardCount <= UsualCells ? UsualCells - cardCount : Columns - (cardCount - UsualCells) % Columns;
        var slots = poolPanel.Children.OfType<HeroProfileMinionEmptySlot>().ToList();
        // Slots are added when too few exist and are not removed again; the loop below hides those
        // beyond count.
        for (; slots.Count < count; slots.Add(new())) { }
        foreach (var (i, slot) in slots.Index())
        {
            slot.Active = i < count;
            // New slots go to the end, while ShowCards inserts tiles at the front, so the empty
            // cells stay behind the cards.
            if (slot.Parent == null) poolPanel.Add(slot);
        }
    }
}

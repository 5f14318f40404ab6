/*
 * Builds the screen before a combat once, in the constructor, and afterwards changes only the
 * nodes it keeps in fields. Show prepares heroes, pet and ultimates for one combat while the duel
 * is still hidden. ShowArrival then makes the duel active and starts the entrances, and HasArrived
 * reads that same flag. ShowFight and ShowTeamButtons switch one area between the fight button and
 * the two buttons that end a change of the team. Presses go straight to the CombatLoading, so
 * nothing here decides what follows them.
 */
namespace Quenmara;

/// <summary>What shows before a combat. Only what changes has a name.</summary>
public sealed class CombatLoadingView : Node
{
    /// <summary>
    /// The opponent's hero takes HeroScale with its X negated, which mirrors the figure.
    /// </summary>
    const float HeroScale = 1.34f, PetScale = 1.1f;

    /// <summary>Where Fight stands beside the team, and where it stands without one.</summary>
    const float ActionsBesideTeam = 1290, ActionsAlone = 659;

    /// <summary>
    /// Measured within the actions node: 194 + 88 = 282 ends at its lower edge. The tip under Fight
    /// and the description under the team buttons share this box, so only one of the two may be
    /// active at a time.
    /// </summary>
    static readonly Box lineUnderButtons = new(0, 194, 602, 88);

    readonly Image scenery, sides;

    /// <summary>Both figures and what stands between them; they come on as soon as the screen shows.</summary>
    readonly Node duel;

    readonly SpineHero playerHero, opponentHero;
    readonly SpinePet pet;
    /// <summary>
    /// Each stands in the same node as its hero. The pet is in the player's node too, so it comes
    /// in together with him, from 700 to the left, while the opponent comes from 700 to the right.
    /// </summary>
    readonly ClipPlayer playerEntrance = new(Entrance(-700)), opponentEntrance = new(Entrance(700));
    readonly Image versus;
    readonly CombatUltimate[] playerUltimates;

    /// <summary>Fight and a tip, or what ends a change of the team.</summary>
    readonly Node actions;

    readonly Button fightButton;
    readonly Label fightButtonText;
    readonly Node bottomLine, editTeamDescriptionPanel;

    public readonly Label bottomText;
    public readonly Button exitButton;

    /// <summary>
    /// The fields are assigned while the tree is built, so none of them can be used before the
    /// Children expression has reached it. All ultimates share one tooltip, which is a child of the
    /// screen itself and not of their row.
    /// </summary>
    public CombatLoadingView(GameManager gameManager, CombatLoading loading, TeamEditor team, Tooltip tooltipForMinions)
    {
        var (texts, resources, random) = (gameManager.languageManager, gameManager.resourceManager, gameManager.rules.random);
        var ultimateTooltip = new TextTooltip();
        Size = Stage.Size;
        Children =
        [
            new Kept
            {
                Size = Stage.Size, Solid = true,
                Children = [scenery = new("Combat/BackgroundForest") { Patient = true, Size = Stage.Size }, sides = new("Combat/VersusSides") { Patient = true, Size = Stage.Size }],
            },
            duel = new()
            {
                Size = Stage.Size, Touchable = false,
                Children =
                [
                    new Node
                    {
                        Children =
                        [
                            playerHero = new(resources, random) { Feet = new(430, 652), Scale = HeroScale },
                            pet = new(resources, random) { Feet = new(680, 668), Scale = PetScale }, playerEntrance,
                        ],
                    },
                    new Node { Children = [opponentHero = new(resources, random) { Feet = new(1500, 656), Scale2 = new(-HeroScale, HeroScale) }, opponentEntrance] },
                    versus = new("Hero/Versus") { Place = new(800, 190, 320, 320) },
                ],
            },
            new Image("Kit/ShadeLower") { Place = new(0, 560, Stage.Size.X, 520) },
            new Row
            {
                Position = new(34, 28), Gap = 10,
                Children = playerUltimates = [.. Enumerable.Range(0, (int)Player.MaxUltimateCount).Select(slot => new CombatUltimate(gameManager, ultimateTooltip, slot))],
            },
            team,
            actions = new()
            {
                Place = new(ActionsBesideTeam, 782, 602, 282),
                Children =
                [
                    fightButton = new()
                    {
                        Look = Theme.LargeGoldButton, Place = new(26, 0, 550, 178), Breathes = true, Pressed = loading.OnFightButton,
                        Children = [fightButtonText = new(texts.combatLobbyFightButton) { Style = Theme.Outlined(84), Lines = 1 }],
                    },
                    bottomLine = new() { Place = lineUnderButtons, Children = [Glass(), bottomText = LineText()] },
                    editTeamDescriptionPanel = new()
                    {
                        Size = new(602, 282),
                        Children =
                        [
                            new Row
                            {
                                // Two buttons of 296 and the gap of 10 make 602, the full width of
                                // the panel. A wider button or gap needs a change of the others.
                                Position = new(0, 30), Gap = 10,
                                Children =
                                [
                                    TeamButton(Theme.GoldButton, texts.heroProfileMinionsApplyTeamButtonText, loading.OnApplyTeamButton),
                                    TeamButton(Theme.BlueButton, texts.heroProfileMinionsDiscardTeamButtonText, loading.OnDiscardTeamButtton),
                                ],
                            },
                            new Node { Place = lineUnderButtons, Children = [Glass(), LineText(texts.combatLoadingEditTeamDescription)] },
                        ],
                    },
                ],
            },
            exitButton = new() { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100), Pressed = loading.HandleEscape },
            ultimateTooltip, tooltipForMinions,
        ];
    }

    /// <summary>
    /// Side margins of 18 and a width of 566 fill the 602 of the strip.
    /// </summary>
    static Label LineText(string text = "") => new(text) { Style = Theme.Outlined(29), Align = TextAlign.Middle, Lines = 2, Place = new(18, 4, 566, 80) };

    /// <summary>
    /// The offset runs out to 0, so a figure ends where its Feet place it. With -700 the X goes
    /// from -700 at the start to 0 after 0.45 seconds.
    /// </summary>
    static Clip Entrance(float from) => new("Entrance", 0.45f, ClipEnd.Rest)
    {
        Tracks = [new(Channel.X, [new(0, from, Ease.Out), new(0.45f, 0)])],
    };

    static Button TeamButton(ButtonLook look, string text, Action pressed) => new()
    {
        Look = look, Size = new(296, 130), Pressed = pressed,
        Children = [new Label(text) { Style = Theme.Outlined(46), Lines = 1 }],
    };

    /// <summary>
    /// Gives a new image on each call; TeamEditor lays the same glass under its own tip.
    /// </summary>
    public static Image Glass() => new("Kit/Glass") { Slice = Slice.All(32, 0.8f), Fills = true };

    public bool IsReady => scenery.IsReady && sides.IsReady;

    /// <summary>Both sides have come on.</summary>
    public bool HasArrived => duel.Active;

    /// <summary>
    /// The combat must already have its opponent. Switching the duel off first makes HasArrived
    /// false again, so a screen used for a second combat doesn't count as arrived from the first.
    /// </summary>
    public void Show(Player player, CombatManager combat)
    {
        duel.Active = false;
        playerHero.Init(false);
        playerHero.SetupSlotsForHero(player);
        pet.Init();
        pet.SelectPet(player.pet);
        opponentHero.Init(false);
        opponentHero.SetupOpponent(combat.opponent!);
        foreach (var ultimate in playerUltimates) ultimate.Init();
        // Beside the team the actions begin 40 to the right of the editor's strip, which ends at
        // 1250. Alone, 659 plus half of 602 puts their middle at 960.
        actions.X = combat.IsClassicCombat() ? ActionsBesideTeam : ActionsAlone;
    }

    /// <summary>
    /// Belongs after Show, which sets up the figures that come on here.
    /// </summary>
    public void ShowArrival()
    {
        duel.Active = true;
        playerEntrance.Play("Entrance");
        opponentEntrance.Play("Entrance");
        versus.Arrive();
    }

    /// <summary>
    /// Set bottomText before calling this: the strip is shown or hidden by the text it has at this
    /// moment, and a later change of the text doesn't bring it back.
    /// </summary>
    public void ShowFight(bool isPossible)
    {
        fightButton.Active = true;
        editTeamDescriptionPanel.Active = false;
        bottomLine.Active = bottomText.Text != "";
        GameObjectUtil.SetButtonInteractableWithInnerText(isPossible, fightButton, fightButtonText, colorReverted: false);
    }

    public void ShowTeamButtons()
    {
        // The tip has to go as well, because the description of the panel takes the same place.
        fightButton.Active = bottomLine.Active = false;
        editTeamDescriptionPanel.Active = true;
    }
}

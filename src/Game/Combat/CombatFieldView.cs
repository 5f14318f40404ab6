/*
 * Draws one field of the battleground with its stone, special ground and minion, and plays the
 * minion's motions. The view copies from the CombatField it was given: ShowMinion reads picture
 * and stats afresh, so a change of field.minion stays unseen until Init, TakeMinion or LoseMinion
 * leads there. Two clip players share the motions, attackAnimatorCard for attack and death, blow
 * for being struck and for landing. Choosing is separate: Init decides whether the field may be
 * clicked, and EnableBlink and DisableBlink switch glow and button together.
 */
namespace Quenmara;

/// <summary>One of the player's nine fields: what kind it is, and the minion on it.</summary>
public sealed class CombatFieldView : Node
{
    public const string CombatFieldAttackAnimationName = "MatchThreeCombatFieldAttack";
    public const string CombatFieldDeathAnimationName = "MatchThreeCombatFieldDeath";
    const string BlinkAnimationName = "MatchThreePlayedCardSelectionBlink";

    /// <summary>
    /// Draws back 16 units by 0.08 s, lunges to 42 at 0.15 s and is back at 0 by 0.34 s. The tilt
    /// keeps the same times, so change both tracks together.
    /// </summary>
    static readonly Clip attack = new(CombatFieldAttackAnimationName, 0.34f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0, Ease.Out), new(0.08f, -16, Ease.In), new(0.15f, 42), new(0.34f, 0)]),
            new(Channel.Rotation, [new(0, 0), new(0.08f, -4), new(0.15f, 5), new(0.34f, 0)]),
        ],
    };

    /// <summary>It shudders, breaks off its stone and falls.</summary>
    static readonly Clip death = new(CombatFieldDeathAnimationName, 0.6f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0), new(0.05f, 8), new(0.1f, -8), new(0.15f, 6), new(0.2f, 0)]),
            new(Channel.Y, [new(0.2f, 0, Ease.In), new(0.6f, 90)]),
            new(Channel.Rotation, [new(0.2f, 0, Ease.In), new(0.6f, -24)]),
            new(Channel.Scale, [new(0.2f, 1, Ease.In), new(0.6f, 0.7f)]),
            new(Channel.Alpha, [new(0.3f, 1), new(0.6f, 0)]),
        ],
        Events = [new(0.6f, 0)],
    };

    /// <summary>
    /// Knocked back 18 units in 0.05 s, then 0.25 s to recover. It has no events, so playing it
    /// does not call the handler that TakeMinion left on blow.
    /// </summary>
    static readonly Clip struck = new("Struck", 0.3f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0, Ease.Out), new(0.05f, -18), new(0.3f, 0)]),
            new(Channel.Rotation, [new(0, 0, Ease.Out), new(0.05f, -5), new(0.3f, 0)]),
        ],
    };

    /// <summary>Until a new minion stands still.</summary>
    public const float SecondsToLand = 0.32f;

    /// <summary>A new minion drops onto its stone.</summary>
    static readonly Clip landing = new("Landing", SecondsToLand, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(0, 0), new(0.06f, 1)]),
            new(Channel.Y, [new(0, -46, Ease.In), new(0.15f, 0)]),
            new(Channel.ScaleX, [new(0, 1.3f, Ease.In), new(0.15f, 1, Ease.Out), new(0.2f, 1.06f), new(0.32f, 1)]),
            new(Channel.ScaleY, [new(0, 1.3f, Ease.In), new(0.15f, 1, Ease.Out), new(0.2f, 0.92f), new(0.32f, 1)]),
        ],
        Events = [new(0.15f, 0)],
    };

    /// <summary>
    /// EnableBlink lays this over choosable when picking the field would cost its minion.
    /// </summary>
    static readonly Tint loss = new(new(0xFF, 0x60, 0x58));

    /// <summary>
    /// Starts and ends on the same values, so the loop shows no jump. Halfway, at 0.5 s, the glow
    /// is at 0.8 alpha and 0.97 scale.
    /// </summary>
    static readonly Clip blink = new(BlinkAnimationName, 1, ClipEnd.Loop)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(0, 1), new(0.5f, 0.8f), new(1, 1)]),
            new(Channel.Scale, [new(0, 1), new(0.5f, 0.97f), new(1, 1)]),
        ],
    };

    readonly GameManager gameManager;
    readonly TextTooltip tooltip;
    readonly CombatField field;

    readonly Image backgroundImage = new("Combat/Field") { Size = Battleground.FieldSize };
    readonly Image specialFieldImage = new() { Place = new(40, 38, 110, 110) };

    /// <summary>Shown while a minion stands on the field.</summary>
    readonly Node playedComponents = new() { Size = Battleground.FieldSize };

    readonly Image image = new() { Place = new(20, 19, 150, 150) };
    readonly Image borderImage = new() { Size = Battleground.FieldSize };
    readonly Image ultimateImage = new() { Place = new(-16, -18, 78, 78) };
    readonly CombatStat health = new("Combat/StatHealth", 55, 31) { Position = new(0, 144) };
    readonly CombatStat attackStat = new("Combat/StatAttack", 55, 31) { Position = new(60, 144), Room = 64 };
    readonly CombatStat armor = new("Combat/StatArmor", 55, 31) { Position = new(130, 144), Room = 60 };
    readonly Image choosable = new("Combat/FieldChoosable") { Fills = true };
    readonly Node selectionGlow = new() { Place = new(-19, -19, 228, 247), Active = false, Touchable = false };
    readonly Image selectionGlowImage = new("Combat/FieldSelected") { Place = new(-19, -19, 228, 247), Active = false, Touchable = false };
    readonly ClipPlayer blow = new(struck, landing);
    public readonly ClipPlayer attackAnimatorCard;
    public readonly TooltipButton tooltipButton = new() { Size = Battleground.FieldSize };

    /// <summary>The tutorial's hand.</summary>
    public readonly Image tutorialPointer = new("Advisor/Pointer") { Place = new(110, 110, 110, 110), Active = false, Touchable = false };

    /// <summary>Whether the field may be chosen at all.</summary>
    public bool canBeClicked;

    /// <summary>
    /// The place is worked out once from the field's lane and row, so both must be set before the
    /// view is made.
    /// </summary>
    public CombatFieldView(GameManager gameManager, TextTooltip tooltip, CombatField field, Action pressed)
    {
        (this.gameManager, this.tooltip, this.field) = (gameManager, tooltip, field);
        Place = Battleground.Field(field.lane, field.row);
        // Of the two clips here death alone carries an event, at 0.6 s when it has faded out. An
        // attack therefore reports nothing to the field.
        attackAnimatorCard = new(attack, death) { Event = _ => field.TriggerFadeOutEndEvent() };
        tooltipButton.Pressed = pressed;
        // Started once here. Afterwards the glow is shown and hidden by switching selectionGlow,
        // not by starting the clip again.
        var blinking = new ClipPlayer(blink);
        blinking.Play(BlinkAnimationName);
        selectionGlow.Children = [choosable, blinking];
        // The two players sit at different levels, attackAnimatorCard beside the pictures and
        // stats, blow one node further out. A minion can thus be struck while its attack clip
        // runs, without one motion replacing the other.
        playedComponents.Children =
        [
            new Node { Size = Battleground.FieldSize, Children = [image, borderImage, health, attackStat, armor, ultimateImage, attackAnimatorCard] },
            blow,
        ];
        Children = [backgroundImage, specialFieldImage, selectionGlow, selectionGlowImage, playedComponents, tooltipButton, tutorialPointer];
    }

    /// <summary>The large ones, which take a while to make.</summary>
    public static IEnumerable<Image> PicturesOf(PlayerMinion minion) =>
    [
        new($"Dynamic/CardAvatar{minion.card.type}") { Size = new(150), Patient = true },
        new($"Combat/FieldFrame{minion.card.GetDesc().elementType}") { Size = Battleground.FieldSize, Patient = true },
    ];

    /// <summary>
    /// Asks the field's data, not the picture, so it can differ from what is drawn until ShowMinion
    /// has run.
    /// </summary>
    public bool IsTaken => this.field.minion != null;

    public bool IsDying => attackAnimatorCard.State == CombatFieldDeathAnimationName;

    /// <summary>
    /// A blocked field overrules the caller: Init(true) on it still leaves canBeClicked false.
    /// </summary>
    public void Init(bool canBeClicked)
    {
        this.canBeClicked = canBeClicked && !field.isBlocked;
        backgroundImage.PictureName = field.isBlocked ? "Combat/FieldBlocked" : "Combat/Field";
        // Set before ShowMinion, which reads this flag to decide whether an empty field has
        // anything to explain. A blocked field shows no special ground, whatever its type.
        specialFieldImage.Active = !field.isBlocked && field.type != CombatField.Type.Default;
        specialFieldImage.PictureName = specialFieldImage.Active ? $"UI3/MatchThreeSpecialField{field.type}" : null;
        ShowMinion();
        DisableBlink();
        SetSelected(false);
    }

    /// <summary>As it stands on the field now, if one does.</summary>
    public void ShowMinion()
    {
        attackAnimatorCard.Rest();
        tutorialPointer.Active = ultimateImage.Active = false;
        playedComponents.Active = field.minion != null;
        // A minion or special ground gives the tooltip something to say. With neither, as on an
        // empty field of the Default type, it is disabled.
        tooltipButton.Init(
            tooltipDisabled: field.minion == null && !specialFieldImage.Active,
            sharedExternalTooltip: tooltip, onTooltipActivationFunction: Explain);
        // An empty field leaves the old picture and numbers in their nodes; they don't show
        // because playedComponents was switched off above.
        if (field.minion is not { } minion) return;
        image.PictureName = $"Dynamic/CardAvatar{minion.card.type}";
        borderImage.PictureName = $"Combat/FieldFrame{minion.card.GetDesc().elementType}";
        health.Init(minion.healthPoints);
        // Attack and armor are asked for with Ultimate.None, so the resting numbers leave out what
        // an ultimate would change.
        attackStat.Init(minion.GetAttack(Item.Ultimate.None));
        armor.Init(minion.GetArmor(Item.Ultimate.None));
    }

    /// <summary>A minion comes, perhaps in the place of another. The call tells that it has landed.</summary>
    public void TakeMinion(Action landed)
    {
        // The field must hold the new minion already, while the nodes still show the old one. The
        // old picture has to depart before ShowMinion overwrites it.
        if (playedComponents.Active) playedComponents.DepartAtOnce();
        ShowMinion();
        // The landing clip's event comes at 0.15 s, when the fall reaches the stone. The squash
        // goes on until SecondsToLand, so landed is called before the minion stands still.
        blow.Event = _ => landed();
        blow.Play(landing);
    }

    /// <summary>The minion is no longer here. Unless it broke, it is seen to go.</summary>
    public void LoseMinion()
    {
        // Has to come before ShowMinion, which rests the animator that IsDying asks and hides the
        // picture once field.minion is null. After the death clip the minion has already been seen
        // to go, so no second departure is played.
        if (!IsDying) playedComponents.DepartAtOnce();
        ShowMinion();
    }

    /// <summary>
    /// A minion takes precedence over the ground it stands on. The enum values serve as indexes, so
    /// the language texts and TraitBoosts must keep the order of their enums.
    /// </summary>
    void Explain(TooltipButton button)
    {
        var texts = gameManager.languageManager;
        if (field.minion is { } minion)
            tooltip.Explain(this, texts.minionNames[(int)minion.card.type], PlayerMinionTrait.GetDescriptions(minion.card.GetDesc().traits, texts));
        else
            tooltip.Explain(this, texts.combatFieldNames[(int)field.type], [string.Format(texts.combatFieldDescriptions[(int)field.type], CombatField.TraitBoosts[(int)field.type])]);
    }

    /// <summary>
    /// Health and Attack are matched by name; whatever else is passed gets the armor display.
    /// </summary>
    public CombatStat StatOf(CombatStep.Stat stat) => stat switch
    {
        CombatStep.Stat.Health => health,
        CombatStep.Stat.Attack => attackStat,
        _ => armor,
    };

    /// <summary>
    /// Strike is handed to Stamp as its follow-up and asks IsTaken when it is called. A field that
    /// is empty by then shows the stamp without a recoil.
    /// </summary>
    public void SetUltmate(Item.Ultimate ultimate)
    {
        ultimateImage.PictureName = $"UI/Ultimates{ultimate}";
        ultimateImage.Stamp(then: Strike);
    }

    public void HideUltimate() => ultimateImage.DepartAtOnce();

    /// <summary>An attack has passed over the minion.</summary>
    public void Strike() { if (IsTaken) blow.Play(struck); }

    /// <summary>The advisor leads the player no more.</summary>
    public void AllowClicks() => canBeClicked = !field.isBlocked;

    /// <summary>The field may be chosen. It glows red where its minion would be lost.</summary>
    public void EnableBlink(bool losesMinion = false)
    {
        // On a field that can't be clicked this changes nothing, so a glow left on from before is
        // not switched off here.
        if (!canBeClicked) return;
        // The null matters: it clears the red that an earlier call with losesMinion may have left.
        choosable.Tint = losesMinion ? loss : null;
        selectionGlow.Active = tooltipButton.Enabled = true;
    }

    /// <summary>
    /// Leaves canBeClicked as it is, so the next EnableBlink can open the field again without Init.
    /// </summary>
    public void DisableBlink() => selectionGlow.Active = tooltipButton.Enabled = false;

    /// <summary>
    /// Uses a picture of its own, so a field can stay marked as selected after DisableBlink has
    /// ended the choosing.
    /// </summary>
    public void SetSelected(bool isSelected) => selectionGlowImage.Active = isSelected;
}

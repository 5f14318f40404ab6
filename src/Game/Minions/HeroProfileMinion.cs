using System.Collections.Immutable;
using SkiaSharp;

namespace Quenmara;

/// <summary>A minion's card as a tile: a tap does what the screen says, holding it shows its details, and some can be carried.</summary>
public sealed class HeroProfileMinion : Portable
{
    /// <summary>Where the tile lies: in the team, in the reserve, or anywhere else.</summary>
    public enum Location : byte { Hand, Pool, Count }

    /// <summary>By <see cref="Element.ElementType"/>.</summary>
    public static readonly ImmutableArray<SKColor> ElementColors =
        [new(0xF3, 0, 0), new(0xC6, 0x4B, 0xD6), new(0xDC, 0xD7, 0), new(0x5B, 0xD2, 0x17), new(0, 0xBD, 0xDD)];

    /// <summary>Round the card.</summary>
    public static readonly Box GlowPlace = new(-20, -20, 240, 304);

    const float LevelWidth = 240, LevelGap = 14;

    readonly Image selectionGlow = new("Cards/Glow") { Place = GlowPlace };
    readonly MinionCardFace face = new() { IsPatient = true };
    readonly HeroProfileMinionLevel? level;
    readonly Image notification = new("Cards/New") { Place = new(104, -4, 100, 100) };
    readonly Node teamMemberPanel = new() { Size = MinionCardFace.CardSize };
    readonly Label teamMemberText = new() { Style = Theme.Outlined(32), Align = TextAlign.Middle, Lines = 1, Place = new(16, 70, 168, 48) };
    readonly Node fitnessPanel = new() { Place = new(148, 124, 58, 58) };
    readonly Label fitnessText = new() { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(4, 9, 50, 40) };
    readonly TooltipButton tooltipButton = new() { Size = MinionCardFace.CardSize };

    Action<HeroProfileMinion>? onMinionClickFunction, onTooltipActivationFunction;

    /// <summary>With its level the tile is taller: a bar hangs below the card.</summary>
    public HeroProfileMinion(bool showsLevel = false)
    {
        Size = MinionCardFace.CardSize;
        teamMemberPanel.Children = [new Image("Kit/Glass") { Slice = Slice.All(32), Place = new(6, 6, 188, 252), Alpha = 0.75f }, teamMemberText];
        fitnessPanel.Children = [new Image("Cards/Fitness") { Fills = true }, fitnessText];
        tooltipButton.Children = [new Node { Floats = true, Size = MinionCardFace.CardSize, Children = [selectionGlow, face, notification, teamMemberPanel, fitnessPanel] }];
        Children = [tooltipButton];
        if (!showsLevel) return;
        Add(level = new(LevelWidth) { Position = new((Width - LevelWidth) / 2, Height + LevelGap) });
        Height += LevelGap + HeroProfileMinionLevel.FullHeight;
    }

    public PlayerMinionCard minionCard { get; private set; } = null!;

    public Location location { get; private set; }

    /// <summary>None if the card stays where it is.</summary>
    public Func<HeroProfileMinion, bool>? IsPortable { get; init; }

    protected override bool CanBePickedUp => IsPortable?.Invoke(this) == true;

    public bool IsSelected { get => selectionGlow.Active; set => selectionGlow.Active = value; }

    /// <summary>The mark of a card that the player has not looked at yet.</summary>
    public bool IsMarkedNew
    {
        get => notification.Active;
        set
        {
            notification.Active = value;
            face.ShowsLevel = !value;
        }
    }

    /// <summary>The cover of a card that can't be chosen because it fights.</summary>
    public bool IsMarkedTeamMember
    {
        get => teamMemberPanel.Active;
        set
        {
            teamMemberPanel.Active = value;
            tooltipButton.Enabled = !value;
        }
    }

    /// <summary>Without a tooltip to share, the tile can only be tapped.</summary>
    public void Init(
        GameManager gameManager, PlayerMinionCard minionCard, Action<HeroProfileMinion>? onMinionClickFunction, Location location,
        Tooltip? externalTooltip = null, Action<HeroProfileMinion>? onTooltipActivationFunction = null,
        bool isRiftCombat = false)
    {
        PutDown();
        (this.minionCard, this.location) = (minionCard, location);
        (this.onMinionClickFunction, this.onTooltipActivationFunction) = (onMinionClickFunction, onTooltipActivationFunction);
        face.Show(minionCard);
        level?.Init(gameManager.languageManager, minionCard);
        IsSelected = false;
        Touchable = onMinionClickFunction != null || externalTooltip != null;
        tooltipButton.Enabled = true;
        IsMarkedNew = location == Location.Pool && minionCard.isNew;
        tooltipButton.Pressed = onMinionClickFunction == null ? null : OnMinionClick;
        tooltipButton.Init(false, externalTooltip == null, externalTooltip, OnTooltipActivation);
        ShowFitness(gameManager.languageManager, isRiftCombat);
    }

    /// <summary>What the card would gain from others, where the tile shows its level.</summary>
    public void ShowGain(uint gainedXp, PlayerMinionCard.PerXpData perXpData) => level?.ShowGain(gainedXp, perXpData);

    protected override void PaintLook(Painter painter) => face.Paint(painter);

    void OnMinionClick() => onMinionClickFunction?.Invoke(this);

    void OnTooltipActivation(TooltipButton button) => onTooltipActivationFunction?.Invoke(this);

    void ShowFitness(LanguageManager texts, bool isRiftCombat)
    {
        uint fitness = minionCard.GetFitness();
        bool isExhausted = isRiftCombat && fitness == 0;
        fitnessPanel.Active = isRiftCombat;
        fitnessText.Text = $"{fitness}";
        teamMemberText.Text = isExhausted ? texts.heroProfileMinionsExhausted : texts.heroProfileMinionsTeamMember;
        teamMemberPanel.Active = isExhausted;
    }
}

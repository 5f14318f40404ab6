using System.Collections.Immutable;
using SkiaSharp;

namespace Quenmara;

/// <summary>A minion's card as a tile: a tap does what the screen says, holding it shows its details.</summary>
public sealed class HeroProfileMinion : Node
{
    /// <summary>Where the tile lies: in the team, in the reserve, or anywhere else.</summary>
    public enum Location : byte { Hand, Pool, Count }

    /// <summary>By <see cref="Element.ElementType"/>.</summary>
    public static readonly ImmutableArray<SKColor> ElementColors =
        [new(0xF3, 0, 0), new(0xC6, 0x4B, 0xD6), new(0xDC, 0xD7, 0), new(0x5B, 0xD2, 0x17), new(0, 0xBD, 0xDD)];

    readonly Image selectionGlow = new("Cards/Glow") { Place = new(-20, -20, 240, 304) };
    readonly MinionCardFace face = new();
    readonly Image notification = new("Cards/New") { Place = new(104, -4, 100, 100) };
    readonly Node teamMemberPanel = new() { Size = MinionCardFace.CardSize };
    readonly Label teamMemberText = new() { Style = Theme.Outlined(32), Align = TextAlign.Middle, Lines = 1, Place = new(16, 70, 168, 48) };
    readonly Node fitnessPanel = new() { Place = new(148, 124, 58, 58) };
    readonly Label fitnessText = new() { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(4, 9, 50, 40) };
    readonly TooltipButton tooltipButton = new() { Size = MinionCardFace.CardSize };

    Action<HeroProfileMinion>? onTooltipActivationFunction;

    public HeroProfileMinion()
    {
        Size = MinionCardFace.CardSize;
        teamMemberPanel.Children = [new Image("Kit/Glass") { Slice = Slice.All(32), Place = new(6, 6, 188, 252), Alpha = 0.75f }, teamMemberText];
        fitnessPanel.Children = [new Image("Cards/Fitness") { Fills = true }, fitnessText];
        Children = [selectionGlow, face, notification, teamMemberPanel, fitnessPanel, tooltipButton];
    }

    public PlayerMinionCard minionCard { get; private set; } = null!;

    public Location location { get; private set; }

    public bool IsSelected { get => selectionGlow.Active; set => selectionGlow.Active = value; }

    /// <summary>The mark of a card that the player has not looked at yet.</summary>
    public bool IsMarkedNew { get => notification.Active; set => notification.Active = value; }

    /// <summary>Without a tooltip to share, the tile can only be tapped.</summary>
    public void Init(
        GameManager gameManager, PlayerMinionCard minionCard, Action<HeroProfileMinion>? onMinionClickFunction, Location location,
        List<Animatable> activeAnimations, Tooltip? externalTooltip, Action<HeroProfileMinion>? onTooltipActivationFunction, bool isRiftCombat)
    {
        (this.minionCard, this.location, this.onTooltipActivationFunction) = (minionCard, location, onTooltipActivationFunction);
        face.Show(minionCard);
        IsSelected = false;
        IsMarkedNew = location == Location.Pool && minionCard.isNew;
        tooltipButton.Pressed = onMinionClickFunction == null ? null : () => onMinionClickFunction(this);
        tooltipButton.Init(activeAnimations, gameManager.audioManager, false, externalTooltip == null, externalTooltip, OnTooltipActivation);
        ShowFitness(gameManager.languageManager, isRiftCombat);
    }

    /// <summary>Once a frame, where there is a tooltip.</summary>
    public void OnUpdate() => tooltipButton.OnUpdate();

    void OnTooltipActivation(TooltipButton button) => onTooltipActivationFunction?.Invoke(this);

    void ShowFitness(LanguageManager texts, bool isRiftCombat)
    {
        uint fitness = minionCard.GetFitness();
        fitnessPanel.Active = isRiftCombat;
        fitnessText.Text = $"{fitness}";
        teamMemberText.Text = texts.heroProfileMinionsExhausted;
        teamMemberPanel.Active = isRiftCombat && fitness == 0;
    }
}

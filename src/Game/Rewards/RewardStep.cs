/*
 * Holds the common parts of a reward panel and switches them between claimed, current and coming.
 * The constructor places the parts by a Layout and asks the subclass for its rewards; Stand then
 * sets several steps in a row. A subclass's own Init fills in its texts and calls the protected
 * Init here, which resets everything that depends on the standing. OnClaimButton plays the effects
 * and reports to the owner's callback, which does the rest.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>
/// One of several steps that pay: the present one stands out and has the button, those before it are ticked off, and the
/// later ones wait.
/// </summary>
public abstract class RewardStep : Node
{
    public enum Standing : byte { Claimed, Current, Coming }

    /// <summary>
    /// A panel 246 wide is drawn about 268 wide.
    /// </summary>
    const float GrownBy = 1.09f;

    static readonly SKColor pale = new(0xF3, 0xE1, 0xBA, 0x9A);

    readonly Image panel;
    readonly Node blocker, tick;
    readonly PointingHand pointer;
    readonly Button claimButton;
    readonly Label claimButtonText;
    readonly Image fullImage;
    readonly MaskedImage partialImage;
    protected readonly Label titleText, middleText, bottomText;

    /// <summary>
    /// Set by Init, which has to come before OnClaimButton, since that plays a sound through it.
    /// </summary>
    GameManager gameManager = null!;
    Action<RewardStep>? onClaimButtonFunction;

    /// <summary>What bursts from the button.</summary>
    protected IReadOnlyList<CommonReward> rewards = [];

    /// <summary>Where the parts stand in a panel of that size, and how the picture's masks are called.</summary>
    protected sealed record Layout
    {
        public required Vector2 Size { get; init; }
        public required string Masks { get; init; }
        public required Box Picture { get; init; }

        /// <summary>Of the present step, whose picture has no frame.</summary>
        public Box? FullPicture { get; init; }

        public required Box Title { get; init; }
        public required float TitleLetters { get; init; }
        public required Box Middle { get; init; }
        public required Box Bottom { get; init; }
        public required Box Button { get; init; }
        /// <summary>
        /// The mark is centred on the picture, so its corner lies half of this, 63 by default, left
        /// of and above the middle.
        /// </summary>
        public float TickSide { get; init; } = 126;

        /// <summary>Where that begins which grows pale once the step is done with.</summary>
        public float PaleFrom { get; init; } = 13;
    }

    protected RewardStep(Layout layout)
    {
        var (size, picture, button) = (layout.Size, layout.Picture, layout.Button);
        Size = size;
        // The order is the order of drawing: the veil comes after the rewards and the title and so
        // pales them, while the tick, the bottom text and the button come after the veil and stay
        // clear.
        Children =
        [
            panel = new() { Slice = Theme.PanelCorners, Fills = true },
            partialImage = new($"Dynamic/{layout.Masks}PartialMask", $"Dynamic/{layout.Masks}PartialBorder") { Place = picture },
            fullImage = new() { Place = layout.FullPicture ?? picture },
            middleText = new() { Style = Theme.Body(27) with { Font = Font.Bold }, Align = TextAlign.Middle, Lines = 1, Place = layout.Middle },
            .. BuildRewards(),
            titleText = new() { Style = Theme.Outlined(layout.TitleLetters), Align = TextAlign.Middle, Lines = 1, Place = layout.Title },
            blocker = new Veil { Colour = pale, Place = new(13, layout.PaleFrom, size.X - 26, size.Y - layout.PaleFrom - 13) },
            tick = new Image("Kit/Check") { Position = picture.Middle - new Vector2(layout.TickSide / 2), Size = new(layout.TickSide), Touchable = false },
            bottomText = new() { Style = Theme.Body(29) with { Font = Font.Bold }, Align = TextAlign.Middle, VerticalAlign = VerticalAlign.Middle, Lines = 2, Place = layout.Bottom },
            claimButton = new()
            {
                Look = Theme.GoldButton, Place = button, Breathes = true, Pressed = OnClaimButton,
                Children = [claimButtonText = new() { Style = Theme.Outlined(44), Lines = 1 }],
            },
            pointer = new() { Tip = new(button.X + button.Width * 0.78f, button.Y + button.Height * 0.6f), Scale = 0.8f },
        ];
    }

    /// <summary>
    /// Called once from the constructor, before the subclass's constructor body and before the
    /// title, the bottom text and the button exist; an override must not use them.
    /// </summary>
    protected abstract IEnumerable<Node> BuildRewards();

    /// <summary>Shines behind the present step, and behind its neighbours too.</summary>
    Image Glow { get; } = new("Kit/Halo") { Touchable = false };

    /// <summary>The steps side by side, with what lies behind them.</summary>
    public static Node Stand(IReadOnlyList<RewardStep> steps, float distance, Vector2 first)
    {
        foreach (var (i, step) in steps.Index())
        {
            // With a distance of 360 the third step stands 720 to the right of the first.
            step.Position = first + new Vector2(i * distance, 0);
            // Read from the position just set. The halo is twice as wide as the step and 1.24
            // times as high, with half a width to spare on either side and 0.12 of the height
            // above and below.
            step.Glow.Place = new(step.X - step.Width * 0.5f, step.Y - step.Height * 0.12f, step.Width * 2, step.Height * 1.24f);
        }
        // All halos come before all steps; a halo placed with its own step would shine over the
        // neighbour before it.
        return new() { Children = [.. steps.Select(step => step.Glow), .. steps] };
    }

    /// <summary>The player may take it now.</summary>
    public bool IsClaimable => claimButton is { Active: true, Enabled: true };

    public bool IsPointedAt { get => pointer.Active; set => pointer.Active = value; }

    protected void Init(GameManager gameManager, Standing standing, string? pictureName, Action<RewardStep>? onClaimButtonFunction)
    {
        (this.gameManager, this.onClaimButtonFunction) = (gameManager, onClaimButtonFunction);
        bool isCurrent = standing == Standing.Current;
        panel.PictureName = isCurrent ? "Kit/Panel" : "Kit/PanelPlain";
        Scale = isCurrent ? GrownBy : 1;
        // Only the present step has a halo, a full picture and a button; the others show the
        // masked picture instead.
        Glow.Active = fullImage.Active = claimButton.Active = isCurrent;
        partialImage.Active = !isCurrent;
        // The picture that is hidden gets no name, so only one of the two holds it.
        fullImage.PictureName = isCurrent ? pictureName : null;
        partialImage.PictureName = isCurrent ? null : pictureName;
        blocker.Active = tick.Active = standing == Standing.Claimed;
        claimButtonText.Text = gameManager.languageManager.dailyRewardsClaimButton;
        // A step is used again when the next day comes, and its last claim left the button
        // disabled.
        GameObjectUtil.SetButtonInteractableWithInnerText(true, claimButton, claimButtonText, colorReverted: false);
        IsPointedAt = false;
    }

    /// <summary>
    /// Reached by a press, and also called directly by the daily rewards when the next day comes
    /// while this one is still unclaimed.
    /// </summary>
    public void OnClaimButton()
    {
        // Disabled first, so that IsClaimable is already false when the callback runs and a second
        // press does not claim again.
        GameObjectUtil.SetButtonInteractableWithInnerText(false, claimButton, claimButtonText, colorReverted: false);
        IsPointedAt = false;
        RewardBurst.Play(claimButton, rewards);
        tick.Stamp();
        gameManager.audioManager.PlayCollectRewards();
        // Comes last, since the owner may change state or load another scene in it; without a
        // callback only the effects play.
        onClaimButtonFunction?.Invoke(this);
    }

    /// <summary>Lies over what is done with.</summary>
    sealed class Veil : Node
    {
        const float Corner = 12;

        public required SKColor Colour { get; init; }

        /// <summary>
        /// Drawn in the node's own coordinates, so it covers just the box that the constructor gave
        /// it, from PaleFrom down to 13 above the bottom edge.
        /// </summary>
        protected override void Draw(Painter painter) => painter.Fill(new(0, 0, Width, Height), Colour, Corner);
    }
}

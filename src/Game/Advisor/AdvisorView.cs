using SkiaSharp;

namespace Quenmara;

/// <summary>What the advisor's panel shows: him, what he says, and above the mask what he speaks of. It decides nothing.</summary>
public sealed class AdvisorView : Node, IPointerHandler
{
    static readonly SKColor dark = SKColors.Black.WithAlpha(191);

    public readonly StoryIntroView introduction = new();
    readonly Blocker mask = new(), cover = new() { Active = false };
    readonly Node lifts = new() { Fills = true };
    readonly PointingHand hand = new();
    readonly AdvisorFigure figure = new() { Active = false };
    readonly SpeechPlate plate;

    /// <summary>A click anywhere, where the speech waits for one. The click before it, while the text was being written, has shown it whole.</summary>
    public Action? ScreenClicked { get; set; }

    public Action? AdChosen { get; set; }
    public Action? SkipChosen { get; set; }

    /// <summary>A link in the speech.</summary>
    public Action<string>? LinkClicked { get; set; }

    public AdvisorView(LanguageManager texts, AudioManager audio)
    {
        Size = Stage.Size;
        plate = new(texts, audio) { Active = false };
        plate.adButton.Pressed = () => AdChosen?.Invoke();
        plate.skipButton.Pressed = () => SkipChosen?.Invoke();
        plate.LinkClicked = link => LinkClicked?.Invoke(link);
        plate.SecondLineBegan = introduction.OnSecondLine;
        Children = [introduction, mask, lifts, hand, cover, figure, plate];
    }

    public bool IsRevealing => plate.Active && plate.IsRevealing;

    /// <summary>Without it, what lies beneath can be touched everywhere but on the advisor and his speech.</summary>
    public bool IsMaskOn
    {
        get => mask.Active;
        set => mask.Active = value;
    }

    public void Say(AdvisorSpeech speech)
    {
        mask.Colour = speech.IsDark ? dark : SKColors.Transparent;
        cover.Active = speech.WaitsForClick;
        figure.Stand(speech);
        figure.Active = true;
        plate.Say(speech);
        plate.Active = true;
    }

    /// <summary>Takes everything away but the mask, which becomes transparent.</summary>
    public void Hush()
    {
        mask.Colour = SKColors.Transparent;
        cover.Active = figure.Active = plate.Active = false;
        DropLifts();
    }

    public void ShowWholeText() => plate.ShowWholeText();

    /// <summary>Shows controls above the mask, where they can be used, and points at one of them.</summary>
    public void Lift(IReadOnlyList<Node> controls, Node? pointedAt)
    {
        DropLifts();
        foreach (var control in controls)
        {
            var place = control.StageBox;
            float reach = MathF.Max(place.Width, place.Height) * 0.4f;
            lifts.Add(new Image("Kit/Halo") { Touchable = false, Place = new(place.X - reach, place.Y - reach, place.Width + 2 * reach, place.Height + 2 * reach) });
        }
        foreach (var control in controls) lifts.Add(new Lift(control));
        hand.Active = pointedAt != null;
        if (pointedAt != null) hand.Tip = pointedAt.StageBox.Middle;
    }

    public void DropLifts()
    {
        lifts.Children = [];
        hand.Active = false;
    }

    /// <summary>What a click on the mask, the advisor or his speech does, and the back key.</summary>
    public void Click()
    {
        if (IsRevealing) ShowWholeText();
        else if (cover.Active) ScreenClicked?.Invoke();
    }

    void IPointerHandler.OnPointerDown(PointerEvent e) { }

    void IPointerHandler.OnPointerUp(PointerEvent e) { }

    void IPointerHandler.OnPointerClick(PointerEvent e) => Click();
}

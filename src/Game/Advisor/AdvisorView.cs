using SkiaSharp;

namespace Quenmara;

using static AdvisorFigure;

/// <summary>What the advisor's panel shows: him, what he says, and above the mask what he speaks of. It decides nothing.</summary>
public sealed class AdvisorView : Node, IPointerHandler, IStep
{
    public readonly StoryIntroView introduction = new();
    readonly Blocker mask = new(), shade = new() { Colour = SKColors.Black.WithAlpha(0xBF), Touchable = false, Active = false };
    readonly Node lights = new(), lifts = new();
    readonly PointingHand hand = new();
    readonly Blocker cover = new() { Active = false };
    readonly AdvisorFigure figure;
    readonly SpeechPlate plate;
    AdvisorSpeech? speech;
    Node? pointedAt;

    /// <summary>A click anywhere, where the speech waits for one. The click before it, while the text was being written, has shown it whole.</summary>
    public Action? ScreenClicked { get; set; }

    public Action? AdChosen { get; set; }
    public Action? SkipChosen { get; set; }

    /// <summary>A link in the speech.</summary>
    public Action<string>? LinkClicked { get; set; }

    public AdvisorView(LanguageManager texts, AudioManager audio, ResourceManager resources)
    {
        Size = Stage.Size;
        plate = new(texts, audio) { Active = false, SecondLineBegan = OnSecondLine, LinkClicked = link => LinkClicked?.Invoke(link) };
        plate.adButton.Pressed = () => Choose(AdChosen);
        plate.skipButton.Pressed = () => Choose(SkipChosen);
        figure = new(resources) { Active = false, Solid = true };
        Children = [introduction, mask, shade, lights, lifts, hand, cover, plate, figure];
    }

    public bool IsRevealing => speech != null && plate.IsRevealing;

    /// <summary>Without it, what lies beneath can be touched everywhere but on the advisor and his speech.</summary>
    public bool IsMaskOn
    {
        get => mask.Active;
        set => mask.Active = value;
    }

    public void Say(AdvisorSpeech speech)
    {
        bool hasMoved = this.speech?.Corner != speech.Corner;
        this.speech = speech;
        Darken(speech.IsDark);
        cover.Active = speech.WaitsForClick;
        plate.Active = true;
        plate.Say(speech);
        figure.Place = new(speech.IsRight ? 1434 : 6, speech.IsAbove ? 4 : 596, 480, 480);
        figure.Scale2 = new(speech.IsRight ? -1 : 1, 1);
        if (hasMoved) figure.SailIn();
        figure.Show(FaceFor(speech, line: 0));
        Gesticulate();
    }

    /// <summary>Takes everything away but the mask, which becomes transparent.</summary>
    public void Hush()
    {
        speech = null;
        Darken(false);
        cover.Active = plate.Active = false;
        figure.SailOut();
        DropLifts();
    }

    public void ShowWholeText() => plate.ShowWholeText();

    /// <summary>Shows controls above the mask, where they can be used, and points at one of them.</summary>
    public void Lift(IReadOnlyList<Node> controls, Node? pointedAt)
    {
        lights.Children = [.. controls.Select(control => new Spotlight(control))];
        lifts.Children = [.. controls.Select(control => new Lift(control))];
        this.pointedAt = pointedAt;
        Gesticulate();
        Point();
    }

    public void DropLifts() => Lift([], null);

    /// <summary>What a click on the mask, the advisor or his speech does, and the back key.</summary>
    public void Click()
    {
        if (IsRevealing) ShowWholeText();
        else if (cover.Active) ScreenClicked?.Invoke();
    }

    /// <summary>An offer is answered once.</summary>
    void Choose(Action? answer)
    {
        plate.adButton.Enabled = plate.skipButton.Enabled = false;
        answer?.Invoke();
    }

    void Darken(bool isDark)
    {
        if (isDark == shade.Active) return;
        if (isDark) shade.FadeIn();
        else shade.FadeOut();
    }

    void OnSecondLine()
    {
        introduction.OnSecondLine();
        if (speech != null) figure.Show(FaceFor(speech, line: 1));
    }

    /// <summary>His face goes with the tone in which a line ends.</summary>
    static Face FaceFor(AdvisorSpeech speech, int line)
    {
        if (speech.IsOffer) return Face.Teasing;
        string[] lines = speech.Text.Split('\n');
        return lines[Math.Min(line, lines.Length - 1)][^1] switch { '!' => Face.Happy, '?' => Face.Teasing, _ => Face.Neutral };
    }

    void Gesticulate()
    {
        if (speech == null) return;
        figure.Show(pointedAt != null ? Gesture.Pointing : speech.IsOffer ? Gesture.Welcoming : Gesture.Resting);
    }

    /// <summary>The control may move, or appear only later.</summary>
    void Point()
    {
        hand.Active = pointedAt?.ActiveInTree == true;
        if (hand.Active) hand.PointAt(pointedAt!.StageBox.Middle);
    }

    void IStep.Step(FrameTime time)
    {
        figure.IsTalking = IsRevealing;
        Point();
    }

    void IPointerHandler.OnPointerDown(PointerEvent e) { }

    void IPointerHandler.OnPointerUp(PointerEvent e) { }

    void IPointerHandler.OnPointerClick(PointerEvent e) => Click();
}

using SkiaSharp;

namespace Quenmara;

/// <summary>What the advisor's panel shows: him, what he says, and above the mask what he speaks of. It decides nothing.</summary>
public sealed class AdvisorView : Node, IPointerHandler, IStep
{
    public readonly StoryIntroView introduction = new();
    readonly Blocker mask = new(), shade = new() { Colour = SKColors.Black.WithAlpha(0xBF), Touchable = false, Active = false };
    readonly Node lights = new(), lifts = new();
    readonly PointingHand hand = new();
    readonly Blocker cover = new() { Active = false };
    readonly Speaker speaker;
    Spotlight[] spotlights = [];
    Node? pointedAt;
    bool mayHaveToMove;

    /// <summary>The panel, while he outlasts it.</summary>
    Node? panel;

    /// <summary>A click anywhere, where the speech waits for one. The click before it, while the text was being written, has shown it whole.</summary>
    public Action? ScreenClicked { get; set; }

    public Action? AdChosen { get; set; }
    public Action? SkipChosen { get; set; }

    /// <summary>A link in the speech.</summary>
    public Action<string>? LinkClicked { get; set; }

    public AdvisorView(LanguageManager texts, AudioManager audio, ResourceManager resources)
    {
        Size = Stage.Size;
        Children = [introduction, mask, shade, lights, lifts, cover, speaker = new(texts, audio, resources), hand];
        speaker.plate.SecondLineBegan = OnSecondLine;
        speaker.plate.LinkClicked = link => LinkClicked?.Invoke(link);
        speaker.plate.adButton.Pressed = () => Choose(AdChosen);
        speaker.plate.skipButton.Pressed = () => Choose(SkipChosen);
    }

    public bool IsRevealing => speaker.IsRevealing;

    /// <summary>Without it, what lies beneath can be touched everywhere but on the advisor and his speech.</summary>
    public bool IsMaskOn
    {
        get => mask.Active;
        set => mask.Active = value;
    }

    public void Say(AdvisorSpeech speech)
    {
        Return();
        Darken(speech.IsDark);
        cover.Active = speech.WaitsForClick;
        speaker.Say(speech);
        mayHaveToMove = true;
    }

    /// <summary>Takes everything away but the mask, which becomes transparent.</summary>
    public void Hush()
    {
        Return();
        Darken(false);
        cover.Active = false;
        speaker.Leave();
        DropLifts();
    }

    /// <summary>The panel is about to close at once: he is still seen to leave over the scene, perhaps as the curtain falls.</summary>
    /// <param name="keepsMask">A second click, meant for his words, must not hit what lies beneath.</param>
    public void SailAway(GameSceneManager scenes, bool keepsMask)
    {
        Hush();
        if (speaker.IsAway) return;
        panel = Parent!;
        Touchable = keepsMask;
        scenes.AddUnderCurtain(this);
    }

    void Return()
    {
        panel?.Add(this);
        panel = null;
        Touchable = true;
    }

    public void ShowWholeText() => speaker.plate.ShowWholeText();

    /// <summary>Shows controls above the mask, where they can be used, and points at one of them.</summary>
    /// <param name="bystander">Stands among them, and is neither lit nor covered by their light.</param>
    public void Lift(IReadOnlyList<Node> controls, Node? pointedAt, Node? bystander = null)
    {
        this.pointedAt = pointedAt;
        lights.Children = spotlights = [.. controls.Select(control => new Spotlight(control))];
        lifts.Children = [.. controls.Select(control => new Lift(control))];
        if (bystander != null) lifts.Insert(new Lift(bystander) { Touchable = false }, controls.Count(control => control.StageBox.Y <= bystander.StageBox.Y));
        mayHaveToMove = true;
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
        speaker.plate.adButton.Enabled = speaker.plate.skipButton.Enabled = false;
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
        speaker.Express(line: 1);
    }

    void IStep.Step(FrameTime time)
    {
        if (panel != null && speaker.IsAway && !shade.Active) Return();
        if (mayHaveToMove) Settle();
        hand.Active = pointedAt?.ActiveInTree == true; // it may move, or appear only later
        if (hand.Active) hand.PointAt(pointedAt!);
    }

    /// <summary>Speech and lifts have been told, in whatever order.</summary>
    void Settle()
    {
        mayHaveToMove = false;
        speaker.Points = pointedAt != null || introduction.ActiveInTree;
        bool onlyPoints = spotlights.Length == 0 && pointedAt != null;
        speaker.StandClearOf(onlyPoints ? [pointedAt!.StageBox] : [.. spotlights.Select(light => light.Lit)]);
    }

    void IPointerHandler.OnPointerDown(PointerEvent e) { }

    void IPointerHandler.OnPointerUp(PointerEvent e) { }

    void IPointerHandler.OnPointerClick(PointerEvent e) => Click();
}

namespace Quenmara;

/// <summary>The parchment on which the advisor's words appear, with what belongs to them.</summary>
public sealed class SpeechPlate : Node, IStep
{
    const float Letters = 42;

    static readonly Slice ends = new(150, 0, 150, 0, 0), offerEnds = new(150, 0, 420, 0, 0);

    public readonly Button adButton, skipButton;
    readonly AudioManager audio;
    readonly LanguageManager texts;
    readonly Image parchment = new() { Fills = true };
    readonly Label words = new() { Style = Theme.Body(Letters), Lines = 2 };
    readonly RevealingText writing;
    readonly Label hint, progress;
    readonly Node progressPlate, buttons;
    bool waitsForClick;
    int secondLine;

    public Action? SecondLineBegan { get; set; }

    public SpeechPlate(LanguageManager texts, AudioManager audio)
    {
        (this.texts, this.audio) = (texts, audio);
        Size = new(1414, 236);
        Solid = true;
        writing = new(words);
        Children =
        [
            parchment, writing,
            hint = new(texts.tutorialTapToContinue.Replace('\n', ' '))
            {
                Style = Theme.Outlined(28) with { Colour = Theme.Gold }, Align = TextAlign.Right, Lines = 1, Size = new(500, 40),
            },
            progressPlate = Theme.Stretched("Kit/Glass", new(1006, 220, 380, 58), 0.6f),
            buttons = new()
            {
                Children =
                [
                    adButton = new()
                    {
                        Look = Theme.GoldButton, Place = new(1082, 62, 302, 72),
                        Children = [new Image("Advisor/Video") { Size = new(60) }, new Label(texts.gadaboutAdButtonText) { Style = Theme.Outlined(38), Lines = 1 }],
                    },
                    skipButton = new()
                    {
                        Look = Theme.BlueButton, Place = new(1082, 138, 302, 58), Children = [new Label(texts.gadaboutSkipButtonText) { Style = Theme.Outlined(32), Lines = 1 }],
                    },
                ],
            },
        ];
        progressPlate.Add(progress = new() { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Fills = true });
    }

    public Action<string>? LinkClicked { set => words.LinkPressed = value; }

    public bool IsRevealing => !writing.IsFinished();

    public void Say(AdvisorSpeech speech)
    {
        Position = new(speech.IsRight ? 20 : 486, speech.IsAbove ? 14 : 836);
        parchment.PictureName = speech.IsOffer ? "Advisor/OfferFrame" : speech.IsAbove ? "Advisor/BarUpper" : "Advisor/BarLower";
        parchment.Slice = speech.IsOffer ? offerEnds : ends;
        parchment.Scale2 = new(speech.IsRight ? -1 : 1, 1);
        words.Place = new(speech.IsRight ? 54 : 104, speech.IsAbove ? 30 : 48, speech.IsOffer ? 950 : 1256, 124);
        hint.Position = new(speech.IsRight ? 810 : 850, speech.IsAbove ? 148 : 166);
        progressPlate.Y = speech.IsAbove ? 220 : -30;
        progressPlate.Active = speech.Progress != null;
        progress.Text = string.Format(texts.tutorialProgress, speech.Progress);
        buttons.Active = speech.IsOffer;
        waitsForClick = speech.WaitsForClick;
        hint.Active = false;
        words.Text = OnParchment(speech.Text);
        secondLine = speech.Text.IndexOf('\n');
        writing.Init(audio);
        if (speech.IsWhole) writing.ForceFinish();
        else writing.Join();
    }

    public void ShowWholeText() => writing.ForceFinish();

    /// <summary>Coloured words were chosen for dark panels: here they need an edge.</summary>
    static string OnParchment(string text) =>
        text.Replace("<color=", $"<font={LanguageManager.FontDarkOutline}><color=").Replace("</color>", "</color></font>");

    void IStep.Step(FrameTime time)
    {
        hint.Active = waitsForClick && !IsRevealing;
        if (secondLine >= 0 && (words.VisibleCharacters >= words.CharacterCount / 2 || !IsRevealing))
        {
            secondLine = -1;
            SecondLineBegan?.Invoke();
        }
    }
}

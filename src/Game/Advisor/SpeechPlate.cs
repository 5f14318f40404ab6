namespace Quenmara;

/// <summary>The parchment on which the advisor's words appear, with what belongs to them.</summary>
public sealed class SpeechPlate : Node, IStep
{
    /// <summary>All speeches are written alike; only the few longest ones are smaller.</summary>
    public const float Letters = 42;

    const int Lines = 2, OfferLines = 3;
    const float HintHeight = 42;
    const char ThinSpace = '\u2009';

    static readonly Slice ends = new(150, 0, 150, 0, 0), offerEnds = new(150, 0, 420, 0, 0);

    static readonly Clip popping = new("Pop", 0.22f, ClipEnd.Rest) { Tracks = [new(Channel.Scale, [new(0, 0.93f, Ease.Over), new(0.22f, 1)])] };

    static readonly Clip blinking = new("ContinueBlinking", 1.3f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Alpha, [new(0, 0), new(0.3f, 1), new(0.8f, 1), new(1.3f, 0)])],
    };

    public readonly Button adButton, skipButton;
    readonly AudioManager audio;
    readonly LanguageManager texts;
    readonly ClipPlayer pop = new(popping), blink = new(blinking);
    readonly Image parchment = new() { Fills = true };
    readonly Label words = new() { Style = Theme.Body(Letters) with { LineSpacing = 1.1f } };
    readonly RevealingText writing;
    readonly Label hint, progress;
    readonly Node progressPlate, buttons;
    bool waitsForClick, isOnSecondLine;

    /// <summary>The writing has come to the second line.</summary>
    public Action? SecondLineBegan { get; set; }

    public SpeechPlate(LanguageManager texts, AudioManager audio)
    {
        (this.texts, this.audio) = (texts, audio);
        Size = new(1414, 236);
        Solid = true;
        writing = new(words);
        parchment.Add(pop);
        Children =
        [
            parchment, writing,
            hint = new(texts.tutorialTapToContinue.Replace('\n', ' '))
            {
                Style = Theme.Outlined(28) with { Colour = Theme.Gold }, Align = TextAlign.Right, Lines = 1, Size = new(500, HintHeight), Children = [blink],
            },
            progressPlate = new Image("Kit/Glass")
            {
                Slice = Slice.All(32, 0.6f), Place = new(1006, 0, 380, 58),
                Children = [progress = new() { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Fills = true }],
            },
            buttons = new()
            {
                Children =
                [
                    adButton = new()
                    {
                        Look = Theme.GoldButton, Place = new(1082, 62, 302, 72), Gap = 14,
                        Children = [new Image("Advisor/Video") { Size = new(60) }, new Label(texts.gadaboutAdButtonText) { Style = Theme.Outlined(38), Lines = 1 }],
                    },
                    skipButton = new()
                    {
                        Look = Theme.BlueButton, Place = new(1082, 138, 302, 58), Children = [new Label(texts.gadaboutSkipButtonText) { Style = Theme.Outlined(32), Lines = 1 }],
                    },
                ],
            },
        ];
        blink.Play(blinking);
    }

    public Action<string>? LinkClicked { set => words.LinkPressed = value; }

    public bool IsRevealing => !writing.IsFinished();

    public void Say(AdvisorSpeech speech)
    {
        Stand(speech);
        Write(speech);
        hint.Active = false;
        progressPlate.Active = speech.Progress != null;
        progress.Text = string.Format(texts.tutorialProgress, speech.Progress);
        buttons.Active = speech.IsOffer;
        adButton.Enabled = skipButton.Enabled = true;
        waitsForClick = speech.WaitsForClick;
        pop.Play(popping);
    }

    /// <summary>The tail of the parchment points at the speaker.</summary>
    void Stand(AdvisorSpeech speech)
    {
        const float RoomHeight = 150;
        float top = speech.IsAbove ? 33 : 53;
        Position = new(speech.IsRight ? 20 : 486, speech.IsAbove ? 14 : 836);
        parchment.PictureName = speech.IsOffer ? "Advisor/OfferFrame" : speech.IsAbove ? "Advisor/BarUpper" : "Advisor/BarLower";
        parchment.Slice = speech.IsOffer ? offerEnds : ends;
        parchment.Scale2 = new(speech.IsRight ? -1 : 1, 1);
        words.Place = new(speech.IsRight ? 54 : 104, top, speech.IsOffer ? 950 : 1260, speech.WaitsForClick ? RoomHeight - HintHeight : RoomHeight);
        hint.Position = new(speech.IsRight ? 814 : 850, top + RoomHeight - HintHeight);
        progressPlate.Position = new(speech.IsRight ? 28 : 1006, speech.IsAbove ? 220 : -34);
    }

    void Write(AdvisorSpeech speech)
    {
        words.Lines = speech.IsOffer ? OfferLines : Lines;
        words.Text = OnParchment(speech.Text);
        if (words.LetterSize < Letters) words.Text = words.Text.Replace('\n', ' '); // the lines are too uneven
        isOnSecondLine = false;
        writing.Init(audio);
        if (speech.IsWhole) writing.ForceFinish();
        else writing.Join();
    }

    public void ShowWholeText() => writing.ForceFinish();

    /// <summary>Coloured words were chosen for dark panels: here they need an edge, and some room for it.</summary>
    static string OnParchment(string text) => text
        .Replace(" <color=", $"{ThinSpace} <color=").Replace("</color> ", $"</color>{ThinSpace} ")
        .Replace("<color=", $"<font={LanguageManager.FontDarkOutline}><color=").Replace("</color>", "</color></font>");

    void IStep.Step(FrameTime time)
    {
        hint.Active = waitsForClick && !IsRevealing;
        if (isOnSecondLine || words.VisibleCharacters < words.LettersAbove(1)) return;
        isOnSecondLine = true;
        SecondLineBegan?.Invoke();
    }
}

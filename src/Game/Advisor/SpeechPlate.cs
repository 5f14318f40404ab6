/*
 * Writes a speech letter by letter on a parchment and shows the hint, progress or offer buttons
 * that go with it. Say takes over the speech and restarts the writing; StandIn then places
 * everything for a corner and depends on the isOffer that Say has stored, so it has to follow.
 * Step watches the writing, shows the hint once it is finished and reports the second line once
 * for each speech.
 */
namespace Quenmara;

/// <summary>The parchment on which the advisor's words appear, with what belongs to them.</summary>
public sealed class SpeechPlate : Node, IStep
{
    /// <summary>All speeches are written alike; only the few longest ones are smaller.</summary>
    public const float Letters = 42;

    const float RoomHeight = 150, HintHeight = 42;
    const char HairSpace = '\u200A';

    static readonly Slice ends = new(150, 0, 150, 0, 0), offerEnds = new(150, 0, 420, 0, 0);

    static readonly Clip popping = new("Pop", 0.22f, ClipEnd.Rest) { Tracks = [new(Channel.Scale, [new(0, 0.93f, Ease.Over), new(0.22f, 1)])] };

    /// <summary>
    /// Starts and ends at zero alpha, so the loop repeats without a jump.
    /// </summary>
    static readonly Clip blinking = new("ContinueBlinking", 1.3f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.Alpha, [new(0, 0), new(0.3f, 1), new(0.8f, 1), new(1.3f, 0)])],
    };

    public readonly Button adButton, skipButton;
    readonly AudioManager audio;
    readonly LanguageManager texts;
    readonly ClipPlayer pop = new(popping), blink = new(blinking);
    readonly Image parchment = new() { Fills = true };
    readonly Label words = new() { Style = Theme.Body(Letters) with { LineSpacing = 1.1f }, Lines = 2 };
    readonly RevealingText writing;
    readonly Label hint, progress;
    readonly Node progressPlate, buttons;
    /// <summary>
    /// The first two are kept from the speech because StandIn and Step need them after Say has
    /// returned.
    /// </summary>
    bool isOffer, waitsForClick, isOnSecondLine;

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
                        Look = Theme.GoldButton, Place = new(1082, 62, 290, 72), Gap = 14,
                        Children = [new Image("Advisor/Video") { Size = new(60) }, new Label(texts.gadaboutAdButtonText) { Style = Theme.Outlined(38), Lines = 1 }],
                    },
                    skipButton = new()
                    {
                        Look = Theme.BlueButton, Place = new(1082, 138, 290, 58), Children = [new Label(texts.gadaboutSkipButtonText) { Style = Theme.Outlined(32), Lines = 1 }],
                    },
                ],
            },
        ];
        // The blinking is started only here; whether the hint is seen is decided by its Active
        // flag.
        blink.Play(blinking);
    }

    public Action<string>? LinkClicked { set => words.LinkPressed = value; }

    public bool IsRevealing => !writing.IsFinished();

    public void Say(AdvisorSpeech speech)
    {
        (isOffer, waitsForClick) = (speech.IsOffer, speech.WaitsForClick);
        hint.Active = false;
        progressPlate.Active = speech.Progress != null;
        progress.Text = string.Format(texts.tutorialProgress, speech.Progress);
        // Enables both buttons again for a new offer, since answering the last one has disabled
        // them.
        buttons.Active = adButton.Enabled = skipButton.Enabled = isOffer;
        // An offer's text, starting at 104 at the most, ends at 1054 and so clears the buttons at
        // 1082. A speech that waits for a click gives up 42 of its 150 in height to the hint.
        words.Size = new(isOffer ? 950 : 1260, waitsForClick ? RoomHeight - HintHeight : RoomHeight);
        words.Text = OnParchment(speech.Text);
        // Letters below the full size mean that the label had to shrink the text to fit its two
        // lines. Without the fixed break it can divide the words itself.
        if (words.LetterSize < Letters) words.Text = words.Text.Replace('\n', ' '); // the lines are too uneven
        isOnSecondLine = false;
        writing.Init(audio);
        // A text shown whole still gets its second line reported, by the next Step.
        if (speech.IsWhole) writing.ForceFinish();
        else writing.Join();
        pop.Play(popping);
    }

    /// <summary>The tail of the parchment points at the speaker.</summary>
    public void StandIn(bool isAbove, bool isRight)
    {
        float top = isAbove ? 33 : 53;
        // The plate is 1414 wide: it leaves the side where the speaker stands free, ending at 1434
        // when he is on the right and starting at 486 when he is on the left.
        Position = new(isRight ? 20 : 486, isAbove ? 14 : 836);
        parchment.PictureName = isOffer ? "Advisor/OfferFrame" : isAbove ? "Advisor/BarUpper" : "Advisor/BarLower";
        parchment.Slice = isOffer ? offerEnds : ends;
        // Only the parchment is mirrored. The words are its sibling, not its child, so they stay
        // readable and get a position of their own for each side.
        parchment.Scale2 = new(isRight ? -1 : 1, 1);
        words.Position = new(isRight ? 54 : 104, top);
        // Begins where the shortened room for words ends, 108 below its top.
        hint.Position = new(isRight ? 814 : 850, top + RoomHeight - HintHeight);
        // Sticks out towards the middle of the screen: below a plate at the top, above one at the
        // bottom.
        progressPlate.Position = new(isRight ? 28 : 1006, isAbove ? 220 : -34);
    }

    public void ShowWholeText() => writing.ForceFinish();

    /// <summary>Coloured words were chosen for dark panels: here they need an edge, and some room for it.</summary>
    static string OnParchment(string text) => text
        .Replace(" <color=", $"{HairSpace} <color=")
        .Replace("<color=", $"<font={LanguageManager.FontDarkOutline}><color=").Replace("</color>", $"</color></font>{HairSpace}");

    void IStep.Step(FrameTime time)
    {
        hint.Active = waitsForClick && !IsRevealing;
        // If 30 letters stand above the second line, 29 visible ones are too few and the 30th lets
        // the report through.
        if (isOnSecondLine || words.VisibleCharacters < words.LettersAbove(1)) return;
        // Set before the call, so that a handler which starts another speech doesn't have the
        // reset made by Say overwritten.
        isOnSecondLine = true;
        SecondLineBegan?.Invoke();
    }
}

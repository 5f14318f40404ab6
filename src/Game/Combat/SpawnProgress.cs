/*
 * Shows a percentage on a golden bar with a caption, and can make the whole bar blink. Init
 * empties the bar and stops a blink, Show moves it to a new percentage, and Blink plays the clip.
 * The three properties let a caller wait for one step before it starts the next.
 */
namespace Quenmara;

/// <summary>What the round has earned on the board, until a minion is due.</summary>
public sealed class SpawnProgress : Node
{
    const float TimeToFillProgressBar = 1.2f;
    const string ProgressBarBlinkAnimationName = "MatchThreeProgressBarBlink";

    /// <summary>
    /// Two pulses, with peaks at 0.14 s and 0.49 s. The glow begins and ends at alpha 0, so it
    /// can't be seen outside the blink.
    /// </summary>
    static readonly Clip blink = new(ProgressBarBlinkAnimationName, 0.7f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, 1, Ease.Out), new(0.14f, 1.045f), new(0.35f, 1), new(0.49f, 1.045f), new(0.7f, 1)]),
            new("glow", Channel.Alpha, [new(0, 0), new(0.14f, 1), new(0.35f, 0.3f), new(0.49f, 1), new(0.7f, 0)]),
        ],
    };

    readonly FillBar spawnProgressBar;
    readonly ClipPlayer progressBarAnimation = new(blink);

    public SpawnProgress(string caption)
    {
        Size = new(728, 66);
        Image glow;
        Children =
        [
            glow = new("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(-8, -6, 744, 78), Tint = new(Theme.Gold), Alpha = 0 },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Fills = true },
            spawnProgressBar = new(
                new Image("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(12, 12, 704, 42) },
                new Label { Style = Theme.Outlined(36) with { Colour = Theme.Gold }, Align = TextAlign.Right, Place = new(500, 8, 190, 50) }),
            new Label(caption) { Style = Theme.Outlined(31), Place = new(38, 10, 360, 46) },
            progressBarAnimation,
        ];
        // Ties the clip's "glow" track to this picture; the key must be the same as the name in
        // the track.
        progressBarAnimation.Parts["glow"] = glow;
    }

    /// <summary>
    /// Compares the target and not what is drawn, so ask IsMoving too if the bar must have come to
    /// rest.
    /// </summary>
    public bool IsFull => spawnProgressBar.targetValue == spawnProgressBar.targetMaxValue;
    public bool IsMoving => spawnProgressBar.IsJoined;
    public bool IsBlinking => progressBarAnimation.State == ProgressBarBlinkAnimationName;

    public void Init()
    {
        progressBarAnimation.Rest();
        spawnProgressBar.Init(0, 100, new() { CurrentValuePostfix = "%", TimeToFill = TimeToFillProgressBar });
    }

    public void Show(uint percent)
    {
        spawnProgressBar.SetValue(percent);
        spawnProgressBar.Join();
    }

    public void Blink() => progressBarAnimation.Play(ProgressBarBlinkAnimationName);
}

/*
 * Adds up the watched time frame by frame and derives the bar and the three pictures from it. When
 * the time is up it calls earned and then closed, while Escape and the button lead to closed
 * alone. Close takes the panel away before it tells the caller.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>Plays a video over everything. The bar tells how long it still is.</summary>
public sealed class AdPanel : Node, IStep
{
    const float Seconds = 6;

    readonly Action earned, closed;
    readonly Diorama[] pictures = [.. Enumerable.Range(0, 3).Select(i => new Diorama($"Dynamic/StoryIntro{i + 1}") { Alpha = 0 })];
    readonly Image bar = new("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(648, 1008, 624, 28), Fill = 0 };
    float watched;

    public AdPanel(Action earned, Action closed)
    {
        (this.earned, this.closed) = (earned, closed);
        Size = Stage.Size;
        Solid = true;
        Children =
        [
            new Blocker { Colour = SKColors.Black },
            .. pictures,
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(640, 1000, 640, 44) },
            bar,
            new Button { Look = Theme.CloseButton, Place = new(1780, 40, 100, 100), Pressed = Close },
        ];
    }

    void IStep.Step(FrameTime time)
    {
        // Checked before the time is added, so that Escape in the last frame still closes without
        // a reward.
        if (Stage!.keyboard.WasPressed(Key.Escape))
        {
            Close();
            return;
        }
        watched += time.Delta;
        bar.Fill = watched / Seconds;
        for (int i = 0; i < pictures.Length; i++)
        {
            // At 3 s, own is 1.5, 0.5 and -0.5: two pictures are opaque, the third is invisible.
            // The factor 4 fades each in within the first quarter of its turn, 0.5 s.
            float own = watched / Seconds * pictures.Length - i; // from 0 to 1 while it is this picture's turn
            pictures[i].Alpha = Math.Clamp(own * 4, 0, 1);
            pictures[i].Scale = 1 + Math.Clamp(own, 0, 3) * 0.03f;
        }
        if (watched < Seconds) return;
        // The reward goes first because the closed handler of AdMobManager looks at the state of
        // the advisor's offer.
        earned();
        Close();
    }

    public void Close()
    {
        Destroy();
        closed();
    }
}

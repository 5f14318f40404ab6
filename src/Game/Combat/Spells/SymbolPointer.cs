/*
 * Turns a list of points into a looping clip that leads a hand along them at constant speed. The
 * hand is placed at the first point and the clip's keys are offsets from there.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>The tutorial's hand, which traces a symbol over and over.</summary>
public sealed class SymbolPointer : Node
{
    const float HandSize = 150, Speed = 620, Pause = 0.5f;

    /// <summary>Where the finger ends.</summary>
    static readonly Vector2 tip = new Vector2(0.14f, 0.1f) * HandSize;

    readonly Image hand = new("Advisor/Pointer") { Place = new(0, 0, HandSize, HandSize) };
    readonly ClipPlayer motion = new();

    public SymbolPointer()
    {
        Active = Touchable = false;
        hand.Add(motion);
        Children = [hand];
    }

    /// <summary>
    /// Needs at least one point, as the first anchors the rest.
    /// </summary>
    public void Trace(IReadOnlyList<Vector2> points)
    {
        var x = new List<KeyFrame>();
        var y = new List<KeyFrame>();
        float time = Pause;
        for (int i = 0; i < points.Count; i++)
        {
            // Time grows with distance: two points 310 apart give keys at 0.5 s and 1 s, a
            // fade-out until 1.25 s and a loop of 1.5 s.
            if (i > 0) time += Vector2.Distance(points[i - 1], points[i]) / Speed;
            x.Add(new(time, points[i].X - points[0].X));
            y.Add(new(time, points[i].Y - points[0].Y));
        }
        hand.Position = points[0] - tip;
        motion.Play(new Clip("Trace", time + Pause, ClipEnd.Loop)
        {
            Tracks =
            [
                new(Channel.X, [.. x]), new(Channel.Y, [.. y]),
                new(Channel.Alpha, [new(0, 0), new(Pause / 2, 1), new(time, 1), new(time + Pause / 2, 0)]),
            ],
        });
        Active = true;
    }
}

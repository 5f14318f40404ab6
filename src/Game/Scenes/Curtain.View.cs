using System.Numerics;

namespace Quenmara;

public sealed partial class Curtain
{
    const float HalfWidth = 960;

    /// <summary>How far a half hangs outside when the curtain is open: its tassel reaches over the middle.</summary>
    const float Away = 1040;

    static readonly Clip closing = new(InName, InTransitionTime)
    {
        Tracks =
        [
            new("left", Channel.X, [new(0, -Away, Ease.Out), new(InTransitionTime, 0)]),
            new("right", Channel.X, [new(0, Away, Ease.Out), new(InTransitionTime, 0)]),
        ],
    };

    static readonly Clip opening = new(OutName, OutTransitionTime)
    {
        Tracks =
        [
            new("left", Channel.X, [new(0, 0, Ease.In), new(OutTransitionTime, -Away)]),
            new("right", Channel.X, [new(0, 0, Ease.In), new(OutTransitionTime, Away)]),
        ],
    };

    readonly ClipPlayer animator = new(closing, opening);

    public Curtain()
    {
        Size = Stage.Size;
        Solid = true; // nothing below can be pressed while it moves
        Active = false;
        var left = new Image("Kit/Curtain") { Place = new(0, 0, HalfWidth, Size.Y) };
        var right = new Image("Kit/Curtain") { Place = new(HalfWidth, 0, HalfWidth, Size.Y), Scale2 = new Vector2(-1, 1) };
        (animator.Parts["left"], animator.Parts["right"]) = (left, right);
        Children = [right, left, animator];
    }
}

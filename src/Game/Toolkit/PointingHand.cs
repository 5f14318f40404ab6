using System.Numerics;

namespace Quenmara;

/// <summary>Points out what the player should press, and taps on it.</summary>
public sealed class PointingHand : Node
{
    const float Side = 150;

    /// <summary>Where the tip of the finger lies in the picture.</summary>
    public static readonly Vector2 Finger = new(0.1f * Side);

    static readonly Clip tapping = new("Tapping", 0.9f, ClipEnd.Loop)
    {
        Tracks = [new(Channel.X, [new(0, 0), new(0.45f, 18), new(0.9f, 0)]), new(Channel.Y, [new(0, 0), new(0.45f, 18), new(0.9f, 0)])],
    };

    public PointingHand()
    {
        Size = new(Side);
        Active = Touchable = false;
        Floats = true;
        var player = new ClipPlayer(tapping);
        Children = [new Image("Advisor/Pointer") { Size = Size, Children = [player] }];
        player.Play(tapping);
    }

    /// <summary>What it points at, in its parent. The hand comes from below, on the right.</summary>
    public Vector2 Tip { set => Position = value - Finger; }

    /// <summary>Points at a control on the stage, which the parent fills: beside its middle, where its name stands, and from a side on which there is room for the hand.</summary>
    public void PointAt(Node control)
    {
        var (middle, aside) = (control.StageBox.Middle, control.StageBox.Size * new Vector2(0.28f, 0.1f));
        bool isFromLeft = middle.X + aside.X + Side > Engine.Stage.Size.X, isFromAbove = middle.Y + aside.Y + Side > Engine.Stage.Size.Y;
        Scale2 = new(isFromLeft ? -1 : 1, isFromAbove ? -1 : 1);
        var tip = middle + aside * Scale2;
        if (!control.Covers(control.FromStage(tip))) tip = middle; // beside the walls of a house lies the meadow
        Position = tip - new Vector2(isFromLeft ? Side - Finger.X : Finger.X, isFromAbove ? Side - Finger.Y : Finger.Y);
    }
}

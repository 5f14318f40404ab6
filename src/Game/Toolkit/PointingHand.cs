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

    /// <summary>Points at a thing on the stage, which the parent fills: beside its middle, where its name stands, and from a side on which there is room for the hand.</summary>
    public void PointAt(Box thing)
    {
        var (place, aside) = (thing.Middle, thing.Size * new Vector2(0.28f, 0.1f));
        bool isFromLeft = place.X + aside.X + Side > Engine.Stage.Size.X, isFromAbove = place.Y + aside.Y + Side > Engine.Stage.Size.Y;
        Scale2 = new(isFromLeft ? -1 : 1, isFromAbove ? -1 : 1);
        Position = place + aside * Scale2 - new Vector2(isFromLeft ? Side - Finger.X : Finger.X, isFromAbove ? Side - Finger.Y : Finger.Y);
    }
}

/*
 * Shows a hand that drags from a piece towards its neighbour, over and over. One looping clip is
 * made for each direction, and its name is built from the direction both in Point and in
 * StartTutorialPointerAnimation, so the two must stay alike. The node is inactive until it is
 * started.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>The hand that shows which piece to drag where.</summary>
public sealed class SwapPointer : Node
{
    public enum PointerAnimationDirection : byte { Up, Down, Left, Right }

    const float Reach = 95;

    readonly Image hand = new("Advisor/Pointer") { Place = new(-14, -10, 100, 100) };
    /// <summary>
    /// Y grows downwards, so Up has the negative way. Each clip moves from 0.35 to 0.85 s, has
    /// faded by 1.2 s and ends at 1.5 s, so the jump back to the start is unseen.
    /// </summary>
    readonly ClipPlayer tutorialPointerAnimator = new(
        Point(PointerAnimationDirection.Up, Channel.Y, -Reach), Point(PointerAnimationDirection.Down, Channel.Y, Reach),
        Point(PointerAnimationDirection.Left, Channel.X, -Reach), Point(PointerAnimationDirection.Right, Channel.X, Reach));

    public SwapPointer()
    {
        Active = false;
        hand.Add(tutorialPointerAnimator);
        Children = [hand];
    }

    /// <summary>It comes down on the piece, pulls, lifts and begins again.</summary>
    static Clip Point(PointerAnimationDirection direction, Channel channel, float way) => new($"MatchThreePiecePointer{direction}", 1.5f, ClipEnd.Loop)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(0, 0), new(0.2f, 1), new(1, 1), new(1.2f, 0), new(1.5f, 0)]),
            new(Channel.Scale, [new(0, 1.25f), new(0.3f, 1), new(0.95f, 1), new(1.2f, 1.2f)]),
            new(channel, [new(0, 0), new(0.35f, 0), new(0.85f, way), new(1.5f, way)]),
        ],
    };

    public void StartTutorialPointerAnimation(Vector2 at, PointerAnimationDirection direction)
    {
        At = at;
        Active = true;
        tutorialPointerAnimator.Play($"MatchThreePiecePointer{direction}");
    }

    public void StopTutorialPointerAnimation() => Active = false;
}

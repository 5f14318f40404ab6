using System.Numerics;

namespace Quenmara.Engine;

/// <summary>How things come, go and fly, everywhere in the game alike. Afterwards each rests where it did before.</summary>
public static class Motions
{
    /// <summary>Moves a node as a whole; it has one at a time, so that a new way takes the place of the old one.</summary>
    sealed class Way : ClipPlayer
    {
        double? waitsUntil;

        /// <summary>The node stays unseen, at the start of its way, until its pictures are drawn: else they would hold up the first frame.</summary>
        public bool Waits { get; set; }

        public override void Step(FrameTime now)
        {
            if (Waits)
            {
                waitsUntil ??= now.Now + LongestWait;
                if (now.Now < waitsUntil && !Parent!.IsDrawable()) return;
                Waits = false;
            }
            base.Step(now);
        }
    }

    /// <summary>Down to this, pictures are drawn from the images that they have at rest.</summary>
    const float SmallestAtRest = 0.86f;

    const float FlightSeconds = 0.55f;
    const float TurnAroundSeconds = 0.08f;

    /// <summary>In seconds, for pictures: more than there is room for would never be ready all at once.</summary>
    public const double LongestWait = 0.5;

    const float SlideSeconds = 0.22f;

    static readonly Clip arriving = Arrival(0);

    static readonly Clip stamping = new("Stamp", 0.16f)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, 2.4f, Ease.In), new(0.16f, 1)]),
            new(Channel.Rotation, [new(0, -20, Ease.In), new(0.16f, 0)]),
            new(Channel.Alpha, [new(0, 0, Ease.Out), new(0.08f, 1)]),
        ],
    };

    static readonly Clip departing = new("Depart", 0.15f)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, 1, Ease.In), new(0.15f, SmallestAtRest)]),
            new(Channel.Alpha, [new(0, 1, Ease.In), new(0.15f, 0)]),
        ],
    };

    static readonly Clip fadingIn = new("FadeIn", 0.15f) { Tracks = [new(Channel.Alpha, [new(0, 0), new(0.15f, 1)])] };
    static readonly Clip fadingOut = new("FadeOut", 0.15f) { Tracks = [new(Channel.Alpha, [new(0, 1), new(0.15f, 0)])] };

    /// <summary>
    /// Shows the node, with a small overshoot. One that was just leaving turns around. Several that come together follow each
    /// other, each some seconds after the first.
    /// </summary>
    public static void Arrive(this Node node, float after = 0) => Come(node, after == 0 ? arriving : Arrival(after));

    /// <summary>Presses the node onto what lies below, like a seal. The call comes when it has landed.</summary>
    public static void Stamp(this Node node, Action? then = null) => Come(node, stamping, then);

    /// <summary>Something about the node has changed: it grows for a moment, by that share.</summary>
    public static void Jump(this Node node, float growth = 0.18f) =>
        Come(node, new("Jump", 0.35f) { Tracks = [new(Channel.Scale, [new(0, 1, Ease.Out), new(0.1f, 1 + growth), new(0.35f, 1)])] });

    /// <summary>The node stands at a new place, and is seen to move there from where it was.</summary>
    /// <param name="before">Its old place, seen from the new one.</param>
    public static void SlideFrom(this Node node, Vector2 before) => Come(node, new("Slide", SlideSeconds)
    {
        Tracks = [new(Channel.X, [new(0, before.X), new(SlideSeconds, 0)]), new(Channel.Y, [new(0, before.Y), new(SlideSeconds, 0)])],
    });

    /// <summary>The node leaves; when it has gone it is inactive, and the call comes.</summary>
    public static void Depart(this Node node, Action? then = null) => Leave(node, departing, then);

    /// <summary>The node goes at once; only its look is still seen to leave.</summary>
    public static void DepartAtOnce(this Node node) => LeaveAtOnce(node, departing);

    public static void FadeOutAtOnce(this Node node) => LeaveAtOnce(node, fadingOut);

    /// <summary>What the node looks like now lies over it and its neighbours, until whoever asked for it takes it away.</summary>
    public static Node LeaveLook(this Node node)
    {
        var look = new Afterimage(node);
        node.Parent!.Add(look);
        return look;
    }

    /// <summary>Shows what has no edges, like a veil over everything: it only fades.</summary>
    public static void FadeIn(this Node node) => Come(node, fadingIn);

    public static void FadeOut(this Node node, Action? then = null) => Leave(node, fadingOut, then);

    /// <summary>The node is there or not, at once, even if it was just coming or leaving when its screen was closed.</summary>
    public static void Settle(this Node node, bool isThere)
    {
        node.Children.OfType<Way>().FirstOrDefault()?.Destroy();
        node.Active = isThere;
    }

    /// <summary>The node is there or not from now on. What wasn't there before fades in.</summary>
    public static void SetShown(this Node node, bool isThere)
    {
        if (!isThere) node.Settle(isThere);
        else if (!node.Active) node.FadeIn();
    }

    /// <summary>A reward flies to its counter, and is gone there as after <see cref="Depart"/>.</summary>
    public static void FlyTo(this Node node, Node counter, Action? then = null)
    {
        node.Stage?.root.Arrange();
        var way = node.Parent!.FromStage(counter.StageBox.Middle) - node.ToParent(node.Size / 2);
        Leave(node, Flight(way), then);
    }

    /// <summary>All that comes or goes in the node has arrived: nobody sees it any more, and the next one finds it in order.</summary>
    public static void FinishMotions(this Node node)
    {
        while (node.Find<Way>() is { } way) // the end of one may begin the next
        {
            way.Rest();
            way.Ended!();
        }
    }

    static Clip Arrival(float start) => new("Arrive", start + 0.25f)
    {
        Tracks =
        [
            new(Channel.Scale, [new(start, SmallestAtRest, Ease.Over), new(start + 0.25f, 1)]),
            new(Channel.Alpha, [new(start, 0, Ease.Out), new(start + 0.1f, 1)]),
        ],
    };

    /// <summary>First aside, then ever faster up or down: a curve, not a line.</summary>
    static Clip Flight(Vector2 way) => new("Fly", FlightSeconds)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0), new(FlightSeconds, way.X)]),
            new(Channel.Y, [new(0, 0, Ease.In), new(FlightSeconds, way.Y)]),
            new(Channel.Scale, [new(0, 1), new(0.15f, 1.2f), new(FlightSeconds, 0.5f)]),
        ],
    };

    static void Come(Node node, Clip clip, Action? then = null)
    {
        node.Active = true;
        var way = WayOf(node);
        way.Ended = () =>
        {
            way.Destroy();
            then?.Invoke();
        };
        if (way.Clip == null) way.Waits = true;
        way.Play(clip, way.Clip == null ? 0 : TurnAroundSeconds);
    }

    static void Leave(Node node, Clip clip, Action? then)
    {
        var way = WayOf(node);
        way.Waits = false;
        way.Ended = () =>
        {
            node.Active = false;
            way.Destroy();
            then?.Invoke();
        };
        if (node.ActiveInTree) way.Play(clip, way.Clip == null ? 0 : TurnAroundSeconds);
        else way.Ended(); // nobody would see it go
    }

    static void LeaveAtOnce(Node node, Clip clip)
    {
        if (node.ActiveInTree)
        {
            var look = node.LeaveLook();
            Leave(look, clip, look.Destroy);
        }
        node.Active = false;
    }

    static Way WayOf(Node node)
    {
        foreach (var child in node.Children) if (child is Way found) return found;
        var way = new Way();
        node.Add(way);
        return way;
    }
}

/*
 * Draws the advisor and moves him on two levels. A Figure carries the skeleton, whose parts are
 * exchanged for face and arms while its numbered tracks play body, blinking, nodding and mouth
 * side by side. A ClipPlayer, added as the Figure's child, sails him in and out. Each setter
 * remembers its last value and ignores a repeat, so callers may set the same state again without
 * restarting a loop.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>The advisor in his boat, which floats in the air. He blinks, and speaks with his face and his hands.</summary>
public sealed class AdvisorFigure : Node
{
    /// <summary>
    /// The names are data: in lower case they become the ending of the face part, as Worried gives
    /// "-worried". Renaming one calls for a part of the new name in the skeleton.
    /// </summary>
    public enum Face : byte { Neutral, Happy, Surprised, Worried, Teasing }
    /// <summary>
    /// These names are also the names of the body's animations, passed on by ToString.
    /// </summary>
    public enum Gesture : byte { Resting, Pointing, Welcoming }

    const int BlinkTrack = 1, NodTrack = 2, MouthTrack = 3;

    /// <summary>Beyond the edge of the screen.</summary>
    const float Away = -620;

    /// <summary>
    /// He reaches his place after 0.3 s, tilted 4 degrees too far, and rights himself by 0.55 s.
    /// </summary>
    static readonly Clip sailingIn = new("SailIn", 0.55f, ClipEnd.Rest)
    {
        Tracks = [new(Channel.X, [new(0, Away, Ease.Out), new(0.3f, 0)]), new(Channel.Rotation, [new(0, -10), new(0.3f, 4), new(0.55f, 0)])],
    };

    static readonly Clip sailingOut = new("SailOut", 0.2f) { Tracks = [new(Channel.X, [new(0, 0, Ease.In), new(0.2f, Away)])] };

    readonly Figure figure;
    readonly ClipPlayer sailing = new(sailingIn, sailingOut);
    /// <summary>
    /// Null until first shown, so that the constructor's calls pass the check for repeats even for
    /// the enum's zero value.
    /// </summary>
    Face? face;
    Gesture? gesture;
    bool isTalking;

    public AdvisorFigure(ResourceManager resources)
    {
        Children = [figure = new(resources.advisorSkeleton) { Children = [sailing] }];
        Show(Face.Happy);
        Show(Gesture.Welcoming);
    }

    /// <summary>His mouth moves, and his head with it.</summary>
    public bool IsTalking
    {
        get => isTalking;
        set
        {
            if (isTalking == value) return;
            isTalking = value;
            if (!value)
            {
                figure.Stop(MouthTrack);
                figure.PlayNext(NodTrack, "Still");
                return;
            }
            figure.Play(MouthTrack, "Talking", loop: true);
            figure.Play(NodTrack, "Nodding", loop: true);
        }
    }

    public void Show(Face face)
    {
        if (this.face == face) return;
        this.face = face;
        figure.Dress("advisor-face", $"-{face.ToString().ToLowerInvariant()}");
        if (face is Face.Happy or Face.Teasing) figure.Stop(BlinkTrack); // these eyes are shut with joy
        else figure.Play(BlinkTrack, "Blinking", loop: true);
    }

    public void Show(Gesture gesture)
    {
        if (this.gesture == gesture) return;
        this.gesture = gesture;
        figure.Dress("advisor-arm-left", gesture == Gesture.Welcoming ? "-open" : "-resting");
        figure.Dress("advisor-arm-right", gesture switch { Gesture.Welcoming => "-open", Gesture.Pointing => "-pointing", _ => "-resting" });
        figure.Play(Figure.Body, gesture.ToString(), loop: true);
    }

    /// <summary>He comes from the edge that his back is turned to.</summary>
    public void SailIn()
    {
        const float TurnAroundSeconds = 0.1f;
        // While he is still sailing out he is Active, and the new clip blends in from where he is;
        // from hiding there is nothing to blend with.
        float blend = Active ? TurnAroundSeconds : 0;
        Active = Touchable = true;
        // Otherwise the callback left by an earlier SailOut would hide him as soon as he has
        // arrived.
        sailing.Ended = null;
        sailing.Play(sailingIn, blend);
    }

    public void SailOut()
    {
        IsTalking = Touchable = false;
        // He stays Active until the clip is over, or he would vanish instead of sailing; touches
        // are refused from the start.
        sailing.Ended = () => Active = false;
        sailing.Play(sailingOut);
    }

    /// <summary>The corners of his place are free.</summary>
    public override bool Covers(Vector2 point) => Vector2.Distance(point / Size, new(0.5f)) < 0.5f;

    protected override void OnResized()
    {
        // The width alone sets the scale, and the feet are shifted so that the box's corner falls
        // on the node's origin. With a box 600 wide at (-200, -700) and a Width of 300, the scale
        // is 0.5 and the feet are at (100, 350).
        var box = figure.Skeleton.box;
        figure.Scale = Width / box.Width;
        figure.Feet = -box.Position * figure.Scale;
    }
}

using System.Numerics;

namespace Quenmara;

using static Advisor.AdvisorLocation;
using static AdvisorFigure;

/// <summary>The advisor with his words, in a corner of the screen. He speaks with his whole body.</summary>
public sealed class Speaker : Node, IStep
{
    const float Small = 0.8f;

    /// <summary>Between two speeches he stays.</summary>
    const float MostSilence = 0.1f;

    public readonly SpeechPlate plate;
    readonly AdvisorFigure figure;
    AdvisorSpeech? speech;

    /// <summary>Where he stands, none while he is away.</summary>
    Advisor.AdvisorLocation? corner;

    /// <summary>Where he stood last; he may still be on his way from there.</summary>
    Advisor.AdvisorLocation lastCorner;

    float silence;

    /// <summary>He tells of something that can be seen.</summary>
    public bool Points { private get; set; }

    public Speaker(LanguageManager texts, AudioManager audio, ResourceManager resources)
    {
        Size = Stage.Size;
        Children = [plate = new(texts, audio) { Active = false }, figure = new(resources) { Active = false, Solid = true }];
    }

    public bool IsRevealing => speech != null && plate.IsRevealing;

    public void Say(AdvisorSpeech speech)
    {
        this.speech = speech;
        if (corner == null) plate.FadeIn();
        plate.Say(speech);
        Express(line: 0);
    }

    /// <summary>Has nothing more to say, and leaves unless he is given another speech at once.</summary>
    public void Leave() => (speech, silence) = (null, 0);

    /// <summary>Neither he nor his words can be seen.</summary>
    public bool IsAway => !figure.Active && !plate.Active;

    /// <summary>Goes to the corner of his speech, or to the one above or below it where he covers less of what he lifts.</summary>
    public void StandClearOf(Box[] lifted)
    {
        if (speech == null) return;
        Advisor.AdvisorLocation[] corners = [speech.Corner, speech.Corner ^ TopLeft];
        var best = corners.MinBy(corner =>
        {
            StandIn(corner);
            return lifted.Sum(place => Common(place, plate.StageBox) + Common(place, figure.StageBox));
        });
        if (corner != best) GoTo(best);
        else StandIn(best);
    }

    /// <summary>Where he stood before, he is seen to fade.</summary>
    void GoTo(Advisor.AdvisorLocation next)
    {
        if (figure.Active && lastCorner != next)
        {
            StandIn(lastCorner);
            this.FadeOutAtOnce();
            Active = true;
            figure.Active = false; // he comes anew, and so do his words
            plate.Settle(isThere: true);
            plate.FadeIn();
        }
        StandIn(next);
        figure.SailIn();
        corner = lastCorner = next;
    }

    void StandIn(Advisor.AdvisorLocation corner)
    {
        const float Side = 480, Edge = 12;
        bool isAbove = corner is TopLeft or TopRight, isRight = corner is BottomRight or TopRight;
        Pivot = new(isRight ? 1 : 0, isAbove ? 0 : 1);
        Scale = speech!.IsSmall ? Small : 1;
        figure.Place = new(isRight ? Stage.Size.X - Edge - Side : Edge, isAbove ? 4 : 596, Side, Side);
        figure.Scale2 = new(isRight ? -1 : 1, 1);
        plate.StandIn(isAbove, isRight);
    }

    static float Common(Box a, Box b)
    {
        var sides = Vector2.Min(new(a.Right, a.Bottom), new(b.Right, b.Bottom)) - Vector2.Max(a.Position, b.Position);
        return MathF.Max(0, sides.X) * MathF.Max(0, sides.Y);
    }

    /// <summary>His face goes with the tone in which a line ends.</summary>
    public void Express(int line)
    {
        if (speech == null) return;
        string[] lines = speech.Text.Split('\n');
        var tone = lines[Math.Min(line, lines.Length - 1)][^1] switch { '!' => Face.Happy, '?' => Face.Teasing, _ => Face.Neutral };
        var face = speech.Face ?? (speech.IsOffer ? Face.Teasing : tone);
        figure.Show(face);
        figure.Show(Points ? Gesture.Pointing : speech.IsOffer || face == Face.Happy ? Gesture.Welcoming : Gesture.Resting);
    }

    void IStep.Step(FrameTime time)
    {
        figure.IsTalking = IsRevealing;
        if (speech != null || corner == null || (silence += time.Delta) < MostSilence) return;
        corner = null;
        plate.FadeOut();
        figure.SailOut();
    }
}

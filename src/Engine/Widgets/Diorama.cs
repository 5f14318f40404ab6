using System.Numerics;

namespace Quenmara.Engine;

/// <summary>
/// A landscape that was drawn in layers. It fills the stage and lives: the eye sways a little, and what is near moves more
/// than what is far. It appears when all its layers are ready.
/// </summary>
public sealed class Diorama : Node, IStep
{
    /// <summary>Less than that nobody sees; the picture is drawn anew only for more.</summary>
    const float SmallestMove = 0.25f;

    /// <summary>How far the nearest layer moves to each side.</summary>
    static readonly Vector2 sway = new(22, 7);

    /// <summary>Makes room for the sway at the edges.</summary>
    const float Growth = 0.028f;

    const float LeavingSeconds = 0.4f;

    static readonly (string Name, float Nearness)[] layers = [("far", 0), ("back", 0.4f), ("middle", 0.7f), ("near", 1)];

    readonly string pictureName;
    readonly List<(Picture Picture, float Nearness)> pictures = [];
    Picture? guest;
    float guestAlpha = 1;
    bool guestLeaves;
    Vector2 swayed;

    public Diorama(string pictureName)
    {
        this.pictureName = pictureName;
        Size = Stage.Size;
    }

    /// <summary>A further layer, which hangs before the landscape and hardly moves.</summary>
    public string? Foreground { get; init; }

    /// <summary>A further layer, as near as the nearest: someone who may go away.</summary>
    public string? Guest { get; init; }

    /// <summary>How long the eye takes to sway there and back.</summary>
    public double SwaySeconds { get; init; } = 20;

    /// <summary>Whether it has appeared, or could.</summary>
    public bool IsReady { get; private set; }

    protected override void OnEnter()
    {
        pictures.Clear();
        foreach (var (name, nearness) in layers) Take(name, nearness);
        if (Guest != null) Take(Guest, 1);
        guest = Guest == null ? null : Stage!.pictures.Find($"{pictureName}/{Guest}");
        if (Foreground != null) Take(Foreground, 0.2f);

        void Take(string layer, float nearness)
        {
            if (Stage!.pictures.Find($"{pictureName}/{layer}") is { } picture) pictures.Add((picture, nearness));
        }
    }

    public void DismissGuest() => guestLeaves = true;

    void IStep.Step(FrameTime time)
    {
        if (guestLeaves && guestAlpha > 0)
        {
            guestAlpha = MathF.Max(0, guestAlpha - time.Delta / LeavingSeconds);
            Changed();
        }
        var (x, y) = Math.SinCos(time.Now / SwaySeconds * Math.Tau);
        var now = sway * new Vector2((float)x, (float)y);
        if (IsReady && Vector2.Distance(now, swayed) < SmallestMove) return;
        swayed = now;
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        IsReady = IsReady || Prepare(painter);
        if (!IsReady) return;
        foreach (var (picture, nearness) in pictures)
        {
            var place = Matrix3x2.CreateScale(1 + Growth * nearness, Size / 2) * Matrix3x2.CreateTranslation(swayed * nearness);
            var outer = painter.Enter(place, picture == guest ? guestAlpha : 1);
            painter.Draw(picture, picture.Box);
            painter.Leave(outer);
        }
    }

    /// <summary>All layers are made ready at the same time.</summary>
    bool Prepare(Painter painter)
    {
        bool areReady = true;
        foreach (var (picture, _) in pictures) areReady &= painter.IsReady(picture, picture.Box);
        return areReady;
    }
}

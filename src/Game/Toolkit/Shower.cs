using System.Numerics;

namespace Quenmara;

/// <summary>What was collected bursts out of a point and flies to its counter, piece after piece; then the shower is gone.</summary>
public sealed class Shower : Node, IStep
{
    const int Count = 30;
    const float PieceSize = 46;
    const float Reach = 110;
    const float BurstSeconds = 0.26f, FlightSeconds = 0.5f;

    /// <summary>Until the first piece is there.</summary>
    public const float SecondsToArrive = BurstSeconds + FlightSeconds;

    /// <summary>Between the first piece and the last.</summary>
    const float SpreadSeconds = 0.45f;

    readonly string pictureName;
    readonly Vector2 from, to;
    readonly (Vector2 Aside, float Delay)[] pieces;
    Picture? picture;
    float seconds;

    /// <summary>From and to are points of the stage.</summary>
    public Shower(string pictureName, Vector2 from, Vector2 to)
    {
        var random = new Random(1); // the same each time, so that pictures can be compared
        (this.pictureName, this.from, this.to) = (pictureName, from, to);
        Size = Stage.Size;
        Touchable = false;
        pieces = [.. Enumerable.Range(0, Count).Select(place => (AnyWay(random), SpreadSeconds * place / Count))];
    }

    static Vector2 AnyWay(Random random)
    {
        var (y, x) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector2(x, y * 0.8f) * Reach * MathF.Sqrt(random.NextSingle());
    }

    protected override void OnEnter() => picture = Stage!.pictures.Find(pictureName);

    public void Step(FrameTime time)
    {
        seconds += time.Delta;
        if (seconds < SpreadSeconds + BurstSeconds + FlightSeconds) Changed();
        else Destroy();
    }

    protected override void Draw(Painter painter)
    {
        if (picture == null) return;
        foreach (var (aside, delay) in pieces)
        {
            float age = seconds - delay;
            if (age is <= 0 or >= BurstSeconds + FlightSeconds) continue;
            var at = PlaceAt(aside, age) - new Vector2(PieceSize / 2);
            painter.Draw(picture, new(at.X, at.Y, PieceSize, PieceSize));
        }
    }

    /// <summary>First aside and slower, then ever faster to the counter.</summary>
    Vector2 PlaceAt(Vector2 aside, float age)
    {
        if (age < BurstSeconds) return from + aside * Ease.Out.At(age / BurstSeconds);
        float way = (age - BurstSeconds) / FlightSeconds;
        return new(float.Lerp(from.X + aside.X, to.X, Ease.Soft.At(way)), float.Lerp(from.Y + aside.Y, to.Y, Ease.In.At(way)));
    }
}

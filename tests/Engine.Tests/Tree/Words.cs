using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

/// <summary>Stands for a text: letters of 10 x 20 that wrap where the room ends.</summary>
sealed class Words : Node
{
    int letters;

    public Words(int letters) => this.letters = letters;

    public int Measured { get; private set; }

    public int Letters { get => letters; set { letters = value; ContentResized(); } }

    protected override Vector2 Measure(float room)
    {
        Measured++;
        float widest = MathF.Max(10, MathF.Floor(room / 10) * 10), whole = letters * 10;
        return whole <= widest ? new(whole, 20) : new(widest, MathF.Ceiling(whole / widest) * 20);
    }
}

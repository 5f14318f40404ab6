/*
 * Fills its whole area with one colour, and takes the stage's size when it is built.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>One colour over the whole screen.</summary>
public sealed class Veil : Node
{
    readonly SKColor colour;

    public Veil(SKColor colour)
    {
        this.colour = colour;
        Size = Stage.Size;
    }

    protected override void Draw(Painter painter) => painter.Fill(new(0, 0, Width, Height), colour);
}

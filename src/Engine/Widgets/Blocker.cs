using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Covers its parent and lets no press through to what lies below; it darkens it if it has a colour.</summary>
public sealed class Blocker : Node
{
    SKColor colour;

    public Blocker() => Fills = Solid = true;

    public SKColor Colour
    {
        get => colour;
        set
        {
            if (colour == value) return;
            colour = value;
            Changed();
        }
    }

    protected override void Draw(Painter painter) { if (colour.Alpha > 0) painter.Fill(new(0, 0, Width, Height), colour); }
}

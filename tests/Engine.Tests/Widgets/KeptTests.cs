/*
 * Checks that Kept, which draws its children into an image and then shows that, looks like direct
 * drawing and knows when to draw anew. Dot counts its Draw calls, and Redraw asks for frames
 * although nothing changed, so the count tells whether the image was used.
 */
using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class KeptTests : StageTest
{
    sealed class Dot : Node
    {
        public int Drawn { get; private set; }

        protected override void Draw(Painter painter)
        {
            Drawn++;
            painter.Fill(new(0, 0, Width, Height), SKColors.Orange, 7);
        }
    }

    /// <summary>
    /// Fractions and a turn put its edges between pixels, and the negative X lets it reach out to
    /// the left of its parent.
    /// </summary>
    readonly Dot dot = new() { Place = new(-20.3f, 11.7f, 90.5f, 61.2f), Rotation = 8 };
    readonly Kept kept;

    public KeptTests() : base(1280, 720)
    {
        pictures.Add("Test/Ring", 40, 40, canvas => canvas.DrawCircle(20, 20, 15, new SKPaint { IsStroke = true, StrokeWidth = 3, Color = SKColors.Cyan, IsAntialias = true }));
        kept = new() { Position = new(101.3f, 57.9f), Children = [dot, new Image("Test/Ring") { Position = new(60.5f, 40.1f) }] };
        host.stage.root.Add(kept);
    }

    /// <summary>
    /// Goes row by row, so that Zip pairs the same pixel of two pictures.
    /// </summary>
    SKColor[] Picture() => [.. from y in Enumerable.Range(0, 200) from x in Enumerable.Range(0, 250) select host.Pixel(x, y)];

    static int Difference(SKColor a, SKColor b) => Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));

    void Redraw(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            host.stage.Redraw();
            host.Frame();
        }
    }

    [Fact]
    public void The_image_looks_no_different_to_the_pixel()
    {
        host.Frame();
        var direct = Picture();
        Redraw(3);
        Assert.Equal(2, dot.Drawn); // once as it is, once for the image
        // Guards against two empty pictures being found equal.
        Assert.Contains(direct, colour => colour == SKColors.Orange);
        const int Rounding = 30; // of edges, which are worked out in other bands; half a pixel aside would be over 100
        Assert.All(direct.Zip(Picture()), pixel => Assert.InRange(Difference(pixel.First, pixel.Second), 0, Rounding));
    }

    [Fact]
    public void It_is_made_anew_only_when_something_in_it_changes()
    {
        Redraw(3);
        kept.Position += new Vector2(30, 0); // moving and fading as a whole
        Redraw();
        kept.Alpha = 0.5f;
        Redraw();
        Assert.Equal(2, dot.Drawn);

        dot.X += 20;
        Redraw(3);
        // A change inside costs two draws again, one direct and one for the new image: 2 + 2.
        Assert.Equal(4, dot.Drawn);
    }

    [Fact]
    public void Where_nothing_shows_nothing_is_drawn_again()
    {
        dot.Size = default;
        kept.Children = [dot];
        Redraw(5);
        // An empty result has to be remembered too, or five frames would draw five times.
        Assert.Equal(2, dot.Drawn);
    }
}

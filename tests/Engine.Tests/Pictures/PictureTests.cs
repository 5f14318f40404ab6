/*
 * Checks how pictures are made, kept and shown through headless hosts that draw from one picture
 * book. With Waits off a frame does not wait for pictures still being painted, so tests that need
 * them repeat Frame until the result appears or 20 seconds pass. Where an earlier image must stand
 * in for an unfinished one, a lock inside the painting code holds the new one back.
 */
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class PictureTests : IDisposable
{
    readonly PictureBook pictures = new();

    public void Dispose() => pictures.Dispose();

    [Theory]
    [InlineData(50, 100, true)]
    [InlineData(10, 10, false)]   // beside the ball
    [InlineData(50, 170, false)]  // in its soft shadow
    [InlineData(-5, 100, false)]
    [InlineData(50, 205, false)]
    public void What_is_painted_is_told_from_shadows_and_gaps(float x, float y, bool isPainted)
    {
        var ball = pictures.Add("Test/Ball", 100, 200, canvas =>
        {
            // Black at alpha 0x60, 96 of 255, must not count as painted, whereas the opaque ball
            // does.
            canvas.DrawOval(50, 170, 45, 15, new() { Color = SKColors.Black.WithAlpha(0x60) });
            canvas.DrawCircle(50, 100, 40, new() { Color = SKColors.Red });
        });
        Assert.Equal(isPainted, ball.IsPaintedAt(new(x, y)));
    }

    /// <summary>
    /// The picture lies between two fills, so a turn left behind by drawing it would misplace the
    /// blue one.
    /// </summary>
    sealed class Flag(Picture middle) : Node
    {
        protected override void Draw(Painter painter)
        {
            painter.Fill(new(0, 0, 100, 20), SKColors.Red);
            painter.Draw(middle, new(0, 20, 100, 20));
            painter.Fill(new(0, 40, 100, 20), SKColors.Blue);
        }
    }

    [Fact]
    public void A_turned_picture_leaves_what_is_drawn_after_it_alone()
    {
        var white = pictures.Add("Test/White", 100, 20, canvas => canvas.DrawColor(SKColors.White));
        using var host = new HeadlessHost(pictures);
        host.stage.root.Add(new Flag(white) { Place = new(200, 200, 100, 60), Rotation = 90 });
        host.Frame();
        // The flag is turned by 90 degrees about its middle (250, 230), so the red stripe, 20
        // above the middle, lands 20 to the right of it at 270.
        Assert.Equal([SKColors.Blue, SKColors.White, SKColors.Red], [host.Pixel(230, 230), host.Pixel(250, 230), host.Pixel(270, 230)]);
    }

    /// <summary>Shows nothing before all its pictures are there.</summary>
    sealed class Screen(Picture[] needed) : Node
    {
        public bool isReady;

        /// <summary>
        /// Count asks about every picture in each draw, where All would stop at the first that is
        /// not ready and leave the others unasked.
        /// </summary>
        protected override void Draw(Painter painter) => isReady = needed.Count(picture => painter.IsReady(picture, new Box(0, 0, 200, 200))) == needed.Length;
    }

    [Fact]
    public void What_a_screen_waits_for_is_ready_at_last_also_after_so_many_others_that_old_ones_have_to_go()
    {
        const int MoreThanIsKept = 4000, Side = 100;
        using var host = new HeadlessHost(pictures);
        for (int i = 0; i < MoreThanIsKept; i++)
        {
            pictures.Add($"Test/Old{i}", Side, Side, canvas => canvas.DrawColor(SKColors.Red));
            host.stage.root.Add(new Image($"Test/Old{i}") { Size = new(Side) });
        }
        // Waits goes off only after this frame, so the old pictures are made before the new ones
        // are asked for.
        host.Frame();
        host.stage.root.Children = [];
        pictures.Waits = false;
        var screen = new Screen([.. Enumerable.Range(0, 200).Select(i => pictures.Add($"Test/New{i}", 200, 200, canvas => canvas.DrawColor(SKColors.Lime)))]);
        host.stage.root.Add(screen);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            // A node that has not changed need not be drawn again, and only Draw updates isReady.
            screen.Changed();
            host.Frame();
            return screen.isReady;
        }, TimeSpan.FromSeconds(20)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)] // in the image of a part that stands still
    [InlineData(2)] // which is itself in such an image
    public void What_grows_shows_in_its_last_image_until_the_next_is_made(int keptParts)
    {
        object pen = new();
        pictures.Add("Test/Growing", 100, 100, canvas => { lock (pen) canvas.DrawColor(SKColors.Lime); });
        using var host = new HeadlessHost(pictures);
        Node shown = new Image("Test/Growing") { Size = new(100), Pivot = default };
        // Each turn wraps the last node in one more Kept, so two turns give an image within an
        // image.
        for (int i = 0; i < keptParts; i++) shown = new Kept { Size = new(100), Pivot = default, Children = [shown] };
        host.stage.root.Add(shown);
        host.Frame();
        host.stage.Redraw(); // a part is kept once it has shown twice
        host.Frame();
        pictures.Waits = false;
        lock (pen) // nobody else can draw it
        {
            shown.Scale = 1.5f;
            host.Frame();
            // Grown from its corner to 150, the picture covers 140, which lay outside it before,
            // so the old image must be shown enlarged.
            Assert.Equal(SKColors.Lime, host.Pixel(140, 140));
            Assert.True(host.stage.NeedsDrawing);
        }
        Assert.True(SpinWait.SpinUntil(() =>
        {
            host.Frame();
            return !host.stage.NeedsDrawing;
        }, TimeSpan.FromSeconds(20)));
    }

    [Fact]
    public void What_grows_never_shows_in_an_image_of_another_shape()
    {
        const float Border = 20;
        pictures.Add("Test/Plate", 100, 50, canvas =>
        {
            canvas.DrawColor(SKColors.Blue);
            canvas.DrawRect(0, 0, Border, 50, new() { Color = SKColors.Red });
        });
        using var host = new HeadlessHost(pictures);
        var plate = Plate(0, 80);
        host.stage.root.Children = [plate, Plate(200, 800)]; // the long one was seen last
        host.Frame();
        pictures.Waits = false;
        plate.Scale = 1.5f;
        host.Frame();
        // The plate is now 120 wide with a border of 20 * 1.5 = 30, so 25 is red and 35 blue. The
        // image of the long one, squeezed from 800 to 120, would have a border of 3 and show blue
        // at 25.
        Assert.Equal((SKColors.Red, SKColors.Blue), (host.Pixel(25, 20), host.Pixel(35, 20)));

        static Image Plate(float y, float width) => new("Test/Plate") { Slice = Slice.Sideways(Border), Place = new(0, y, width, 50), Pivot = default };
    }

    [Fact]
    public void A_flipbook_turns_its_pages_in_time()
    {
        SKColor[] pages = [SKColors.Red, SKColors.Lime, SKColors.Blue];
        for (int i = 0; i < pages.Length; i++)
        {
            // A copy for each page, as the lambda would otherwise share i, which has moved on if
            // the picture is painted later.
            var page = pages[i];
            pictures.Add($"Test/Page{i}", 10, 10, canvas => canvas.DrawColor(page));
        }
        using var host = new HeadlessHost(pictures);
        host.stage.root.Add(new Flipbook(["Test/Page0", "Test/Page1", "Test/Page2"], picturesASecond: 10));
        for (int i = 0; i < 2 * pages.Length; i++)
        {
            // The first step ends in the middle of a page, at 0.05, so each further 0.1 lands
            // mid-page too, away from the turns; at 0.35 the first page is back.
            host.Run(i == 0 ? 0.05 : 0.1);
            Assert.Equal(pages[i % pages.Length], host.Pixel(5, 5));
        }
    }
}

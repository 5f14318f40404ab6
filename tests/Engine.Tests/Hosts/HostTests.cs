/*
 * Draws a tall ring into a headless host and reads pixels back, to check scaling, bars, a capped
 * render height and drawing in bands; further tests cover allocations and which addresses are
 * opened. Shown builds a host with the ring and draws one frame, so its pixels can be read at
 * once. The caller owns that host, while the picture book lives until the test is over.
 */
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class HostTests : IDisposable
{
    readonly PictureBook pictures = new();

    /// <summary>
    /// The ring is a gold oval with a navy one inside it, 50 smaller on each side, so the colour of
    /// a pixel tells how far in it lies.
    /// </summary>
    public HostTests() => pictures.Add("Test/Ring", 300, 1400, canvas =>
    {
        using var paint = new SKPaint { Color = SKColors.Gold, IsAntialias = true };
        canvas.DrawOval(new SKRect(0, 0, 300, 1400), paint);
        paint.Color = SKColors.Navy;
        canvas.DrawOval(new SKRect(50, 50, 250, 1350), paint);
    });

    public void Dispose() => pictures.Dispose();

    [Fact]
    public void The_bands_of_a_frame_fit_together()
    {
        // At this size a stage unit is one pixel. The ring reaches from -160 to 1240, beyond both
        // edges, so it crosses every row at which two bands could meet.
        using var host = Shown(new(123, -160, 300, 1400), 1920, 1080);
        using var whole = SKSurface.Create(new SKImageInfo(1920, 1080, SKColorType.Bgra8888, SKAlphaType.Opaque));
        whole.Canvas.Clear(SKColors.Black);
        using var painter = new Painter(pictures);
        painter.Begin(whole.Canvas, Window.StagePlace(1920, 1080));
        host.stage.Draw(painter);
        using var expected = SKBitmap.FromImage(whole.Snapshot());

        for (int y = 0; y < 1080; y++)
            for (int x = 123; x < 423; x += 7) Assert.Equal(expected.GetPixel(x, y), host.Pixel(x, y));
    }

    [Theory]
    [InlineData(1280, 720, int.MaxValue)]
    [InlineData(1280, 720, 480)] // rendered smaller than it shows
    [InlineData(1200, 1000, 333)] // with bars above and below
    public void Everything_shows_at_its_place_and_nothing_beside_the_stage(int width, int height, int maxRenderHeight)
    {
        using var host = Shown(new(810, -160, 300, 1400), width, height, maxRenderHeight);

        // The ring spans 810 to 1110 on the stage, so its middle is 960, 825 lies in the gold rim
        // and 780 beside it.
        Assert.Equal(SKColors.Navy, host.Pixel(width / 2, height / 2));
        Assert.Equal(SKColors.Gold, host.Pixel(width * 825 / 1920, height / 2));
        Assert.Equal(SKColors.Black, host.Pixel(width * 780 / 1920, height / 2));
        // A window of 1200 by 1000 has a stage 675 high, which leaves (1000 - 675) / 2 = 162 for
        // each bar.
        int bar = (height - width * 9 / 16) / 2;
        if (bar > 0) Assert.Equal(SKColors.Black, host.Pixel(width / 2, bar - 5));
    }

    [Fact]
    public void In_a_tall_window_only_the_stage_counts_against_the_most_that_is_rendered()
    {
        var place = new Box(810, -160, 300, 1400);
        // The stage in this window is only 960 by 540, so a cap of 540 must change nothing, though
        // the window is 1080 high.
        using var capped = Shown(place, 960, 1080, maxRenderHeight: 540);
        using var free = Shown(place, 960, 1080);

        for (int x = 400; x < 560; x++) Assert.Equal(free.Pixel(x, 540), capped.Pixel(x, 540));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // something small has changed, and all of it is drawn again
    public void A_still_screen_allocates_nothing(bool isDrawn)
    {
        using var host = Shown(new(810, -160, 300, 1400), 320, 180); // so small that one core draws it
        host.stage.root.Add(new Image("Test/Ring") { Place = new(200, 200, 300, 300), Rotation = 20 });
        host.stage.root.Add(new Label("<b>Still</b> here") { Style = new() { Outline = SKColors.Black } });
        if (isDrawn) host.MainLoop = host.stage.Redraw;
        // What is made once and then kept is made in this first second, so that the next one
        // measures the steady state.
        host.Run(1);
        long before = GC.GetAllocatedBytesForCurrentThread();

        host.Run(1);

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Theory]
    [InlineData("https://quenmara.example/news", true)]
    [InlineData("mailto:hello@quenmara.example", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calculator.exe", false)]
    public void Only_pages_and_letters_are_opened(string address, bool expected)
    {
        using var host = new HeadlessHost(pictures, 320, 180);

        host.OpenAddress(address);

        Assert.Equal(expected ? address : null, host.OpenedAddress);
    }

    HeadlessHost Shown(Box place, int width, int height, int maxRenderHeight = int.MaxValue)
    {
        var host = new HeadlessHost(pictures, width, height) { MaxRenderHeight = maxRenderHeight };
        host.stage.root.Add(new Image("Test/Ring") { Place = place });
        host.Frame();
        return host;
    }
}

/*
 * Checks a layered landscape by reading pixels: how far its layers drift, and whether a guest
 * appears and goes. Each test builds its own picture book and host, and the order of the using
 * lines disposes the host before the pictures it draws from.
 */
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class DioramaTests
{
    [Fact]
    public void Near_things_move_more_than_far_ones_and_no_edge_comes_into_sight()
    {
        using var pictures = new PictureBook();
        foreach (var (layer, colour, place) in new[]
        {
            ("far", SKColors.Blue, SKRect.Create(0, 0, 1920, 1080)), ("back", SKColors.Red, SKRect.Create(900, 0, 100, 300)),
            ("middle", SKColors.Transparent, default), ("near", SKColors.Lime, SKRect.Create(900, 700, 100, 380)),
        })
            pictures.Add($"Test/Land/{layer}", 1920, 1080, canvas => canvas.DrawRect(place, new() { Color = colour }));
        // 960 pixels show 1920 units, so the bars of 100 units are about 50 pixels wide near x =
        // 450, red at the top and green at the bottom, where neither hides the other.
        using var host = new HeadlessHost(pictures, 960, 540);
        host.stage.root.Add(new Diorama("Test/Land"));

        var red = new HashSet<int>();
        var green = new HashSet<int>();
        for (int moment = 0; moment < 20; moment++)
        {
            host.Run(1);
            foreach (var (x, y) in new[] { (0, 0), (959, 0), (0, 539), (959, 539) }) Assert.Equal(SKColors.Blue, host.Pixel(x, y));
            red.Add(LeftEdge(50, SKColors.Red));
            green.Add(LeftEdge(500, SKColors.Lime));
        }
        // The way between the leftmost and the rightmost edge in twenty samples a second apart, in
        // pixels.
        Assert.InRange(green.Max() - green.Min(), 18, 24);
        Assert.InRange(red.Max() - red.Min(), 6, 11);

        // Looks for the exact colour, so blended edge pixels are passed over. First throws if the
        // bar is not found between 400 and 599.
        int LeftEdge(int y, SKColor colour) => Enumerable.Range(400, 200).First(x => host.Pixel(x, y) == colour);
    }

    [Fact]
    public void A_guest_stands_in_the_landscape_until_he_is_dismissed()
    {
        using var pictures = new PictureBook();
        foreach (var (layer, colour) in new[] { ("far", SKColors.Blue), ("guest", SKColors.Red) })
            pictures.Add($"Test/Land/{layer}", 1920, 1080, canvas => canvas.DrawRect(SKRect.Create(0, 0, 1920, 1080), new() { Color = colour }));
        using var host = new HeadlessHost(pictures, 960, 540);
        var land = new Diorama("Test/Land") { Guest = "guest" };
        host.stage.root.Add(land);
        host.Run(1);
        Assert.Equal(SKColors.Red, host.Pixel(480, 270));
        land.DismissGuest();
        host.Run(1);
        Assert.Equal(SKColors.Blue, host.Pixel(480, 270));
    }
}

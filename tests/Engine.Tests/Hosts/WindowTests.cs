using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public class WindowTests
{
    [Theory]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(3840, 2160, 2560, 1440)] // two thirds of a large monitor
    [InlineData(3440, 1440, 1707, 960)] // a wide one: its height decides
    [InlineData(1366, 728, 1165, 655)] // a small one keeps a rim for the window's frame
    [InlineData(1080, 1920, 972, 547)] // standing upright
    public void A_new_window_suits_the_monitor(int width, int height, int expectedWidth, int expectedHeight)
    {
        var size = Window.StartSize(new(width, height));

        Assert.Equal((expectedWidth, expectedHeight), ((int)MathF.Round(size.X), (int)MathF.Round(size.Y)));
    }

    [Theory]
    [InlineData(1280, 720, 0, 0, 1280, 720)]
    [InlineData(900, 900, 0, 197, 900, 506.25f)] // bars above and below
    [InlineData(1500, 600, 217, 0, 1066.6667f, 600)] // bars left and right
    public void The_stage_lies_in_the_middle(int width, int height, float x, float y, float stageWidth, float stageHeight)
    {
        var box = Window.StageBox(Window.StagePlace(width, height));

        Assert.Equal(new Vector2(x, y), box.Position);
        Assert.Equal(stageWidth, box.Width, 0.01f);
        Assert.Equal(stageHeight, box.Height, 0.01f);
    }
}

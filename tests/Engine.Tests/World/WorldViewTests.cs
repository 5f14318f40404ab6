/*
 * Checks how points of a world map to the stage, in a WorldView and in a CameraPanel that shows
 * the same world through its own camera. The camera's size is half the height shown, in world
 * units, so 5.4 on a stage 1080 high gives 100 units to one. The two colours of Flag tell where it
 * stands and that it is upright, and its counters tell how often it was drawn and hit.
 */
using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class WorldViewTests : StageTest
{
    /// <summary>Counts how often it is drawn and clicked.</summary>
    sealed class Flag(string pictureName) : Image(pictureName), IPointerHandler
    {
        public int drawn, clicked;

        protected override void Draw(Painter painter)
        {
            drawn++;
            base.Draw(painter);
        }

        public void OnPointerDown(PointerEvent e) { }
        public void OnPointerUp(PointerEvent e) { }
        public void OnPointerClick(PointerEvent e) => clicked++;
    }

    readonly WorldView world;
    readonly Flag flag;

    public WorldViewTests()
    {
        pictures.Add("Test/Flag", 100, 200, canvas => // red above blue
        {
            canvas.DrawColor(SKColors.Red);
            canvas.DrawRect(0, 100, 100, 100, new() { Color = SKColors.Blue });
        });
        host.stage.root.Add(world = new() { Children = [flag = new("Test/Flag") { At = new(3, 2), Solid = true }] });
        host.Frame();
    }

    /// <summary>
    /// In the fourth row 10.8 gives 50 to one, so the origin seen from (1, -2) is at 960 - 50 = 910
    /// and 540 - 2 * 50 = 440.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 5.4f, 0, 0, 960, 540)]
    [InlineData(0, 0, 5.4f, 9.6f, 5.4f, 1920, 0)] // y points up
    [InlineData(1, -2, 5.4f, 0, 0, 860, 340)]
    [InlineData(1, -2, 10.8f, 0, 0, 910, 440)] // twice as much shows
    public void A_camera_shows_a_point(float x, float y, float size, float pointX, float pointY, float stageX, float stageY)
    {
        world.Camera = new(x, y, size);
        var shown = world.ToStage(WorldLayer.ToPixels(new(pointX, pointY)));
        Assert.Equal((stageX, stageY), (shown.X, shown.Y));
        Assert.True(Vector2.Distance(new(pointX, pointY), world.StageToWorld(shown)) < 0.001f);
    }

    [Theory]
    [InlineData(0, 0, 5.4f, 1260, 340)]
    [InlineData(3, 2, 2.7f, 960, 540)]
    public void What_lives_in_it_stands_upright_on_its_point_and_can_be_clicked(float x, float y, float size, int stageX, int stageY)
    {
        world.Camera = new(x, y, size);
        host.Frame();
        Assert.Equal((SKColors.Red, SKColors.Blue), (host.Pixel(stageX, stageY - 20), host.Pixel(stageX, stageY + 20)));
        // This point is inside the flag, which reaches 50 to the side and 100 up, or twice that at
        // size 2.7. The next is 105 to the side, beyond it at either size.
        host.Click(new Vector2(stageX + 45, stageY - 90));
        host.Click(new Vector2(stageX + 105, stageY));
        Assert.Equal(1, flag.clicked);
    }

    [Fact]
    public void A_panel_shows_the_world_through_its_own_camera_and_cuts_it_off()
    {
        var panel = new CameraPanel(world) { Position = new(100, 100), Size = new(200, 200), Camera = new(3, 2, 0.5f) };
        host.stage.root.Add(panel);
        for (int frame = 0; frame < 3; frame++) // drawn, kept, shown again
        {
            host.Draw();
            // A height of 200 at size 0.5 gives 200 to one, with the flag's middle in that of the
            // panel. The flag is then 400 high, so that it ends at 100 and 300 is the panel's
            // doing.
            Assert.Equal((SKColors.Red, SKColors.Blue), (host.Pixel(200, 190), host.Pixel(200, 210)));
            Assert.Equal((SKColors.Black, SKColors.Black), (host.Pixel(200, 90), host.Pixel(200, 310)));
        }
        flag.At += new Vector2(0, 0.5f);
        host.Frame();
        // Half a unit is 100 pixels here: the flag's middle is now at y = 100, and its blue half
        // has reached this point.
        Assert.Equal(SKColors.Blue, host.Pixel(200, 190));
    }

    [Fact]
    public void A_panel_draws_a_still_world_once()
    {
        var panel = new CameraPanel(world) { Size = new(200, 200), Camera = new(3, 2, 0.5f) };
        host.stage.root.Add(panel);
        // Gives the panel time to keep its picture, so that the ten draws below count the world's
        // own view alone.
        for (int i = 0; i < 3; i++) host.Draw();
        int before = flag.drawn;
        for (int i = 0; i < 10; i++) host.Draw();
        Assert.Equal(10, flag.drawn - before); // by the world's own view

        panel.Destroy();
        flag.At = default;
        host.Frame();
        // One more draw, not two: a destroyed panel must not follow the changes of the world.
        Assert.Equal(11, flag.drawn - before);
    }

    [Fact]
    public void A_panel_that_looks_closer_waits_for_no_picture_and_is_sharp_in_the_end()
    {
        object pen = new();
        pictures.Add("Test/Grass", 100, 100, canvas => { lock (pen) canvas.DrawRect(0, 0, 50, 100, new() { Color = SKColors.Lime }); });
        world.Children = [new Image("Test/Grass") { Size = new(100) }];
        host.Frame();
        pictures.Waits = false;
        host.stage.root.Add(new CameraPanel(world) { Position = new(100, 100), Size = new(200, 200), Camera = new(0, 0, 0.3f) });
        // Drawing the picture needs the same lock, so no other thread can finish it while this one
        // holds it. A frame that waited for that would never return.
        lock (pen) // nobody else can draw it
        {
            for (int frame = 0; frame < 3; frame++)
            {
                host.Frame();
                Assert.True(host.stage.NeedsDrawing);
            }
        }
        // With the lock free the picture can be finished, and frames go on until nothing is left
        // to draw. The limit turns an endless wait into a failure.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            host.Frame();
            return !host.stage.NeedsDrawing;
        }, TimeSpan.FromSeconds(20)));
    }
}

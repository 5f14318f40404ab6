/*
 * Draws a small figure on a test stage and reads single pixels to tell which part is where. The
 * constructor makes one coloured square for each picture, reads the skeleton from Json and puts
 * the figure's feet at (400, 400). The tests then play animations, let time pass with host.Run and
 * look through At, which draws first. Colours name the parts: red or blue for the body, lime for
 * the eye over it, blue for the arm, white for the light, black where nothing is.
 */
using System.Numerics;
using System.Text;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

/// <summary>A figure of squares: the body, which walks and falls, the eye over it, which shuts, and an arm that waves.</summary>
public sealed class FigureTests : StageTest
{
    /// <summary>
    /// Keys are a time and a value. Walk moves the root evenly from 0 to 100 in a second, while
    /// Fall and Wave hold one value from the start. The arm's pivot is 50 above the root.
    /// </summary>
    const string Json = """
        {
          "box": [-50, -100, 100, 100],
          "bones": [{"name": "root", "x": 0, "y": 0}, {"name": "arm", "parent": "root", "x": 0, "y": -50}],
          "slots": [{"name": "body", "bone": "root"}, {"name": "eye", "bone": "root", "picture": "eye"}, {"name": "arm", "bone": "arm"}],
          "animations": {
            "Walk": {"length": 1, "bones": {"root": {"x": [[0, 0, "line"], [1, 100]]}}},
            "Fall": {"length": 0.5, "bones": {"root": {"x": [[0, 200]]}}},
            "Wave": {"length": 1, "bones": {"root": {"x": [[0, 100]]}, "arm": {"turn": [[0, 90]], "sy": [[0, 2]]}}},
            "Shut": {"length": 0.2, "slots": {"eye": {"alpha": [[0, 0]]}}},
            "Glow": {"like": "Walk", "length": 3, "show": {"bo": "light"}, "bones": {"root": {"y": [[0, 10]]}}}
          }
        }
        """;

    readonly Figure figure;

    public FigureTests() : base(960, 540) // half the stage's size
    {
        // Each square fills 4 to 36 of its 40 units, so a part moved by x is seen from x + 4 to x
        // + 36, and the tests look near the middle, x + 20.
        foreach (var (name, colour) in new[] { ("body_red", SKColors.Red), ("body_blue", SKColors.Blue), ("arm_long", SKColors.Blue), ("eye", SKColors.Lime), ("light", SKColors.White) })
            pictures.Add("Test/" + name, 40, 40, canvas => canvas.DrawRect(4, 4, 32, 32, new SKPaint { Color = colour }));
        figure = new(Skeleton.Read(Encoding.UTF8.GetBytes(Json), pictures.Set("Test"))) { Feet = new(400, 400) };
        figure.Dress("body", "_red");
        host.stage.root.Add(figure);
    }

    /// <summary>What is seen at a point that far from the feet; the drawings begin there.</summary>
    SKColor At(float x, float y = 20)
    {
        host.Draw();
        // The picture has half the stage's size, so stage units are halved to find the pixel.
        return host.Pixel((int)(400 + x) / 2, (int)(400 + y) / 2);
    }

    [Fact]
    public void The_body_keeps_its_last_pose_and_other_tracks_let_go()
    {
        var ended = new List<string>();
        figure.Ended = ended.Add;
        Assert.Equal(SKColors.Lime, At(20));
        figure.Play(Figure.Body, "Walk");
        figure.Play(1, "Shut");
        host.Run(0.1);
        Assert.Equal(SKColors.Red, At(20)); // the eye is shut
        host.Run(3);
        // Walk has ended at 100, and its pose stays. Shut has ended too, but its track let go, so
        // the eye is back.
        Assert.Equal(SKColors.Lime, At(120));
        Assert.Equal(["Shut", "Walk"], ended);
        Assert.Equal(("Walk", null), (figure.Playing(Figure.Body), figure.Playing(1)));
        host.Draw();
        host.Frame();
        Assert.False(host.stage.NeedsDrawing); // it stands still, so nothing is drawn again
    }

    [Fact]
    public void The_body_goes_over_softly_from_the_pose_that_was_shown()
    {
        figure.Play(Figure.Body, "Walk");
        host.Run(2);
        // Drawing makes the pose at 100 the last one shown, from which the next change must start.
        At(0);
        figure.Play(Figure.Body, "Walk"); // never seen, so it doesn't count
        figure.Play(Figure.Body, "Fall");
        host.Run(0.075);
        // At 150 the eye covers 154 to 186. Had the change begun at the unseen Walk's 0, it would
        // be at 100 now and leave this point black.
        Assert.Equal(SKColors.Lime, At(170)); // half the way from 100 to 200
        host.Run(0.1);
        Assert.Equal(SKColors.Lime, At(220));
    }

    [Fact]
    public void What_is_queued_waits_for_the_end_of_a_round()
    {
        figure.Play(Figure.Body, "Walk", loop: true);
        host.Run(1.5);
        figure.PlayNext(Figure.Body, "Fall");
        figure.PlayNext(Figure.Body, "Walk", loop: true);
        // 1.9 seconds in, the second round still runs. It ends at 2, Fall lasts until 2.5, and the
        // looks at 2.1 and 2.6 find Fall and then Walk.
        host.Run(0.4);
        Assert.Equal("Walk", figure.Playing(Figure.Body));
        host.Run(0.2);
        Assert.Equal("Fall", figure.Playing(Figure.Body));
        host.Run(0.5);
        Assert.Equal("Walk", figure.Playing(Figure.Body));
    }

    [Fact]
    public void An_animation_adds_to_the_one_that_it_is_like()
    {
        figure.Play(2, "Shut");
        figure.Play(3, "Glow");
        host.Run(0.1);
        // Walk's x is 10 by now and Glow's own y is 10, so the light covers 14 to 46 both ways. A
        // body that wasn't lowered would end at 36, above this point.
        Assert.Equal(SKColors.White, At(30, 44)); // it shows its own picture, lower than the body would
        host.Run(1);
        Assert.Equal(SKColors.Black, At(30, 44));
        // Glow lasts 3 seconds, but the Walk in it reached 100 after one and stays there. Shut is
        // over, so the eye covers the light.
        Assert.Equal(SKColors.Lime, At(120, 30));
        figure.Stop(3);
        Assert.Equal(SKColors.Lime, At(20));
    }

    [Fact]
    public void Bones_turn_around_their_pivots_and_follow_their_parents()
    {
        figure.Dress("arm", "_long");
        figure.Play(Figure.Body, "Wave");
        // 20 right and 70 below the shoulder: twice as far down, then turned to the left of it, then carried along.
        Assert.Equal(SKColors.Blue, At(100 - 140, -50 + 20));
        // Stretched, the arm begins 108 left of the shoulder. Unstretched it would lie 54 to 86
        // away and cover this point.
        Assert.Equal(SKColors.Black, At(100 - 70, -50 + 20));
    }

    [Fact]
    public void Changes_clothes_and_skeletons()
    {
        // Looped, so that the eye stays shut and the body's colour can be seen under it.
        figure.Play(1, "Shut", loop: true);
        figure.Dress("", "_blue");
        Assert.Equal(SKColors.Blue, At(20));
        figure.Dress("body", "_that nobody drew");
        Assert.Equal(SKColors.Black, At(20));
        figure.Skeleton = Skeleton.Read(Encoding.UTF8.GetBytes(Json), pictures.Set("Test"));
        Assert.Equal(new Vector2(400, 400), figure.Feet);
        // Lime means that the eye is open: the looping Shut didn't go over to the new skeleton.
        Assert.Equal(SKColors.Lime, At(20));
    }

    [Fact]
    public void Wears_its_old_clothes_until_the_new_ones_are_drawn()
    {
        figure.Play(1, "Shut", loop: true);
        host.Frame();
        pictures.Waits = false;
        figure.Dress("body", "_blue");
        var seen = new HashSet<SKColor>();
        // Add is true only for a colour not seen before, so this ends at the first blue. Each try
        // draws, and a moment without clothes would put black into the set and fail below.
        host.RunUntil(() => seen.Add(At(20)) && seen.Contains(SKColors.Blue), "the new clothes are there");
        Assert.Subset(new HashSet<SKColor> { SKColors.Red, SKColors.Blue }, seen);
    }

    /// <summary>A figure that fades must not show its body through its face.</summary>
    [Fact]
    public void Fades_and_takes_colours_as_a_whole()
    {
        figure.Alpha = 0.5f;
        // If the parts faded one by one, the red body would shine through and leave about 64 in
        // red.
        Assert.Equal(new SKColor(0, 128, 0), At(20));
        figure.Colour = SKColors.White.WithAlpha(128);
        // Both halves multiply: 255 × 0.5 × 0.5 is about 64.
        Assert.InRange(At(20).Green, 62, 66);
        (figure.Alpha, figure.Colour) = (1, new(255, 100, 0));
        Assert.InRange(At(20).Green, 98, 102);
        figure.IsGrey = true;
        var grey = At(20);
        Assert.True(grey.Red == grey.Green && grey.Green == grey.Blue && grey.Red > 100);
    }

    [Fact]
    public void Scaling_and_mirroring_leave_the_feet_where_they_are()
    {
        figure.Scale2 = new(-2, 2);
        // The point (30, 30) of the square goes to (-60, 60), and nothing is left on the right
        // side.
        Assert.Equal((SKColors.Lime, SKColors.Black), (At(-60, 60), At(60, 60)));
        Assert.Equal(new Vector2(400, 400), figure.Feet);
    }

    /// <summary>The engine puts figures and turned pictures together itself; a tinted one comes from Skia.</summary>
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(17, 1, 1)]
    [InlineData(90, 0.7f, 1.4f)]
    [InlineData(200, -1.3f, 1)]
    [InlineData(-31, 3, 3)]
    public void Its_parts_and_plain_pictures_look_as_Skia_would_turn_and_stretch_them(float rotation, float scaleX, float scaleY)
    {
        var place = new Node { Position = new(300, 200), Rotation = rotation, Scale2 = new(scaleX, scaleY) };
        host.stage.root.Add(place);
        place.Add(figure);
        // Puts the eye's corner on the node's origin, where the picture's corner will be, so that
        // both cover the same pixels.
        figure.Feet = Vector2.Zero;
        var drawn = Pixels();
        figure.Detach();
        // The white tint changes no colour but has Skia draw the picture, which gives the image to
        // compare with.
        var picture = new Image("Test/eye") { Tint = new(SKColors.White) };
        place.Add(picture);
        var expected = Pixels();
        picture.Tint = null;
        var plain = Pixels();
        // Makes sure that the figure was in view, as two black images would agree as well.
        Assert.Contains(SKColors.Lime, drawn);
        Assert.InRange(Difference(drawn), 0, 0.2);
        Assert.InRange(Difference(plain), 0, 0.2);

        // Only green counts, because the red body under the eye may show at its edges and the
        // single picture has none. Over 60,000 pixels, an average of 0.2 allows about 47 that are
        // wholly wrong.
        double Difference(SKColor[] pixels) => pixels.Zip(expected).Average(pair => Math.Abs(pair.First.Green - pair.Second.Green));

        SKColor[] Pixels()
        {
            host.Draw();
            return [.. from y in Enumerable.Range(0, 200) from x in Enumerable.Range(0, 300) select host.Pixel(x, y)];
        }
    }

    /// <summary>Its image must last as long as the recordings that show it.</summary>
    [Fact]
    public void Shows_in_a_kept_part_and_through_a_second_camera()
    {
        var world = new WorldView();
        var kept = new Kept { Children = [world] };
        host.stage.root.Add(kept);
        world.Add(figure);
        figure.At = Vector2.Zero; // the middle of the stage
        host.stage.root.Add(new CameraPanel(world) { Place = new(0, 0, 480, 270), Camera = Camera.Full });
        for (int i = 0; i < 5; i++)
        {
            // Asks for a new drawing each round, and the collection after the frame frees images
            // that nothing holds any more. One let go too early would be missing in a later round.
            host.stage.Redraw();
            host.Frame();
            GC.Collect();
            Assert.Equal(SKColors.Lime, host.Pixel((960 + 20) / 2, (540 + 20) / 2));
            // The panel shows the whole stage at a quarter of its size, so the middle is at (240,
            // 135) and 20 units become 5.
            Assert.Equal(SKColors.Lime, host.Pixel((240 + 5) / 2, (135 + 5) / 2));
        }
    }
}

/*
 * Drives a picture button with a simulated pointer in a headless host and reads back pixels, click
 * counts and scale. The constructor lays a 200 by 100 button over one that fills the stage: clicks
 * counts the upper, below the lower, so a press that falls through is noticed. Move, Press and
 * Release each run a frame after the pointer event, so that the asserts see its effect. xunit
 * makes a new instance for each test, so the counts start at zero.
 */
using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class ButtonTests : StageTest
{
    static readonly ButtonLook Look = new("Test/Normal", "Test/Pressed", "Test/Disabled", Slice.All(10));

    readonly Button button;
    /// <summary>
    /// Both points lie on the lower button, but just the first on the upper one, so leaving it
    /// still means being over something that can be pressed.
    /// </summary>
    readonly Vector2 inside = new(100, 50), outside = new(600, 600);
    int clicks, below;

    public ButtonTests()
    {
        foreach (var (name, colour) in new[] { ("Normal", SKColors.Blue), ("Pressed", SKColors.Red), ("Disabled", SKColors.Gray) })
            pictures.Add("Test/" + name, 30, 30, canvas => canvas.Clear(colour));
        // Must be added first: later children lie above earlier ones, and the tested button has to
        // cover this one.
        host.stage.root.Add(new Button { Place = new(0, 0, 1920, 1080), Pressed = () => below++ });
        host.stage.root.Add(button = new Button { Place = new(0, 0, 200, 100), Look = Look, Pressed = () => clicks++ });
        host.Frame();
    }

    void Move(Vector2 to) { host.stage.pointer.Move(to); host.Frame(); }
    void Press(Vector2 at) { host.stage.pointer.Press(at); host.Frame(); }
    void Release(Vector2 at) { host.stage.pointer.Release(at); host.Frame(); }
    SKColor Shown => host.Pixel(50, 50);

    [Fact]
    public void A_press_shows_at_once_and_is_taken_back_off_the_button()
    {
        Press(inside);
        Assert.Equal(SKColors.Red, Shown);
        Move(outside);
        Assert.Equal(SKColors.Blue, Shown);
        Move(inside);
        Assert.Equal(SKColors.Red, Shown);
        Release(inside);
        Assert.NotEqual(SKColors.Red, Shown);
        Assert.Equal(1, clicks);

        Press(inside);
        Move(outside);
        Release(outside);
        Assert.Equal((1, 0), (clicks, below)); // neither clicks: the press began on one, the release was on the other
        Assert.Equal(SKColors.Blue, Shown);
    }

    [Fact]
    public void A_disabled_button_swallows_the_press()
    {
        button.Enabled = false;
        Press(inside);
        Assert.Equal(SKColors.Gray, Shown);
        Release(inside);
        Assert.Equal((0, 0), (clicks, below));
    }

    [Fact]
    public void A_handler_may_remove_the_button()
    {
        // The first click destroys the button from its own handler, the second finds the lower one
        // at the same point. A count of 2 would mean that the first had reached both.
        button.Pressed = button.Destroy;
        host.Click(inside);
        host.Click(inside);
        Assert.Equal(1, below);
    }

    [Fact]
    public void Its_size_follows_its_text_and_a_drawn_size_stays()
    {
        var text = new Words(12);
        var stretching = new Button { Look = Look, Padding = new(20, 10), Children = [text] };
        var drawn = new Button { Look = Look with { Slice = Slice.None }, Children = [new Words(12)] };
        host.stage.root.Add(new Row { Children = [stretching, drawn] });
        host.Frame();
        // Twelve letters are 120 wide, and the padding adds 20 at each side and 10 above and
        // below: 160 by 40. Without slices the button keeps the 30 by 30 of its picture.
        Assert.Equal(new Vector2(160, 40), stretching.Size);
        Assert.Equal(new Vector2(30, 30), drawn.Size);
        text.Letters = 20;
        host.Frame();
        // Twenty letters make the first button 200 + 40 wide, and the row moves its neighbour to
        // that X.
        Assert.Equal(240, drawn.X);
    }

    [Fact]
    public void It_breathes_while_it_can_be_pressed()
    {
        button.Breathes = true;
        host.Run(0.8);
        Assert.Equal(1.03f, button.Scale, 0.001f);
        button.Enabled = false;
        host.Run(0.4);
        Assert.Equal(1, button.Scale);
        Assert.False(host.stage.NeedsDrawing);
        button.Enabled = true;
        host.Run(0.8);
        Assert.Equal(1.03f, button.Scale, 0.001f);
    }

    [Fact]
    public void It_answers_the_mouse_unless_it_is_disabled_or_something_else_is_held()
    {
        Move(inside);
        host.Run(0.2);
        Assert.Equal(1.05f, button.Scale, 0.001f);
        Move(outside);
        host.Run(0.2);
        Assert.Equal(1, button.Scale);
        Assert.False(host.stage.NeedsDrawing);

        // The lower button now holds the pointer, so passing over the upper one must not enlarge
        // it before the release.
        Press(outside);
        Move(inside); // with what is held
        host.Run(0.2);
        Assert.Equal(1, button.Scale);
        Release(inside);
        host.Run(0.2);
        Assert.Equal(1.05f, button.Scale, 0.001f);

        button.Enabled = false;
        host.Run(0.2);
        Assert.Equal(1, button.Scale);
    }

    [Fact]
    public void What_opens_over_it_takes_the_resting_mouse_from_it()
    {
        Move(inside);
        var panel = new Blocker();
        // No pointer event follows: the stage has to find out by itself that something else now
        // lies under the mouse.
        host.stage.root.Add(panel);
        host.Run(0.2);
        Assert.Equal(1, button.Scale);
        panel.Destroy();
        host.Run(0.2);
        Assert.Equal(1.05f, button.Scale, 0.001f);
    }

    [Fact]
    public void The_mouse_shows_what_can_be_written_and_which_words_lead_on()
    {
        host.stage.root.Add(new TextField { Place = new(600, 500, 300, 84) });
        host.stage.root.Add(new Label("<link=a>here</link> or there") { Place = new(600, 700, 600, 50), LinkPressed = _ => { } });
        Move(new(700, 540));
        Assert.Equal(Cursor.Text, host.stage.pointer.Cursor);
        // The link covers the first word alone: x = 620 is 20 into the label and on it, x = 720 is
        // on the words after it.
        Move(new(620, 725));
        Assert.Equal(Cursor.Hand, host.stage.pointer.Cursor);
        Move(new(720, 725));
        Assert.Equal(Cursor.Arrow, host.stage.pointer.Cursor);
    }
}

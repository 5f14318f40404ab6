/*
 * Drives a text field as a player would, with typed text, keys, clicks and drags through the
 * headless host. The constructor puts the field on the stage and runs a frame, so that it can be
 * hit before a test begins; changes gathers what TextChanged reports. Clicks and drags use
 * positions on the stage, which is larger than the window of 480 x 270. Text reaches the field
 * only while it has the focus, so the tests click it or set the focus first.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class TextFieldTests : StageTest
{
    readonly TextField field = new() { X = 100, Width = 400 };
    readonly List<string> changes = [];

    public TextFieldTests() : base(480, 270)
    {
        field.TextChanged = changes.Add;
        host.stage.root.Add(field);
        host.Frame();
    }

    [Fact]
    public void Writes_once_it_has_the_focus()
    {
        host.Type("unheard");
        host.Click(field);
        host.Type("Zażółć ");
        host.Type("gęślą jaźń");
        Assert.Equal("Zażółć gęślą jaźń", field.Text);
        // One report for each call of Type, with the whole text and not just the new part.
        Assert.Equal(["Zażółć ", "Zażółć gęślą jaźń"], changes);
        // A click far outside the field takes the focus away, so what is typed next is lost.
        host.Click(new Vector2(1500, 900));
        host.Type("unheard");
        Assert.Equal(2, changes.Count);
    }

    /// <summary>
    /// In "[[[&lt;B" three shifted arrows select "ina", the plain arrow leaves the caret before it,
    /// and backspace takes the r: "Maina". In "[[CHV" the copied "na" is pasted at the beginning.
    /// </summary>
    [Theory]
    // Keys: < > arrows, [ ] with shift, H home, E end, B backspace, D delete, A select all, C copy, X cut, V paste
    [InlineData("B", "Marin")]
    [InlineData("<<B", "Marna")]
    [InlineData("HD", "arina")]
    [InlineData("D", "Marina")]
    [InlineData("HB", "Marina")]
    [InlineData("[[B", "Mari")]
    [InlineData("H]]D", "rina")]
    [InlineData("[[[<B", "Maina")]     // an arrow ends the selection on its side
    [InlineData("H]]]>D", "Marna")]
    [InlineData("AB", "")]
    [InlineData("ACEV", "MarinaMarina")]
    [InlineData("AXVV", "MarinaMarina")]
    [InlineData("[[CHV", "naMarina")]
    [InlineData("XCV", "Marina")]      // nothing selected, nothing copied
    [InlineData("H]E]V", "Marina")]
    public void Keys(string keys, string result)
    {
        field.Text = "Marina";
        host.stage.keyboard.SetFocus(field);
        // Puts the caret behind the last letter with nothing selected, where the first key of a
        // case starts from.
        field.OnKey(Key.End, shift: false);
        foreach (char key in keys)
            host.Press(key switch
            {
                '<' or '[' => Key.Left,
                '>' or ']' => Key.Right,
                'H' => Key.Home,
                'E' => Key.End,
                'B' => Key.Backspace,
                'D' => Key.Delete,
                'A' => Key.SelectAll,
                'C' => Key.Copy,
                'X' => Key.Cut,
                _ => Key.Paste,
            }, shift: key is '[' or ']');
        Assert.Equal(result, field.Text);
    }

    /// <summary>
    /// A line break within the text becomes one space and one at the end is dropped; the last case
    /// is cut after 20 characters.
    /// </summary>
    [Theory]
    [InlineData("two\r\nlines\n", "two lines")]
    [InlineData("bell\a and \U0001F600", "bell and ")] // what no font can show
    [InlineData("<b>no tag</b>", "<b>no tag</b>")]
    [InlineData("far more letters than may stand here", "far more letters tha")]
    public void Takes_only_what_fits_a_line(string typed, string result)
    {
        field.MaxLength = 20;
        host.Click(field);
        host.Type(typed);
        Assert.Equal(result, field.Text);
    }

    [Fact]
    public void The_pointer_places_the_caret_and_selects()
    {
        field.Text = "root";
        host.Click(new Vector2(field.X + 5, 40)); // the first click takes all, for a new text in its place
        host.Type("Marina");
        Assert.Equal("Marina", field.Text);
        // The field has the focus already, so this click places the caret before the M instead of
        // selecting the text.
        host.Click(new Vector2(field.X + 5, 40));
        host.Type("1");
        host.Click(new Vector2(field.X + 395, 40));
        host.Type("2");
        Assert.Equal("1Marina2", field.Text);
        // Ends left of the field, and still selects back to the first letter, so "3" replaces
        // everything.
        host.Drag(new(field.X + 395, 40), new(field.X - 300, 40));
        host.Type("3");
        Assert.Equal("3", field.Text);
        host.Click(new Vector2(1500, 900));
        // The field has lost the focus, and a mere click would select the text. This press moves,
        // so the caret stays at the end and "4" is added to "3".
        host.Drag(new(field.X + 395, 40), new(field.X + 394, 60)); // a press that moves selects from where it began
        host.Type("4");
        Assert.Equal("34", field.Text);
    }

    [Fact]
    public void A_long_text_moves_with_the_caret()
    {
        // 61 letters are wider than the field, so its beginning and its end are not in sight
        // together.
        field.Text = new string('a', 60) + "b";
        host.Click(new Vector2(field.X + 30, 40));
        host.Press(Key.End);
        host.Click(new Vector2(field.X + 370, 40)); // the end is in sight now
        host.Type("!");
        Assert.EndsWith("ab!", field.Text);
        host.Press(Key.Home);
        host.Click(new Vector2(field.X + 23, 40));
        host.Type("!");
        Assert.StartsWith("!a", field.Text);
    }

    [Fact]
    public void Enter_submits()
    {
        string? submitted = null;
        field.Submitted = text => submitted = text;
        host.Click(field);
        host.Type("Marina");
        host.Press(Key.Enter);
        Assert.Equal("Marina", submitted);
    }

    [Fact]
    public void The_caret_blinks_while_the_field_has_the_focus()
    {
        Assert.Equal(0, Blinks());
        host.Click(field);
        // Four changes in two seconds: the caret appears or vanishes every half second.
        Assert.Equal(4, Blinks());
        host.stage.keyboard.SetFocus(null);
        // Draws the field without its caret, so that this last change is not counted as a blink.
        host.Frame();
        Assert.Equal(0, Blinks());
    }

    /// <summary>How often something changes its look in two seconds.</summary>
    int Blinks()
    {
        int drawn = 0;
        for (int i = 0; i < 120; i++)
        {
            host.stage.Advance(Host.FrameSeconds, () => { });
            if (!host.stage.NeedsDrawing) continue;
            drawn++;
            // Drawing settles the change; otherwise the same one would be counted again in the
            // next step.
            host.Draw();
        }
        return drawn;
    }
}

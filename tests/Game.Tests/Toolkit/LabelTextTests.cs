/*
 * Checks helpers that write to labels: padding to a width, finding a letter size, a signed and
 * coloured number, and the look of a disabled button. Each test hands a label to one helper and
 * then reads the text, size, colour or alpha that it has left there.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

using static StringUtil.AlignMode;

public sealed class LabelTextTests : ToolkitTest
{
    [Theory] // ~ stands for the narrow space that never breaks
    [InlineData(Right, 10, 0, "~~~~123")]
    [InlineData(Left, 10, 8, "~~123<alpha=#00>!!")]
    [InlineData(Middle, 11, 0, "~~~123<alpha=#00>!!")]
    [InlineData(Left, 6, 0, "123<alpha=#00>")]
    public void Texts_are_padded_to_one_width(StringUtil.AlignMode mode, uint length, uint minimum, string text)
    {
        var label = new Label("123");
        StringUtil.AlignAndPad(label, mode, length, minimum);
        // What follows <alpha=#00> has no opacity, so the marks after it take up room on the right
        // without being seen.
        Assert.Equal(text.Replace('~', '\u00A0'), label.Text);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void Letters_get_the_largest_size_at_which_so_many_lines_fit(uint lines)
    {
        var label = new Label("A text of its own") { Style = new() { Size = 60 } };
        // The size depends on the room the label has, so it first needs a cell and a frame that
        // lays it out.
        Shown(new Grid { Place = new(0, 0, 400, 120), CellSize = new(400, 120), Children = [label] });

        float size = StringUtil.SetFontSize(label, lines);

        Assert.Equal((size, "A text of its own"), (label.Style.Size, label.Text));
        label.Text = string.Join('\n', Enumerable.Repeat("Żółw", (int)lines));
        Assert.True(label.Fits);
        // With 4 lines, 1.3 times the size is too much, which shows that the size found isn't
        // needlessly small.
        label.Style = label.Style with { Size = size * 1.3f };
        Assert.Equal(lines == 1, label.Fits); // one line has more than enough room
    }

    [Theory]
    [InlineData(0, "+0", true)]
    [InlineData(-5, "-5", false)]
    [InlineData(1500, "+1~500", true)]
    public void A_difference_has_a_sign_and_a_colour(int number, string text, bool positive)
    {
        var label = new Label();
        // Zero counts as positive: it gets a plus and the positive colour.
        NumberUtil.NumberWithSeparatorWithColorCoding(number, label);
        Assert.Equal((text.Replace('~', '\u00A0'), positive ? LabelText.PositiveColor : LabelText.NegativeColor), (label.Text, label.Colour));
    }

    [Theory]
    [InlineData(true, false, 1)]
    [InlineData(false, false, 0.5f)]
    [InlineData(true, true, 0.5f)]
    [InlineData(false, true, 1)]
    public void A_disabled_button_has_a_pale_label(bool interactable, bool reverted, float alpha)
    {
        var button = new Button();
        var label = new Label();
        // reverted swaps which state has the pale label; Enabled follows interactable either way.
        GameObjectUtil.SetButtonInteractableWithInnerText(interactable, button, label, reverted);
        Assert.Equal((interactable, alpha), (button.Enabled, label.Alpha));
    }
}

/*
 * Checks the pace, the end and the sounds of a text that appears letter by letter.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class RevealingTextTests : ToolkitTest
{
    [Fact]
    public void Sixty_letters_take_a_second_and_a_half_and_three_sounds()
    {
        var label = new Label { Text = $"<color=#FF0000>{new string('x', 60)}</color>", Width = 500 };
        var text = Shown(new RevealingText(label));
        text.Init(audio);
        Assert.Equal(0, label.VisibleCharacters);

        Assert.Equal(1.5, Run(text), AFrame);
        // The colour tags aren't counted, so 60 is the whole text, at 40 letters a second.
        Assert.Equal(60, label.VisibleCharacters);
        Assert.Equal(3, Heard.Count(sound => sound.StartsWith("writing")));
    }
}

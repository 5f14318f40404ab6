/*
 * Checks StringUtil's text widths and its table of Roman numbers, where the empty entry at 0 lets
 * a number serve as its own index.
 */
namespace Quenmara.Tests;

public sealed class StringUtilTests
{
    /// <summary>
    /// The 6 for "1.2!" fits two halves for each digit and one for each mark.
    /// </summary>
    [Theory]
    [InlineData("", 0u)]
    [InlineData("1.2!", 6u)]
    [InlineData("\u00A0a", 3u)]
    public void Widths_in_half_characters(string text, uint width) =>
        Assert.Equal(width, StringUtil.StringLengthInWhiteSpaces(text));

    [Fact]
    public void Roman_numbers_stand_at_their_value()
    {
        Assert.Equal(31, StringUtil.RomanNumbers.Length);
        Assert.Equal(("", "XIV", "XXX"), (StringUtil.RomanNumbers[0], StringUtil.RomanNumbers[14], StringUtil.RomanNumbers[30]));
    }
}

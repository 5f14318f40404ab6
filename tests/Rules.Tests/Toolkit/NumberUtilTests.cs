/*
 * Checks how NumberUtil shortens, rounds and writes amounts. Thousands are separated by no-break
 * spaces, so expectations with a gap are written with plain spaces and go through Spaced. The
 * cases lie mostly at the borders where the unit or the number of digits changes.
 */
namespace Quenmara.Tests;

public sealed class NumberUtilTests
{
    /// <summary>
    /// The size before rounding picks the unit: 999 500 becomes 1 000k and not 1M. It also picks
    /// the decimals of the long form, so 99 999 gives 100.0k but 100 000 gives 100k.
    /// </summary>
    [Theory]
    [InlineData(999, "999", "999")]
    [InlineData(9_999, "9 999", "9 999")]
    [InlineData(10_000, "10k", "10.0k")]
    [InlineData(12_345, "12.3k", "12.3k")]
    [InlineData(12_350, "12.4k", "12.4k")]
    [InlineData(99_999, "100k", "100.0k")]
    [InlineData(100_000, "100k", "100k")]
    [InlineData(999_500, "1 000k", "1 000k")]
    [InlineData(1_000_000, "1M", "1.00M")]
    [InlineData(1_235_000, "1.24M", "1.24M")]
    [InlineData(9_999_999, "10M", "10.00M")]
    [InlineData(12_345_678, "12.3M", "12.3M")]
    [InlineData(uint.MaxValue, "4 295M", "4 295M")]
    public void Short_texts(uint number, string text, string withDecimals)
    {
        Assert.Equal(Spaced(text), NumberUtil.NumberWithShortendEncoding(number, false));
        Assert.Equal(Spaced(withDecimals), NumberUtil.NumberWithShortendEncoding(number, true));
    }

    [Theory]
    [InlineData(9_999, 9_999)]
    [InlineData(12_345, 12_300)]
    [InlineData(12_350, 12_400)]
    [InlineData(99_999, 100_000)]
    [InlineData(999_500, 1_000_000)]
    [InlineData(1_234_567, 1_230_000)]
    [InlineData(123_456_789, 123_000_000)]
    public void A_rounded_amount_is_what_its_short_text_shows(uint number, uint rounded)
    {
        Assert.Equal(rounded, NumberUtil.NumberRoundedToShortenedEncoding(number));
        // Rounding twice must change nothing more, so an amount already rounded can be passed in
        // again.
        Assert.Equal(rounded, NumberUtil.NumberRoundedToShortenedEncoding(rounded));
    }

    /// <summary>
    /// The rows below 1 000 round to tens and those above to hundreds, with halves going up: 1 050
    /// gives 1 100. Even 0 becomes 10.
    /// </summary>
    [Theory]
    [InlineData(0, 10)]
    [InlineData(14, 10)]
    [InlineData(15, 20)]
    [InlineData(994, 990)]
    [InlineData(995, 1_000)]
    [InlineData(1_049, 1_000)]
    [InlineData(1_050, 1_100)]
    [InlineData(9_950, 10_000)]
    [InlineData(12_345, 12_300)]
    public void Tidy_amounts(uint number, uint tidy) => Assert.Equal(tidy, NumberUtil.NumberBeautification(number));

    /// <summary>
    /// Digits before the point are kept even beyond the limit, so 1234.5 gives 1235. When 9.96
    /// rounds up to 10, the longer whole part leaves no room for decimals.
    /// </summary>
    [Theory]
    [InlineData("1.5", 3, "1.50")]
    [InlineData("12.345", 3, "12.3")]
    [InlineData("123.4", 3, "123")]
    [InlineData("1234.5", 3, "1235")]
    [InlineData("9.96", 2, "10")]
    public void Significant_digits(string number, uint digits, string text) =>
        Assert.Equal(text, NumberUtil.ToStringWithSignificantDigits(decimal.Parse(number), digits));

    /// <summary>
    /// Halves go up, as 0.125 shows. Thousands are separated in the row with decimals but not in
    /// the one without.
    /// </summary>
    [Theory]
    [InlineData("1234.5", 2, "1 234.50")]
    [InlineData("1234.5", 0, "1235")]
    [InlineData("0.125", 2, "0.13")]
    public void Rounded_decimals(string number, uint decimals, string text) =>
        Assert.Equal(Spaced(text), NumberUtil.ToStringWithRoundedDecimals(decimal.Parse(number), decimals));

    /// <summary>
    /// Goes up to the next multiple of 5: 0.1 gives 5, while 0 and 40 are multiples already and
    /// stay.
    /// </summary>
    [Theory]
    [InlineData("37.5", 40)]
    [InlineData("40", 40)]
    [InlineData("0.1", 5)]
    [InlineData("0", 0)]
    public void Ceilings(string number, uint ceiling) => Assert.Equal(ceiling, NumberUtil.Ceiling(decimal.Parse(number), 5));

    [Fact]
    public void Other_forms()
    {
        Assert.Equal(Spaced("-1 234"), NumberUtil.NumberWithSeparator(-1234));
        // The width is a minimum: 7 is padded with a zero, but 123 isn't cut.
        Assert.Equal(("07", "123"), (NumberUtil.ConvertToTwoDigitString(7), NumberUtil.ConvertToTwoDigitString(123)));
        Assert.Equal(("007", "042"), (NumberUtil.ConvertToThreeDigitString(7), NumberUtil.ConvertToThreeDigitString(42)));
        // The plus appears only above the maximum, so 999 itself is still written as it is.
        Assert.Equal(("999+", "999"), (NumberUtil.NumberToStringWithMaximum(1000, 999), NumberUtil.NumberToStringWithMaximum(999, 999)));
    }

    /// <summary>
    /// The real separator looks just like a space in a failure message, though the two are not
    /// equal.
    /// </summary>
    static string Spaced(string text) => text.Replace(' ', '\u00A0');
}

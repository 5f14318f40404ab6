using System.Globalization;

namespace Quenmara;

/// <summary>Numbers as the screens write them, the same in every language, and the rounding that makes amounts match their short texts.</summary>
public static class NumberUtil
{
    /// <summary>Groups of three digits with a no-break space between them.</summary>
    public static readonly NumberFormatInfo numberFormatInfo = CreateNumberFormatInfo();

    public static string NumberWithSeparator(uint number) => number.ToString("#,0", numberFormatInfo);

    public static string NumberWithSeparator(int number) => number.ToString("#,0", numberFormatInfo);

    /// <summary>An amount in at most four digits, in thousands (k) or millions (M) where it is large.</summary>
    public static string NumberWithShortendEncoding(uint number, bool forceDisplayDecimalPlaces)
    {
        string one = forceDisplayDecimalPlaces ? "#,0.0" : "#,0.#";
        string two = forceDisplayDecimalPlaces ? "#,0.00" : "#,0.##";
        return number switch
        {
            < 10_000 => Format(number, "#,0"),
            < 100_000 => Format(number / 1_000m, one) + "k",
            < 1_000_000 => Format(number / 1_000m, "#,0") + "k",
            < 10_000_000 => Format(number / 1_000_000m, two) + "M",
            < 100_000_000 => Format(number / 1_000_000m, one) + "M",
            _ => Format(number / 1_000_000m, "#,0") + "M",
        };
    }

    /// <summary>The amount that the short text shows, so that a reward pays exactly what its label says.</summary>
    public static uint NumberRoundedToShortenedEncoding(uint number) => number switch
    {
        < 10_000 => number,
        < 100_000 => RoundToMultiple(number, 100),
        < 1_000_000 => RoundToMultiple(number, 1_000),
        < 10_000_000 => RoundToMultiple(number, 10_000),
        < 100_000_000 => RoundToMultiple(number, 100_000),
        _ => RoundToMultiple(number, 1_000_000),
    };

    /// <summary>A tidy amount for a reward, never below 10.</summary>
    public static uint NumberBeautification(uint number) => number switch
    {
        < 5 => 10,
        < 1_000 => RoundToMultiple(number, 10),
        < 10_000 => RoundToMultiple(number, 100),
        _ => NumberRoundedToShortenedEncoding(number),
    };

    public static string ToStringWithSignificantDigits(decimal number, uint digitCount)
    {
        string rounded = RoundToWhole(number);
        return rounded.Length < digitCount ? ToStringWithRoundedDecimals(number, digitCount - (uint)rounded.Length) : rounded;
    }

    public static string ToStringWithRoundedDecimals(decimal number, uint decimals) =>
        decimals > 0 ? Format(number, "#,0." + new string('0', (int)decimals)) : RoundToWhole(number);

    /// <summary>The smallest multiple of factor that is not below the number.</summary>
    public static uint Ceiling(decimal i, uint factor) => factor * (uint)decimal.Ceiling(i / factor);

    public static string ConvertToTwoDigitString(uint number) => number.ToString("00");

    public static string ConvertToThreeDigitString(uint number) => number.ToString("000");

    public static string NumberToStringWithMaximum(uint value, uint max) => value > max ? $"{max}+" : $"{value}";

    static string Format(decimal number, string pattern) => number.ToString(pattern, numberFormatInfo);

    static string RoundToWhole(decimal number) =>
        decimal.Round(number, MidpointRounding.AwayFromZero).ToString();

    static uint RoundToMultiple(uint number, uint factor)
    {
        ulong rounded = (number + factor / 2ul) / factor * factor;
        return (uint)Math.Min(rounded, uint.MaxValue);
    }

    static NumberFormatInfo CreateNumberFormatInfo()
    {
        var format = (NumberFormatInfo)NumberFormatInfo.InvariantInfo.Clone();
        format.NumberGroupSeparator = "\u00A0";
        return NumberFormatInfo.ReadOnly(format);
    }
}

using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The separators of the save texts, and the characters that texts are padded with.</summary>
public static class StringUtil
{
    public enum AlignMode : byte { Left, Middle, Right }

    public const char ListSeparator = ',';
    public const char TupleSeparator = '_';

    /// <summary>Drawn invisible, it fills a line with half a character's width.</summary>
    public const char SpecialWhiteSpace = '!';

    public const char NormalWhiteSpace = '\u2000';

    /// <summary>A line break whose otherwise empty line keeps its height.</summary>
    public const string NewLineWithInvisibleSpecialWhiteSpace = "\n<alpha=#00>!</alpha>";

    const char NoBreakSpace = '\u00A0';

    /// <summary>Between the fields of a saved object, by its nesting level.</summary>
    public static readonly char[] LevelSeparator = ['|', '/', '\\', '^'];

    /// <summary>Between the items of a list in a saved object, by that object's nesting level.</summary>
    public static readonly char[] ListLevelSeparator = [':', ';', '\'', '"'];

    /// <summary>By number; there is none for 0.</summary>
    public static readonly ImmutableArray<string> RomanNumbers =
    [
        "",
        "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X",
        "XI", "XII", "XIII", "XIV", "XV", "XVI", "XVII", "XVIII", "XIX", "XX",
        "XXI", "XXII", "XXIII", "XXIV", "XXV", "XXVI", "XXVII", "XXVIII", "XXIX", "XXX",
    ];

    /// <summary>The width of a text in half characters.</summary>
    public static uint StringLengthInWhiteSpaces(string text)
    {
        int narrow = text.Count(character => character is SpecialWhiteSpace or NoBreakSpace or '.');
        return (uint)(2 * text.Length - narrow);
    }
}

using System.Text.RegularExpressions;

namespace Quenmara;

/// <summary>
/// Fills the descriptions of story enemies with the game's texts. {storyChestTitle} stands for that field of
/// <see cref="LanguageManager"/>, {storyNoteTitle[0]} for an entry of one that has several, {[0]} for an entry of the
/// descriptions made for this. {storyCombatWavesInfo, 3} puts what follows the comma into the text's places.
/// </summary>
public static partial class EnemyDescriptionParser
{
    const string DefaultDescriptionType = nameof(LanguageManager.storyCombatEnemyCustomDescriptions);
    const string LineBreak = "<br>";

    public static string Parse(LanguageManager languageManager, string input) =>
        string.Concat(DescriptionRegex.Matches(input).Select(match =>
            ParseElement(languageManager, match.Groups["element"].Value) + match.Groups["spacing"].Value.Replace(LineBreak, "\n")));

    [GeneratedRegex(@"\{(?<element>[^\}]+)\}(?<spacing>[^{]*)")]
    private static partial Regex DescriptionRegex { get; }

    static string ParseElement(LanguageManager languageManager, string element)
    {
        if (element[0] == '[') element = DefaultDescriptionType + element;
        string[] parts = element.Split(',');
        string text = GetFieldValue(languageManager, parts[0]);
        if (parts.Length == 1) return text;
        var arguments = parts.Skip(1).Select(part => part.Trim())
            .Select(part => char.IsAsciiDigit(part[0]) ? part : GetFieldValue(languageManager, part));
        return string.Format(text, [.. arguments]);
    }

    static string GetFieldValue(LanguageManager languageManager, string desc)
    {
        string[] parts = desc.Split('[', ']');
        return parts.Length == 1 ? languageManager.GetText(desc) : languageManager.GetText(parts[0], int.Parse(parts[1]));
    }
}

using System.Collections.Immutable;
using System.Reflection;

namespace Quenmara;

/// <summary>Every text that a player can see, in the current language. Screens read the fields by name.</summary>
public sealed partial class LanguageManager
{
    public enum Language { English, Polish, Count }

    public delegate string GetMessageContentType(
        IReadOnlyList<string> messageContents, Message.MessageType messageType, Hero.Sex sex, params object[] args);

    public const int Fire = 0, Wind = 1, Lightning = 2, Earth = 3, Water = 4;
    public const int Wood = 0, Stone = 1, Gold = 2;

    public const string DarkHighlightColor = "#19214BFF";
    public const string LinkColor = "#1D4DB0";
    public const string LinkOnDarkColor = "#8CC8FF";
    public const string RedWarningColor = "#A10000";

    public const string FontDarkOutline = "\"TitanOne SDF\"";
    public const string FontWhiteOutline = "\"TitanOne SDF White Outline\"";
    public const string DarkOutline = $"<font={FontDarkOutline}>{{0}}</font>";
    public const string WhiteOutline = $"<font={FontWhiteOutline}>{{0}}</font>";

    public static readonly ImmutableArray<string> LanguageShorts = ["en", "pl"];

    /// <summary>Each language's name in that language.</summary>
    public static readonly ImmutableArray<string> LanguageNames = ["English", "Polski"];

    /// <summary>By Element.ElementType; the story map's keys and gates have the same five colours.</summary>
    public static readonly ImmutableArray<string> ElementColors = ["#F30000", "#C64BD6", "#DCD700", "#5BD217", "#00BDDD"];

    /// <summary>Wood, stone and gold.</summary>
    public static readonly ImmutableArray<string> ResourceColors = ["#DB9B6D", "#C7CBD1", "#FAD13F"];

    static readonly FieldInfo[] TextFields =
        [.. typeof(LanguageManager).GetFields(BindingFlags.Instance | BindingFlags.Public).Where(field => IsText(field.FieldType))];

    public Language language;

    /// <summary>The text of a place in a ranking, 1 being the first.</summary>
    public Func<uint, string> GetPosition = English.GetPosition;

    /// <summary>The body of an inbox message, filled in for a hero of the given sex.</summary>
    public GetMessageContentType GetMessageContent = English.GetMessageContent;

    public static Language GetDefault(string systemLanguage) =>
        systemLanguage == LanguageShorts[(int)Language.Polish] ? Language.Polish : Language.English;

    public void OnStart(Language language)
    {
        this.language = language;
        switch (language)
        {
            case Language.English: Fill(English.Init); break;
            case Language.Polish: Fill(Polish.Init); break;
        }
    }

    public string GetLanguageShort() => LanguageShorts[(int)language];

    /// <summary>The text of the field with this name, or the item of a list. Story enemies name their texts like this.</summary>
    public string GetText(string fieldName, int index = -1) =>
        typeof(LanguageManager).GetField(fieldName, BindingFlags.Instance | BindingFlags.Public)?.GetValue(this) switch
        {
            string text when index == -1 => text,
            ImmutableArray<string> texts when index >= 0 && index < texts.Length => texts[index],
            _ => throw new ArgumentException($"There is no text '{fieldName}'" + (index == -1 ? "" : $" with an item {index}")),
        };

    /// <summary>Starts from empty fields, so that a text that a table forgot can't stay in the language before.</summary>
    void Fill(Action<LanguageManager> init)
    {
        foreach (var field in TextFields) field.SetValue(this, null);
        init(this);
        singularElementNameWithColor = InElementColors(elementName);
        singularElementNameGenWithColor = InElementColors(elementNameGen);
        singularElementNameAccWithColor = InElementColors(elementNameAcc);
        storageNames = [timberYard, stoneStorage, bank];

        if (TextFields.FirstOrDefault(field => IsMissing(field.GetValue(this))) is { } missing)
            throw new InvalidOperationException($"The text '{missing.Name}' is missing in {language}");
    }

    static bool IsText(Type type) =>
        type == typeof(string) || type == typeof(ImmutableArray<string>) || type == typeof(ImmutableArray<ImmutableArray<string>>);

    static bool IsMissing(object? text) =>
        text is null or "" or ImmutableArray<string> { IsDefaultOrEmpty: true }
            or ImmutableArray<ImmutableArray<string>> { IsDefaultOrEmpty: true };

    static ImmutableArray<string> InElementColors(ImmutableArray<string> names) =>
        [.. names.Select((name, element) => TextTags.Colored(ElementColors[element], name))];

    /// <summary>Polish has a form for 2 to 4, which 22 to 24, 32 to 34 and so on take as well, and one for all larger numbers.</summary>
    public static bool IsFew(uint count) => count % 10 is >= 2 and <= 4 && count % 100 is not (>= 12 and <= 14);

    /// <summary>What the button says that claims so many recruits.</summary>
    public string GetRecruitClaim(uint count) =>
        string.Format(count <= 1 ? recruitClaimMinionButton : recruitClaimMinionsButtons[IsFew(count) ? 0 : 1], Math.Max(count, 1));
}

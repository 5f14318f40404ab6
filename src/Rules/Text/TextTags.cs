namespace Quenmara;

/// <summary>The tags that texts wear, named after what they do, so that a sentence in a table still reads like one.</summary>
static class TextTags
{
    /// <summary>Gives a short text the height of one more line.</summary>
    public const string InvisibleLine = StringUtil.NewLineWithInvisibleSpecialWhiteSpace;
    public const string Star = "<sprite name=\"MinionStar\">";

    /// <summary>A key word on a dark panel.</summary>
    public static string White(string text) => $"<color=\"white\">{text}</color>";
    /// <summary>A number or key word on a light panel.</summary>
    public static string Green(string text) => Colored("#005500", text);
    /// <summary>A warning.</summary>
    public static string Red(string text) => Colored(LanguageManager.RedWarningColor, text);
    public static string DarkBlue(string text) => Colored(LanguageManager.DarkHighlightColor, text);

    public static string Fire(string text) => Colored(LanguageManager.ElementColors[LanguageManager.Fire], text);
    public static string Wind(string text) => Colored(LanguageManager.ElementColors[LanguageManager.Wind], text);
    public static string Lightning(string text) => Colored(LanguageManager.ElementColors[LanguageManager.Lightning], text);
    public static string Earth(string text) => Colored(LanguageManager.ElementColors[LanguageManager.Earth], text);
    public static string Water(string text) => Colored(LanguageManager.ElementColors[LanguageManager.Water], text);

    public static string Wood(string text) => Colored(LanguageManager.ResourceColors[LanguageManager.Wood], text);
    public static string Stone(string text) => Colored(LanguageManager.ResourceColors[LanguageManager.Stone], text);
    public static string Gold(string text) => Colored(LanguageManager.ResourceColors[LanguageManager.Gold], text);

    public static string Small(string text) => $"<size=60%>{text}</size>";
    public static string Outlined(string text) => string.Format(LanguageManager.DarkOutline, text);

    /// <summary>An address that shows itself.</summary>
    public static string Link(string address) => Link(address, address);

    public static string Link(string address, string label, string color = LanguageManager.LinkColor) =>
        Colored(color, $"<b><u><link=\"{address}\">{label}</link></u></b>");

    public static string Colored(string color, string text) => $"<color={color}>{text}</color>";
}

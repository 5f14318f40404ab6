namespace Quenmara;

/// <summary>The Polish texts. The other files of this class hold them in the order of the fields.</summary>
static partial class Polish
{
    public static void Init(LanguageManager texts)
    {
        texts.GetPosition = GetPosition;
        texts.GetMessageContent = GetMessageContent;
        FillCatalogue(texts);
        FillWorld(texts);
        FillTutorial(texts);
        FillAdvice(texts);
        FillHero(texts);
        FillHub(texts);
    }

    public static string GetPosition(uint position) => $"{position}.";

    /// <summary>Verbs in the past tense agree with the hero's sex: their ending is the last placeholder of each message.</summary>
    public static string GetMessageContent(
        IReadOnlyList<string> messageContents, Message.MessageType messageType, Hero.Sex sex, params object[] args)
    {
        string ending = sex == Hero.Sex.Man ? "eś" : "aś";
        return string.Format(messageContents[(int)messageType], [.. args, ending]);
    }

    static string Page(string page, string label) => TextTags.Link($"{Links.Site}{page}?lang=pl", label);
}

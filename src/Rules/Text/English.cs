/*
 * Loads English into a LanguageManager. Init first hands over GetPosition and GetMessageContent as
 * delegates, then runs the Fill methods, which assign the texts. Both delegates work from their
 * arguments alone, so they don't depend on the filling.
 */
namespace Quenmara;

/// <summary>The English texts. The other files of this class hold them in the order of the fields.</summary>
static partial class English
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

    public static string GetPosition(uint position)
    {
        // Tests the tens digit, so 11 to 13 take "th" in every hundred: 112 / 10 % 10 is 1 and
        // gives "112th", while 22 gives "22nd".
        bool isTeen = position / 10 % 10 == 1;
        string ending = (position % 10) switch
        {
            1 when !isTeen => "st",
            2 when !isTeen => "nd",
            3 when !isTeen => "rd",
            _ => "th",
        };
        return $"{position}{ending}";
    }

    /// <summary>
    /// The enum value is the list index, and the template needs at least as many arguments as its
    /// highest placeholder asks for; otherwise string.Format throws.
    /// </summary>
    public static string GetMessageContent(
        IReadOnlyList<string> messageContents, Message.MessageType messageType, Hero.Sex sex, params object[] args) =>
        string.Format(messageContents[(int)messageType], args);

    static string Page(string page, string label) => TextTags.Link($"{Links.Site}{page}?lang=en", label);
}

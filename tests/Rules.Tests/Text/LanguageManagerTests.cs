/*
 * Checks the language manager in English and Polish: places, counts, messages, the choice of
 * language and the lookup of texts by field name. OnStart fills the fields with the texts of one
 * language, so each test that reads a text calls it first. Only the choice of the default language
 * is static and needs no start.
 */
using static Quenmara.LanguageManager;

namespace Quenmara.Tests;

public sealed class LanguageManagerTests
{
    readonly LanguageManager texts = new();

    /// <summary>
    /// The last digit picks the ending, unless the last two are 11 to 13: 21 gives 21st, but 112
    /// gives 112th although it ends in 2.
    /// </summary>
    [Theory]
    [InlineData(0, "0th")]
    [InlineData(1, "1st")]
    [InlineData(2, "2nd")]
    [InlineData(3, "3rd")]
    [InlineData(4, "4th")]
    [InlineData(11, "11th")] // the teens end alike
    [InlineData(12, "12th")]
    [InlineData(13, "13th")]
    [InlineData(21, "21st")]
    [InlineData(101, "101st")]
    [InlineData(112, "112th")]
    public void English_places(uint position, string text)
    {
        texts.OnStart(Language.English);
        Assert.Equal(text, texts.GetPosition(position));
    }

    /// <summary>
    /// Polish verbs end differently for a man and a woman, so the same message needs the hero's
    /// sex. The English text doesn't change with it.
    /// </summary>
    [Theory]
    [InlineData(Language.English, Hero.Sex.Woman, "You finished yesterday's battle in <color=#005500>2nd</color> place.")]
    [InlineData(Language.Polish, Hero.Sex.Man, "Ukończyłeś wczorajszą bitwę na <color=#005500>2.</color> miejscu.")]
    [InlineData(Language.Polish, Hero.Sex.Woman, "Ukończyłaś wczorajszą bitwę na <color=#005500>2.</color> miejscu.")]
    public void A_message_speaks_to_the_hero(Language language, Hero.Sex sex, string beginning)
    {
        texts.OnStart(language);
        // The place is handed over as finished text, so it must be formatted after OnStart to be
        // in the same language as the message.
        string content = texts.GetMessageContent(
            texts.messageContents, Message.MessageType.RegionRanking, sex, texts.GetPosition(2));
        Assert.StartsWith(beginning, content);
    }

    [Fact]
    public void A_message_about_the_overall_ranking_names_the_rank()
    {
        texts.OnStart(Language.Polish);
        // This message takes one more argument than the region's: the name of the rank follows the
        // place.
        string content = texts.GetMessageContent(
            texts.messageContents, Message.MessageType.OverallRanking, Hero.Sex.Woman, texts.GetPosition(1), "Legenda");
        Assert.StartsWith("Na koniec wojny byłaś na <color=#005500>1.</color> miejscu", content);
        Assert.Contains("rangą Legenda", content);
    }

    [Fact]
    public void A_second_start_changes_the_language_everywhere()
    {
        // Starting in English first matters: a list that is filled only once would still hold
        // English names after the second start.
        texts.OnStart(Language.English);
        Assert.Equal("<color=#DCD700>Lightning</color>", texts.singularElementNameWithColor[Lightning]);
        Assert.Equal("Stone Storage", texts.storageNames[Stone]);

        texts.OnStart(Language.Polish);
        Assert.Equal("pl", texts.GetLanguageShort());
        Assert.Equal("<color=#DCD700>Błyskawica</color>", texts.singularElementNameWithColor[Lightning]);
        // Polish needs the name in several cases, each in its own list. The color stays the same
        // in all of them.
        Assert.Equal("<color=#DCD700>Błyskawicy</color>", texts.singularElementNameGenWithColor[Lightning]);
        Assert.Equal("<color=#DCD700>Błyskawicę</color>", texts.singularElementNameAccWithColor[Lightning]);
        // The list is put together from single fields, so it has to be rebuilt with them.
        Assert.Equal(texts.stoneStorage, texts.storageNames[Stone]);
        Assert.Equal("3.", texts.GetPosition(3));
    }

    /// <summary>
    /// A language without texts falls back on English, and so does an empty code.
    /// </summary>
    [Theory]
    [InlineData("pl", Language.Polish)]
    [InlineData("en", Language.English)]
    [InlineData("de", Language.English)]
    [InlineData("", Language.English)]
    public void Starts_in_the_systems_language_if_it_speaks_it(string systemLanguage, Language language) =>
        Assert.Equal(language, GetDefault(systemLanguage));

    [Fact]
    public void Texts_are_found_by_the_names_of_their_fields()
    {
        texts.OnStart(Language.English);
        Assert.Equal("Accept", texts.GetText("acceptPolicy"));
        // The index counts from zero, so this is the second of two texts.
        Assert.Equal("Victory!", texts.GetText("combatResult", 1));
    }

    /// <summary>
    /// An index of -1 stands for no index, which suits a single text but not a list.
    /// </summary>
    [Theory]
    [InlineData("acceptPolicies", -1)] // no such field
    [InlineData("acceptPolicy", 0)]    // a text, not a list
    [InlineData("combatResult", -1)]   // a list, not a text
    [InlineData("combatResult", 2)]    // past its end
    [InlineData("language", -1)]       // not a text at all
    public void A_wrong_name_is_told(string fieldName, int index)
    {
        texts.OnStart(Language.English);
        var error = Assert.Throws<ArgumentException>(() => texts.GetText(fieldName, index));
        // The message has to name the field, or a mistyped name would be hard to find among the
        // texts.
        Assert.Contains(fieldName, error.Message);
    }

    /// <summary>
    /// One has a form of its own. Numbers ending in 2 to 4 take the second form, as 22 does, but
    /// the teens don't: 12 takes the third, like 5.
    /// </summary>
    [Theory]
    [InlineData(1, "1 sługus")]
    [InlineData(4, "4 sługusy")]
    [InlineData(5, "5 sługusów")]
    [InlineData(12, "12 sługusów")]
    [InlineData(22, "22 sługusy")]
    public void Polish_counts_in_three_forms(uint count, string text)
    {
        texts.OnStart(Language.Polish);
        Assert.Equal(text, texts.GetRecruitClaim(count));
    }
}

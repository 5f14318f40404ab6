/*
 * Compares the English and Polish texts piece by piece. The constructor starts one language
 * manager for each language, walks through their public fields by reflection and lets Add flatten
 * lists into named pairs of single texts. Most tests are then a condition for a wrong pair, handed
 * to AssertNone, which reports all the pairs it fits. A new text field is therefore checked
 * without any change here, but a text that rightly reads alike or stays empty has to be entered in
 * one of the two lists of exceptions.
 */
using System.Collections;
using System.Text.RegularExpressions;

namespace Quenmara.Tests;

/// <summary>What a reader of one table can't see: that the other one has the same pieces in the same places.</summary>
public sealed partial class TextTablesTests
{
    /// <summary>
    /// The name is the path to the text, such as storageNames[2]. A record prints its values, so a
    /// failure shows the name and both texts.
    /// </summary>
    sealed record Pair(string Name, string English, string Polish);

    /// <summary>Letters that all three weights of the game's font hold.</summary>
    const string Letters =
        "\n !\"#%&'()*+,-./0123456789:;<=>?@ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz" +
        "ĄĆĘŁŃÓŚŹŻąćęłńóśźż„”–…";

    /// <summary>Lists or items that read alike in both languages. Any other such text was forgotten.</summary>
    static readonly string[] SameInBoth =
    [
        "symbolPoints", "itemSlots[4]", "setBonusesTooltipBonusText[1]", "ultimateNames[3]", "bank", "storageNames[2]",
        "recruitNames", "levelUnlockTitle", "rankingTop50Title", "levelUnlockLevelText", "levelUnlockDescriptions",
        "storyCombatEnemyFullNames[0]", "storyPortalTitle", "minionNames", "hubRanking", "skinsPremium",
    ];

    /// <summary>Lists in which a number stands for nothing.</summary>
    static readonly string[] WithEmptyItems =
    [
        "combatFieldNames", "combatFieldDescriptions", "ultimateNames", "ultimateDescriptions", "itemBonusNames",
        "itemBonusDescriptions",
    ];

    /// <summary>
    /// Two managers are needed because OnStart replaces the texts of the one it is called on.
    /// </summary>
    readonly LanguageManager english = new(), polish = new();
    readonly List<Pair> pairs = [];

    /// <summary>
    /// Runs before each test case, so lists of different length make all tests of the class fail
    /// and not just one.
    /// </summary>
    public TextTablesTests()
    {
        english.OnStart(LanguageManager.Language.English);
        polish.OnStart(LanguageManager.Language.Polish);
        // The current language and the delegates are no texts and are left out. What remains must
        // be a text or a list: a public field holding a number, for example, would fail at the
        // cast in Add.
        foreach (var field in typeof(LanguageManager).GetFields())
            if (field is { IsStatic: false, FieldType.IsEnum: false } && !field.FieldType.IsAssignableTo(typeof(Delegate)))
                Add(field.Name, field.GetValue(english)!, field.GetValue(polish)!);
    }

    /// <summary>
    /// An empty text passes only if it is empty in both languages and listed. If just one side is
    /// empty, being listed doesn't help.
    /// </summary>
    [Fact]
    public void No_text_is_empty() => AssertNone(pair =>
        (pair.English == "" || pair.Polish == "") && !(pair.English == pair.Polish && IsListed(pair, WithEmptyItems)));

    // The bodies of messages have one more in Polish: the ending by the hero's sex.
    [Fact]
    public void Both_have_the_same_placeholders() => AssertNone(pair =>
        ListOf(Placeholder(), pair.English) != ListOf(Placeholder(), pair.Polish) && !pair.Name.StartsWith("messageContents"));

    /// <summary>
    /// Tags are compared whole, so a different color counts as a difference. Only the language in a
    /// link may differ, and it is evened out first.
    /// </summary>
    [Fact]
    public void Both_have_the_same_tags() => AssertNone(pair =>
        ListOf(Tag(), pair.English) != ListOf(Tag(), pair.Polish.Replace("?lang=pl", "?lang=en")));

    [Fact]
    public void Every_tag_is_closed() => AssertNone(pair => !IsClosed(pair.English) || !IsClosed(pair.Polish));

    /// <summary>
    /// Placeholders and tags are never drawn, so they are cut out before the remaining letters are
    /// looked up.
    /// </summary>
    [Fact]
    public void The_fonts_have_every_letter() => AssertNone(pair =>
        Tag().Replace(Placeholder().Replace(pair.English + pair.Polish, ""), "").Except(Letters).Any());

    /// <summary>
    /// Texts empty on both sides are equal too, but they are left to No_text_is_empty.
    /// </summary>
    [Fact]
    public void Nothing_is_left_untranslated() => AssertNone(pair =>
        pair.English == pair.Polish && pair.English != "" && !IsListed(pair, SameInBoth));

    /// <summary>
    /// The bracket keeps out fields whose longer names begin alike. Each single text counts, so the
    /// numbers fit only lists that hold no further lists.
    /// </summary>
    [Theory]
    [InlineData("elementName", Element.ElementType.Count)]
    [InlineData("raceNames", Hero.Race.Count)]
    [InlineData("resourceNames", PlayerWorld.ResourceType.Count)]
    [InlineData("regionNames", PlayerWorld.RegionType.Count)]
    [InlineData("itemSlots", Item.Slot.Count)]
    [InlineData("ultimateNames", Item.Ultimate.Count)]
    [InlineData("ultimateDescriptions", Item.Ultimate.Count)]
    [InlineData("itemBonusDescriptions", Item.RewardBonusType.Count)]
    [InlineData("minionNames", PlayerMinionCard.Type.Count)]
    [InlineData("questTitles", Quest.Type.Count)]
    [InlineData("questNames", Quest.Id.Count)]
    [InlineData("questDescriptions", Quest.Id.Count)]
    [InlineData("messageContents", Message.MessageType.Count)]
    [InlineData("combatLobbyDifficultyNames", BotPvp.Difficulty.Count)]
    [InlineData("storyCombatEnemyNames", StoryTileEnemy.Type.Count)]
    [InlineData("storyCombatEnemyFullNames", OpponentMinionCard.RankType.Count)]
    public void Each_value_has_its_text(string list, object count) =>
        Assert.Equal(Convert.ToInt32(count), pairs.Count(pair => pair.Name.StartsWith(list + "[")));

    /// <summary>
    /// Matches a single digit without a format, so {0} is found but {10} is not.
    /// </summary>
    [GeneratedRegex(@"\{\d\}")] private static partial Regex Placeholder();
    /// <summary>
    /// The part after the name takes in values: the opening tag of a color gives the name color and
    /// an empty end group.
    /// </summary>
    [GeneratedRegex("<(?<end>/?)(?<name>[a-z]+)[^>]*>")] private static partial Regex Tag();

    /// <summary>
    /// Calls itself for lists within lists, which gives names such as name[1][0]. The Polish side
    /// must be of the same kind as the English one, or the cast throws.
    /// </summary>
    void Add(string name, object inEnglish, object inPolish)
    {
        if (inEnglish is string text)
        {
            pairs.Add(new(name, text, (string)inPolish));
            return;
        }
        var (ours, theirs) = ((IList)inEnglish, (IList)inPolish);
        // Checked before the loop, which runs over the English items only: a missing Polish item
        // would end in an index error and a surplus one would go unnoticed.
        Assert.True(ours.Count == theirs.Count, $"{name} has {ours.Count} items in English and {theirs.Count} in Polish");
        for (int i = 0; i < ours.Count; i++) Add($"{name}[{i}]", ours[i]!, theirs[i]!);
    }

    void AssertNone(Func<Pair, bool> isWrong)
    {
        var wrong = pairs.Where(isWrong).ToList();
        // Shows all wrong pairs at once, one on each line, so they can be mended in one go.
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    /// <summary>
    /// A name with an index excuses that one item, as itemSlots[4] does. A bare name such as
    /// minionNames excuses the whole list, because the part before the first bracket is looked up
    /// too.
    /// </summary>
    static bool IsListed(Pair pair, string[] names) =>
        names.Contains(pair.Name) || names.Contains(pair.Name.Split('[')[0]);

    /// <summary>What the pattern finds, in any order: a translation may turn a sentence round.</summary>
    static string ListOf(Regex pattern, string text) =>
        string.Join(" ", pattern.Matches(text).Select(match => match.Value).Order());

    /// <summary>
    /// Tags must close in reverse order: a b tag closed while an i tag inside it is still open
    /// fails, and so does an end without a beginning.
    /// </summary>
    static bool IsClosed(string text)
    {
        var open = new Stack<string>();
        foreach (Match tag in Tag().Matches(text))
        {
            string name = tag.Groups["name"].Value;
            // A sprite stands for a picture and has no end tag, so on the stack it would never be
            // closed.
            if (name == "sprite") continue;
            if (tag.Groups["end"].Length == 0) open.Push(name);
            else if (!open.TryPop(out string? last) || last != name) return false;
        }
        return open.Count == 0;
    }
}

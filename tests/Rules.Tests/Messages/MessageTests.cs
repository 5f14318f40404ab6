/*
 * Checks inbox messages from the saved text to the words the player reads. Decode reads a single
 * message, while LoadInbox fills a player's inbox from a list separated by commas. Reading,
 * claiming and deleting then act on that player, and RecordedSaves counts the saves they ask for.
 * The constructor takes the player from the same rules that hold these saves, so the counts belong
 * to it.
 */
using static Quenmara.Message;

namespace Quenmara.Tests;

public sealed class MessageTests
{
    readonly RecordedSaves saves = new();
    readonly GameRules rules;
    readonly Player player;

    public MessageTests()
    {
        rules = TestRules.Create(saves: saves);
        player = rules.player;
    }

    [Theory]
    [InlineData("2|0|200|0|0||17:1|17:500", 602ul, new[] { 3u, 1u })]
    [InlineData("0|0|100|1|1||5|5", 300ul, new[] { 3u })]
    [InlineData("1|0|100|0|1||51|51", 301ul, new[] { 2u })]
    [InlineData("2|0|4294967295|0|0||0:12|0:15000000", 12884901887ul, new[] { 12u })] // no place over all
    public void Messages_are_saved_without_their_rewards(string text, ulong key, uint[] diamonds)
    {
        var message = Decode(text);
        // The key is three times the third field plus the type: 200 * 3 + 2 = 602. The last row
        // goes beyond 32 bits, which is why the key is a ulong.
        Assert.Equal(key, message.GetKey());
        Assert.Equal(diamonds, message.rewards!.Select(reward => reward.GetRewardValue()));
        Assert.All(message.rewards!, reward => Assert.Equal(CommonReward.Type.Diamond, reward.rewardType));
        Assert.Equal(text, message.EncodeAsString(0));
    }

    [Fact]
    public void Unreadable_messages_are_left_out_and_logged()
    {
        var reports = new RecordedReports();
        var player = TestRules.Create(reports: reports).player;
        // Six entries: two good ones, three that cannot be read, and a last one whose key 300 is
        // already taken. That one is dropped without a report, so three lines are expected.
        LoadInbox(player, "0|0|200|0|0||5|5,3|0|100|0|0||5|5,0|0|100|0|0||5|5,2|0|100|0|0||5:1|5,1|0|x,0|0|100|1|1||7|7");
        // The keys come in ascending order, although 600 was loaded first.
        Assert.Equal([300ul, 600ul], player.messages.Keys);
        Assert.False(player.messages[300].read); // the first of two
        Assert.Equal(
        [
            "Inbox message skipped: There is no message of type 3: \"3|0|100|0|0||5|5\"",
            "Inbox message skipped: Parameter 2 of a message should be a number: \"5\"",
            "Inbox message skipped: Field 3 of \"1|0|x\" should be a number: \"x\"",
        ], reports.lines);

        // Loading replaces the inbox, so an empty text clears it.
        LoadInbox(player, "");
        Assert.Empty(player.messages);
    }

    [Fact]
    public void A_message_is_read_and_claimed_once_and_deleted()
    {
        LoadInbox(player, "0|0|200|0|0||5|5");
        var message = player.messages[600];
        Assert.True(player.newElement.inboxNotification);
        message.Read(player);
        message.Read(player);
        // The second Read changes nothing and must not ask for another save.
        Assert.Equal((false, 1), (player.newElement.inboxNotification, saves.delayedCount));

        // Reset first, so that the flag seen below can only come from Claim.
        rules.inboxRebuiltRequired = false;
        Assert.True(message.Claim(GameDay.At(2000), player));
        Assert.True(rules.inboxRebuiltRequired);
        Assert.False(message.Claim(GameDay.At(2000), player));
        // One save for reading and one for the first claim; the refused claim adds none.
        Assert.Equal(2, saves.delayedCount);

        message.Delete(player);
        Assert.Empty(player.messages);
        Assert.Equal(3, saves.delayedCount);
    }

    /// <summary>
    /// A place of 0 means none in the overall ranking, so the last row speaks of the rank instead.
    /// </summary>
    [Theory]
    [InlineData("0|0|1|0|0||22|22", "You finished yesterday's battle in 22nd place.")]
    [InlineData("2|0|1|0|0||1:12|1:15000000", "At the end of the last war you were in 1st place of the Overall Ranking with Immortal")]
    [InlineData("2|0|1|0|0||0:2|0:200000", "At the end of the last war you held the Bronze Master Rank.")]
    public void Contents(string text, string beginning)
    {
        string content = Decode(text).GetContent(rules.languageManager, player);
        // Colour tags are taken out, so the rows can hold the plain words.
        Assert.StartsWith(beginning, content.Replace("<color=#005500>", "").Replace("</color>", ""));
    }

    static Message Decode(string text)
    {
        var message = new Message();
        message.DecodeFromString(text, 0);
        return message;
    }
}

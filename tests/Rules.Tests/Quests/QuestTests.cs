/*
 * Checks how single quests and the quest periods are read from text, written back and claimed. The
 * small Decode helper turns a line of fields parted by bars into a Quest. The tests then claim it
 * or encode it again and compare the text, so one string shows every saved field at once. In that
 * text the first field is the id, the second the type, the third the step, the fourth the progress
 * and the fifth the claimed flag.
 */
namespace Quenmara.Tests;

public sealed class QuestTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly GameRules rules = TestRules.Create();

    [Theory]
    [InlineData("5|1|0|3|0|0", false)]
    [InlineData("5|1|0|3|1|0", true)]
    [InlineData("5|1|0|3|2|0", false)] // only 1 is true
    public void Saved_quests_take_their_goal_from_the_table(string text, bool claimed)
    {
        var quest = Decode(text);
        Assert.Equal((Quest.Id.Victorious, Quest.Type.Weekly, 3u, claimed), (quest.id, quest.type, quest.currentValue, quest.claimed));
        Assert.Equal(35u, quest.targetValue);
        Assert.Equal([CommonReward.Type.StoneRelative, CommonReward.Type.GoldRelative], quest.rewards.Select(reward => reward.rewardType));
        // A claimed field of 2 is read as false and so written back as 0, which is why the third
        // case differs from its input.
        Assert.Equal(claimed ? text : "5|1|0|3|0|0", quest.EncodeAsString(0));
    }

    [Theory]
    [InlineData("35|0|0|0|0|0", "35 in \"35|0|0|0|0|0\" should be below 35")]
    [InlineData("0|4|0|0|0|0", "4 in \"0|4|0|0|0|0\" should be below 4")]
    [InlineData("0|3|0|0|0", "Field 6 is missing in \"0|3|0|0|0\"")]
    public void Unreadable_quests_say_why(string text, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => Decode(text)).Message);

    [Fact]
    public void Periods_are_saved()
    {
        const string Text = "506:511:534|840:700:700|504|507|0";
        var info = new QuestInfo();
        info.DecodeFromString(Text, 0);
        Assert.Equal(Text, info.EncodeAsString(0));

        info.DecodeFromString("1:2|3|4|5|6", 0); // a shorter list leaves the others as they were
        Assert.Equal("1:2:534|3:700:700|4|5|6", info.EncodeAsString(0));
        // A list may hold fewer than the three periods but not more.
        Assert.Throws<FormatException>(() => info.DecodeFromString("1:2:3:4|1|1|1|1", 0));
        Assert.Throws<FormatException>(() => info.DecodeFromString("", 0));
    }

    /// <summary>
    /// In the second case one of the 3 is used up and 2 remain. Step 22 has no successor, so there
    /// the step stays and the claimed flag is set instead, as for the daily quest in the last case.
    /// </summary>
    [Theory]
    [InlineData("4|3|0|12|0|0", "4|3|1|12|0|0", true)]    // running totals: the next step asks for 10
    [InlineData("20|3|0|3|0|0", "20|3|1|2|0|0", true)]    // counts afresh, and is done again
    [InlineData("13|3|4|1|0|0", "13|3|5|0|0|0", false)]
    [InlineData("20|3|22|1|0|0", "20|3|22|1|1|0", true)]  // the last step
    [InlineData("4|0|0|8|0|0", "4|0|0|8|1|0", true)]
    public void A_claim_leads_to_the_next_step(string before, string after, bool isCompleted)
    {
        var quest = Decode(before);
        Assert.True(quest.ClaimReward(Now, rules.player, expired: false));
        Assert.Equal(after, quest.EncodeAsString(0));
        Assert.Equal(isCompleted, quest.IsCompleted());
    }

    [Theory]
    [InlineData("4|0|0|7|0|0")] // not done
    [InlineData("4|0|0|8|1|0")] // already claimed
    public void Nothing_is_paid_too_early_or_twice(string text)
    {
        var quest = Decode(text);
        Assert.False(quest.ClaimReward(Now, rules.player, expired: false));
        // The unchanged text shows that a refused claim moves neither step nor progress.
        Assert.Equal(text, quest.EncodeAsString(0));
    }

    static Quest Decode(string text)
    {
        var quest = new Quest();
        quest.DecodeFromString(text, 0);
        return quest;
    }
}

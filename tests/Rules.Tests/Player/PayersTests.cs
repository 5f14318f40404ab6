/*
 * Compares two ways of handing out the same rewards. Each entry of the table holds a function that
 * finds the promised rewards and an action that pays them, and the theory runs once for each key.
 * Player and twin are both reloaded from one grown player, so they start with equal belongings.
 * Their stocks are then described as text and compared.
 */
using static Quenmara.AdvisorManager;

namespace Quenmara.Tests;

/// <summary>Whoever promises rewards pays all of them. A twin gets the same rewards by hand.</summary>
public sealed class PayersTests
{
    static readonly DateTime now = GameDay.At(2002, 3);
    /// <summary>
    /// Static fields are set in the order they are written, so the time has to stand above the
    /// player who is grown with it.
    /// </summary>
    static readonly Player grown = GrownPlayer.Create(now);

    static readonly Dictionary<string, (Func<Player, IEnumerable<CommonReward>> rewards, Action<Player> pay)> payers = new()
    {
        ["message"] = (player => GetMessage(player).rewards!, player => GetMessage(player).Claim(now, player)),
        ["daily quest"] = (player => GetQuest(player, Quest.Type.Daily).rewards, player => player.rules.questManager.ClaimReward(now, GetQuest(player, Quest.Type.Daily))),
        ["general quest"] = (player => GetQuest(player, Quest.Type.General).rewards, player => player.rules.questManager.ClaimReward(now, GetQuest(player, Quest.Type.General))),
        ["first day"] = (_ => DailyReward.InitialRewards[0], player => player.dailyReward.TryClaim(now, DailyReward.Type.Initial, out _)),
        ["day of a streak"] = (_ => DailyReward.StreakRewards[0][0], player => player.dailyReward.TryClaim(now, DailyReward.Type.Streak, out _)),
        ["milestone"] = (_ => TutorialProgressRewards[(int)TutorialProgressState.BuildSawmill], ClaimMilestone),
    };

    public static TheoryData<string> Payers => [.. payers.Keys];

    [Theory]
    [MemberData(nameof(Payers))]
    public void Promises_are_kept(string payer)
    {
        var (rewards, pay) = payers[payer];
        Player player = Create(), twin = Create();
        string before = Stock.Describe(player);
        pay(player);
        // The rewards are looked up on the twin because the player has already been paid: there
        // GetMessage would pass over the claimed message and find another one or none.
        foreach (var reward in rewards(twin)) reward.Claim(now, twin, GetQuest(twin, Quest.Type.Daily), expired: false, updateStorages: true);
        // Without this check a payer who gives nothing would pass whenever the promised rewards
        // also came to nothing.
        Assert.NotEqual(before, Stock.Describe(player));
        Assert.Equal(Stock.Describe(twin), Stock.Describe(player));
    }

    static void ClaimMilestone(Player player)
    {
        // The claim takes no milestone as an argument but goes by the current advice, which must
        // therefore match the entry that the table reads from TutorialProgressRewards.
        player.currentAdvice = Advice.TutorialProgressBuildSawmill;
        player.rules.advisorManager.ClaimTutorialProgress(now);
    }

    /// <summary>
    /// First throws if no message is unclaimed, so the grown player has to come with at least one.
    /// </summary>
    static Message GetMessage(Player player) => player.messages.Values.First(message => !message.claimed);

    static Quest GetQuest(Player player, Quest.Type type) => player.quests[(int)type].Values.First();

    static Player Create()
    {
        var player = grown.Reload();
        // This one state has to suit both daily payers: the first initial day and the first day of
        // the first streak must still be open.
        player.dailyReward.DecodeFromString("0|0|0|0|1", 0);
        // A quest pays only when its target is reached and its reward not yet taken, so all quests
        // are put into that state, for the twin as well.
        foreach (var quest in player.quests.SelectMany(quests => quests.Values)) (quest.currentValue, quest.claimed) = (quest.targetValue, false);
        return player;
    }
}

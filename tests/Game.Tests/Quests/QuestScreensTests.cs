/*
 * Plays through the quest, store and inbox tabs as a player would, with clicks, and checks both
 * what is shown and what the player then owns. Tests change the player's data first and open the
 * tab after that, so the screen is built from it. Where data is changed behind a manager's back,
 * its flags for rebuilding are set by hand. Open returns the scene once it is showing.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

using Tab = TabsSceneManager.SceneType;

public sealed class QuestScreensTests : GameTest
{
    static readonly Vector2 elsewhere = new(1700, 1040);

    Player player => game.player;

    public QuestScreensTests()
    {
        OpenHub();
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
    }

    T Open<T>(Tab tab) where T : Scene
    {
        hub.tabsSceneManager.LoadScene(tab);
        // Waits for the type as well as the status, so the cast below holds; a tab with another
        // scene ends in a failed wait.
        host.RunUntil(() => hub.tabsSceneManager.currentScene is T scene && scene.GetSceneStatus() == Scene.SceneStatus.Showing, "the tab shows");
        host.Frame();
        return (T)hub.tabsSceneManager.currentScene!;
    }

    /// <summary>
    /// Sorted by Y, so the names come in the order seen on the screen and not in that of the tree.
    /// The label of size 42 is taken as the name, and rows that are not active are left out.
    /// </summary>
    static string[] Names(Node screen) => [.. screen.FindAll<QuestBar>().Where(row => row.ActiveInTree).OrderBy(row => row.Y).Select(row => row.FindAll<Label>().First(label => label.Style.Size == 42).Text)];

    [Fact]
    public void What_is_claimed_stays_where_it_stands_until_the_tab_opens_anew()
    {
        var first = game.questManager.GetSortedQuests(Quest.Type.Daily)[0];
        first.currentValue = first.targetValue;
        // The quest was completed directly and not through the manager, so the list has to be
        // marked for sorting and building anew.
        game.questManager.sortedQuestDirty[0] = game.questManager.questRebuiltRequired[0] = true;
        var screen = Open<QuestsDaily>(Tab.QuestsDaily);
        string[] order = Names(screen);

        var button = screen.FindAll<QuestBar>().First(row => row.claimButton.ActiveInTree).claimButton;
        host.Click(button);
        // The second click goes to the same button when the quest may already be claimed; it must
        // not move the rows either.
        host.Click(button);
        Frames(3);
        Assert.True(first.claimed);
        Assert.Equal(order, Names(screen));

        hub.tabsSceneManager.UnloadCurrent();
        Frames(5);
        screen = Open<QuestsDaily>(Tab.QuestsDaily);
        // Only the top name is compared: the quest that stood there when the tab first opened must
        // have made way.
        Assert.NotEqual(order[0], Names(screen)[0]);
    }

    [Fact]
    public void A_quest_of_an_earlier_day_goes_when_it_is_paid()
    {
        var old = new Quest(Quest.Id.Gambler, Quest.Type.Daily) { initialXp = 1 };
        // Comes before targetValue is read, so that the quest is completed with its configured
        // target.
        old.LoadConfig();
        old.currentValue = old.targetValue;
        player.unclaimedExpiredQuests[0].Add(old);
        var screen = Open<QuestsDaily>(Tab.QuestsDaily);
        int rows = Names(screen).Length;
        host.Click(screen.FindAll<QuestBar>().First(row => row.claimButton.ActiveInTree).claimButton);
        Frames(3);
        Assert.True(old.claimed && player.unclaimedExpiredQuests[0].Count == 0);
        // The number of rows may stay the same, but none may still offer a claim.
        Assert.True(Names(screen).Length <= rows && !screen.FindAll<QuestBar>().Any(row => row.claimButton.ActiveInTree));
    }

    [Fact]
    public void A_purchase_is_over_before_the_next_one_begins()
    {
        player.GetGoldStorage().currentCapacity = 10_000;
        uint price = Gold.GetChestCost(player, ChestManager.ChestType.Common);
        int items = player.inventoryItems.Count;
        var store = Open<Store>(Tab.Store);
        var buy = store.FindAll<StoreOffer>().First().button;
        host.Click(buy);
        host.Click(buy);
        // Two clicks may cost only one price and bring only one item, as the second falls into a
        // purchase that is still going on.
        Assert.Equal((10_000 - price, items + 1), (player.GetGoldStorage().currentCapacity, player.inventoryItems.Count));

        var panel = game.panelsSceneManager.chestOpening;
        WaitFor(panel);
        host.Run(0.2);
        host.Click(elsewhere); // hurries it
        host.Run(1);
        host.Click(elsewhere);
        host.RunUntil(() => !game.panelsSceneManager.IsAnyPanelVisible(), "the panel closes");
        Frames(2);
        // The button works again only once the panel has closed, and no chest may be left waiting
        // by then.
        Assert.True(buy.Enabled);
        Assert.Empty(game.chestManager.chestsToOpen);
    }

    [Fact]
    public void A_summon_is_paid_for_and_the_advisor_hears_of_it()
    {
        // One token more than the cost, so exactly 1 must be left after paying.
        player.minionInfo.specialSummonToken = StoreGoods.SummonCost + 1;
        host.Click(Open<Store>(Tab.Store).FindAll<StoreOffer>().Last().button);
        Assert.Equal((1u, AdvisorManager.AdviceTrigger.Store_SummonMinionButton), (player.minionInfo.specialSummonToken, game.advisorManager.currentTrigger));
        host.RunUntil(() => game.panelsSceneManager.currentScene is MinionSummon, "the minion");
    }

    [Fact]
    public void Letters_are_read_claimed_and_thrown_away()
    {
        foreach (uint place in new uint[] { 1, 2, 3 })
        {
            var message = new Message { type = Message.MessageType.RegionRanking, timestamp = 1000 + place, contentParams = [$"{place}"], rewardParams = [$"{place}"] };
            // The rewards are prepared here because the sum below reads them before the inbox is
            // opened.
            message.rewards = Message.PrepareRewards(message.type, message.rewardParams);
            player.messages.Add(message.GetKey(), message);
        }
        game.rules.inboxRebuiltRequired = true;
        // Added up before anything is claimed, since the messages are deleted later. The final
        // diamonds must cover the one claimed alone and the two claimed together.
        uint diamonds = player.diamond, waiting = (uint)player.messages.Values.Sum(message => message.rewards!.Sum(reward => reward.GetRewardValue()));
        var inbox = Open<MessagesInbox>(Tab.MessagesInbox);
        // Opening the inbox alone must not mark anything as read; that takes the click on a row.
        Assert.All(player.messages.Values, message => Assert.False(message.read));

        host.Click(inbox.FindAll<InboxMsg>().First(row => row.ActiveInTree));
        host.Run(0.5);
        Press("Claim");
        host.Frame();
        Assert.Equal(1, player.messages.Values.Count(message => message is { read: true, claimed: true }));
        Press("Delete");
        host.Frame();
        // Delete takes away only the open message, so two of the three are left for "Claim all".
        Assert.Equal(2, player.messages.Count);
        Press("Claim all");
        host.Frame();
        Assert.Equal(diamonds + waiting, player.diamond);
        Press("Delete all");
        host.Frame();
        Assert.Empty(player.messages);
        Assert.Contains("No messages", ShownTexts());
    }
}

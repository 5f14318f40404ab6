/*
 * Plays the hero's minion tab: changing the team, feeding and ascending cards, and the marks on
 * new ones. The constructor recruits cards and opens the tab. The team is handCards and the
 * reserve is poolCards; a change begins with Edit Team and ends with Apply or Discard. Tests find
 * a tile by its card and then compare the player's cards, as text where a restart lies between.
 * The last test clicks at random and checks after each step that the set of cards is the same.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class HeroProfileMinionsTests : GameTest
{
    readonly Player player;

    public HeroProfileMinionsTests()
    {
        OpenHub();
        player = game.player;
        MinionScreens.Recruit(player);
        OpenTab();
    }

    HeroProfileMinions Tab => hub.tabsSceneManager.heroProfileMinions;
    MinionInfo Minions => player.minionInfo;

    /// <summary>
    /// Worked out anew at each call. After an exchange Best and Worst can name other cards, so
    /// tests that change the team keep them in variables first.
    /// </summary>
    PlayerMinionCard Best => Minions.poolCards.Max()!;
    PlayerMinionCard Worst => Minions.handCards.Min()!;

    /// <summary>
    /// The Hero button is followed by the inventory, whose minion button leads on to this tab.
    /// </summary>
    void OpenTab()
    {
        Press("Hero");
        host.Run(0.5);
        host.Click(hub.tabsSceneManager.heroProfileInventory.minionsTab);
        host.Run(0.5);
    }

    /// <summary>
    /// The place narrows the search, and Single fails if the card has no tile there or more than
    /// one.
    /// </summary>
    static HeroProfileMinion TileOf(PlayerMinionCard card, Node place) => MinionScreens.Tiles(place).Single(tile => tile.minionCard == card);

    void Click(PlayerMinionCard card) => host.Click(TileOf(card, Tab.Find<TeamTiles>()!));

    /// <summary>The cards by type and what they have become, however they are ordered.</summary>
    static string[] Describe(IEnumerable<PlayerMinionCard> cards) => [.. cards.Select(card => $"{card.type} {card.ascension} {card.xp}").Order()];

    [Theory]
    [InlineData("clicks")]
    [InlineData("clicks the other way round")]
    [InlineData("pulls up")]
    [InlineData("pulls down")]
    public void A_card_comes_into_the_team_and_stays_after_a_restart(string way)
    {
        var (entering, leaving) = (Best, Worst);
        Press("Edit Team");
        // Clicks and "pulls down" start with the card that leaves, the other two ways with the one
        // that enters. The exchange must come out the same.
        var (from, to) = way.Contains("the other way") || way == "pulls up" ? (entering, leaving) : (leaving, entering);
        if (way.StartsWith("pulls")) host.Drag(TileOf(from, Tab).StageBox.Middle, TileOf(to, Tab).StageBox.Middle);
        else
        {
            Click(from);
            Click(to);
        }
        Assert.Equal((true, true), (Minions.handCards.Contains(entering), Minions.poolCards.Contains(leaving)));
        // The tiles must show the new team from the best card down, so the entering card is sorted
        // in and does not simply take the old place.
        Assert.Equal(Minions.handCards.OrderDescending(), MinionScreens.Tiles(Tab.minionsHand).Select(tile => tile.minionCard));
        Press("Apply");

        // After the return the cards belong to another player object, so they are compared by what
        // they are.
        string[] team = Describe(Minions.handCards);
        ComeBack();
        Assert.Equal(team, Describe(game.player.minionInfo.handCards));
    }

    [Fact]
    public void A_wrong_drop_changes_nothing()
    {
        string[] hand = Describe(Minions.handCards), pool = Describe(Minions.poolCards);
        host.Drag(TileOf(Worst, Tab).StageBox.Middle, TileOf(Best, Tab).StageBox.Middle); // before the change has begun
        Press("Edit Team");
        // Kept as a point, which serves both pulls because neither may move the card.
        var first = TileOf(Best, Tab).StageBox.Middle;
        host.Drag(first, new(first.X + 210, first.Y)); // onto another of the reserve
        host.Drag(first, new(1500, 500));
        Assert.Equal(hand, Describe(Minions.handCards));
        // The reserve is compared too, since a card could be lost there while the team stays the
        // same.
        Assert.Equal(pool, Describe(Minions.poolCards));
    }

    [Theory]
    [InlineData("Apply")]
    [InlineData("Discard")]
    public void Who_leaves_with_a_changed_team_is_asked_first(string answer)
    {
        var (entering, before) = (Best, Describe(Minions.handCards));
        Press("Edit Team");
        Click(Worst);
        Click(entering);
        host.Click(Tab.gemsTab);
        host.Run(0.5);
        Assert.Contains("Team Changes", ShownTexts());
        // This request comes from code and not from a click. It must not get past the open
        // question.
        hub.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.HeroProfileGems); // whoever asks again
        host.Run(0.5);
        Assert.Same(Tab, hub.tabsSceneManager.currentScene);

        // Escape answers neither way: the changed team stays, and leaving by the other button has
        // to ask again.
        host.Press(Key.Escape); // back to the change
        host.Run(0.5);
        host.Click(Tab.exitHeroProfileButton);
        host.Run(0.5);
        // Looked up inside the panel, because the tab has an Apply of its own.
        host.Click(ButtonOf(answer, Tab.Find<TeamChangesPanel>()));
        host.Run(0.5);
        // Apply keeps the entering card. Discard must bring back the whole former team, which the
        // next line compares.
        Assert.Equal(answer == "Apply", Minions.handCards.Contains(entering));
        if (answer == "Discard") Assert.Equal(before, Describe(Minions.handCards));
        host.Press(Key.Escape);
        host.Run(0.5);
        Assert.False(hub.tabsSceneManager.IsAnyTabVisible());
    }

    [Fact]
    public void While_the_team_is_changed_no_card_can_be_spent()
    {
        Press("Edit Team");
        Press("Level Up");
        Press("Ascend");
        // The titles of the two panels: neither button may have opened its own.
        Assert.DoesNotContain("Choose Minions", ShownTexts());
        Assert.DoesNotContain("Ascension", ShownTexts());
    }

    [Fact]
    public void Chosen_cards_feed_another_once_however_often_it_is_clicked()
    {
        var card = Worst;
        Click(card);
        Press("Level Up");
        host.Run(0.5);
        var panel = Tab.Find<MinionLevelUpPanel>()!;
        // The card to be fed can have a tile in the panel as well and must not be chosen as its
        // own food.
        var food = MinionScreens.Tiles(panel).Where(tile => tile.minionCard != card).ToList();
        foreach (var tile in food.Take(6)) host.Click(tile);
        // A second click takes the sixth tile back, so five remain chosen.
        host.Click(food[5]); // not this one after all
        // Team members cannot be eaten and drop out, so there may be fewer than five. The list is
        // made now, before the tiles go.
        var eaten = food.Take(5).Where(tile => !tile.IsMarkedTeamMember).Select(tile => tile.minionCard).ToList();
        // Taken before the feeding, because it depends on the card's present experience. It is the
        // new total and not the increase, as the comparison with card.xp shows.
        var (gained, stone) = (card.GetGainedXp(eaten), player.playerWorld.storages[1].currentCapacity);
        // The price is per card, so three eaten cards cost three times the single price.
        uint cost = (uint)eaten.Count * card.GetPerCardLevelUpCostResourceValue();
        uint count = Minions.GetMinionCount();
        var button = ButtonOf("Level Up", panel);
        for (int i = 0; i < 10; i++) host.Click(button);

        // With nothing eaten, the checks that follow would prove nothing.
        Assert.NotEmpty(eaten);
        Assert.Equal((gained, stone - cost, count - eaten.Count), (card.xp, player.playerWorld.storages[1].currentCapacity, Minions.GetMinionCount()));
        Assert.Empty(Minions.poolCards.Intersect(eaten));
        host.Run(0.5);
        // The tiles of the eaten cards must have gone from the tab as well, not just the cards
        // from the data.
        Assert.DoesNotContain(MinionScreens.Tiles(Tab), tile => eaten.Contains(tile.minionCard));

        string[] all = Describe(Minions.GetAllCards());
        ComeBack();
        Assert.Equal(all, Describe(game.player.minionInfo.GetAllCards()));
    }

    [Fact]
    public void A_card_ascends_once_and_pays_once()
    {
        var card = Worst;
        // The rest relies on this: the card stands at ascension 1 and the second is its last.
        Assert.True(card.ascension == 1 && card.GetAscensionCount() == 2);
        card.xp = PlayerMinionCard.LevelRequirements[^1];
        // These values are derived from the experience, so writing xp directly would leave them
        // out of date.
        card.perXpData = PlayerMinionCard.CalculatePerXpData(card.type, card.ascension, card.xp);
        // The cards were changed behind the tab's back, so it has to be told before it shows them
        // again.
        game.rules.OnCardsChanged();
        Frames(2);
        var costs = card.GetAscensionCost();
        // The list matters: a lazy query would read the amounts after the payment, and the
        // comparison would fail.
        var held = costs.Select(cost => cost.GetHeldAmount(player)).ToList();
        Click(card);
        Press("Ascend");
        host.Run(0.5);
        var button = Tab.Find<MinionAscensionPanel>()!.FindAll<Button>().Last();
        for (int i = 0; i < 10; i++) host.Click(button);
        // The new ascension begins without experience.
        Assert.Equal((2u, 0u), (card.ascension, card.xp));
        // Pairs each cost with what was held before: 100 held and a cost of 30 must leave 70.
        Assert.Equal(costs.Zip(held, (cost, before) => before - cost.GetRewardValue()), costs.Select(cost => cost.GetHeldAmount(player)));

        string[] all = Describe(Minions.GetAllCards());
        ComeBack();
        Assert.Equal(all, Describe(game.player.minionInfo.GetAllCards()));
    }

    [Fact]
    public void A_new_card_is_new_until_it_is_looked_at_or_the_tab_is_left()
    {
        var seen = Minions.poolCards.Where(card => card.isNew).Max()!;
        Assert.True(TileOf(seen, Tab).IsMarkedNew && Tab.minionsTab.badge.Active);
        Click(seen);
        Assert.False(seen.isNew || TileOf(seen, Tab).IsMarkedNew);
        // Other new cards remain, which is why the badge has to stay after this one was looked at.
        Assert.Contains(Minions.poolCards, card => card.isNew);
        Assert.True(Tab.minionsTab.badge.Active);
        // Leaving the tab clears the marks of the cards that were not clicked, and the
        // notification with them.
        host.Press(Key.Escape);
        host.Run(0.5);
        Assert.DoesNotContain(Minions.poolCards, card => card.isNew);
        Assert.False(player.newElement.heroProfileMinionsNotification);
    }

    /// <summary>
    /// The reserve is filled up to the given count. With the empty places, 46 cards come to 50 and
    /// 50 cards to 55, while 45 need none.
    /// </summary>
    [Theory]
    [InlineData(45, 0)]
    [InlineData(46, 4)]
    [InlineData(50, 5)]
    public void The_last_row_of_the_reserve_is_full_or_has_empty_places(int cardCount, int emptyPlaces)
    {
        while (Minions.poolCards.Count < cardCount) Minions.poolCards.Add(new(player, PlayerMinionCard.Type.Ulf, ascension: 1, isNew: false, fitness: 0, isOnRiftHand: false));
        game.rules.OnCardsChanged();
        Frames(2);
        var view = Tab.minionsPool.Find<ScrollView>()!;
        // Scrolled to the end, because only slots that are in the tree are counted and the last
        // row has to be among them.
        view.Offset = view.End;
        Frames(2);
        Assert.Equal(emptyPlaces, Tab.minionsPool.FindAll<HeroProfileMinionEmptySlot>().Count(slot => slot.ActiveInTree));
    }

    /// <summary>Who can pay for nothing has the same cards in the end.</summary>
    [Fact]
    public void Wild_clicks_and_pulls_lose_no_card_and_double_none()
    {
        foreach (var storage in player.playerWorld.storages) storage.currentCapacity = 0;
        var cards = Minions.GetAllCards().ToHashSet();
        // A fixed seed, so that a failure can be repeated.
        var random = new Random(1);
        var teams = new HashSet<string>();
        for (int i = 0; i < 400; i++)
        {
            // An earlier step may have left the tab, so it is opened again before the next one.
            if (hub.tabsSceneManager.currentScene != Tab)
            {
                hub.tabsSceneManager.LoadScene(TabsSceneManager.SceneType.HeroProfileMinions);
                Frames(4);
            }
            // Changes need the edit mode, which random clicks would seldom find, so it is pressed
            // every twentieth round.
            if (i % 20 == 0) host.Click(Tab.minionsEdit);
            var place = Anywhere();
            // About 8 in 100 steps are Escape, 23 a pull and 69 a click, since the second draw is
            // made when the first one fails.
            if (random.Next(12) == 0) host.Press(Key.Escape);
            else if (random.Next(4) == 0) host.Drag(place, Anywhere(), frames: 3);
            else host.Click(place);
            Assert.Equal(((int)MinionInfo.HandMinionCount, cards.Count), (Minions.handCards.Count, Minions.GetAllCards().Count()));
            // Both checks are needed: a set hides a card that is there twice, and a count hides
            // one replaced by another.
            Assert.True(cards.SetEquals(Minions.GetAllCards()));
            teams.Add(string.Concat(Describe(Minions.handCards)));
        }
        // Without real changes of the team the checks above would be too easy to pass.
        Assert.True(teams.Count > 5, "it hardly changed the team");

        // The upper bounds are exclusive, so the points lie from 80 to 1839 across and from 130 to
        // 1049 down.
        System.Numerics.Vector2 Anywhere() => new(random.Next(80, 1840), random.Next(130, 1050));
    }
}

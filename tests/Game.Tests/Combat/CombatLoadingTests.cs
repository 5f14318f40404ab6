/*
 * Drives the scene that lies between meeting an opponent and the combat, and checks what it
 * charges, whom it turns back and how it edits the team. A test meets an opponent through
 * CombatScreens, opens the scene, then acts by clicks and keys on the host and reads the outcome
 * from the player and the game. Reserve cards are put into the player's pool before the scene is
 * opened. Loading and Minions look their objects up anew at each use.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class CombatLoadingTests : CombatTest
{
    CombatLoading Loading => game.gameSceneManager.combatLoading;
    MinionInfo Minions => player.minionInfo;

    /// <summary>
    /// An opponent must have been met first. WaitFor returns once the scene is there, and the
    /// further second lets it settle before a test clicks.
    /// </summary>
    void OpenLoading()
    {
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.CombatLoading);
        WaitFor(Loading);
        host.Run(1);
    }

    /// <summary>
    /// Single throws unless exactly one active tile shows the card, so a reserve card can be
    /// clicked only after the reserve has come into sight.
    /// </summary>
    void Click(PlayerMinionCard card) => host.Click(Loading.FindAll<HeroProfileMinion>().Single(tile => tile.ActiveInTree && tile.minionCard == card));

    PlayerMinionCard[] AddReserve(params PlayerMinionCard.Type[] types)
    {
        PlayerMinionCard[] cards = [.. types.Select(type => new PlayerMinionCard(player, type, ascension: 1, isNew: true, fitness: 0, isOnRiftHand: false))];
        Minions.poolCards.AddRange(cards);
        // The pool is changed directly here, so the flag has to be set by hand.
        Minions.riftCardsDirty = true;
        return cards;
    }

    [Fact]
    public void A_duel_is_paid_once_however_often_Fight_is_pressed()
    {
        CombatScreens.MeetRival(game);
        OpenLoading();
        uint tickets = player.pvpInfo.GetTicket(game.rules.clock.CurrentDateTime);
        var fight = ButtonOf("Fight");
        // With 5 tickets before, 4 must be left after three clicks. The Escape that follows must
        // not lead back either, or the wait for the combat would fail.
        for (int i = 0; i < 3; i++) host.Click(fight);
        host.Press(Key.Escape);
        WaitFor(game.gameSceneManager.matchThreeCombat);
        Assert.Equal(tickets - 1, player.pvpInfo.GetTicket(game.rules.clock.CurrentDateTime));
    }

    [Fact]
    public void Who_can_no_longer_pay_is_led_back()
    {
        CombatScreens.MeetEnemy(game, 0);
        OpenLoading();
        // The stamina is drained only after the scene has opened, so it is the press on Fight that
        // finds nothing to pay with.
        player.storyInfo.staminaGenerator.Use(player.storyInfo.GetStamina(game.rules.clock.CurrentDateTime));
        host.Click(ButtonOf("Fight"));
        WaitForHub();
        Assert.False(game.combatManager.IsCombatInProgress());
    }

    [Fact]
    public void The_tutorial_asks_for_nothing_and_lets_nobody_out()
    {
        player.currentAdvice = AdvisorManager.Advice.FirstCombatInfo;
        CombatScreens.MeetEnemy(game, 0);
        OpenLoading();
        uint stamina = player.storyInfo.GetStamina(game.rules.clock.CurrentDateTime);
        // If this key led back to the hub, the Fight button on the next line could not be pressed.
        host.Press(Key.Escape);
        host.Click(ButtonOf("Fight"));
        host.RunUntil(() => game.gameSceneManager.currentScene is MatchThreeCombat, "the combat");
        Assert.Equal(stamina, player.storyInfo.GetStamina(game.rules.clock.CurrentDateTime));
    }

    [Fact]
    public void The_reserve_is_seen_only_while_the_team_is_changed()
    {
        CombatScreens.MeetRival(game);
        // Opened without the extra second of OpenLoading, so the first check falls on the scene's
        // first moments.
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.CombatLoading);
        WaitFor(Loading);
        Assert.False(IsReserveSeen());
        Click(Minions.handCards[0]);
        host.Run(0.5);
        Assert.True(IsReserveSeen());

        // The reserve is recognised by its background picture: it counts as seen as soon as any
        // active image of the scene shows that picture.
        bool IsReserveSeen() => Loading.FindAll<Image>().Any(image => image.ActiveInTree && image.PictureName == "Kit/Panel");
    }

    [Theory]
    [InlineData("Apply")]
    [InlineData("Discard")]
    public void A_changed_team_stays_or_is_as_it_was(string button)
    {
        var reserve = AddReserve(PlayerMinionCard.Type.Egan, PlayerMinionCard.Type.Runa);
        CombatScreens.MeetRival(game);
        OpenLoading();
        // Copies, because the swaps below change both lists in place.
        PlayerMinionCard[] hand = [.. Minions.handCards], pool = [.. Minions.poolCards];
        // Zip stops at the shorter list, so the first two cards of the hand make way for the two
        // of the reserve, and hand[2..] stays.
        foreach (var (leaving, entering) in hand.Zip(reserve))
        {
            Click(leaving);
            host.Run(0.5);
            Click(entering);
        }
        // The swap reaches the hand before either button is pressed. Both sides are sorted, so the
        // places within the hand do not count yet.
        Assert.Equal(reserve.Concat(hand[2..]).Order(), Minions.handCards.Order());

        Press(button);
        host.Run(0.5);
        var shown = Loading.FindAll<HeroProfileMinion>().Where(tile => tile.ActiveInTree).Select(tile => tile.minionCard);
        // The active tiles must be the hand alone, in descending order, which also proves that the
        // reserve has closed again.
        Assert.Equal(Minions.handCards.OrderDescending(), shown);
        // Discard must restore the order of hand and pool, not just their content. After Apply the
        // two newcomers are picked out of the hand and sorted by type, which gives the order in
        // which they were added.
        if (button == "Discard") Assert.Equal(hand.Concat(pool), Minions.handCards.Concat(Minions.poolCards));
        else Assert.Equal(reserve, Minions.handCards.Intersect(reserve).OrderBy(card => card.type));
    }

    [Fact]
    public void In_a_rift_no_exhausted_minion_fights()
    {
        var reserve = AddReserve(PlayerMinionCard.Type.Egan, PlayerMinionCard.Type.Runa);
        player.storyInfo.CompleteIntro();
        var tired = Minions.handCards[0];
        // Fitness at its maximum means exhausted here. One such card is in the hand and one in the
        // reserve, which leaves reserve[1] as the only rested newcomer.
        tired.fitness = reserve[0].fitness = PlayerMinionCard.MaxFitness;
        CombatScreens.MeetEnemy(game, 0);
        OpenLoading();
        Assert.Contains(ShownTexts(), text => text.Contains("Full team required!"));
        host.Click(ButtonOf("Fight"));
        Assert.Same(Loading, game.gameSceneManager.currentScene);

        Click(tired);
        host.Run(0.5);
        Click(reserve[0]);
        // The click on the exhausted reserve card did nothing: the tired one still holds its
        // place, and the next click can fill it.
        Assert.Contains(tired, Minions.GetHandCards(forRifts: true));
        Click(reserve[1]);
        Press("Apply");
        Assert.DoesNotContain(ShownTexts(), text => text.Contains("Full team required!"));
        Assert.True(ButtonOf("Fight").Enabled);
        Assert.True(reserve[1].isOnRiftHand && !tired.isOnRiftHand);
        Assert.Contains(tired, Minions.handCards); // the usual team is another one
    }

    [Fact]
    public void Only_who_has_a_reserve_is_invited_to_change_the_team()
    {
        const string Invitation = "Select a minion to edit your team!";
        Minions.poolCards.Clear();
        CombatScreens.MeetRival(game);
        OpenLoading();
        Assert.DoesNotContain(Invitation, ShownTexts());
        host.Press(Key.Escape);
        // Back to the hub first, so that the second half meets a rival and opens the scene anew,
        // now with one card in reserve.
        WaitForHub();

        AddReserve(PlayerMinionCard.Type.Arne);
        CombatScreens.MeetRival(game);
        OpenLoading();
        Assert.Contains(Invitation, ShownTexts());
    }

    [Fact]
    public void The_details_of_every_minion_lie_on_the_screen()
    {
        CombatScreens.MeetRival(game);
        OpenLoading();
        // The tooltip is filled directly instead of through a tile, so types the player does not
        // own can be tried as well.
        var tooltip = Loading.Find<HeroProfileMinionTooltip>()!;
        var texts = new LanguageManager();
        foreach (var language in new[] { LanguageManager.Language.English, LanguageManager.Language.Polish })
        {
            texts.OnStart(language);
            // Relies on the types being numbered from zero without gaps, with Count behind the
            // last.
            for (var type = default(PlayerMinionCard.Type); type < PlayerMinionCard.Type.Count; type++)
            {
                tooltip.Show(texts, new(player, type, ascension: 1, isNew: false, fitness: 0, isOnRiftHand: false), isRiftCombat: false);
                var place = tooltip.StageBox;
                Assert.True(place.Right <= Stage.Size.X && place.Bottom <= Stage.Size.Y, $"{type} in {language} ends at {place.Right}, {place.Bottom}");
            }
        }
    }
}

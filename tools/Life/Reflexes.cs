/*
 * Makes one small move at a time for whatever the screen shows, and reports whether there was
 * anything to do. Person.Settle calls Act until it returns false, which means that the game waits
 * for a decision of an errand. Each move ends in a short wait that lets the game's clock run on,
 * so the next call judges a fresh screen. Clicks go straight to the host, since Person.Press would
 * settle again and so come back here.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What a person does without thinking: waits while something loads, takes what is offered, fights a combat that has begun.</summary>
sealed class Reflexes(Person person, Rehearsal rehearsal)
{
    const double Moment = 0.1;

    /// <summary>Some opponents can neither be hurt nor hurt anybody.</summary>
    const uint MostRounds = 100;

    /// <summary>Few spells are perfect.</summary>
    const float Tremor = 45;

    readonly FightHand fight = new(rehearsal.run, Tremor);
    readonly TeamChoice team = new(person);
    readonly PupilHand pupil = new(rehearsal.host, rehearsal.run, Tremor);

    /// <summary>
    /// Null until the game has started; IsBusy is true for as long, so what follows it in Act may
    /// rely on a game.
    /// </summary>
    GameManager? Game => rehearsal.run.gameManager;

    /// <summary>One move, if one is called for.</summary>
    public bool Act()
    {
        // Comes before all else, because a scene that is still moving or loading has no buttons
        // worth judging.
        if (IsBusy)
        {
            person.Wait(Moment);
            return true;
        }
        if (Game!.utilityPanelManager.IsUtilityPanelVisible()) return Click(person.eyes.FindButton(_ => true));
        // The advisor's own screen is enough; an unfinished tutorial counts only once the player
        // is loaded.
        if (person.Screen is Advisor || Game.IsPlayerLoaded && !Game.advisorManager.IsTutorialCompleted()) return Learn();
        // The order within an arm matters: before a combat the team is seen to first, then the
        // inviting button is pressed, and the way out is taken only if neither is there.
        return person.Screen switch
        {
            SplashScreen splash => splash.IsConsentAsked ? Click(Golden) : Wait(),
            ChestOpening or MinionSummon => Click(person.eyes.FindButton(_ => true)), // a press anywhere goes on
            RewardScene => Click(Inviting),
            HeroProfileMinions when person.eyes.See<TeamChangesPanel>().Any(panel => panel.IsOpen) => Click(Golden), // it comes again until it is answered
            CombatLoading => Click(team.FindNext(isReady: Inviting != null) ?? Inviting ?? Closing),
            MatchThreeCombat combat => combat.Find<CombatSummaryView>()?.Active == true ? LeaveCombat() : Fight(),
            _ => false,
        };
    }

    bool IsBusy =>
        Game?.gameSceneManager.currentScene == null || person.Screen?.GetSceneStatus() != Scene.SceneStatus.Showing
        || Game.defaultLoadingSpinner.Active || Game.defaultSavingSpinner.Active || Game.gameSceneManager.curtain.Active || rehearsal.host.stage.root.Children.OfType<AdPanel>().Any();

    Button? Inviting => person.eyes.FindButton(button => button.Breathes);

    Button? Golden => person.eyes.FindButton(button => button.Look == Theme.GoldButton);

    Button? Closing => person.eyes.FindButton(button => button.Look == Theme.CloseButton);

    /// <summary>
    /// True even if there was nothing to click: the move is then just a wait, and Settle tries
    /// again until its patience ends.
    /// </summary>
    bool Click(Node? node)
    {
        if (node != null && person.eyes.PointOf(node) is { } point) rehearsal.host.Click(point);
        return Wait();
    }

    /// <summary>Does as the advisor says.</summary>
    bool Learn()
    {
        // Ends the visit by exception. The memory is set first, because Life.Play looks at it
        // afterwards to stop for good.
        if (person.Screen is Advisor { State: Advisor.AdvisorSceneState.BlockGame })
        {
            person.memory.hasSeenAll = true;
            throw new CalledAwayException("the end of the game");
        }
        pupil.Act();
        return Wait();
    }

    bool LeaveCombat()
    {
        var (combat, exit) = (Game!.combatManager, Inviting);
        // Act comes by here repeatedly while the summary builds up, so the result is counted only
        // when the button to leave is there.
        if (exit != null && combat.opponent is { } opponent)
        {
            string spells = combat.greatSpellCount + combat.superbSpellCount == 0 ? "" : $", {combat.greatSpellCount} great spells and {combat.superbSpellCount} superb ones";
            string kind = combat.IsStoryCombat() ? "story" : "duel";
            person.ledger.Count($"{kind} {combat.combatResult}");
            person.diary.Write($"{kind} against level {opponent.heroLevel}: {combat.combatResult} after {combat.currentRound} rounds{spells}");
        }
        return Click(exit);
    }

    /// <summary>A flask makes a spell perfect: nobody keeps them for ever.</summary>
    bool Fight()
    {
        if (Game!.combatManager.currentRound > MostRounds) return GiveUp();
        if (Inviting is { } flask) return Click(flask);
        // Must come before the fight's own move, and only while no ultimate has been played.
        if (fight.MayChooseMinion && fight.Game.playedUltimate == Item.Ultimate.None) PlayUltimate();
        fight.Act();
        return Wait();
    }

    bool GiveUp()
    {
        person.diary.Write("gives up a fight that nobody can win");
        rehearsal.host.Press(Key.Escape);
        Wait();
        rehearsal.host.Press(Key.Escape);
        return Wait();
    }

    /// <summary>On the strongest minion, and only those that help at once.</summary>
    void PlayUltimate()
    {
        // Those left out here are never played, even when they are ready.
        var ultimate = person.eyes.See<CombatUltimate>()
            .FirstOrDefault(one => one.IsReady && one.ultimate is not (Item.Ultimate.None or Item.Ultimate.Teleport or Item.Ultimate.Clone or Item.Ultimate.Reshuffle));
        var strongest = fight.Game.combatFields.Where(field => field.minion != null).MaxBy(field => field.minion!.GetAttack(Item.Ultimate.None));
        // Both are needed before the first click, or an ultimate would be chosen and counted
        // without a target.
        if (ultimate == null || strongest == null) return;
        person.ledger.Count("ultimate");
        rehearsal.host.Click(ultimate);
        rehearsal.host.Click(Game!.gameSceneManager.matchThreeCombat.lanes.ViewOf(strongest));
    }

    bool Wait()
    {
        person.Wait(Moment);
        return true;
    }
}

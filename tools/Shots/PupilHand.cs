/*
 * Looks at what the game shows and makes at most one move for each call of Act. Act chooses the
 * scene that lies on top, ActOn sends it to the handler for its kind, and the advisor's wishes go
 * through Follow. The class keeps no progress of its own and reads it from the game each time, so
 * the caller has to run frames between calls. It is bound to one GameRun; Pupil makes a new hand
 * when the game is started again.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Plays the tutorial like somebody who does just what the advisor asks for, and takes what he is given.</summary>
/// <param name="tremor">How well he draws, as <see cref="SpellHand"/> knows it.</param>
public sealed class PupilHand(Host host, GameRun run, float tremor = 0)
{
    const string HeroName = "Ada";

    readonly FightHand fight = new(run, tremor);
    readonly BoardHand board = new(run);
    readonly SpellHand spell = new(run, tremor);

    GameManager Game => run.gameManager!;
    GameSceneManager Scenes => Game.gameSceneManager;
    Node Root => host.stage.root;

    /// <summary>Does the next thing that is asked for, if anything is.</summary>
    public void Act()
    {
        // While a loading spinner is asked for, nothing is touched.
        if (Game.DefaultLoadingSpinnerRequestedCount > 0) return;
        // A panel covers tabs and scenes, and a tab covers the main scene, so they are asked in
        // that order. Main without a tab reaches ActOn too, but has no case there and gets no
        // click.
        if (Game.panelsSceneManager.currentScene is { } panel) ActOn(panel);
        else if (Scenes.currentScene is Main { tabsSceneManager.currentScene: { } tab }) ActOn(tab);
        else if (Scenes.currentScene is { } scene) ActOn(scene);
    }

    void ActOn(Scene scene)
    {
        // A scene that is still coming or already going is left alone until a later call.
        if (scene.GetSceneStatus() != Scene.SceneStatus.Showing) return;
        switch (scene)
        {
            case Advisor advisor: Follow(advisor); break;
            case SplashScreen { IsConsentAsked: true } start: start.OnPolicyAcceptButton(); break;
            case HeroCreation creation: CreateHero(creation); break;
            case CombatLoading or RewardScene or MinionSummon or ChestOpening: PressFirst(scene); break;
            // Must stand before the plain case of the same type: once there is a way out it is
            // taken, until then the fight goes on.
            case MatchThreeCombat when Exit is { } exit: Click(exit); break;
            case MatchThreeCombat: fight.Act(); break;
        }
    }

    /// <summary>
    /// Null until a summary is active and its button is both visible and enabled, so the end of a
    /// fight isn't clicked too early.
    /// </summary>
    Button? Exit => Scenes.matchThreeCombat.FindAll<CombatSummaryView>().FirstOrDefault(view => view.Active)?.exitButton is { ActiveInTree: true, Enabled: true } exit ? exit : null;

    /// <summary>Goes where the hand points, or clicks on.</summary>
    void Follow(Advisor advisor)
    {
        // A wait for a click comes first and is answered in the middle of the stage. Next come a
        // button of the advisor's own, the fingertip of a pointing hand anywhere on the stage, and
        // last the combat, which has pointers of its own.
        if (advisor.IsWaitingForClick) Click(Stage.Size / 2);
        else if (advisor.FindAll<Button>().FirstOrDefault(offer => offer is { ActiveInTree: true, Enabled: true }) is { } offer) Click(offer);
        else if (Root.FindAll<PointingHand>().FirstOrDefault(hand => hand.ActiveInTree) is { } hand) Click(hand.ToStage(PointingHand.Finger));
        else if (Scenes.currentScene is MatchThreeCombat) FollowInCombat();
    }

    void FollowInCombat()
    {
        var combat = Scenes.matchThreeCombat;
        // A marked card to choose goes before a marked field, and both go before the board and the
        // spell, which are only played in their turn.
        if (combat.offer.minionSelectionCards.FirstOrDefault(card => card.tutorialPointer.ActiveInTree) is { } card) Click(card);
        else if (combat.lanes.combatFields.FirstOrDefault(field => field.tutorialPointer.ActiveInTree) is { } field) Click(field);
        else if (board.IsMyTurn) board.SwapAsAllowed();
        else if (spell.IsMyTurn) spell.Trace();
    }

    void CreateHero(HeroCreation creation)
    {
        var name = creation.Find<TextField>()!;
        // Takes two calls: the first finds the field empty, clicks it to give it the keyboard and
        // types the name; the next finds the text there and clicks the create button.
        if (name.Text == "")
        {
            Click(name);
            host.stage.keyboard.Type(HeroName);
        }
        else Click(creation.Find<HeroCreationView>()!.createButton);
    }

    /// <summary>The button that asks for it by breathing, else the last one, which is the way out.</summary>
    void PressFirst(Scene scene)
    {
        Button[] buttons = [.. scene.FindAll<Button>().Where(button => button is { ActiveInTree: true, Enabled: true })];
        // Without any usable button nothing is clicked, and a later call tries again.
        if ((buttons.FirstOrDefault(button => button.Breathes) ?? buttons.LastOrDefault()) is { } button) Click(button);
    }

    void Click(Node node) => Click(node.StageBox.Middle);

    /// <summary>
    /// One frame passes with the pointer down. None is run after the release, so what the click
    /// leads to unfolds in the caller's frames.
    /// </summary>
    void Click(Vector2 point)
    {
        host.stage.pointer.Press(point);
        host.Frame();
        host.stage.pointer.Release(point);
    }
}

/*
 * Runs the screen between choosing an opponent and fighting. LoadScene prepares it and enters
 * Default; OnShowing then passes control to the handler of the current state, which acts when
 * TakeEntry grants it. Fight pays and loads the combat, while exit and escape lead back to the
 * main scene or out of the team editor.
 */
namespace Quenmara;

/// <summary>Before a combat: the hero faces the opponent, and the player looks over the team. Here the combat is paid for.</summary>
public sealed partial class CombatLoading : Scene
{
    public enum CombatLoadingSceneState : byte { None, Default, EditTeam, Leaving }

    readonly ScreenState<CombatLoadingSceneState> state = new();

    CombatManager combatManager => gameManager.combatManager;
    AdvisorManager advisorManager => gameManager.advisorManager;

    public override void LoadScene()
    {
        base.LoadScene();
        // The order counts: ChooseTeam settles which team ReloadMinions shows, and the bottom text
        // must be there before ShowTeamEditor decides whether to show its line.
        ChooseTeam();
        ShowCombat();
        ReloadMinions();
        if (combatManager.IsClassicCombat()) ReloadTip();
        else bottomText.Text = texts.combatLoadingPrepareToCast;
        ShowTeamEditor(false);
        gameManager.audioManager.PlayBattleMusic();
        state.Enter(CombatLoadingSceneState.Default);
    }

    protected override void OnShowing()
    {
        switch (state.Current)
        {
            case CombatLoadingSceneState.Default: OnDefault(); break;
            case CombatLoadingSceneState.EditTeam: OnEditTeam(); break;
        }
    }

    void OnDefault()
    {
        if (!state.TakeEntry()) return;
        // Does little unless the team was flagged as changed, for instance during an edit that has
        // just ended.
        ReloadMinions();
        ShowTeamEditor(false);
        if (!duel.Active) ShowArrival();
    }

    void OnFightButton()
    {
        // Both go off before anything else, so that a second press can't pay twice or leave while
        // the combat loads.
        fightButton.Enabled = exitButton.Enabled = false;
        if (advisorManager.IsTutorialCompleted() && !Pay())
        {
            Leave(); // what there was when the opponent was chosen has gone elsewhere
            return;
        }
        state.Enter(CombatLoadingSceneState.Leaving);
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat, GameSceneManager.TransitionType.Curtain);
        gameManager.audioManager.PlayCombatStart();
    }

    /// <summary>Tells whether there was enough. In the tutorial only a win costs something.</summary>
    bool Pay()
    {
        var opponent = combatManager.opponent!;
        // The check comes first and OnStartCombat runs after it succeeds; its own answer then
        // decides. A refused payment saves nothing.
        bool isPaid = combatManager.IsStoryCombat()
            ? PayStamina(opponent.heroLevel, opponent.leader.rankType)
            : player.pvpInfo.GetTicket(Now) > 0 && player.pvpInfo.OnStartCombat();
        if (isPaid) gameManager.saveManager.SaveDelayed();
        return isPaid;
    }

    bool PayStamina(uint level, OpponentMinionCard.RankType rankType) =>
        player.storyInfo.HasStamina(Now, StoryInfo.GetStoryCombatCost(level, rankType)) && player.storyInfo.OnStartCombat(level, rankType);

    /// <summary>
    /// Goes the same way as escape, so the same conditions hold for the button.
    /// </summary>
    void OnExitButton() => HandleEscape();

    public override void HandleEscape()
    {
        // Escape does nothing during the tutorial or while the advisor is giving advice.
        if (!advisorManager.IsTutorialCompleted() || advisorManager.currentInGameAdvice != AdvisorManager.InGameAdvice.None) return;
        switch (state.Current)
        {
            case CombatLoadingSceneState.Default: Leave(); break;
            // Within the editor escape gives up the change and stays on the screen. In None and
            // Leaving it has no effect.
            case CombatLoadingSceneState.EditTeam: OnDiscardTeamButtton(); break;
        }
    }

    void Leave()
    {
        // Done when the combat is given up, but not in OnFightButton, where the next scene still
        // needs the combat that was set up.
        combatManager.CleanUp();
        state.Enter(CombatLoadingSceneState.Leaving);
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
        gameManager.audioManager.PlayTabClose();
    }
}

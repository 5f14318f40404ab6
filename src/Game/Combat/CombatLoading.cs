namespace Quenmara;

/// <summary>Before a combat: the hero faces the opponent, and the player looks over the team. Here the combat is paid for.</summary>
public sealed partial class CombatLoading : Scene
{
    public enum CombatLoadingSceneState : byte { None, Default, EditTeam, Leaving }

    readonly ScreenState<CombatLoadingSceneState> state = new();

    CombatManager combatManager => gameManager.combatManager;
    AdvisorManager advisorManager => gameManager.advisorManager;
    Player player => gameManager.playerManager.player;

    public override void LoadScene()
    {
        gameManager.log.Log("CombatLoading scene is loading.");
        SetSceneStatus(SceneStatus.Loading);
        ChooseTeam();
        ShowCombat();
        ReloadMinions();
        if (combatManager.IsClassicCombat()) ReloadTip();
        else bottomText.Text = texts.combatLoadingPrepareToCast;
        ShowTeamEditor(false);
        gameManager.audioManager.PlayBattleMusic();
        state.Enter(CombatLoadingSceneState.Default);
    }

    public override void OnUpdate()
    {
        if (GetSceneStatus() == SceneStatus.Loading && IsSceneryReady)
        {
            SetSceneStatus(SceneStatus.Loaded);
            gameManager.log.Log("CombatLoading scene has been loaded.");
        }
        if (GetSceneStatus() != SceneStatus.Showing) return;
        switch (state.Current)
        {
            case CombatLoadingSceneState.Default: OnDefault(); break;
            case CombatLoadingSceneState.EditTeam: OnEditTeam(); break;
        }
        playerHero.OnUpdate(false);
        opponentHero.OnUpdate(false);
        pet.OnUpdate(false);
        HandleTooltips();
    }

    void OnDefault()
    {
        if (!state.TakeEntry()) return;
        ReloadMinions();
        ShowTeamEditor(false);
        if (!duel.Active) ShowArrival();
    }

    void HandleTooltips()
    {
        foreach (var ultimate in playerUltimates) ultimate.OnUpdate();
        Update(handPanel);
        Update(poolPanel);

        static void Update(Node panel)
        {
            for (int i = 0; i < panel.Children.Count; i++) (panel.Children[i] as HeroProfileMinion)?.OnUpdate();
        }
    }

    void OnFightButton()
    {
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
        bool isPaid = combatManager.IsStoryCombat()
            ? PayStamina(opponent.heroLevel, opponent.leader.rankType)
            : player.pvpInfo.GetTicket(Now) > 0 && player.pvpInfo.OnStartCombat();
        if (isPaid) gameManager.saveManager.SaveDelayed();
        return isPaid;
    }

    bool PayStamina(uint level, OpponentMinionCard.RankType rankType) =>
        player.storyInfo.HasStamina(Now, StoryInfo.GetStoryCombatCost(level, rankType)) && player.storyInfo.OnStartCombat(level, rankType);

    void OnExitButton() => HandleEscape();

    public override void HandleEscape()
    {
        if (!advisorManager.IsTutorialCompleted() || advisorManager.currentInGameAdvice != AdvisorManager.InGameAdvice.None) return;
        switch (state.Current)
        {
            case CombatLoadingSceneState.Default: Leave(); break;
            case CombatLoadingSceneState.EditTeam: OnDiscardTeamButtton(); break;
        }
    }

    void Leave()
    {
        combatManager.CleanUp();
        state.Enter(CombatLoadingSceneState.Leaving);
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
        gameManager.audioManager.PlayTabClose();
    }
}

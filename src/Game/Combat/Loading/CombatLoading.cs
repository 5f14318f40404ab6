/*
 * Runs the screen between the choice of an opponent and the fight. LoadScene fills the view and
 * enters Default; from there the player may go to EditTeam and back, start the fight, or leave.
 * The state is entered at once, but the work for it is done by OnShowing on a following frame.
 * Both ways out go through Close, which stops further presses. The line at the bottom shows a
 * warning or, when there is nothing to warn of, the next tip.
 */
using System.Collections.Immutable;
using State = Quenmara.CombatLoading.CombatLoadingSceneState;

namespace Quenmara;

/// <summary>Before a combat: the hero faces the opponent, and the player looks over the team. Here the combat is paid for.</summary>
public sealed class CombatLoading : Scene
{
    public enum CombatLoadingSceneState : byte { None, Default, EditTeam, Leaving }

    /// <summary>What a tip is good for.</summary>
    [Flags]
    public enum CombatType : byte { Story = 1, Pvp = 2, StoryOrPvp = 3 }

    /// <summary>By the tips' texts. The levels are the hero's.</summary>
    static readonly ImmutableArray<(uint minLevel, uint maxLevel, CombatType types)> TipRequirements =
    [
        .. Enumerable.Repeat((1u, Experience.MaxLevel, CombatType.StoryOrPvp), 10),
        (10, Experience.MaxLevel, CombatType.StoryOrPvp),
    ];

    readonly ScreenState<State> state = new();
    TeamEditor team = null!;
    CombatLoadingView view = null!;

    /// <summary>What the line below the buttons goes by.</summary>
    bool isFullTeam;

    CombatManager combatManager => gameManager.combatManager;
    AdvisorManager advisorManager => gameManager.advisorManager;

    protected override bool IsReady => view.IsReady;

    protected override void Build()
    {
        var tooltip = new HeroProfileMinionTooltip { Position = new(1290, 134) };
        team = new(gameManager, tooltip) { Wanted = OnTeamWanted, Swapped = OnCardsSwapped };
        Add(view = new(gameManager, this, team, tooltip));
    }

    public override void LoadScene()
    {
        base.LoadScene();
        bool isClassic = combatManager.IsClassicCombat();
        team.Init(combatManager.IsRiftCombat());
        // Only a classic combat is fought with the team of cards; others get a fixed line at the
        // bottom and no tip.
        team.Active = isClassic;
        view.Show(player, combatManager);
        // During the tutorial there is no way back, neither by this button nor by escape.
        view.exitButton.Active = advisorManager.IsTutorialCompleted();
        if (isClassic) ReloadTip();
        else view.bottomText.Text = texts.combatLoadingPrepareToCast;
        view.ShowFight(combatManager.IsFullTeam());
        view.Touchable = true;
        gameManager.audioManager.PlayBattleMusic();
        state.Enter(State.Default);
    }

    protected override void OnShowing()
    {
        // An entry can be taken once, so what follows runs once per change of state and not on
        // every frame.
        if (!state.TakeEntry()) return;
        if (state.Current == State.Default) OnDefault();
        else if (state.Current == State.EditTeam) OnEditTeam();
    }

    void OnDefault()
    {
        // Asked again because the team may have been changed in the editor.
        view.ShowFight(combatManager.IsFullTeam());
        // Coming back from the editor enters Default too, and must not play the arrival a second
        // time.
        if (!view.HasArrived) view.ShowArrival();
    }

    public void OnFightButton()
    {
        // Payment comes before anything else: if it fails, the player is taken back to the main
        // scene and no combat starts.
        if (!combatManager.PayEntry(Now))
        {
            Leave(); // what there was when the opponent was chosen has gone elsewhere
            return;
        }
        Close();
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat, GameSceneManager.TransitionType.Curtain);
        gameManager.audioManager.PlayCombatStart();
    }

    public override void HandleEscape()
    {
        // Escape is also ignored while an advice is showing. In the states not named below it does
        // nothing.
        if (!advisorManager.IsTutorialCompleted() || advisorManager.currentInGameAdvice != AdvisorManager.InGameAdvice.None) return;
        if (state.Current == State.Default) Leave();
        else if (state.Current == State.EditTeam) OnDiscardTeamButtton();
    }

    void Leave()
    {
        // Drops the combat that was prepared, which the way into the fight must not do.
        combatManager.CleanUp();
        Close();
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
        gameManager.audioManager.PlayTabClose();
    }

    /// <summary>Whatever is pressed from now on comes too late.</summary>
    void Close()
    {
        // Touch is cut off at once, because the scene stays visible while the next one is brought
        // in.
        view.Touchable = false;
        state.Enter(State.Leaving);
    }

    // ---- the team

    void OnTeamWanted()
    {
        state.Enter(State.EditTeam);
        gameManager.audioManager.PlayTabOpen();
    }

    void OnEditTeam()
    {
        team.Open();
        view.ShowTeamButtons();
    }

    /// <summary>The tired may have gone.</summary>
    void OnCardsSwapped()
    {
        // Only the warning about an incomplete team can be put right by a swap. With a full team
        // the line stays, so swapping cards doesn't use up tips.
        if (!isFullTeam) ReloadTip();
    }

    public void OnApplyTeamButton()
    {
        // Applied before the state changes, so that OnDefault already sees the new team.
        team.Apply();
        GoBack();
    }

    public void OnDiscardTeamButtton()
    {
        team.Discard();
        GoBack();
    }

    void GoBack()
    {
        state.Enter(State.Default);
        gameManager.audioManager.PlayClick();
    }

    // ---- tips

    void ReloadTip()
    {
        isFullTeam = combatManager.IsFullTeam();
        // The first case that holds wins: nothing before the second tutorial combat is done, then
        // the incomplete team, then a hero below the opponent's level. Equal levels give a tip.
        // TakeTip is called only in the last case, so a warning doesn't move the turn on.
        view.bottomText.Text =
            !advisorManager.IsSecondTutorialCombatCompleted() ? ""
            : !isFullTeam ? string.Format(LanguageManager.WhiteOutline, texts.combatLoadingFullTeamError)
            : player.heroLevel < combatManager.opponent!.heroLevel ? string.Format(LanguageManager.WhiteOutline, texts.combatLoadingLowLevelTip)
            : string.Format(LanguageManager.DarkOutline, $"{texts.combatLoadingTipPrefix} {texts.combatLoadingTips[TakeTip()]}");
    }

    /// <summary>The tips take turns; those that don't fit are passed over.</summary>
    int TakeTip()
    {
        // A combat that isn't a story combat counts as Pvp here.
        var type = combatManager.IsStoryCombat() ? CombatType.Story : CombatType.Pvp;
        uint tip = player.combatLoadingTip;
        while (!Fits(tip % (uint)TipRequirements.Length)) tip++;
        // There are 11 rows. If 10 is stored and the hero has level 5, row 10 asks for level 10
        // and is passed over; 11 wraps to row 0, which fits, and 1 is stored. The search ends
        // because the first ten rows accept levels from 1 to the maximum in both types.
        tip %= (uint)TipRequirements.Length;
        // This may store 11, one past the last row; the remainder taken at the next call brings it
        // back to 0.
        player.combatLoadingTip = tip + 1;
        player.SaveLocalData();
        return (int)tip;

        bool Fits(uint row)
        {
            // The row number also picks the text, so the rows and the tips' texts must keep the
            // same order.
            var (minLevel, maxLevel, types) = TipRequirements[(int)row];
            return player.heroLevel >= minLevel && player.heroLevel <= maxLevel && types.HasFlag(type);
        }
    }
}

/*
 * Runs a visit to the summoning screen as a small loop of states. LoadScene summons the first
 * minions and enters Default, whose entry starts the short block on touches. A touch or escape
 * then ends in OnExitButton, which leaves if no summon is pending, or else clears the cards and
 * enters SummonMinions. That entry summons the next lot and returns to Default.
 */
namespace Quenmara;

using static MinionSummonManager;

/// <summary>Shows the minions that have been summoned, as many at once as there is room for.</summary>
public sealed class MinionSummon : Scene
{
    public enum MinionSummonSceneState : byte { None, Default, SummonMinions }

    /// <summary>So long, a touch that was meant for the screen before does nothing.</summary>
    const double TimeToUnblock = 0.1;

    readonly ScreenState<MinionSummonSceneState> state = new();
    MinionSummonView view = null!;
    double loadTime;

    protected override void Build() => Add(view = new(texts, OnExitButton));

    public override void LoadScene()
    {
        base.LoadScene();
        bool isTutorial = !gameManager.advisorManager.IsTutorialCompleted();
        // The tutorial counts as a single summon whatever the category says.
        bool isSingleSummon = isTutorial || gameManager.minionSummonManager.summonTypeCategory == SummonTypeCategory.Single;
        SummonMinions(isSingleSummon);
        view.Begin(isSingleSummon, isTutorial);
        state.Enter(MinionSummonSceneState.Default);
    }

    protected override void OnShowing()
    {
        if (!state.TakeEntry()) return;
        if (state.Current == MinionSummonSceneState.SummonMinions) OnSummonMinions();
        else OnDefault();
    }

    /// <summary>
    /// Stamped at each entry into Default, so the block also holds after every further summon.
    /// </summary>
    void OnDefault() => loadTime = Stage!.time.Now;

    void OnSummonMinions()
    {
        // Further summons use the entrance and sound for many, even if one card comes.
        SummonMinions(isSingleSummon: false);
        state.Enter(MinionSummonSceneState.Default);
    }

    void SummonMinions(bool isSingleSummon)
    {
        view.ShowCards(gameManager.minionSummonManager.SummonMinions(), isSingleSummon);
        if (isSingleSummon) gameManager.audioManager.PlaySummonMinions();
        else gameManager.audioManager.PlayMultiSummonMinions();
    }

    public override void HandleEscape() => OnExitButton();

    void OnExitButton()
    {
        // While the next summon is due the state is not Default, so a second touch cannot start
        // another.
        if (!state.IsIn(MinionSummonSceneState.Default) || Stage!.time.Now - loadTime < TimeToUnblock) return;
        gameManager.audioManager.ForceSoundStop();
        if (gameManager.minionSummonManager.summonTypeCategory == SummonTypeCategory.None)
        {
            gameManager.panelsSceneManager.UnloadCurrent();
            return;
        }
        view.ClearAway();
        state.Enter(MinionSummonSceneState.SummonMinions);
    }
}

using State = Quenmara.MatchThreeCombat.MatchThreeCombatSceneState;

namespace Quenmara;

/// <summary>
/// A part of the combat's screen, with fields of its own. It goes on by itself through the states that are its own; what
/// follows them it leaves to the combat.
/// </summary>
public abstract class CombatPart(GameManager gameManager, ScreenState<State> state) : Node
{
    protected readonly GameManager gameManager = gameManager;
    protected readonly ScreenState<State> state = state;

    protected CombatManager combat => gameManager.combatManager;
    protected AdvisorManager advisor => gameManager.advisorManager;
    protected AudioManager audio => gameManager.audioManager;
    protected LanguageManager texts => gameManager.languageManager;
    protected Player player => gameManager.player;

    /// <summary>In seconds, by the stage's clock.</summary>
    protected double Now => gameManager.stage.time.Now;

    /// <summary>One frame of the combat, in one of the part's states.</summary>
    public abstract void OnUpdate();
}

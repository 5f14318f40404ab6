using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>Begins in the hub with a player who has left the tutorial behind.</summary>
public abstract class CombatTest : GameTest
{
    protected readonly Player player;

    protected CombatTest()
    {
        OpenHub();
        player = game.playerManager.player;
        CombatScreens.Raise(player);
    }

    protected MatchThreeCombat Combat => game.gameSceneManager.matchThreeCombat;
    protected CombatManager Rules => game.combatManager;

    /// <summary>The opponent must have been met.</summary>
    protected void OpenCombat()
    {
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        host.RunUntil(() => Combat.GetSceneStatus() == Scene.SceneStatus.Showing, "the combat shows");
    }
}

using Quenmara.Engine;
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

    protected void GiveUp()
    {
        for (int i = 0; i < 2; i++) host.Press(Key.Escape); // the second confirms the first
        WaitForHub();
    }

    /// <summary>The opponent must have been met.</summary>
    protected void OpenCombat()
    {
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        WaitFor(Combat);
    }
}

using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class WholeFightTests : GameTest
{
    [Fact]
    public void A_duel_is_fought_with_the_mouse_to_its_end()
    {
        OpenHub();
        CombatScreens.Raise(game.playerManager.player);
        CombatScreens.MeetRival(game);
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        host.Frame();
        new FightHand(run).PlayUntil(host, () => ShownTexts().Any(text => text is "Victory!" or "Defeat!"));
    }
}

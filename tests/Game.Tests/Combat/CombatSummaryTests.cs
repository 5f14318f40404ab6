using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class CombatSummaryTests : GameTest
{
    readonly Player player;

    public CombatSummaryTests()
    {
        OpenHub();
        player = game.playerManager.player;
        CombatScreens.Raise(player);
    }

    void End(CombatManager.CombatResult result)
    {
        var combat = game.gameSceneManager.matchThreeCombat;
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        host.RunUntil(() => combat.GetSceneStatus() == Scene.SceneStatus.Showing, "the combat shows");
        game.combatManager.combatResult = result;
        combat.ShowCombatSummary();
        host.Run(3);
    }

    [Fact]
    public void A_new_level_is_shown_and_its_chest_opened_before_the_hub()
    {
        uint level = player.heroLevel;
        CombatScreens.MeetEnemy(game, 0);
        End(CombatManager.CombatResult.Win);
        Assert.Equal(level + 1, player.heroLevel);
        Assert.Contains($"{level + 1}", ShownTexts());

        Press("Continue");
        host.RunUntil(() => game.panelsSceneManager.currentScene is ChestOpening, "the chest");
        host.Run(1);
        Assert.IsType<MatchThreeCombat>(game.gameSceneManager.currentScene);
        game.panelsSceneManager.UnloadCurrent();
        host.RunUntil(() => game.gameSceneManager.IsMainSceneLoaded(), "the hub");
        Assert.False(game.combatManager.IsCombatInProgress());
    }

    [Fact]
    public void A_lost_duel_pays_once_and_leads_back()
    {
        uint tokens = player.minionInfo.recruitToken, played = player.pvpInfo.combatWithoutChestCount;
        CombatScreens.MeetRival(game);
        End(CombatManager.CombatResult.Lost);
        uint paid = MinionInfo.GetPvpReward(CombatManager.CombatResult.Lost, BotPvp.Difficulty.Medium);
        Assert.Equal((tokens + paid, played + 1), (player.minionInfo.recruitToken, player.pvpInfo.combatWithoutChestCount));
        Assert.Contains($"{paid}", ShownTexts());
        Press("Continue");
        host.RunUntil(() => game.gameSceneManager.IsMainSceneLoaded(), "the hub");
    }
}

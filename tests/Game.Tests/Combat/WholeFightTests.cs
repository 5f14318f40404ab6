using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>The way of a new player, with the mouse alone: from the hub into a duel, and back with what it brought.</summary>
public sealed class WholeFightTests : GameTest
{
    Player player => game.playerManager.player;

    [Fact]
    public void A_duel_is_won_from_the_hub_and_its_reward_is_there_after_a_restart()
    {
        OpenHub();
        Train();
        string user = player.userId;
        uint tokens = player.minionInfo.recruitToken;
        while (!FightDuel()) { }
        uint paid = player.minionInfo.recruitToken;
        Assert.True(paid >= tokens + MinionInfo.GetPvpReward(CombatManager.CombatResult.Win, BotPvp.Difficulty.Easy));
        uint vp = player.ranking.regionVp;

        game.Restart();
        host.Frame();
        OpenHub();
        Assert.Equal((user, paid, vp), (player.userId, player.minionInfo.recruitToken, player.ranking.regionVp));
    }

    /// <summary>With the cards of the first day the simple hand would lose until no ticket is left.</summary>
    void Train()
    {
        const uint Xp = 1500;
        foreach (var card in player.minionInfo.handCards)
            (card.xp, card.perXpData) = (Xp, PlayerMinionCard.CalculatePerXpData(card.type, card.ascension, Xp));
    }

    /// <summary>Tells whether it was won.</summary>
    bool FightDuel()
    {
        uint tickets = Tickets;
        Press("Combat");
        host.Run(0.5);
        Press("Duel");
        host.Run(0.5);
        Press("Fight");
        host.RunUntil(() => game.gameSceneManager.currentScene is CombatLoading loading && loading.GetSceneStatus() == Scene.SceneStatus.Showing, "both teams");
        host.Run(1);
        Press("Fight");
        host.RunUntil(() => game.gameSceneManager.currentScene is MatchThreeCombat, "the combat");
        Assert.Equal(tickets - 1, Tickets);
        new FightHand(run).PlayUntil(host, () => ShownTexts().Any(text => text is "Victory!" or "Defeat!"));
        bool isWon = game.combatManager.combatResult == CombatManager.CombatResult.Win;
        host.Run(3);
        if (game.panelsSceneManager.IsAnyPanelVisible()) // many duels bring a chest, won or not
        {
            host.Press(Key.Escape);
            host.Run(0.5);
        }
        Press("Continue");
        host.RunUntil(() =>
        {
            if (game.panelsSceneManager.currentScene?.GetSceneStatus() == Scene.SceneStatus.Showing) host.Press(Key.Escape); // a chest was won
            return game.gameSceneManager.IsMainSceneLoaded();
        }, "the hub");
        host.Run(1);
        return isWon;
    }

    uint Tickets => player.pvpInfo.GetTicket(game.rules.clock.CurrentDateTime);
}

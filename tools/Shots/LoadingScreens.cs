/*
 * Sets up a combat for the player, loads the scene that comes before it and returns that scene,
 * after a press on a card where the name asks for one. The cards and the opponent are prepared
 * before the scene is loaded.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What shows before a combat.</summary>
public static class LoadingScreens
{
    const string Enemy = "CombatLoading", Rival = "CombatLoadingPvp", Spells = "CombatLoadingSpells", Team = "CombatLoadingTeam", Details = "CombatLoadingDetails";

    public static readonly IReadOnlyList<string> Names = [Enemy, Rival, Spells, Team, Details];

    public static Node Open(Host host, GameRun run, string name)
    {
        var game = run.gameManager!;
        if (name != Enemy) CombatScreens.Raise(game.playerManager.player);
        // For Team the first two cards are skipped and keep the fitness they have; for the other
        // names each card of the hand is restored.
        foreach (var card in game.playerManager.player.minionInfo.GetHandCards(forRifts: true).Skip(name == Team ? 2 : 0)) card.RestoreMaxFitness();
        if (name == Rival) CombatScreens.MeetRival(game);
        else CombatScreens.MeetEnemy(game, name == Spells ? CombatScreens.EnemyWithSpells : 0);

        var loading = game.gameSceneManager.combatLoading;
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.CombatLoading);
        Screens.Await(host, loading);
        host.Run(0.8);
        if (name is Team or Details) Press(host, loading, holds: name == Details);
        return loading;
    }

    /// <summary>The second card of the team.</summary>
    static void Press(Host host, Scene loading, bool holds)
    {
        // ElementAt counts from zero and only active tiles are counted, so this throws if fewer
        // than two show.
        var (pointer, place) = (host.stage.pointer, loading.FindAll<HeroProfileMinion>().Where(tile => tile.ActiveInTree).ElementAt(1).StageBox.Middle);
        pointer.Press(place);
        // Details holds the pointer down for half a second, Team lets go after a single frame;
        // that is all that tells a long press from a click here.
        host.Run(holds ? 0.5 : Host.FrameSeconds);
        pointer.Release(place);
        host.Run(0.3);
    }
}

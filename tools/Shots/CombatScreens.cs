using Quenmara.Engine;

namespace Quenmara.Tools;

using static CombatManager.CombatResult;

/// <summary>Moments of a combat that a player has to earn.</summary>
public static class CombatScreens
{
    const string SpellDrawing = "SpellDrawing", SpellDuel = "SpellDuel", Summary = "CombatSummary", SummaryPvp = "CombatSummaryPvp";

    /// <summary>A golem of fire, who asks for 400 points in seven symbols.</summary>
    public const uint EnemyWithSpells = 10;

    public static readonly IReadOnlyList<string> Names = [SpellDrawing, SpellDuel, Summary, SummaryPvp];

    public static Node Open(Host host, GameRun run, string name)
    {
        var game = run.gameManager!;
        Raise(game.playerManager.player);
        if (name is SpellDuel or Summary) MeetEnemy(game, name == SpellDuel ? EnemyWithSpells : 0);
        else MeetRival(game);

        var combat = game.gameSceneManager.matchThreeCombat;
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        host.Frame();
        Screens.Until(host, () => combat.GetSceneStatus() == Scene.SceneStatus.Showing);
        switch (name)
        {
            case SpellDrawing:
                combat.CastSpell();
                Draw(host, new(run), 1);
                Pass(host, 2.4f);
                break;
            case SpellDuel:
                Draw(host, new(run), 1, 1, 0.62f);
                Pass(host, 1.2f);
                break;
            default:
                if (game.combatManager.handMinions.Count == 0) game.combatManager.StartClassicCombat();
                game.combatManager.combatResult = name == Summary ? Win : Lost;
                combat.ShowCombatSummary();
                Pass(host, 2.5f);
                break;
        }
        return combat;
    }

    /// <summary>Makes a new player one who has played for weeks, and is about to reach the next level.</summary>
    public static void Raise(Player player)
    {
        const uint Level = 24;
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        player.inGameAdvices = uint.MaxValue;
        (player.heroLevel, player.xp, player.energy) = (Level, Experience.LevelRequirements[(int)Level] - 1, 12);
        (player.pvpInfo.combatWithoutChestCount, player.pvpInfo.winWithoutChestCount) = (2, 1);
    }

    public static void MeetEnemy(GameManager game, uint uniqueId)
    {
        var (player, story) = (game.playerManager.player, game.storyManager);
        story.EnterMap(player);
        var tile = story.clickedStoryTile = story.map!.Tiles.First(tile => tile.storyTileExtension is StoryTileEnemy);
        var enemy = new StoryTileEnemy(uniqueId);
        tile.storyTileExtension = enemy;
        game.combatManager.CreateCombat(player, enemy.CreateOpponent(player), enemy.configuration.combatTraits, mandatory: false);
    }

    public static void MeetRival(GameManager game)
    {
        var rival = new BotPvp(game.rules);
        rival.Load(game.playerManager.player, BotPvp.Difficulty.Medium);
        game.combatManager.CreateCombat(game.playerManager.player, rival, null, mandatory: false);
    }

    /// <summary>One symbol after the other, each as far as is told.</summary>
    static void Draw(Host host, SpellHand hand, params float[] shares)
    {
        foreach (float share in shares)
        {
            Screens.Until(host, () => hand.IsMyTurn);
            hand.Trace(share);
            host.Frame();
        }
    }

    static void Pass(Host host, float seconds)
    {
        for (; seconds > 0; seconds -= Host.FrameSeconds) host.Frame();
    }
}

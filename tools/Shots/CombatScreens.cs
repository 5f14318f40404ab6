/*
 * Sets up a combat and brings it to the moment that a name asks for. Open raises the player,
 * creates the combat against a story enemy or a rival, loads the scene and waits for it; only then
 * is it played with FightHand or SpellHand, or cut short with a result. The combat must exist
 * before its scene is loaded. Raise, MeetEnemy and MeetRival also serve callers who want only the
 * preparation.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

using static CombatManager.CombatResult;

/// <summary>Moments of a combat that a player has to earn.</summary>
public static class CombatScreens
{
    /// <summary>The player's turn, after some rounds.</summary>
    public const string Combat = "Combat";

    /// <summary>The cards are offered, and one is chosen.</summary>
    public const string Selection = "CombatSelection";

    const string Clash = "CombatClash", SpellDrawing = "SpellDrawing", SpellDuel = "SpellDuel", Summary = "CombatSummary", SummaryLost = "CombatSummaryLost", SummaryPvp = "CombatSummaryPvp";

    /// <summary>A golem of fire, who asks for 400 points in seven symbols.</summary>
    public const uint EnemyWithSpells = 10;

    /// <summary>One whose fields and board have something special.</summary>
    const uint EnemyWithFields = 30;

    public static readonly IReadOnlyList<string> Names = [Combat, Selection, Clash, SpellDrawing, SpellDuel, Summary, SummaryLost, SummaryPvp];

    public static Node Open(Host host, GameRun run, string name)
    {
        var game = run.gameManager!;
        Raise(game.playerManager.player);
        // EnemyOf is asked only for the names that are not fought against a rival.
        if (name is SpellDrawing or SummaryPvp) MeetRival(game);
        else MeetEnemy(game, EnemyOf(name));

        var combat = game.gameSceneManager.matchThreeCombat;
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        Screens.Await(host, combat);
        switch (name)
        {
            case Combat or Selection or Clash:
                Fight(host, new(run), name);
                break;
            case SpellDrawing:
                var rules = game.combatManager;
                // A minion is put on the first field before the spell is cast, so the board is not
                // empty behind the drawing.
                rules.SpawnMinion(rules.combatFields[0], rules.handMinions[0], boosted: false);
                combat.CastSpell();
                Draw(host, new(run), 1);
                host.Run(2.4f);
                break;
            case SpellDuel:
                // Two symbols are traced to their end and the third stops at 0.62 of its way, so
                // the duel is seen in the middle of a stroke.
                Draw(host, new(run), 1, 1, 0.62f);
                host.Run(1.2f);
                break;
            default:
                // Only Summary is won, and its team is worn down before the summary is shown;
                // SummaryLost and SummaryPvp both come here as defeats.
                if (name == Summary) Tire(game.combatManager);
                game.combatManager.combatResult = name == Summary ? Win : Lost;
                combat.ShowCombatSummary();
                host.Run(2.5f);
                break;
        }
        return combat;
    }

    static uint EnemyOf(string name) => name switch
    {
        SpellDuel => EnemyWithSpells,
        Summary => 0,
        _ => EnemyWithFields,
    };

    /// <summary>As after some rounds: minions stand on half of the fields.</summary>
    static void Fight(Host host, FightHand hand, string name)
    {
        // Up to four default fields are filled, the first with hand minion 0, the next with 1 and
        // so on, so the hand must hold as many minions as fields are found. The names then share
        // one path and leave it at different points: Combat at the player's turn, Selection after
        // the choice of a card, Clash when the minions attack.
        var combat = hand.Game;
        foreach (var (place, field) in combat.combatFields.Where(field => field.type == CombatField.Type.Default).Take(4).Index())
            combat.SpawnMinion(field, combat.handMinions[place], boosted: false);
        if (name != Combat) combat.currentMatchThreeScore = CombatManager.GetPointCountNeededForSpawn() - 1; // the next swap completes it
        // The condition is tested before each action, so the hand stops as soon as the moment is
        // there and does not play past it.
        hand.PlayUntil(host, () => name == Combat ? hand.IsBoardMine : hand.MayChooseMinion);
        host.Run(0.5f);
        if (name == Combat) return;
        hand.ChooseMinion();
        host.Run(0.5f);
        if (name == Selection) return;
        hand.ChooseField();
        Screens.Until(host, () => hand.IsClash);
        host.Run(0.25f);
    }

    /// <summary>Makes a new player one who has played for weeks, and is about to reach the next level.</summary>
    public static void Raise(Player player)
    {
        const uint Level = 24;
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        // The greatest uint has every bit set.
        player.inGameAdvices = uint.MaxValue;
        (player.heroLevel, player.xp, player.energy) = (Level, Experience.LevelRequirements[(int)Level] - 1, 12);
        (player.pvpInfo.combatWithoutChestCount, player.pvpInfo.winWithoutChestCount) = (2, 1);
        // One point below the requirement of the level is set above, so the least gain completes
        // it; the cards of the rift hand start with full fitness.
        foreach (var card in player.minionInfo.GetHandCards(forRifts: true)) card.RestoreMaxFitness();
    }

    public static void MeetEnemy(GameManager game, uint uniqueId)
    {
        var (player, story) = (game.playerManager.player, game.storyManager);
        // The map is read right after this, so it has to be entered first.
        story.EnterMap(player);
        // Borrows the first tile that holds an enemy and puts the wished one in its place, so the
        // combat has a clicked tile to belong to. First throws if the map has no such tile.
        var tile = story.clickedStoryTile = story.map!.Tiles.First(tile => tile.storyTileExtension is StoryTileEnemy);
        var enemy = new StoryTileEnemy(uniqueId);
        tile.storyTileExtension = enemy;
        game.combatManager.CreateCombat(player, enemy.CreateOpponent(player), enemy.configuration.combatTraits, mandatory: false);
    }

    public static void MeetRival(GameManager game)
    {
        var rival = new BotPvp(game.rules);
        rival.Load(game.playerManager.player, BotPvp.Difficulty.Medium);
        // The rival comes without combat traits, hence the null where MeetEnemy passes those of
        // its configuration.
        game.combatManager.CreateCombat(game.playerManager.player, rival, null, mandatory: false);
    }

    /// <summary>One symbol after the other, each as far as is told.</summary>
    static void Draw(Host host, SpellHand hand, params float[] shares)
    {
        foreach (float share in shares)
        {
            // Each symbol waits for the player's turn, and the frame after the stroke lets the
            // host take it in before the turn is asked for again.
            Screens.Until(host, () => hand.IsMyTurn);
            hand.Trace(share);
            host.Frame();
        }
    }

    /// <summary>In a rift it costs the team something.</summary>
    static void Tire(CombatManager combat)
    {
        combat.currentHealthPoints /= 2;
        foreach (var minion in combat.handMinions) minion.activeRoundCount = 1;
    }
}

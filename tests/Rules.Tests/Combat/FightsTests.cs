/*
 * Plays whole combats and checks who wins, that all numbers keep their bounds and that a seed
 * fixes the course of a fight. FightDuel and FightEnemy build rules from a seed, an equal player
 * and a bot, and create the combat; Fight then lets a Fighter play it to the end. Its checks run
 * after each round, so every test here makes them, whatever else it counts.
 */
using static Quenmara.CombatManager.CombatResult;

namespace Quenmara.Tests;

/// <summary>Whole combats from the first piece to the last blow.</summary>
public sealed class FightsTests
{
    /// <summary>For each kind of opponent; tools/Bench fights thousands.</summary>
    const int Fights = 60;

    [Theory]
    [InlineData(1u, Item.Rarity.Uncommon)]
    [InlineData(8u, Item.Rarity.Uncommon)]
    [InlineData(20u, Item.Rarity.Magic)]
    public void Easy_duels_are_mostly_won(uint level, Item.Rarity rarity)
    {
        int won = Enumerable.Range(0, Fights).Count(seed => FightDuel(seed, level, rarity).combatResult == Win);
        // At least 39 of the 60 must be won. The seeds are 0 to 59 in each run, so the count
        // changes only when the rules or the players do.
        Assert.InRange(won / (double)Fights, 0.65, 1);
    }

    [Fact]
    public void The_last_enemy_of_the_story_is_hard_and_can_be_beaten()
    {
        int won = Enumerable.Range(0, Fights).Count(seed => FightEnemy(seed, StoryTileEnemy.IntroConfigurations[^1], isRift: false).combatResult == Win);
        // Between 30 and 54 wins: the upper bound matters as well, or the enemy would have become
        // easy.
        Assert.InRange(won / (double)Fights, 0.5, 0.9);
    }

    [Fact]
    public void No_fight_hangs_or_leaves_a_number_out_of_its_bounds()
    {
        for (int seed = 0; seed < Fights; seed++)
        {
            // Levels run from 10 to 50 and begin again at seed 41, while the rarity changes with
            // each seed.
            FightDuel(seed, level: 10 + (uint)seed % 41, (Item.Rarity)(seed % 5));
            FightEnemy(seed, PickEnemy(seed), isRift: true);
        }
    }

    [Fact]
    public void The_same_seed_is_the_same_fight()
    {
        var (first, second) = (new List<string>(), new List<string>());
        // The rounds are compared one by one, so two fights that part for a while and end alike
        // would still be noticed.
        FightDuel(seed: 5, level: 12, Item.Rarity.Magic, combat => first.Add(Describe(combat)));
        FightDuel(seed: 5, level: 12, Item.Rarity.Magic, combat => second.Add(Describe(combat)));
        Assert.Equal(first, second);
    }

    static StoryTileEnemy.Configuration PickEnemy(int seed)
    {
        var enemies = StoryTileEnemy.RiftConfigurations.SelectMany(rift => rift).Where(enemy => !CombatTrait.IsSymbolDrawingOnly(enemy.combatTraits)).ToArray();
        // The remainder starts again from the first enemy when there are more seeds than enemies.
        return enemies[seed % enemies.Length];
    }

    static CombatManager FightDuel(int seed, uint level, Item.Rarity rarity, Action<CombatManager>? afterRound = null)
    {
        var rules = TestRules.Create(seed: seed);
        var player = EqualPlayer.Create(rules, level, rarity);
        var bot = new BotPvp(rules);
        bot.Load(player, BotPvp.Difficulty.Easy);
        rules.combatManager.CreateCombat(player, bot, null, mandatory: false);
        return Fight(rules, afterRound);
    }

    static CombatManager FightEnemy(int seed, StoryTileEnemy.Configuration enemy, bool isRift)
    {
        const uint Level = 10;
        var rules = TestRules.Create(seed: seed);
        var player = EqualPlayer.Create(rules, Level, Item.Rarity.Epic);
        Bot bot;
        if (isRift)
        {
            // The chapter and the cards for rifts are set before the bot is configured, since its
            // configuration is worked out from the player.
            player.storyInfo.currentChapter = StoryInfo.Chapter.Rifts;
            player.minionInfo.ResetRiftCards();
            var riftBot = new BotRift(rules);
            riftBot.Load("", Level, BotRift.GetBotConfiguration(player), enemy);
            bot = riftBot;
        }
        else
        {
            var storyBot = new BotStoryMode(rules);
            storyBot.Load("", Level, enemy);
            bot = storyBot;
        }
        rules.combatManager.CreateCombat(player, bot, enemy.combatTraits, mandatory: false);
        return Fight(rules, null);
    }

    static CombatManager Fight(GameRules rules, Action<CombatManager>? afterRound)
    {
        var combat = rules.combatManager;
        var fighter = new Fighter(rules);
        // This must be set before the fight begins, as Fight plays all rounds in one call.
        fighter.afterRound = () =>
        {
            Assert.InRange(combat.currentHealthPoints, 0u, combat.player!.maxHealthPoints);
            foreach (var minion in combat.combatOpponentMinions.Select(lane => lane.minion!))
            {
                // The numbers are unsigned, so a loss below zero would wrap to a huge value and be
                // caught by the upper bound.
                Assert.InRange(minion.currentHp, 0u, minion.maxHp);
                Assert.InRange(minion.currentShield, 0u, minion.currentMaxShield);
            }
            foreach (var minion in combat.combatFields.Select(field => field.minion).OfType<PlayerMinion>())
                Assert.InRange(minion.healthPoints, 1u, minion.card.GetDesc().healthPoints);
            afterRound?.Invoke(combat);
        };
        fighter.Fight();
        return combat;
    }

    static string Describe(CombatManager combat) =>
        $"{combat.currentRound} {combat.currentHealthPoints} {string.Join(' ', combat.combatOpponentMinions.Select(lane => lane.minion!.currentHp))}";
}

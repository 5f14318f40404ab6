/*
 * Lets a player of five different levels fight bots of each difficulty but the last, 300 times
 * each, and prints the share of wins. GetWins spreads the fights over the cores and gives each its
 * own rules; CreateDuel sets up the two sides. The story's figures follow after the rate, which
 * covers the duels alone.
 */
using System.Diagnostics;

namespace Quenmara.Tools;

/// <summary>Fights combats without a picture: how many a second, and how often a simple player wins them.</summary>
static class Fights
{
    public const string Name = "Fights";

    const int PerOpponent = 300;

    /// <summary>Levels, and what most players wear by then.</summary>
    static readonly (uint level, Item.Rarity rarity)[] players =
        [(1, Item.Rarity.Uncommon), (5, Item.Rarity.Uncommon), (10, Item.Rarity.Uncommon), (20, Item.Rarity.Magic), (30, Item.Rarity.Epic)];

    public static void Print()
    {
        long begun = Stopwatch.GetTimestamp();
        int count = 0;
        foreach (var (level, rarity) in players)
        {
            Console.Write($"duels at level {level,-2}");
            foreach (var difficulty in Enum.GetValues<BotPvp.Difficulty>().SkipLast(1)) Write(difficulty.ToString(), GetWins(rules => CreateDuel(rules, level, rarity, difficulty)));
            Console.WriteLine();
        }
        Console.WriteLine($"\n{count * PerOpponent / Stopwatch.GetElapsedTime(begun).TotalSeconds:N0} fights a second on all cores");
        StoryJourney.Print();

        void Write(string opponent, int wins)
        {
            // Whole percents, rounded down: 200 wins of 300 show as 66 %.
            Console.Write($"{opponent,9}: {wins * 100 / PerOpponent,3} %");
            count++;
        }
    }

    /// <summary>
    /// The seed is the number of the fight, 0 to 299, so each opponent is met with the same series
    /// of seeds, whichever core takes which fight.
    /// </summary>
    static int GetWins(Action<GameRules> create) => ParallelEnumerable.Range(0, PerOpponent).Count(seed =>
    {
        var quiet = new Quiet();
        var rules = new GameRules(new Clock(TimeProvider.System), new RandomUtil(new Random(seed)), quiet, quiet, quiet);
        rules.OnStart(LanguageManager.Language.English);
        create(rules);
        return new Fighter(rules).Fight() == CombatManager.CombatResult.Win;
    });

    static void CreateDuel(GameRules rules, uint level, Item.Rarity rarity, BotPvp.Difficulty difficulty)
    {
        // The player has to be complete first, because the bot is loaded from him.
        var player = EqualPlayer.Create(rules, level, rarity);
        var bot = new BotPvp(rules);
        bot.Load(player, difficulty);
        rules.combatManager.CreateCombat(player, bot, null, mandatory: false);
    }
}

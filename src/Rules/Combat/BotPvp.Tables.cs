/*
 * Holds the data of the duels: the three cards of the tutorial, six boards, and six configurations
 * for each difficulty, which Make builds from a board number, field types and card factors.
 * LoadTutorial takes its cards by fixed place, with the opponent himself in the middle. LoadDuel
 * picks the row by difficulty and, unless it is handed a configuration, one entry of it at random,
 * then shuffles a copy of the cards. Static fields are set up in the order they are written, so
 * pvpCombatTiles has to stay above Configurations, whose Make calls read it; moved below, it would
 * still be null.
 */
using System.Collections.Immutable;
using static Quenmara.CombatField.Type;

namespace Quenmara;

public sealed partial class BotPvp
{
    /// <summary>The hero's level that each difficulty asks for, by <see cref="Difficulty"/>.</summary>
    public static readonly ImmutableArray<uint> DifficultyReq = [1, 5, 10];

    /// <summary>The first duel, before the player has learned all there is.</summary>
    static readonly OpponentMinionCard[] unguidedPvpCombatConfiguration =
    [
        new(OpponentMinionCard.RankType.Easy, 0.25m, 0.05m, 0.60m, 1.0m, 0.015m, 4, []),
        new(OpponentMinionCard.RankType.Easy, 0.40m, 0.04m, 0.50m, 2.0m, 0.0125m, 4, []),
        new(OpponentMinionCard.RankType.Easy, 0.50m, 0.03m, 0.40m, 3.0m, 0.01m, 4, []),
    ];

    /// <summary>The boards of the duels. All the layers of one together are what its opponents' shields hold.</summary>
    static readonly SortedList<(uint x, uint y), Tile.Desc>[] pvpCombatTiles =
    [
        Board.Read("""
            ?     ?     ?     ?     ?     ?     ?
            ?     ?     ?     ?     ?     ?     ?
            ?mm   #     ?m    ?m    ?m    #     ?mm
            ?mm   ?mmmb ?m    ?m    ?m    ?mmmb ?mm
            ?mm   #     ?m    ?m    ?m    #     ?mm
            ?     ?     ?     ?     ?     ?     ?
            ?     ?     ?     ?     ?     ?     ?
            """),
        Board.Read("""
            ?   ?   ?   ?   ?   ?   ?
            ?   ?   ?   ?   ?   ?   ?
            ?   ?   ?   ?   ?   ?   ?
            ?   ?   #   ?mm #   ?   ?
            ?   #   ?mm ?mm ?mm #   ?
            #   ?mm ?mm ?mm ?mm ?mm #
            ?mm ?mm ?mm ?mm ?mm ?mm ?mm
            """),
        Board.Read("""
            ?mm ?mm ?mm #   ?mm ?mm ?mm
            ?mm ?mm ?mm #   ?mm ?mm ?mm
            ?mm ?mm ?mm #   ?mm ?mm ?mm
            ?   ?   ?   ?   ?   ?   ?
            ?   ?   ?   ?   ?   ?   ?
            ?   ?   ?   ?   ?   ?   ?
            ?   ?   ?   ?   ?   ?   ?
            """),
        Board.Read("""
            ?mmm ?    ?    ?mm  ?    ?    ?mmm
            ?    ?    #    ?mm  #    ?    ?
            ?    ?    ?    ?mm  ?    ?    ?
            #    ?mm  ?mm  ?mm  ?mm  ?mm  #
            ?    ?    ?    ?mm  ?    ?    ?
            ?    ?    #    ?mm  #    ?    ?
            ?mmm ?    ?    ?mm  ?    ?    ?mmm
            """),
        Board.Read("""
            ?   ?   ?   ?   ?   ?   ?
            ?   #   ?mm ?mm ?mm ?mm ?
            ?   #   ?m  ?m  ?m  ?mm ?
            ?   ?mm ?m  ?m  ?m  ?mm ?
            ?   ?mm ?m  ?m  ?m  #   ?
            ?   ?mm ?mm ?mm ?mm #   ?
            ?   ?   ?   ?   ?   ?   ?
            """),
        Board.Read("""
            #   #   ?m  ?m  ?m  #   #
            #   ?mm ?m  ?m  ?m  ?mm #
            ?m  ?m  ?   ?   ?   ?m  ?m
            ?m  ?m  ?   ?   ?   ?m  ?m
            ?m  ?m  ?   ?   ?   ?m  ?m
            #   ?mm ?m  ?m  ?m  ?mm #
            #   #   ?m  ?m  ?m  #   #
            """),
    ];

    /// <summary>By difficulty. Each has a board, special fields, and three minions: attack, armour, health, boost for each swap, shield.</summary>
    public static readonly Configuration[][] Configurations =
    [
        [ // Easy
            Make(0, [AttackBoost], (0.24m, 0.26m, 2.60m, 2.2m, 0.21m), (0.27m, 0.28m, 2.80m, 1.4m, 0.22m), (0.26m, 0.22m, 2.20m, 2.2m, 0.18m)),
            Make(1, [AttackBoost], (0.27m, 0.22m, 3.20m, 0.4m, 0.18m), (0.26m, 0.20m, 2.40m, 0.9m, 0.26m), (0.24m, 0.22m, 2.80m, 1.8m, 0.23m)),
            Make(2, [ArmorBoost], (0.24m, 0.25m, 2.60m, 1.7m, 0.22m), (0.25m, 0.27m, 2.80m, 1.8m, 0.25m), (0.24m, 0.26m, 2.60m, 1.7m, 0.24m)),
            Make(3, [ArmorBoost], (0.21m, 0.24m, 2.80m, 2.2m, 0.26m), (0.23m, 0.26m, 3.00m, 1.9m, 0.27m), (0.25m, 0.28m, 2.60m, 1.4m, 0.24m)),
            Make(4, [HpBoost], (0.27m, 0.27m, 3.00m, 2.1m, 0.30m), (0.23m, 0.29m, 2.60m, 3.2m, 0.26m), (0.28m, 0.27m, 3.00m, 2.1m, 0.29m)),
            Make(5, [HpBoost], (0.23m, 0.24m, 2.80m, 2.6m, 0.26m), (0.25m, 0.28m, 3.00m, 2.6m, 0.28m), (0.21m, 0.26m, 2.60m, 2.6m, 0.28m)),
        ],
        [ // Medium
            Make(0, [AttackBoost], (0.24m, 0.28m, 2.60m, 2.0m, 0.26m), (0.22m, 0.32m, 3.20m, 2.5m, 0.32m), (0.24m, 0.26m, 2.80m, 2.0m, 0.28m)),
            Make(1, [ArmorBoost], (0.24m, 0.24m, 2.70m, 1.5m, 0.29m), (0.30m, 0.26m, 3.60m, 1.0m, 0.21m), (0.24m, 0.26m, 3.10m, 1.5m, 0.25m)),
            Make(2, [AttackBoost, ArmorBoost], (0.26m, 0.32m, 2.90m, 2.0m, 0.32m), (0.28m, 0.29m, 3.20m, 2.0m, 0.29m), (0.26m, 0.32m, 2.90m, 2.0m, 0.32m)),
            Make(3, [AttackBoost, ArmorBoost], (0.26m, 0.32m, 3.20m, 2.5m, 0.32m), (0.24m, 0.30m, 3.40m, 2.0m, 0.34m), (0.26m, 0.34m, 3.00m, 2.5m, 0.30m)),
            Make(4, [HpBoost], (0.25m, 0.33m, 3.30m, 2.9m, 0.32m), (0.30m, 0.30m, 3.00m, 3.9m, 0.30m), (0.25m, 0.33m, 3.30m, 2.9m, 0.32m)),
            Make(5, [HpBoost], (0.30m, 0.30m, 3.10m, 2.9m, 0.31m), (0.25m, 0.36m, 3.60m, 2.9m, 0.35m), (0.28m, 0.29m, 2.90m, 2.9m, 0.29m)),
        ],
        [ // Hard
            Make(0, [AttackBoost], (0.24m, 0.36m, 3.60m, 2.0m, 0.36m), (0.20m, 0.30m, 3.00m, 2.5m, 0.30m), (0.22m, 0.32m, 3.20m, 2.0m, 0.32m)),
            Make(1, [ArmorBoost], (0.24m, 0.28m, 3.10m, 2.0m, 0.32m), (0.24m, 0.30m, 3.50m, 2.0m, 0.28m), (0.30m, 0.30m, 4.00m, 1.0m, 0.24m)),
            Make(2, [AttackBoost, ArmorBoost], (0.24m, 0.34m, 3.20m, 2.0m, 0.38m), (0.28m, 0.38m, 3.80m, 2.0m, 0.32m), (0.24m, 0.34m, 3.20m, 2.0m, 0.38m)),
            Make(3, [AttackBoost, ArmorBoost], (0.22m, 0.34m, 4.00m, 2.0m, 0.34m), (0.24m, 0.34m, 3.40m, 2.5m, 0.38m), (0.26m, 0.38m, 3.40m, 2.0m, 0.34m)),
            Make(4, [HpBoost], (0.26m, 0.32m, 3.60m, 2.5m, 0.40m), (0.28m, 0.36m, 4.00m, 3.0m, 0.36m), (0.26m, 0.32m, 3.60m, 2.5m, 0.40m)),
            Make(5, [HpBoost], (0.24m, 0.38m, 3.80m, 2.0m, 0.38m), (0.26m, 0.42m, 4.20m, 2.5m, 0.42m), (0.25m, 0.38m, 3.80m, 2.0m, 0.38m)),
        ],
    ];

    /// <summary>
    /// Called while Configurations is set up. The board is an index into pvpCombatTiles, 0 to 5; a
    /// wrong one throws during that set-up, which leaves the whole class unusable. Give three
    /// cards, one for each lane: LoadDuel gives the opponent's own look to place 1 after the
    /// shuffle, and leader reads that place too. Because of the shuffle, the order of the cards
    /// here doesn't decide who stands in which lane.
    /// </summary>
    static Configuration Make(int board, CombatField.Type[] fields, params (decimal attack, decimal armor, decimal hp, decimal boost, decimal shield)[] cards)
    {
        // The list isn't copied: board 0 serves an Easy, a Medium and a Hard duel with the same
        // object, and LoadDuel hands it on as predefinedTiles. A change made to it there would
        // show in later duels on that board as well.
        var tiles = pvpCombatTiles[board];
        // The value of a tile's type is its number of layers, from Standard with 0 to Multi3 with
        // 3, so the sum rests on the order of that enum. Walls are left out because their value,
        // 4, would count as four layers. Two Multi2 tiles, one Multi3 and a wall give 2 + 2 + 3 =
        // 7. This matches play, where Tile.Activate takes off one layer and one point of
        // currentMultiTileScore at a time.
        uint layers = (uint)tiles.Values.Where(tile => tile.type != Tile.Type.Wall).Sum(tile => (int)tile.type);
        // Each card gets the layers of the whole board, not a third of them. The cards stay shared
        // between duels, which is why LoadDuel adds looks to copies; the field types go into a
        // list of the configuration's own.
        return new(
            [.. cards.Select(card => new OpponentMinionCard(OpponentMinionCard.RankType.Easy, card.attack, card.armor, card.hp, card.boost, card.shield, layers, []))],
            tiles, [.. fields]);
    }
}

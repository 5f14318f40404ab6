/*
 * Checks the counters of a combat manager and its match-three board. The first test fills the
 * counters and creates a second combat to see them cleared. The others go through StartWithCard,
 * which sets up one weak wave and starts the combat, and then drive the board by hand: Swap
 * exchanges two pieces, FindActions decides whether that did anything, and ApplyActions carries
 * out what was found, level by level.
 */
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class CombatManagerTests
{
    readonly Arena arena = new();

    CombatManager combat => arena.combat;

    [Fact]
    public void A_new_combat_counts_anew()
    {
        var minion = arena.Place(Ulf, lane: 0);
        // The field is already taken by this very minion, so its power counts a second time and
        // the spawn also counts as one on an existing minion.
        combat.SpawnMinion(arena.Field(0), minion, boosted: true);
        combat.OnCastSpell(10, 3, autoSpell: true);
        combat.OnCastSpell(10, 4, autoSpell: false);
        combat.PlayUltimate(Item.Ultimate.Overpower, arena.Field(0));
        (combat.colorBombCount, combat.criticalDamageCount, combat.startTime) = (1, 1, 1);
        uint[] counted = GetCounters();
        // The first number is the sum of both spells, 10 + 10. No counter may be 0 here, or the
        // reset below would prove nothing for it.
        Assert.Equal([20, 1, 1, 1, 1, 1, 1, 1, 2 * minion.card.perXpData.power, 1], counted);

        combat.CreateCombat(combat.player!, combat.opponent!, null, mandatory: false);
        Assert.Equal(new uint[counted.Length], GetCounters());
        Assert.Equal((0, 0u, null), (combat.startTime, combat.currentRound, combat.spawnCombatField));

        uint[] GetCounters() =>
        [
            combat.cumulativeSymbolScore, combat.greatSpellCount, combat.superbSpellCount, combat.energyFlaskCount, combat.colorBombCount,
            combat.boostedMinionCount, combat.criticalDamageCount, combat.ultimateCount, combat.spawnMinionPowerCount, combat.spawnOnExistingMinionCount,
        ];
    }

    /// <summary>A removed piece is worth a point for each minion of its element in the hand.</summary>
    [Fact]
    public void Swaps_bring_points_and_make_opponents_stronger()
    {
        var (dragged, other) = StartWithCard(attackBoostPerSwap: 10);
        // This has to come after the start of the combat, and it makes the elements tell apart:
        // three pieces of the second element bring 6 points, three of the third none.
        new uint[] { 1, 2, 0, 1, 1 }.CopyTo(combat.perElementHandMinionCounts, 0);
        Assert.False(combat.FindActions()); // the board lies still
        // Looking for actions on a board at rest counts as no swap, so the opponent keeps his 100.
        Assert.Equal((0u, 100u), (combat.currentMatchThreeSwapCounter, arena.Opponent(0).Values().attack));

        combat.board!.Swap(dragged.tile, other.tile!.x - dragged.tile!.x, other.tile.y - dragged.tile.y);
        Assert.True(combat.FindActions());
        for (int level = 0; level < combat.board.actionDescs.Count; level++) combat.ApplyActions(level);
        uint[] counts = combat.currentMatchThreePieceCounts;
        Assert.InRange(counts.Sum(count => count), 3, 20);
        Assert.Equal(counts[0] + 2 * counts[1] + counts[3] + counts[4], combat.currentMatchThreeScore);
        Assert.Equal((1u, 110u), (combat.currentMatchThreeSwapCounter, arena.Opponent(0).Values().attack));
    }

    [Fact]
    public void A_swap_that_does_nothing_goes_back()
    {
        StartWithCard(attackBoostPerSwap: 10);
        var board = combat.board!;
        for (int x = 1; x < Board.Width; x++)
        {
            var (left, right) = (board.tiles[x - 1, 0].piece, board.tiles[x, 0].piece);
            board.Swap(board.tiles[x, 0], -1, 0);
            // Swap exchanges the pieces at once; it is FindActions that puts them back when
            // nothing comes of it.
            Assert.Equal((right, left), (board.tiles[x - 1, 0].piece, board.tiles[x, 0].piece));
            if (combat.FindActions()) break; // this one did something
            Assert.Equal((left, right), (board.tiles[x - 1, 0].piece, board.tiles[x, 0].piece));
            Assert.Equal((0u, 100u), (combat.currentMatchThreeSwapCounter, arena.Opponent(0).Values().attack));
        }
    }

    [Fact]
    public void A_combat_can_do_without_an_element()
    {
        // The trait must be set before the combat starts, because the board is filled then.
        combat.combatTraits = [new(CombatTrait.Type.ForbidsSpecificElementFlasks, [(uint)Element.ElementType.Earth])];
        StartWithCard(attackBoostPerSwap: 0);
        var types = combat.board!.tiles.Cast<Tile>().Select(tile => tile.piece!.GetTypeAsRegular()).Distinct();
        Assert.Equal([Piece.Type.RegularFire, Piece.Type.RegularWind, Piece.Type.RegularLightning, Piece.Type.RegularWater], types.Order());
    }

    (Piece dragged, Piece other) StartWithCard(decimal attackBoostPerSwap)
    {
        // The same card stands in all three lanes, and it is the only wave. With every stat at
        // 100, a boost of 10 for one swap is read as 110.
        var card = new OpponentMinionCard(OpponentMinionCard.RankType.Easy, 1, 0, 1, attackBoostPerSwap, 0, 0, []);
        combat.opponent!.opponentMinionCards = [[card, card, card]];
        combat.opponent.maxHealthPoints = 100;
        Array.Fill(combat.opponent.stats, 100u);
        combat.StartClassicCombat();
        return combat.board!.SuggestSwap()!.Value;
    }
}

/*
 * Scores made-up drawings against the symbols of the pool and holds the results within bounds. The
 * drawings derive from the symbol's own strokes, exact, shifted or incomplete, or are dots and
 * scribbles. The test runner creates the class anew for each test, so each has its own sheet,
 * disposed of afterwards.
 */
using System.Numerics;

namespace Quenmara.Tests;

/// <summary>Drawings as people make them, and what they should be worth.</summary>
public sealed class SymbolSheetTests : IDisposable
{
    readonly SymbolPool pool = new();
    readonly SymbolSheet sheet = new();

    public void Dispose() => sheet.Dispose();

    static Vector2[] Traced(Vector3[] stroke) => [.. stroke.Select(p => new Vector2(p.X, p.Y))];

    /// <summary>
    /// Passes each point of the symbol through the given hand and scores the outcome against the
    /// same symbol, so p =&gt; p is a perfect drawing.
    /// </summary>
    uint Score(Symbol symbol, Func<Vector2, Vector2> hand) =>
        sheet.Score(symbol, [.. symbol.positions.Select(stroke => Traced(stroke).Select(hand).ToArray())]);

    [Fact]
    public void A_careful_hand_is_superb_in_every_symbol()
    {
        for (uint i = 0; i < SymbolPool.SymbolCount; i++)
        {
            var symbol = pool.GetSymbol(i);
            Assert.InRange(Score(symbol, p => p), 98u, 100u);
            Assert.InRange(Score(symbol, p => p + new Vector2(0.08f, 0.04f)), 75u, 98u); // half a line's width beside it
            Assert.InRange(Score(symbol, p => p + new Vector2(0.2f, 0.1f)), 10u, 74u);
        }
    }

    [Fact]
    public void Nothing_a_dot_and_a_scribble_are_worth_nothing()
    {
        // A fixed seed, so a failure can be repeated. The 60 points of a scribble spread from -0.9
        // to 0.9 on both axes.
        var scribble = new Random(5);
        for (uint i = 0; i < SymbolPool.SymbolCount; i++)
        {
            var symbol = pool.GetSymbol(i);
            Assert.Equal(0u, sheet.Score(symbol, []));
            Assert.InRange(sheet.Score(symbol, [[Vector2.Zero]]), 0u, 10u);
            Vector2[] wild = [.. Enumerable.Range(0, 60).Select(_ => new Vector2(scribble.NextSingle(), scribble.NextSingle()) * 1.8f - new Vector2(0.9f))];
            Assert.InRange(sheet.Score(symbol, [wild]), 0u, 10u);
        }
    }

    [Fact]
    public void One_stroke_of_two_is_half_of_it()
    {
        var chevrons = pool.GetSymbol(7);
        // The first stroke is drawn without flaw and the second is missing, so the score must lie
        // near 50.
        Assert.InRange(sheet.Score(chevrons, [Traced(chevrons.positions[0])]), 45u, 55u);
    }
}

/*
 * Checks how a traced symbol is scored and graded, which symbol may follow another, and that the
 * symbols' points stay within a circle of radius 1.
 */
namespace Quenmara.Tests;

public sealed class SymbolTests
{
    readonly SymbolPool pool = new();

    [Theory]
    [InlineData(0, 0, 0, 0, 0u)]        // nothing to trace
    [InlineData(200, 0, 0, 0, 100u)]    // all of it and nothing else
    [InlineData(100, 100, 0, 0, 50u)]
    [InlineData(100, 0, 0, 20, 89u)]    // 20 far pixels cost 11
    [InlineData(100, 0, 20, 0, 78u)]    // 20 outside cost 22
    [InlineData(10, 90, 500, 0, 0u)]    // a scribble doesn't wrap below zero
    public void Score(uint shared, uint missing, uint excess, uint far, uint score) =>
        Assert.Equal(score, SymbolPool.GetSymbolScore(shared, missing, excess, far));

    /// <summary>
    /// Pins the lowest scores of grades 1 and 4 at 35 and 75. Grade 3 may begin anywhere from 51 to
    /// 74 without failing here.
    /// </summary>
    [Theory]
    [InlineData(34, 0)]
    [InlineData(35, 1)]
    [InlineData(50, 2)]
    [InlineData(74, 3)]
    [InlineData(75, 4)]
    [InlineData(100, 4)]
    public void Grade(uint score, uint grade) => Assert.Equal(grade, pool.GetSymbol(0).Evaluate(score));

    [Fact]
    public void No_symbol_comes_twice_in_a_row_and_each_other_one_comes()
    {
        var random = new RandomUtil(new Random(1));
        for (uint current = 0; current < SymbolPool.SymbolCount; current++)
        {
            var drawn = Enumerable.Range(0, 400).Select(_ => pool.GetRandomSymbol(random, pool.GetSymbol(current)).index).ToHashSet();
            Assert.DoesNotContain(current, drawn);
            // Together with the check above, one less than all means that each symbol but the
            // current one was drawn.
            Assert.Equal(SymbolPool.SymbolCount - 1, drawn.Count);
        }
    }

    [Fact]
    public void All_points_lie_in_the_circle()
    {
        // Strokes are flattened to points, and squares are compared, so no root is needed; a point
        // on the rim passes.
        for (uint i = 0; i < SymbolPool.SymbolCount; i++)
            foreach (var point in pool.GetSymbol(i).positions.SelectMany(stroke => stroke))
                Assert.True(point.X * point.X + point.Y * point.Y <= 1, $"symbol {i}: {point}");
    }
}

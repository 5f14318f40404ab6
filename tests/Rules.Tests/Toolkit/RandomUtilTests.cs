/*
 * Checks RandomUtil against random sources whose results are known: Drawn hands back one fixed
 * number, so that a draw can be aimed at a boundary, while seeded Random objects make shuffles and
 * strings repeatable.
 */
namespace Quenmara.Tests;

public sealed class RandomUtilTests
{
    /// <summary>
    /// The first entry greater than the draw wins, so a draw of 0.5 passes over 0.5 and takes index
    /// 1; if no entry is greater, index 0 comes back.
    /// </summary>
    [Theory]
    [InlineData(0.49f, new[] { 0.5f, 1f }, 0u)]
    [InlineData(0.5f, new[] { 0.5f, 1f }, 1u)]
    [InlineData(0f, new[] { 0f, 0.3f, 1f }, 1u)] // an entry without a chance never comes
    [InlineData(0.7f, new[] { 0.2f, 0.4f }, 0u)] // a table that ends early
    public void Draws_from_a_distribution(float draw, float[] cdf, uint index) =>
        Assert.Equal(index, new RandomUtil(new Drawn(draw)).GetRandomValueFromCdf(cdf));

    [Theory]
    [InlineData(0, 2)]
    [InlineData(0.5f, 3.5f)]
    public void Draws_from_a_range(float draw, float value) => Assert.Equal(value, new RandomUtil(new Drawn(draw)).GetRandomValueFromRange(2f, 5f));

    [Fact]
    public void Shuffles_the_first_elements_only()
    {
        int[] numbers = Enumerable.Range(0, 20).ToArray();
        new RandomUtil(new Random(1)).ShuffleArray(numbers, 10);
        Assert.NotEqual(Enumerable.Range(0, 10), numbers[..10]);
        // Sorting the shuffled part shows that it still holds the same ten numbers, none lost or
        // doubled.
        Assert.Equal(Enumerable.Range(0, 10), numbers[..10].Order());
        Assert.Equal(Enumerable.Range(10, 10), numbers[10..]);
    }

    [Fact]
    public void A_seed_repeats_a_game()
    {
        string first = new RandomUtil(new Random(7)).GetRandomAlphaNumericalString(30);
        Assert.Equal(first, new RandomUtil(new Random(7)).GetRandomAlphaNumericalString(30));
        Assert.Equal(30, first.Length);
        Assert.All(new RandomUtil(new Random(7)).GetRandomNumericalString(100), digit => Assert.InRange(digit, '0', '9'));
    }

    sealed class Drawn(float value) : Random
    {
        public override float NextSingle() => value;
    }
}

/*
 * Pins down how the arrays turn into text and back, and how they search, sum and rotate. The fixed
 * kind writes out its whole length, the variable kind just the elements counted as in use. Several
 * tests start from arrays filled with nines, so that a place which decoding leaves alone can be
 * told from one it has written.
 */
namespace Quenmara.Tests;

public sealed class SecureUintArrayTests
{
    /// <summary>
    /// A run of n zeros becomes the single number -(n - 1): three zeros give -2, two give -1, and a
    /// lone zero stays 0.
    /// </summary>
    [Theory]
    [InlineData(new uint[] { 0, 0, 0, 5, 0, 7 }, "-2,5,0,7")]
    [InlineData(new uint[] { 0 }, "0")]
    [InlineData(new uint[] { 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0 }, "-11")]
    [InlineData(new uint[] { 4 }, "4")]
    [InlineData(new uint[] { 5, 0, 0 }, "5,-1")]
    public void Runs_of_zeros_are_shortened(uint[] values, string text)
    {
        Assert.Equal(text, new SecureUintArray(values).EncodeAsStringAndOptimizeZeroes(","));

        // The nines would remain wherever decoding fails to write a zero.
        var read = new SecureUintArray([.. values.Select(_ => 9u)]);
        read.DecodeFromStringWithOptimizedZeroes(text, ',');
        Assert.Equal(new SecureUintArray(values), read);
    }

    [Fact]
    public void A_plain_text_replaces_what_it_holds()
    {
        var array = new SecureUintArray([9, 9, 9, 9, 9]);
        array.DecodeFromString("3,1", ',');
        Assert.Equal("3;1;9;9;9", array.EncodeAsString(";"));
    }

    /// <summary>
    /// -2 is a number but lies below the range of uint, hence the overflow; the third value finds
    /// no place in an array of two.
    /// </summary>
    [Theory]
    [InlineData("", typeof(FormatException))]
    [InlineData("1,x", typeof(FormatException))]
    [InlineData("1,-2", typeof(OverflowException))]
    [InlineData("1,2,3", typeof(IndexOutOfRangeException))]
    public void A_text_that_does_not_fit_is_an_error(string text, Type error) =>
        Assert.Throws(error, () => new SecureUintArray(2).DecodeFromString(text, ','));

    [Fact]
    public void Counts_and_searches()
    {
        var array = new SecureUintArray([uint.MaxValue, 2, 0]);
        // The sum wraps around: uint.MaxValue + 2 is 1.
        Assert.Equal(1u, array.Sum());
        Assert.Equal((2, -1), (array.FindIndexEqual(0), array.FindIndexEqual(7)));
        Assert.Equal(1, array.FindIndexNotEqual(uint.MaxValue));
        array.ShiftLeft();
        Assert.Equal($"2,0,{uint.MaxValue}", array.EncodeAsString(","));
    }

    [Fact]
    public void A_variable_array_writes_what_is_in_use()
    {
        var array = new SecureUintVarArray(7);
        Assert.Equal(("", ""), (array.EncodeAsString(","), array.EncodeAsStringAndOptimizeZeroes(",")));

        array.Append(4);
        array.Append(5);
        array.Append(6);
        // The first element goes behind the last one in use, not to the end of the seven places.
        array.ShiftLeft();
        Assert.Equal("5,6,4", array.EncodeAsString(","));
        Assert.NotEqual(new SecureUintVarArray([5, 6]), array);

        // The count drops to zero but the elements stay, so 4 + 5 + 6 still gives 15.
        array.Reset();
        Assert.Equal("", array.EncodeAsString(","));
        Assert.Equal(15u, array.Sum());
    }

    [Theory]
    [InlineData("", 0u)]
    [InlineData("3,-2,1", 5u)]
    public void A_variable_array_counts_what_it_reads(string text, uint count)
    {
        // 3,-2,1 stands for 3, three zeros and 1, which makes five.
        var array = new SecureUintVarArray([9, 9, 9, 9, 9, 9, 9]);
        array.DecodeFromStringWithOptimizedZeroes(text, ',');
        Assert.Equal(count, array.count);
        Assert.Equal(text, array.EncodeAsStringAndOptimizeZeroes(","));
    }
}

/*
 * Makes a list out of an array of fixed capacity: count, given out as Length, limits what the base
 * class encodes, compares and hashes, and Append, Reset and the decoders move it.
 */
namespace Quenmara;

/// <summary>Counters of which only the first ones are in use. What lies behind them keeps its values until it is written again.</summary>
public sealed class SecureUintVarArray : SecureUintArray
{
    public uint count;

    public SecureUintVarArray(uint capacity) : base(capacity) { }

    public SecureUintVarArray(uint[] values) : base(values) => count = (uint)values.Length;

    public override int Length => (int)count;

    /// <summary>
    /// Beyond the capacity the array access throws; nothing grows.
    /// </summary>
    public void Append(uint value) => values[count++] = value;

    public void Reset() => count = 0;

    public override void DecodeFromString(string input, char separator)
    {
        string[] pieces = Split(input, separator);
        DecodeFromString(pieces);
        count = (uint)pieces.Length;
    }

    public override void DecodeFromStringWithOptimizedZeroes(string input, char separator) =>
        count = DecodeFromStringWithOptimizedZeroes(Split(input, separator));

    /// <summary>
    /// The base method also accepts a longer array that begins alike, so the lengths are compared
    /// here.
    /// </summary>
    public override bool Equals(object? obj) => obj is SecureUintArray other && other.Length == Length && base.Equals(obj);

    public override int GetHashCode() => base.GetHashCode();

    public override string ToString() => nameof(SecureUintVarArray);

    /// <summary>
    /// An empty text means no counters; string.Split alone would give one empty piece, which the
    /// parsers refuse.
    /// </summary>
    static string[] Split(string input, char separator) => string.IsNullOrEmpty(input) ? [] : input.Split(separator);
}

using System.Text;

namespace Quenmara;

/// <summary>Counters of the player's state, with their two text forms: plain, and one that shortens runs of zeros.</summary>
public class SecureUintArray
{
    protected readonly uint[] values;

    public SecureUintArray(uint length) => values = new uint[length];

    public SecureUintArray(uint[] values) => this.values = [.. values];

    /// <summary>By position; a long takes both the int and the uint that the game counts in.</summary>
    public uint this[long index]
    {
        get => values[index];
        set => values[index] = value;
    }

    public virtual int Length => values.Length;

    public virtual string EncodeAsString(string separator) => string.Join(separator, values.Take(Length));

    public virtual void DecodeFromString(string input, char separator) => DecodeFromString(input.Split(separator));

    /// <summary>Reads the plain form from its pieces; positions beyond them keep their values.</summary>
    public void DecodeFromString(string[] arr)
    {
        for (int i = 0; i < arr.Length; i++) values[i] = uint.Parse(arr[i]);
    }

    /// <summary>The plain form, where n zeros in a row become the one number 1 - n.</summary>
    public virtual string EncodeAsStringAndOptimizeZeroes(string separator)
    {
        var text = new StringBuilder();
        long zeroes = 0L;
        foreach (uint value in values.Take(Length))
        {
            if (value == 0)
            {
                zeroes++;
                continue;
            }
            FlushZeroes();
            text.Append($"{value}{separator}");
        }
        FlushZeroes();
        return text.Length == 0 ? "" : text.ToString(0, text.Length - separator.Length);

        void FlushZeroes()
        {
            if (zeroes > 0) text.Append($"{1 - zeroes}{separator}");
            zeroes = 0;
        }
    }

    public virtual void DecodeFromStringWithOptimizedZeroes(string input, char separator) =>
        DecodeFromStringWithOptimizedZeroes(input.Split(separator));

    /// <summary>Reads the form with shortened zeros and tells how many positions it held.</summary>
    public uint DecodeFromStringWithOptimizedZeroes(string[] arr)
    {
        int position = 0;
        foreach (string piece in arr)
        {
            int value = int.Parse(piece);
            if (value >= 0)
            {
                values[position++] = (uint)value;
                continue;
            }
            for (long end = position + 1L - value; position < end; position++) values[position] = 0;
        }
        return (uint)position;
    }

    public void ResetAllValues() => Array.Clear(values);

    /// <summary>The first position that holds the value, or -1.</summary>
    public int FindIndexEqual(uint value) => Array.IndexOf(values, value);

    /// <summary>The first position that holds anything else, or -1.</summary>
    public int FindIndexNotEqual(uint value) => Array.FindIndex(values, other => other != value);

    public uint Sum()
    {
        uint sum = 0u;
        foreach (uint value in values) sum = unchecked(sum + value);
        return sum;
    }

    /// <summary>Moves every value one place to the front and the first one to the end.</summary>
    public void ShiftLeft()
    {
        if (Length < 2) return;
        uint first = values[0];
        Array.Copy(values, 1, values, 0, Length - 1);
        values[Length - 1] = first;
    }

    public override bool Equals(object? obj) =>
        obj is SecureUintArray other && other.Length >= Length && values.AsSpan(0, Length).SequenceEqual(other.values.AsSpan(0, Length));

    public override int GetHashCode() => (int)values.Take(Length).Aggregate(0u, (hash, value) => hash ^ value);

    public override string ToString() => nameof(SecureUintArray);
}

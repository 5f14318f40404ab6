namespace Quenmara;

/// <summary>Every draw of the game, from one source, so that a test can repeat a game.</summary>
public sealed class RandomUtil(Random random)
{
    public const string AlphaNumerical = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
    public const string Numerical = "0123456789";

    /// <summary>From min up to, not including, max.</summary>
    public int GetRandomValueFromRange(int min, int max) => random.Next(min, max);

    /// <summary>From min up to, not including, max.</summary>
    public uint GetRandomValueFromRange(uint min, uint max) => (uint)random.Next((int)min, (int)max);

    public float GetRandomValueFromRange(float min, float max) => min + random.NextSingle() * (max - min);

    /// <summary>From 0 up to, not including, 1: what the chance of an event is compared with.</summary>
    public float GetNormalizedRandomValue() => random.NextSingle();

    /// <summary>An index drawn from a cumulative distribution, whose last entry is 1.</summary>
    public uint GetRandomValueFromCdf(ReadOnlySpan<float> cdf)
    {
        float value = GetNormalizedRandomValue();
        for (int i = 0; i < cdf.Length; i++)
            if (value < cdf[i]) return (uint)i;
        return 0;
    }

    public string GetRandomAlphaNumericalString(uint length) => GetRandomString(AlphaNumerical, length);

    public string GetRandomNumericalString(uint length) => GetRandomString(Numerical, length);

    /// <summary>Shuffles the first elements in place and leaves the others.</summary>
    public void ShuffleArray<T>(Span<T> array, int length)
    {
        for (int i = Math.Min(array.Length, length) - 1; i > 0; i--)
        {
            int j = GetRandomValueFromRange(0, i + 1);
            (array[i], array[j]) = (array[j], array[i]);
        }
    }

    string GetRandomString(string characters, uint length) =>
        string.Create((int)length, (characters, random), static (text, source) =>
        {
            for (int i = 0; i < text.Length; i++) text[i] = source.characters[source.random.Next(0, source.characters.Length)];
        });
}

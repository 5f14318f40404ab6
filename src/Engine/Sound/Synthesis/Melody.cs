namespace Quenmara.Engine.Synthesis;

/// <summary>A line of notes as it is written: words, each with the beat on which it stands and its length in beats.</summary>
sealed class Melody
{
    /// <summary>Beats are sums of fractions, so what lies closer together than this is the same moment.</summary>
    public const float Closeness = 0.01f;

    public readonly record struct Word(float Beat, float Length, string Text);

    public readonly List<Word> words = [];

    public Melody(string text)
    {
        float length = 1;
        foreach (string word in text.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries))
        {
            string[] halves = word.Split(':');
            if (halves.Length > 1) length = float.Parse(halves[1]);
            words.Add(new(Length, length, halves[0]));
            Length += length;
        }
    }

    public float Length { get; private set; }

    /// <summary>The words until a section ends: a line that is shorter starts again.</summary>
    public IEnumerable<Word> Fill(float section)
    {
        for (float from = 0; from < section - Closeness; from += Length)
            foreach (var word in words)
                if (from + word.Beat < section - Closeness) yield return word with { Beat = from + word.Beat };
    }
}

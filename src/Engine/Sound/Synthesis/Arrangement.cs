namespace Quenmara.Engine.Synthesis;

/// <summary>A score turned into notes.</summary>
public sealed class Arrangement
{
    const string Chords = "chords";

    public readonly Score score;
    public readonly List<Note> notes = [];

    /// <summary>The seconds until a song starts again, or until the last note of an effect has faded.</summary>
    public readonly double length;

    readonly Random random = new(7); // the same players are late at every start

    public Arrangement(Score score)
    {
        this.score = score;
        foreach (var layer in score.Layers) WriteLayer(layer);
        float beats = 0;
        foreach (string section in score.Order.Split(' ', StringSplitOptions.RemoveEmptyEntries)) beats += WriteSection(section, beats);
        length = score.IsSong ? beats * score.BeatSeconds : notes.Max(note => note.Start + note.Duration);
    }

    void WriteLayer(Instrument layer)
    {
        foreach (var word in new Melody(layer.Notes).words) Write(layer, word, layer.At, "");
    }

    /// <summary>Writes the patterns of a section, which play together from a beat on; returns its length in beats.</summary>
    float WriteSection(string section, float from)
    {
        var parts = section.Split('+').SelectMany(Parts).ToList();
        float length = parts.Max(part => part.Melody.Length);
        Melody.Word[] chords = [.. parts.Where(part => part.Player == Chords).Take(1).SelectMany(part => part.Melody.Fill(length))];
        foreach (var (player, melody) in parts.Where(part => part.Player != Chords))
            foreach (var word in melody.Fill(length))
                Write(score.Instruments[player], word, from, ChordAt(word.Beat));
        return length;

        string ChordAt(float beat) => Array.FindLast(chords, chord => chord.Beat <= beat + Melody.Closeness).Text;
    }

    /// <summary>The melodies of a pattern and who plays them; "tune@flute" gives them all to the flute.</summary>
    IEnumerable<(string Player, Melody Melody)> Parts(string pattern)
    {
        string[] halves = pattern.Split('@');
        return score.Patterns[halves[0]].Select(part => (halves.Length > 1 ? halves[1] : part.Key, new Melody(part.Value)));
    }

    void Write(Instrument instrument, Melody.Word word, float from, string chord)
    {
        if (word.Text == "-") return;
        double start = (from + word.Beat) * score.BeatSeconds;
        float seconds = (float)(word.Length * score.BeatSeconds);
        float force = word.Text[^1] switch { '!' => 1.4f, ',' => 0.6f, _ => 1 };
        foreach (int pitch in Pitches(word.Text.TrimEnd('!', ','), instrument, chord))
        {
            float late = score.Loose * random.NextSingle(), softer = score.Loose * 10 * random.NextSingle();
            Add(new(instrument, start + late, seconds, pitch, force * (1 - softer)));
            start += instrument.Strum;
        }
    }

    static IEnumerable<int> Pitches(string name, Instrument instrument, string chord)
    {
        if (name == "x") return [60];
        if (!char.IsDigit(name[0])) return name.Split('+').Select(Pitch.Parse);
        var harmony = new Chord(chord);
        return name.Select(digit => harmony.PitchOf(digit - '0', Pitch.Parse(instrument.Floor)));
    }

    /// <summary>Adds a note, and the same one for each instrument that joins in from the same place.</summary>
    void Add(Note note)
    {
        notes.Add(note);
        var (volume, pan, room, echo, stretch) = (note.Instrument.Volume, note.Instrument.Pan, note.Instrument.Room, note.Instrument.Echo, note.Instrument.Stretch);
        foreach (var other in note.Instrument.Also)
            Add(note with { Instrument = other with { Volume = volume + other.Volume, Pan = pan, Room = room, Echo = echo, Stretch = stretch } });
    }
}

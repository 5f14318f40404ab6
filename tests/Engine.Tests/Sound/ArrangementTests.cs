using Quenmara.Engine.Synthesis;

namespace Quenmara.Tests;

public class ArrangementTests
{
    [Theory]
    [InlineData("a4 c5:2 e5 g5", "0:69 1:72 3:76 5:79")] // a length holds for the notes that follow
    [InlineData("d5:.5 - e5", "0:74 1:76")] // a rest takes its time
    [InlineData("f#4+bb4 | x!", "0:66 0:70 1:60")] // two together, a bar line, a drum stroke
    public void Notes_of_an_effect(string notes, string expected) =>
        Assert.Equal(expected, Written($$"""{ "layers": [{ "notes": "{{notes}}" }] }"""));

    [Theory]
    [InlineData("G", "1 2 3 0", "0:62 1:67 2:71 3:67")] // the chord's tones from c4 upward, then its bass
    [InlineData("G:2 D/F#", "135 0", "0:62 0:71 0:79 1:67 2:62 2:69 2:78 3:66")] // three at once; a chord over another bass
    [InlineData("Em7:4", "1", "0:62 1:62 2:62 3:62")] // a short line fills its section
    public void Chord_tones_of_a_song(string chords, string line, string expected) =>
        Assert.Equal(expected, Written($$"""{ "instruments": { "a": {} }, "patterns": { "p": { "chords": "{{chords}}", "a": "{{line}}" } }, "order": "p" }"""));

    [Fact]
    public void Sections_follow_each_other_and_a_pattern_can_change_hands()
    {
        var song = Arrange("""
            { "tempo": 120, "instruments": { "lute": { "tune": 12 } },
              "patterns": { "road": { "lute": "d4:2" }, "tune": { "flute": "a4 e4" } }, "order": ["road", "road+tune@lute"] }
            """);

        Assert.Equal([(0, 62), (1, 62), (1, 69), (1.5, 64)], song.notes.Select(note => (note.Start, (int)note.Pitch)));
        Assert.All(song.notes, note => Assert.Equal(12, note.Instrument.Tune));
        Assert.Equal(2, song.length);
    }

    [Fact]
    public void An_instrument_takes_what_it_leaves_open_from_the_shared_one()
    {
        var score = ScoreReader.Parse(
            """{ "layers": [{ "like": "bell", "volume": -2, "ring": 1 }] }""",
            """{ "bell": { "volume": -3, "ring": 5, "pan": 0.5 } }""");

        var bell = score.Layers[0];
        Assert.Equal((-5, 1, 0.5f), (bell.Volume, bell.Ring, bell.Pan)); // only volumes add up
    }

    static string Written(string score) => string.Join(' ', Arrange(score).notes.Select(note => $"{note.Start}:{note.Pitch}"));

    static Arrangement Arrange(string score) => new(ScoreReader.Parse(score));
}

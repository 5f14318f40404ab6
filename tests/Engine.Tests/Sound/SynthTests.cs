/*
 * Renders short scores to 16-bit samples and measures the result: loudness, length, pitch and the
 * seam of a loop. Render parses the JSON and hands the arrangement to Synth, and the caller
 * disposes the buffer it gets. The samples of two channels alternate, so a second takes 2 *
 * Synth.Rate of them.
 */
using Quenmara.Engine.Synthesis;

namespace Quenmara.Tests;

public class SynthTests
{
    [Fact]
    public void An_effect_sounds_and_fades_into_silence()
    {
        using var effect = Render("""{ "room": 0.3, "layers": [{ "notes": "a4:0.5" }] }""");

        var samples = effect.Span;
        Assert.True(Loudest(samples) > 1000);
        Assert.True(Loudest(samples[^20..]) < 10);
        Assert.InRange(samples.Length / 2f / Synth.Rate, 0.5f, 1.5f);
    }

    [Theory]
    [InlineData("sine", 440)]
    [InlineData("pluck", 440)]
    public void A4_swings_440_times_a_second(string wave, int expected)
    {
        using var effect = Render($$"""{ "room": 0.1, "layers": [{ "wave": "{{wave}}", "notes": "a4:1.1", "room": 0 }] }""");

        // Skips the first 0.05 second, then takes 2 * Rate samples, which is one second.
        var second = effect.Span.Slice(Synth.Rate / 10, 2 * Synth.Rate);
        int rises = 0;
        // Steps of 2 stay on one channel; a wave climbs through zero once in a swing, so the rises
        // are the frequency.
        for (int i = 2; i < second.Length; i += 2)
            if (second[i - 2] < 0 && second[i] >= 0) rises++;
        Assert.InRange(rises, expected - 1, expected + 1);
    }

    /// <summary>The last note rings on when the loop has started again, so the end runs into the beginning.</summary>
    [Fact]
    public void A_song_is_a_loop_without_a_seam()
    {
        using var song = Render("""{ "instruments": { "a": { "release": 1 } }, "patterns": { "p": { "a": "-:1 a4" } }, "order": "p" }""");

        var samples = song.Span;
        Assert.Equal(2 * 2 * Synth.Rate, samples.Length);
        // The song begins with a rest of one beat, so what sounds here can only be the end of a4.
        Assert.True(Loudest(samples[..1000]) > 1000);
        // samples[^2] is the last sample of the channel that samples[0] begins.
        Assert.True(Math.Abs(samples[0] - samples[^2]) < 500);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-30)]
    public void An_instruments_volume_does_not_change_the_finished_loudness(int volume)
    {
        using var effect = Render($$"""{ "layers": [{ "notes": "a4", "volume": {{volume}} }] }""");
        using var plain = Render("""{ "layers": [{ "notes": "a4", "volume": -10 }] }""");

        Assert.InRange(Loudest(effect.Span), Loudest(plain.Span) - 2, Loudest(plain.Span) + 2);
    }

    static SampleBuffer<short> Render(string score) => Synth.Render(new(ScoreReader.Parse(score)));

    static int Loudest(ReadOnlySpan<short> samples)
    {
        int loudest = 0;
        // Widened to int first, because Math.Abs throws on the short -32768.
        foreach (short sample in samples) loudest = Math.Max(loudest, Math.Abs((int)sample));
        return loudest;
    }
}

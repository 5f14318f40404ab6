/*
 * Checks the sound desk with no audible output: how a clip's position moves with Update, and how
 * sounds and broken scores are looked up. The folder field holds one song and two effects on disk
 * for the length of a test, and Dispose deletes it. Start builds a desk on a SilentOutput, sets
 * clip and loop and then plays, so a test has only to advance the time and read Position.
 */
using Quenmara.Engine;
using SDL;

namespace Quenmara.Tests;

public sealed class SoundPlayerTests : IDisposable
{
    const string Song = """{ "instruments": { "a": {} }, "patterns": { "p": { "a": "a4 c5 e5 c5" } }, "order": "p" }"""; // 4 seconds

    readonly ScoreFolder folder = new(("song", Song), ("beep0", """{ "layers": [{ "notes": "a4" }] }"""), ("beep1", """{ "layers": [{ "notes": "b4" }] }"""));

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// In a loop of 4 seconds, 5.5 seconds end at 5.5 - 4 = 1.5; without a loop the position stops
    /// at the clip's length.
    /// </summary>
    [Theory]
    [InlineData(false, 1.5f, 1.5f)]
    [InlineData(false, 60, 4)] // the end was reached long ago, perhaps while the game was paused
    [InlineData(true, 5.5f, 1.5f)]
    public void A_clip_goes_on_in_silence(bool loop, float seconds, float expected)
    {
        using var desk = Start(loop);
        desk.Update(seconds);
        Assert.Equal(expected, desk.music.Position, 0.001f);
    }

    [Fact]
    public void A_pause_holds_the_clip_and_stop_ends_it()
    {
        using var desk = Start(loop: false);
        desk.Update(1);
        desk.Pause(true);
        // This second passes during the pause and is not counted, so three updates of 1 end at 2.
        desk.Update(1);
        desk.Pause(false);
        desk.Update(1);
        Assert.Equal(2, desk.music.Position, 0.001f);

        desk.music.Stop();
        desk.Update(1);
        Assert.Equal(0, desk.music.Position);
    }

    [Fact]
    public void Without_a_device_the_game_goes_on_in_silence()
    {
        // Must be set before Open: no driver has this name, so no device can be opened.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "missing");
        using var desk = SoundDesk.Open(folder.path);
        desk.effects.PlayOnce(desk.sounds["beep0"]);
        (desk.music.clip, desk.music.Volume) = (desk.sounds["song"], 0.5f);
        desk.music.Play();
        desk.Update(3);
        Assert.Equal(3, desk.music.Position, 0.001f);
    }

    [Fact]
    public void Sounds_are_found_by_name_and_number()
    {
        var sounds = new SoundBook(folder.path);
        Assert.Equal(["beep0", "beep1"], sounds.List("beep").Select(sound => sound.Name));
        Assert.Contains("horn", Assert.Throws<KeyNotFoundException>(() => sounds["horn"]).Message);
    }

    [Fact]
    public void A_broken_score_tells_its_name()
    {
        using var broken = new ScoreFolder(("gong", """{ "layers": [{ "notse": "a4" }] }"""));
        // Length is read inside the lambda too, so the error is caught whether the score is parsed
        // on lookup or on first use.
        var error = Assert.Throws<FormatException>(() => new SoundBook(broken.path)["gong"].Length);
        Assert.Contains("gong", error.Message);
        Assert.Contains("notse", error.Message);
    }

    SoundDesk Start(bool loop)
    {
        var desk = new SoundDesk(folder.path, new SilentOutput());
        (desk.music.clip, desk.music.loop) = (desk.sounds["song"], loop);
        desk.music.Play();
        return desk;
    }
}

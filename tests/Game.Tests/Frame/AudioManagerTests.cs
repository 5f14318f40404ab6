/*
 * Drives the audio manager and its sound desk without a speaker, in simulated frames of a sixtieth
 * of a second. HeardOutput stands at the end of the chain and records the voices, while clip,
 * volume and position of the music are read from the desk. Run and RunUntil advance time through
 * RunFrame, which keeps the order of manager update, fade step and desk update. The last two tests
 * go through the whole set of sounds instead: whether each effect is reachable and whether each
 * score renders within its limits.
 */
using System.Collections.Concurrent;
using System.Reflection;
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class AudioManagerTests
{
    const float Frame = 1 / 60f;
    /// <summary>
    /// Tolerance of two and a half frames, about 0.042 seconds, since times are known only to the
    /// frame.
    /// </summary>
    const float Close = 2.5f * Frame;

    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "sounds");

    readonly HeardOutput output = new();
    readonly SoundDesk desk;
    readonly AudioManager audio;

    public AudioManagerTests()
    {
        desk = new(Folder, output);
        // A fixed seed keeps the choice of tracks the same from run to run.
        audio = new(desk, new(new Random(1)));
        audio.OnStart();
    }

    string? Track => desk.music.clip?.Name;

    [Fact]
    public void The_playlist_moves_on_by_two()
    {
        audio.OnUpdate();
        // The names end in a digit, so the track that the manager chose first sets where the
        // expected sequence starts.
        int first = Track![^1] - '0';

        var played = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            played.Add(Track!);
            string track = Track!;
            // Track can be null between two songs, and that gap must not count as the next one.
            RunUntil(() => Track != track && Track != null);
        }

        // Two steps on in a list of three: starting at 1 gives 1, 0, 2, 1.
        Assert.Equal([.. new[] { 0, 2, 4, 6 }.Select(step => $"backgroundMusic{(first + step) % 3}")], played);
    }

    [Fact]
    public void A_track_fades_in_and_near_its_end_out()
    {
        Run(0.5f);
        var clip = desk.music.clip!;
        float loud = AudioManager.MaxVolumeForBackgroundMusic[clip.Name[^1] - '0'];
        // Half of the one-second fade-in has passed. The volume climbs by loud per second, so loud
        // * Close is the same tolerance in volume.
        Assert.Equal(loud / 2, desk.music.Volume, loud * Close);
        Run(1);
        Assert.Equal(loud, desk.music.Volume);

        RunUntil(() => desk.music.Volume < loud);
        // The fade-out begins 1.5 seconds before the end and lasts one, so the clip changes about
        // half a second early.
        Assert.Equal(1.5f, clip.Length - desk.music.Position, Close);
        double fadeBegan = output.time;
        RunUntil(() => desk.music.clip != clip);
        Assert.Equal(1, output.time - fadeBegan, Close);
    }

    [Fact]
    public void Battle_music_waits_for_a_fade_then_comes_quickly_and_loops()
    {
        Run(0.4f);
        string calm = Track!;
        // Asked for at 0.4 seconds, in the middle of the fade-in; at 0.9 the calm track must still
        // play.
        audio.PlayBattleMusic();
        Run(0.5f);
        Assert.Equal(calm, Track);

        Run(0.4f); // the fade-in ends after 1 second, the fade-out takes 0.2
        Assert.StartsWith("battleMusic", Track);
        Run(0.2f);
        Assert.Equal(AudioManager.MaxVolumeForBattleMusic, desk.music.Volume);

        string battle = Track!;
        // A second request must not restart the music. It has played for about 0.3 seconds here,
        // so one length plus 5 later the loop stands near 5.3.
        audio.PlayBattleMusic();
        Run(desk.music.clip!.Length + 5);
        Assert.Equal(battle, Track);
        Assert.InRange(desk.music.Position, 5, 6);
        Assert.Equal(AudioManager.MaxVolumeForBattleMusic, desk.music.Volume);
    }

    [Fact]
    public void After_a_battle_the_same_track_starts_again()
    {
        Run(20);
        string calm = Track!;
        // Asking for what already plays changes nothing: the position runs on from 20 to 21.
        audio.PlayBackgroundMusic();
        Run(1);
        Assert.Equal(21, desk.music.Position, Close);

        audio.PlayBattleMusic();
        Run(10);
        audio.PlayBackgroundMusic();
        Run(0.9f);
        Assert.StartsWith("battleMusic", Track);
        Run(0.6f);
        Assert.Equal(calm, Track);
        Assert.True(desk.music.Position < 0.6f);
    }

    [Fact]
    public void A_running_fade_goes_on_while_the_game_is_stopped_but_nothing_follows()
    {
        Run(5);
        audio.PlayBattleMusic();
        // One update starts the fade-out. The stopped frames then step the fade without calling
        // OnUpdate, so no next song is chosen.
        audio.OnUpdate();
        Run(10, stopped: true);
        Assert.Null(Track);
        Assert.Equal(0, desk.music.Volume);

        Run(Frame);
        Assert.StartsWith("battleMusic", Track);
    }

    [Fact]
    public void A_song_that_is_still_being_rendered_fades_in_when_it_begins()
    {
        output.isRendering = true;
        // Three seconds would do for the whole fade-in, so silence here shows that the fade waits
        // for the voice.
        Run(3);
        Assert.Equal(0, desk.music.Volume);
        output.isRendering = false;
        Run(0.5f);
        Assert.InRange(desk.music.Volume, 0.05f, 0.15f);
    }

    [Fact]
    public void A_restarted_game_begins_in_silence()
    {
        Run(5);
        audio.PlayCombatWon();
        audio.OnRestart();
        Run(0.1f);

        new AudioManager(desk, new(new Random(2))).OnStart();

        Assert.All(output.voices, voice => Assert.True(voice.HasEnded));
        Assert.Equal((null, 0), (Track, desk.music.Volume));
    }

    [Fact]
    public void Stopping_effects_leaves_the_music()
    {
        Run(5);
        float volume = desk.music.Volume;
        audio.PlayCombatWon();
        audio.PlayCombatLost();
        Assert.Equal([false, false, false], output.voices.Select(voice => voice.HasEnded));

        audio.ForceSoundStop();
        // The first voice is the music, the other two are the effects.
        Assert.Equal([false, true, true], output.voices.Select(voice => voice.HasEnded));
        Assert.Equal(volume, desk.music.Volume);
    }

    [Fact]
    public void Variants_choose_their_clip()
    {
        audio.PlayEquipSkin(Skin.Type.Normal);
        audio.PlayEquipSkin(Skin.Type.Premium);
        audio.PlayCollectResource(PlayerWorld.ResourceType.Gem);
        Assert.Equal(["equipSkin0", "equipSkin1", "collectResource4"], output.Heard);
    }

    /// <summary>Two operations that play the same clip by mistake would leave another clip unheard.</summary>
    [Fact]
    public void Every_effect_is_played_by_some_operation()
    {
        var operations = typeof(AudioManager).GetMethods().Where(method => method.Name.StartsWith("Play") && !method.Name.EndsWith("Music"));
        foreach (var play in operations.Where(method => method.Name != nameof(audio.PlaySound)))
            for (int variant = 0; variant < 50; variant++) // enough for the random ones, too
                TryPlay(play, variant);

        var effects = desk.sounds.All.Select(sound => sound.Name).Where(name => !name.Contains("Music"));
        // Sorted and compared as a whole, so an effect left unheard and a clip heard beyond the
        // expected ones both fail.
        Assert.Equal(effects.Order(), output.Heard.Distinct().Order());
    }

    [Fact]
    public void Every_score_can_be_heard_is_never_cut_and_ends()
    {
        // Filled from several threads, and gathered so that one run names all faults.
        var faults = new ConcurrentBag<string>();
        // The long ones first, or one core would be left with all songs.
        Parallel.ForEach(desk.sounds.All.Reverse(), new ParallelOptions { MaxDegreeOfParallelism = 4 }, sound =>
        {
            bool isSong = sound.Name.Contains("Music");
            using var rendered = sound.Render();
            var samples = rendered.Span;
            int loudest = Loudest(samples), atEnd = Loudest(samples[^20..]);
            // Counts 88200 samples to a second.
            float seconds = samples.Length / 88200f;
            if (loudest is < 2000 or > 32000) faults.Add($"{sound.Name} reaches {loudest}");
            if (!isSong && atEnd > 20) faults.Add($"{sound.Name} breaks off at {atEnd}");
            if (isSong ? seconds is < 60 or > 150 : seconds > 5) faults.Add($"{sound.Name} takes {seconds} seconds");
        });
        Assert.Empty(faults);
    }

    void Run(float seconds, bool stopped = false)
    {
        // Starts half a frame in, so rounding can't add or drop a frame: Run(0.5f) makes 30 and
        // Run(Frame) makes one.
        for (float passed = Frame / 2; passed < seconds; passed += Frame) RunFrame(stopped);
    }

    void RunUntil(Func<bool> condition)
    {
        // Gives up after 12000 frames, 200 seconds of play, rather than hang.
        for (int frames = 0; !condition(); frames++)
        {
            Assert.True(frames < 200 * 60, "the music stands still");
            RunFrame(stopped: false);
        }
    }

    void RunFrame(bool stopped)
    {
        if (!stopped) audio.OnUpdate();
        audio.Step(Frame);
        desk.Update(Frame);
    }

    void TryPlay(MethodInfo play, int variant)
    {
        try
        {
            // Each parameter gets the same number, as an enum value or a uint. Enum.ToObject
            // accepts undefined numbers too, and what the method then throws arrives wrapped in a
            // TargetInvocationException.
            play.Invoke(audio, [.. play.GetParameters().Select(parameter => parameter.ParameterType.IsEnum ? Enum.ToObject(parameter.ParameterType, variant) : (uint)variant)]);
        }
        catch (TargetInvocationException e) when (e.InnerException is IndexOutOfRangeException)
        {
            // there are fewer variants
        }
    }

    static int Loudest(ReadOnlySpan<short> samples)
    {
        int loudest = 0;
        // Widened to int first, since Math.Abs of the short -32768 would throw.
        foreach (short sample in samples) loudest = Math.Max(loudest, Math.Abs((int)sample));
        return loudest;
    }
}

using System.Collections;
using System.Collections.Immutable;

namespace Quenmara;

/// <summary>All sound of the game: music that fades from track to track, and an effect for every event.</summary>
public sealed partial class AudioManager(SoundDesk desk, RandomUtil random)
{
    public enum AudioManagerState : byte { None, BackgroundMusic, BattleMusic }

    public const bool IsMusicEnabled = true;
    public const bool IsSoundEnabled = true;
    public const float FadeDurationToMusic = 1;
    public const float FadeDurationToCombat = 0.2f;

    /// <summary>A background track is faded out when this many seconds or fewer remain.</summary>
    public const float FadeOutTrigger = 1.5f;

    /// <summary>One volume for each track of the playlist.</summary>
    public static readonly ImmutableArray<float> MaxVolumeForBackgroundMusic = [0.21f, 0.24f, 0.17f];

    public const float MaxVolumeForBattleMusic = 0.3f;
    public const float MinVolumeforMusic = 0;
    public const float SoundVolume = 1;

    readonly SoundPlayer musicSource = desk.music;
    readonly Sound[] backgroundMusic = desk.sounds.List(nameof(backgroundMusic));
    readonly Sound[] battleMusic = desk.sounds.List(nameof(battleMusic));
    int nextBackgroundMusic;

    AudioManagerState audioManagerState;
    bool isStateDirty;
    bool fadeActive;
    IEnumerator? fade;
    float frameSeconds;

    public void OnStart()
    {
        ForceSoundStop();
        EmptyMusicSource(); // the game before a restart leaves its music playing
        musicSource.Volume = MinVolumeforMusic;
        fadeActive = false;
        nextBackgroundMusic = random.GetRandomValueFromRange(0, backgroundMusic.Length);
        Want(AudioManagerState.BackgroundMusic);
        soundSource.Volume = SoundVolume;
    }

    public void OnUpdate()
    {
        if (!IsMusicEnabled || fadeActive) return;
        if (audioManagerState == AudioManagerState.BattleMusic) UpdateBattleMusic();
        else if (audioManagerState == AudioManagerState.BackgroundMusic) UpdateBackgroundMusic();
    }

    /// <summary>Moves a running fade. Called in every frame after the main loop, also while that is stopped.</summary>
    public void Step(float seconds)
    {
        if (musicSource.IsWaiting) return; // a song that is still being rendered would miss its fade-in
        frameSeconds = seconds;
        if (fade?.MoveNext() == false) fade = null;
    }

    public void PlayBackgroundMusic()
    {
        if (audioManagerState != AudioManagerState.BackgroundMusic) Want(AudioManagerState.BackgroundMusic);
    }

    public void PlayBattleMusic()
    {
        if (audioManagerState != AudioManagerState.BattleMusic) Want(AudioManagerState.BattleMusic);
    }

    public void OnRestart() => PlayBattleMusic();

    void Want(AudioManagerState state)
    {
        audioManagerState = state;
        isStateDirty = true;
    }

    void UpdateBackgroundMusic()
    {
        FadeOutIfDirty(FadeDurationToMusic);
        if (musicSource.clip == null)
        {
            Play(backgroundMusic[nextBackgroundMusic], loop: false);
            StartFade(MaxVolumeForBackgroundMusic[nextBackgroundMusic], FadeDurationToMusic);
        }
        else if (musicSource.clip.Length - musicSource.Position <= FadeOutTrigger)
        {
            // This is still so in the next frame, when the fade begins: the playlist moves on by two.
            Want(AudioManagerState.BackgroundMusic);
            nextBackgroundMusic = (nextBackgroundMusic + 1) % backgroundMusic.Length;
        }
    }

    void UpdateBattleMusic()
    {
        FadeOutIfDirty(FadeDurationToCombat);
        if (musicSource.clip != null) return;
        Play(battleMusic[random.GetRandomValueFromRange(0, battleMusic.Length)], loop: true);
        StartFade(MaxVolumeForBattleMusic, FadeDurationToCombat);
    }

    void FadeOutIfDirty(float duration)
    {
        if (isStateDirty && musicSource.clip != null) StartFade(MinVolumeforMusic, duration);
        isStateDirty = false;
    }

    void Play(Sound track, bool loop)
    {
        musicSource.clip = track;
        musicSource.loop = loop;
        musicSource.Play();
    }

    void StartFade(float targetVolume, float fadeDuration)
    {
        fadeActive = true;
        fade = Fade(targetVolume, fadeDuration);
    }

    /// <summary>Moves the music's volume evenly, a step a frame. Silence empties the player, which makes room for the next track.</summary>
    IEnumerator Fade(float targetVolume, float fadeDuration)
    {
        float elapsed = 0, startVolume = musicSource.Volume;
        while (elapsed < fadeDuration)
        {
            elapsed += frameSeconds;
            musicSource.Volume = float.Lerp(startVolume, targetVolume, Math.Min(elapsed / fadeDuration, 1));
            yield return null;
        }
        if (targetVolume == MinVolumeforMusic) EmptyMusicSource();
        fadeActive = false;
    }

    void EmptyMusicSource()
    {
        musicSource.Stop();
        musicSource.clip = null;
    }
}

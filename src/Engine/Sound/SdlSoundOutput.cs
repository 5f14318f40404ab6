using Quenmara.Engine.Synthesis;
using SDL;
using static SDL.SDL3;

namespace Quenmara.Engine;

/// <summary>The system's sound device. SDL mixes all streams that are bound to it, and drains them also when the device is unplugged.</summary>
public sealed unsafe class SdlSoundOutput : ISoundOutput
{
    const int BytesPerSecond = Synth.Rate * 2 * sizeof(short);

    readonly SDL_AudioDeviceID device;
    readonly List<Voice> voices = [];

    SdlSoundOutput(SDL_AudioDeviceID device) => this.device = device;

    static SDL_AudioSpec Format => new() { format = SDL_AUDIO_S16, channels = 2, freq = Synth.Rate };

    /// <summary>Null where there is no sound device.</summary>
    public static SdlSoundOutput? Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var format = Format;
        var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format);
        if (device != 0) return new(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return null;
    }

    public IVoice Play(Sound sound, bool loop, float volume)
    {
        var voice = new Voice(device, sound, loop);
        voice.SetVolume(volume);
        voice.Feed();
        voices.Add(voice);
        return voice;
    }

    public void Update(float seconds)
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            voices[i].Feed();
            if (voices[i].HasEnded) voices.RemoveAt(i);
        }
    }

    public void Pause(bool paused)
    {
        if (paused) SDL_PauseAudioDevice(device);
        else SDL_ResumeAudioDevice(device);
    }

    public void Dispose()
    {
        foreach (var voice in voices) voice.Stop();
        voices.Clear();
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>A stream that reads a sound where it lies in memory, so the samples are held until the stream is gone.</summary>
    sealed class Voice : IVoice
    {
        readonly Sound sound;
        readonly bool loop;
        readonly Task rendering = Task.CompletedTask;
        SDL_AudioStream* stream;
        SampleBuffer<short>? samples;
        long fed;

        public Voice(SDL_AudioDeviceID device, Sound sound, bool loop)
        {
            (this.sound, this.loop, samples) = (sound, loop, sound.Kept);
            if (samples == null) rendering = Task.Run(() => samples = sound.Take());
            var format = Format;
            stream = SDL_CreateAudioStream(&format, &format);
            SDL_BindAudioStream(device, stream);
        }

        public bool IsWaiting => !HasEnded && fed == 0;
        public bool HasEnded => stream == null;

        public float Position
        {
            get
            {
                if (HasEnded) return sound.Length;
                long played = fed - Queued;
                return (loop && fed > 0 ? played % samples!.Bytes : played) / (float)BytesPerSecond;
            }
        }

        int Queued => SDL_GetAudioStreamQueued(stream);

        /// <summary>Gives the stream a sound once, and a loop always a whole round ahead, so that it goes on while no frames are drawn.</summary>
        public void Feed()
        {
            if (HasEnded || !rendering.IsCompleted) return;
            if (rendering.IsFaulted) Stop();
            else if (fed == 0 || loop && Queued < samples!.Bytes) Put(samples!);
            else if (!loop && Queued == 0) Stop();
        }

        void Put(SampleBuffer<short> samples)
        {
            SDL_PutAudioStreamDataNoCopy(stream, samples.DangerousGetHandle(), samples.Bytes, null, 0);
            if (!loop) SDL_FlushAudioStream(stream);
            fed += samples.Bytes;
        }

        public void SetVolume(float volume)
        {
            if (!HasEnded) SDL_SetAudioStreamGain(stream, volume);
        }

        public void Stop()
        {
            if (HasEnded) return;
            SDL_DestroyAudioStream(stream);
            stream = null;
            if (rendering.IsCompleted) GiveBack();
            else rendering.ContinueWith(_ => GiveBack(), TaskScheduler.Default); // a song that was stopped before it could begin
        }

        void GiveBack()
        {
            if (samples != null) sound.Return(samples);
            samples = null;
        }
    }
}

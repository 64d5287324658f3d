using SDL;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Plays the mixer's sound on the sound device. A thread of this class prepares the sound a little ahead. SDL's own thread runs
/// no managed code, because a garbage collection would pause it.
/// </summary>
internal sealed unsafe class SdlSpeakers : IDisposable
{
    // How many bytes of sound are prepared ahead. A sixteenth of a second is so short that new sounds are heard without a
    // noticeable delay. If the machine is too busy for that, up to four times as much is prepared.
    private const int LeastAhead = AudioMixer.SampleRate / 16 * 2 * sizeof(float), MostAhead = 4 * LeastAhead;

    private readonly SDL_AudioStream* stream;
    private readonly ManualResetEventSlim ending = new(false, spinCount: 0);
    private readonly Thread thread;

    private SdlSpeakers(SDL_AudioStream* stream, AudioMixer mixer)
    {
        this.stream = stream;
        mixer.HasOutput = true;
        thread = new Thread(() => Supply(mixer)) { Name = "Sound", IsBackground = true };
        thread.Start();
        SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Opens the sound device. Returns null if there is none.</summary>
    public static SdlSpeakers? Open(AudioMixer mixer)
    {
        // Without a sound card, tries only sound servers, because ALSA would fill the terminal with error messages.
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd"))
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = AudioMixer.SampleRate };
        var stream = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0)
            : null;
        if (stream is not null)
            return new SdlSpeakers(stream, mixer);
        Log.Info($"There is no sound: {SDL_GetError()}");
        return null;
    }

    public void Dispose()
    {
        ending.Set();
        thread.Join();
        ending.Dispose();
        SDL_DestroyAudioStream(stream);
    }

    private void Supply(AudioMixer mixer)
    {
        const int Samples = 1024;
        var block = stackalloc float[Samples];
        // Sets the priority through SDL, because .NET's own priorities do nothing on Linux.
        SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_HIGH);
        // Starts with half of `LeastAhead`, because the first round of the loop always finds an empty queue and doubles the
        // amount.
        var ahead = LeastAhead / 2;
        while (!ending.Wait(10))
        {
            // An empty queue means a gap in the sound, so twice as much is prepared from now on. The amount shrinks again within
            // minutes.
            ahead = SDL_GetAudioStreamQueued(stream) == 0 ? Math.Min(ahead * 2, MostAhead) : Math.Max(ahead - 4, LeastAhead);
            while (SDL_GetAudioStreamQueued(stream) is var queued && queued >= 0 && queued < ahead && !ending.IsSet)
            {
                mixer.Mix(new Span<float>(block, Samples));
                if (!SDL_PutAudioStreamData(stream, (nint)block, Samples * sizeof(float)))
                    break;
            }
        }
    }
}

using SDL;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Keeps the sound device supplied from the mixer. A thread of this class works a little ahead, so that SDL's own thread never
/// enters managed code, where a garbage collection would stop it.
/// </summary>
internal sealed unsafe class SdlSpeakers : IDisposable
{
    // How many bytes of sound are prepared ahead: a sixteenth of a second, so that a click is heard at once, and up to four times
    // that on a machine too busy for it.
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

    /// <summary>Null if the machine has no sound device; the mixer then stays silent.</summary>
    public static SdlSpeakers? Open(AudioMixer mixer)
    {
        // Without a sound card ALSA would fill the terminal with complaints; a sound server may still answer.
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
            // An empty queue means a gap in the sound, so twice as much is prepared from now on. The amount falls back within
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

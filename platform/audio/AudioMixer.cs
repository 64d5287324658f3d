using System.Collections.Concurrent;

namespace Tessary.Platform.Audio;

/// <summary>
/// Adds up everything that plays; a stage service. It is silent while the stage is paused or has no sound device.
/// </summary>
public sealed class AudioMixer
{
    internal const int SampleRate = 44100;

    private const int MostOfOneSound = 8;

    private readonly Stage stage = Stage.Current;
    private readonly ConcurrentQueue<Voice> arriving = new();
    private readonly List<Voice> voices = [];
    private float awake = 1, limit = 1;

    /// <summary>Raised for every sound that starts, heard or not.</summary>
    public event Action<Sound>? Started;

    /// <summary>Multiplies all sounds.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Whether somebody calls <see cref="Mix"/>; until then nothing is kept or decoded.</summary>
    internal bool HasOutput { get; set; }

    internal void Start(Voice voice)
    {
        if (HasOutput)
            arriving.Enqueue(voice);
        Started?.Invoke(voice.Sound);
    }

    /// <summary>
    /// Fills a buffer with the next samples, in stereo: left and right by turns. Only one thread may call this method, which need
    /// not be the main thread.
    /// </summary>
    internal void Mix(Span<float> output)
    {
        output.Clear();
        while (arriving.TryDequeue(out var voice))
            Admit(voice);
        // When a pause begins, all sounds fade out within one buffer. After the pause, they fade in within one buffer.
        var (before, after) = (awake, stage.IsPaused ? 0 : 1);
        awake = after;
        var silent = before + after == 0;
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            // Keeps loops during a pause and drops other sounds, which would all be heard at once afterwards.
            if (silent ? voices[i] is { Loops: true, IsStopped: false } : TryMix(voices[i], output))
                continue;
            voices[i].Dispose();
            voices.RemoveAt(i);
        }

        for (var i = 0; i + 1 < output.Length; i += 2)
        {
            var gain = Volume * (before + (after - before) * (float)(i + 2) / output.Length);
            Limit(ref output[i], ref output[i + 1], gain);
        }
    }

    /// <summary>Turns everything down while it would be too loud, which is heard far less than cutting off the peaks.</summary>
    private void Limit(ref float left, ref float right, float gain)
    {
        const float Loudest = 0.9f, Recovery = 1 / (0.25f * SampleRate);
        left *= gain;
        right *= gain;
        var peak = Math.Max(Math.Abs(left), Math.Abs(right));
        limit = Math.Min(Math.Min(limit + Recovery, 1), Loudest / Math.Max(peak, Loudest));
        left *= limit;
        right *= limit;
    }

    private static bool TryMix(Voice voice, Span<float> output)
    {
        try
        {
            return voice.MixInto(output);
        }
        catch (Exception exception)
        {
            ContentMistakes.Report($"The sound \"{voice.Sound.Name}\" is damaged: {exception.Message}");
            return false;
        }
    }

    private void Admit(Voice voice)
    {
        var alike = voices.FindAll(other => other.Sound == voice.Sound && other is { IsStopped: false, Loops: false });
        if (alike.Count >= MostOfOneSound)
            alike[0].IsStopped = true;
        voices.Add(voice);
    }
}

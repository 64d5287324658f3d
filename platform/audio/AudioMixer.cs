using System.Collections.Concurrent;

namespace Tessary.Platform.Audio;

/// <summary>Mixes all sounds that are playing. The result is silent while the stage is paused.</summary>
public sealed class AudioMixer
{
    internal const int SampleRate = 44100;

    private const int MostOfOneSound = 8;

    private readonly Stage stage = Stage.Current;
    private readonly ConcurrentQueue<Voice> arriving = new();
    private readonly List<Voice> voices = [];
    private float awake = 1, limit = 1;

    /// <summary>Raised for every sound that starts, even if there is no sound device.</summary>
    public event Action<Sound>? Started;

    /// <summary>Multiplies the volume of all sounds.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>
    /// Whether a sound device plays the result of <see cref="Mix"/>. If not, sounds are neither mixed nor decoded.
    /// </summary>
    internal bool HasOutput { get; set; }

    internal void Start(Voice voice)
    {
        if (HasOutput)
            arriving.Enqueue(voice);
        Started?.Invoke(voice.Sound);
    }

    /// <summary>
    /// Fills a buffer with the next samples, in stereo: left and right alternate. Only one thread may call this method, which
    /// need not be the main thread.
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
            // During a pause, keeps only loops. Other sounds would pile up and all play at once afterwards.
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

    /// <summary>Lowers the volume while the sum of all sounds is too loud. Cutting off the peaks would sound distorted.</summary>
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

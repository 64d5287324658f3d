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
    /// Fills the next stretch of interleaved stereo samples; called from one thread, which need not be the frame's.
    /// </summary>
    internal void Mix(Span<float> output)
    {
        output.Clear();
        while (arriving.TryDequeue(out var voice))
            Admit(voice);
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            // A loop waits out a pause; anything else is dropped, or it would all sound at once afterwards.
            if (stage.IsPaused ? voices[i] is { Loops: true, IsStopped: false } : TryMix(voices[i], output))
                continue;
            voices[i].Dispose();
            voices.RemoveAt(i);
        }

        foreach (ref var sample in output)
            sample = Math.Clamp(sample * Volume, -1, 1);
    }

    private static bool TryMix(Voice voice, Span<float> output)
    {
        try
        {
            return voice.MixInto(output);
        }
        catch (Exception exception)
        {
            Log.Error($"The sound \"{voice.Sound.Name}\" is damaged: {exception.Message}");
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

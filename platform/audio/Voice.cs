using NVorbis;

namespace Tessary.Platform.Audio;

/// <summary>A sound that is being played. The main thread controls the sound, and another thread mixes its samples.</summary>
internal sealed class Voice(Sound sound, float loudness, double startTime) : IDisposable
{
    private VorbisReader? reader;
    private float[] block = [];
    private int next, filled;
    private Vector2 before, after;
    private double between = 2;
    private float gain = -1;

    public Sound Sound => sound;

    public double StartTime => startTime;

    public float Volume { get; set; } = 1;

    public float Pitch { get; init; } = 1;

    /// <summary>How many seconds the sound takes to fade in when it starts, and to fade out when it is stopped.</summary>
    public float Fade { get; init; }

    /// <summary>In seconds.</summary>
    public float Duration => sound.Duration / Pitch;

    public bool Loops { get; set; }

    public bool IsStopped { get; set; }

    /// <summary>
    /// Adds the sound's next samples to a buffer of stereo samples, in which left and right alternate. False once the sound has
    /// ended.
    /// </summary>
    public bool MixInto(Span<float> output)
    {
        // Spreads a stop or a new volume over the whole buffer, because a sudden change would be heard as a click.
        var stopping = IsStopped;
        var wanted = stopping ? 0 : Volume * loudness;
        gain = gain >= 0 ? gain : Fade > 0 ? 0 : wanted;
        if (Fade > 0)
        {
            var most = output.Length / 2 / (Fade * AudioMixer.SampleRate);
            wanted = Math.Clamp(wanted, gain - most, gain + most);
        }

        var ramp = (wanted - gain) / (output.Length / 2);
        var step = (double)sound.SampleRate / AudioMixer.SampleRate * Pitch;
        for (var i = 0; i + 1 < output.Length; i += 2, between += step, gain += ramp)
        {
            for (; between >= 1; between--)
            {
                if (next >= filled && !Refill())
                    return false;
                before = after;
                after = new Vector2(block[next], block[next + Math.Min(sound.Channels, 2) - 1]);
                next += sound.Channels;
            }

            var sample = Vector2.Lerp(before, after, (float)between) * gain;
            output[i] += sample.X;
            output[i + 1] += sample.Y;
        }

        gain = wanted;
        return !stopping || gain > 0;
    }

    public void Dispose() => reader?.Dispose();

    private bool Refill()
    {
        next = 0;
        if (!sound.IsStreamed)
        {
            block = filled == 0 || Loops ? sound.Decode() : [];
            return (filled = block.Length) > 0;
        }

        if (reader is null)
        {
            reader = sound.OpenReader();
            block = new float[2048 * sound.Channels];
        }

        filled = reader.ReadSamples(block);
        if (filled == 0 && Loops)
        {
            reader.Dispose();
            reader = sound.OpenReader();
            filled = reader.ReadSamples(block);
        }

        return filled > 0;
    }
}

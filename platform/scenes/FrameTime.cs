namespace Tessary.Platform.Scenes;

/// <summary>The time of a stage, in seconds. Readable from any thread.</summary>
public sealed class FrameTime(TimeProvider clock)
{
    /// <summary>A longer frame counts as this long, so that animations do not leap after a stall.</summary>
    public const float LongestFrame = 1 / 3f;

    private readonly long start = clock.GetTimestamp();

    /// <summary>The source of all time, the date included; tests advance it by hand.</summary>
    public TimeProvider Clock => clock;

    /// <summary>The number of the running frame, from 1.</summary>
    public int Frame { get; private set; }

    /// <summary>The time since the last frame, but at most <see cref="LongestFrame"/>.</summary>
    public float Delta { get; private set; }

    /// <summary>The sum of all <see cref="Delta"/>s; the same throughout a frame.</summary>
    public double Elapsed { get; private set; }

    /// <summary>Time since the stage was made; runs on within a frame and through stalls.</summary>
    public double Real => clock.GetElapsedTime(start).TotalSeconds;

    /// <summary>What <see cref="Real"/> was when this frame began.</summary>
    public double FrameStart { get; private set; }

    internal void BeginFrame()
    {
        var now = Real;
        var delta = Math.Min(now - FrameStart, LongestFrame);
        FrameStart = now;
        Delta = (float)delta;
        Elapsed += delta;
        Frame++;
    }
}

namespace Tessary.Platform.Scenes;

/// <summary>The time of a stage, in seconds. Can be read on any thread.</summary>
public sealed class FrameTime(TimeProvider clock)
{
    /// <summary>The upper limit of <see cref="Delta"/>, so that animations do not jump far ahead after a long frame.</summary>
    public const float LongestFrame = 1 / 3f;

    private readonly long start = clock.GetTimestamp();

    /// <summary>The clock that measures time and tells the date. Tests use a clock that they advance themselves.</summary>
    public TimeProvider Clock => clock;

    /// <summary>The number of the current frame, counted from 1.</summary>
    public int Frame { get; private set; }

    /// <summary>The time since the last frame, but at most <see cref="LongestFrame"/>.</summary>
    public float Delta { get; private set; }

    /// <summary>The sum of all <see cref="Delta"/> values so far. Changes only when a frame begins.</summary>
    public double Elapsed { get; private set; }

    /// <summary>The actual time since the stage was created. Also advances during a frame.</summary>
    public double Real => clock.GetElapsedTime(start).TotalSeconds;

    /// <summary>The value of <see cref="Real"/> at the beginning of this frame.</summary>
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

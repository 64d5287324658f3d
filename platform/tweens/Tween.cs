namespace Tessary.Platform.Tweens;

/// <summary>
/// Changes something gradually over time. A tween begins to play when it is created, and reads its start value when its delay is
/// over. Unless it is part of a sequence, a completed tween cannot play again. If a tween is killed or its target is destroyed,
/// the value stays as it is and no callback runs. If the target is only inactive, the tween goes on. An exception in a step or
/// callback is logged and kills the tween. The methods of a tween that has ended do nothing.
/// </summary>
public abstract partial class Tween
{
    /// <summary>The number of loops of a tween that never completes.</summary>
    public const int Forever = -1;

    // Allows for rounding errors in the sum of frame times. Without this, a tween would often end one frame late.
    private const double Tolerance = 1e-5;

    private bool hasEnded, paused, hasBegun, hasStarted;
    private double elapsed;
    private long round;
    private int interruptions;

    private protected Tween(float duration, Ease ease)
    {
        Duration = duration > 0 ? duration : 0;
        Ease = ease;
        Stage.Current.Get<TweenRunner>().Add(this);
    }

    /// <summary>The length of one round in seconds, without the delay.</summary>
    public float Duration { get; private protected set; }

    /// <summary>The length of the delay and all rounds in seconds. Infinite for an endless loop.</summary>
    public float TotalDuration => Loops < 0 ? float.PositiveInfinity : Delay + Duration * Loops;

    /// <summary>
    /// The object that the tween belongs to, such as the node that it moves. Set with <see cref="TweenSettings.For"/>. If the
    /// target is a node or component, its destruction ends the tween.
    /// </summary>
    public object? Target { get; internal set; }

    /// <summary>
    /// Whether the tween can still play. False once it is killed or complete, or its target is destroyed. In a sequence, a
    /// complete tween stays active until the sequence ends.
    /// </summary>
    public bool IsActive => !hasEnded && !HasLostTarget && Owner?.IsActive != false;

    /// <summary>Whether the tween is playing. This includes the delay.</summary>
    public bool IsPlaying => IsActive && !IsComplete && !Root.paused;

    /// <summary>Whether the tween has reached its end. False for a tween that was killed earlier.</summary>
    public bool IsComplete { get; private set; }

    internal Sequence? Owner { get; set; }

    internal Ease Ease { get; set; }

    internal Curve? Curve { get; set; }

    internal float Delay { get; set; }

    internal int Loops { get; set; } = 1;

    internal LoopMode LoopMode { get; set; }

    internal Action? Started { get; set; }

    internal Action? Updated { get; set; }

    internal Action? Completed { get; set; }

    internal virtual bool HasLostTarget => Target is SceneObject { IsDestroyed: true };

    /// <summary>
    /// Counts the calls of <see cref="Kill"/>, <see cref="Complete"/> and <see cref="Seek"/>. If the number rises during a
    /// callback, the step that ran the callback stops.
    /// </summary>
    private protected int Interruptions => Root.interruptions;

    private Tween Root => Owner?.Root ?? this;

    /// <summary>Ends the tween. The value stays as it is, and no callback runs.</summary>
    public void Kill()
    {
        hasEnded = true;
        interruptions++;
    }

    /// <summary>Jumps to the end. Does nothing in an endless loop.</summary>
    /// <param name="withCallbacks">Whether to run all callbacks that have not run yet, in their order.</param>
    public void Complete(bool withCallbacks = true)
    {
        if (Loops >= 0 && !IsComplete && TakeControl())
            Step(TotalDuration, withCallbacks);
    }

    /// <summary>Continues a paused tween.</summary>
    public void Play() => paused = false;

    public void Pause() => paused = true;

    /// <summary>
    /// Jumps to a time in seconds, counted from the end of the delay. Callbacks before that time do not run. Jumping to the end
    /// completes the tween.
    /// </summary>
    public void Seek(float seconds)
    {
        if (!TakeControl())
            return;
        var time = Delay + Math.Max(seconds, 0);
        var completes = !IsComplete && time >= TotalDuration;
        Step(time, callbacks: false);
        if (completes && IsComplete)
            Guarded(Completed);
    }

    private bool TakeControl()
    {
        interruptions++;
        return IsActive;
    }
}

namespace Tessary.Platform.Tweens;

/// <summary>
/// A change over time. It plays from the moment it is made, reads its start value when its delay is over, and ends for good when
/// it completes. If it is killed or its target is destroyed, it stops where it is and runs no callback. It plays on while its
/// target is inactive. An exception in a step or callback is logged and kills it. Once a tween has ended, its methods do nothing.
/// </summary>
public abstract partial class Tween
{
    /// <summary>The number of loops of a tween that never completes.</summary>
    public const int Forever = -1;

    // Allows for rounding errors in the sum of frame times. Without this, a tween would often end one frame late.
    private const double Tolerance = 1e-5;

    private bool killed, paused, hasBegun, hasStarted;
    private double elapsed;
    private long round;
    private int interruptions;

    private protected Tween(float duration, Ease ease)
    {
        Duration = duration > 0 ? duration : 0;
        Ease = ease;
        Stage.Current.Get<TweenRunner>().Add(this);
    }

    /// <summary>The seconds of one round, without the delay.</summary>
    public float Duration { get; private protected set; }

    /// <summary>The seconds of the delay and all rounds; infinite for an endless loop.</summary>
    public float TotalDuration => Loops < 0 ? float.PositiveInfinity : Delay + Duration * Loops;

    /// <summary>The seconds played so far, delay included.</summary>
    public float Elapsed => (float)elapsed;

    /// <summary>What it belongs to; see <see cref="TweenSettings.For"/>.</summary>
    public object? Target { get; internal set; }

    /// <summary>
    /// Whether the tween can still play. False once it is killed or complete, or its target is destroyed. A complete tween in a
    /// sequence can play again until the sequence ends.
    /// </summary>
    public bool IsActive => !killed && !HasLostTarget && Owner?.IsActive != false;

    /// <summary>Whether it is moving or waiting out its delay.</summary>
    public bool IsPlaying => IsActive && !IsComplete && !Root.paused;

    /// <summary>Whether it stands at its end. Never true of a tween that was killed on its way.</summary>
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

    /// <summary>Stops it where it is, for good and without any callback.</summary>
    public void Kill()
    {
        killed = true;
        interruptions++;
    }

    /// <summary>Leaps to the end. An endless loop has none, and goes on.</summary>
    /// <param name="withCallbacks">Run, in order, the callbacks that were still to come; otherwise none runs.</param>
    public void Complete(bool withCallbacks = true)
    {
        if (Loops >= 0 && !IsComplete && TakeControl())
            Step(TotalDuration, withCallbacks);
    }

    /// <summary>Goes on from where it stands.</summary>
    public void Play() => paused = false;

    public void Pause() => paused = true;

    /// <summary>Leaps to that many seconds after the delay, skipping the callbacks on the way; at the end it completes.</summary>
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

namespace Tessary.Platform.Tweens;

/// <summary>
/// Plays tweens and callbacks at fixed times. A tween must be set up before it is added. If the target of a tween is destroyed,
/// the sequence skips this tween. If all targets are destroyed, the sequence ends and no more callbacks run.
/// </summary>
public sealed class Sequence() : Tween(0, Ease.Linear)
{
    private readonly List<Entry> entries = [];
    private float lastStart;

    internal override bool HasLostTarget => Target is null ? HasLostAllTargets() : base.HasLostTarget;

    /// <summary>Adds a tween at the end.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Adds a tween that starts at the same time as the part that was added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    /// <summary>Adds a tween that starts at the given time in seconds. A tween with endless loops plays only once.</summary>
    public Sequence Insert(float time, Tween tween)
    {
        if (tween.Owner is not null || tween == this)
            throw new InvalidOperationException("A tween can be part of one sequence only.");
        tween.Owner = this;
        tween.Loops = Math.Max(tween.Loops, 1);
        return Add(new Entry(Math.Max(time, 0), tween, null), tween.TotalDuration);
    }

    /// <summary>Adds a pause at the end.</summary>
    public Sequence AppendInterval(float seconds)
    {
        lastStart = Duration;
        Duration += Math.Max(seconds, 0);
        return this;
    }

    public Sequence AppendCallback(Action callback) => InsertCallback(Duration, callback);

    /// <summary>
    /// Adds a callback that runs each time the sequence passes the given time, but not while the sequence plays backwards.
    /// </summary>
    public Sequence InsertCallback(float time, Action callback) => Add(new Entry(Math.Max(time, 0), null, callback), 0);

    private protected override void Show(float fraction, bool callbacks)
    {
        var time = Duration * (fraction >= 1 ? 1 : Math.Clamp(Eased(fraction), 0, 1));
        ResetAfter(time);
        var undisturbed = Interruptions;
        for (var i = 0; i < entries.Count && entries[i].Start <= time && undisturbed == Interruptions; i++)
        {
            var entry = entries[i];
            var isNew = !entry.IsReached;
            entry.IsReached = true;
            entry.Tween?.MoveTo(fraction >= 1 ? double.MaxValue : time - entry.Start, callbacks);
            if (isNew && callbacks)
                entry.Callback?.Invoke();
        }
    }

    private protected override void ShowStart() => ResetAfter(-1);

    // Resets the last tween first. If several tweens change the same value, the start value of the first tween is restored.
    private void ResetAfter(float time)
    {
        for (var i = entries.Count - 1; i >= 0 && entries[i].Start > time; i--)
        {
            entries[i].Tween?.Reset();
            entries[i].IsReached = false;
        }
    }

    private Sequence Add(Entry entry, float length)
    {
        entries.Insert(entries.FindLastIndex(other => other.Start <= entry.Start) + 1, entry);
        lastStart = entry.Start;
        Duration = Math.Max(Duration, entry.Start + length);
        return this;
    }

    private bool HasLostAllTargets()
    {
        var lost = false;
        foreach (var entry in entries)
        {
            if (entry.Tween is null)
                continue;
            if (entry.Tween.HasLostTarget)
                lost = true;
            else if (entry.Tween is { Target: not null } or Sequence)
                return false;
        }

        return lost;
    }

    private sealed record Entry(float Start, Tween? Tween, Action? Callback)
    {
        public bool IsReached { get; set; }
    }
}

/*
 * Turns elapsed time into what a tween shows and which callbacks run. Advance, Complete and Seek
 * go through Step, which logs an exception and kills the tween. A sequence calls MoveTo on its
 * parts directly, so their exceptions reach the Step of the outermost sequence. MoveTo runs
 * Started once the delay is over, then ShowRounds, Updated and, at the end, Completed. ShowRounds
 * calls Begin before the first Show.
 */
namespace Tessary.Platform.Tweens;

public abstract partial class Tween
{
    internal void Advance(float seconds)
    {
        if (!paused && !IsComplete)
            Step(elapsed + seconds, callbacks: true);
    }

    /// <summary>Moves the tween to a time in seconds, counted from the beginning of the delay.</summary>
    internal void MoveTo(double time, bool callbacks)
    {
        var reachesEnd = time + Tolerance >= TotalDuration;
        if (hasEnded || HasLostTarget || (IsComplete && reachesEnd))
            return;
        IsComplete = false;
        elapsed = reachesEnd ? TotalDuration : time;
        // A tween that has already started and is moved back into its delay goes on, and shows its
        // start value.
        if (time + Tolerance < Delay && !hasStarted)
            return;
        var undisturbed = Interruptions;
        if (!hasStarted)
        {
            hasStarted = true;
            if (callbacks)
                Started?.Invoke();
            if (undisturbed != Interruptions)
                return;
        }

        ShowRounds(reachesEnd, callbacks);
        if (callbacks && undisturbed == Interruptions)
            Updated?.Invoke();
        if (!reachesEnd || undisturbed != Interruptions || HasLostTarget)
            return;
        IsComplete = true;
        if (callbacks)
            Completed?.Invoke();
    }

    /// <summary>Returns to the state before the start, without running callbacks.</summary>
    internal void Reset()
    {
        // Reset keeps hasBegun, so a replay in a sequence uses the same start values. A second
        // Begin would add a relative end twice.
        if (hasStarted && hasBegun && !hasEnded && !HasLostTarget)
            ShowStart();
        elapsed = 0;
        round = 0;
        hasStarted = false;
        IsComplete = false;
    }

    /// <summary>Reads the start values. Called only once, when the delay is over.</summary>
    private protected virtual void Begin() { }

    /// <summary>Shows the animation at a point between its start (0) and its end (1).</summary>
    private protected abstract void Show(float fraction, bool callbacks);

    private protected virtual void ShowStart() => Show(0, callbacks: false);

    private protected float Eased(float fraction) => Curve?.Evaluate(fraction * Curve.Duration) ?? Ease.Evaluate(fraction);

    private void ShowRounds(bool reachesEnd, bool callbacks)
    {
        if (!hasBegun)
        {
            hasBegun = true;
            Begin();
        }

        // With delay 1, duration 2 and three loops, 6 seconds give 2.5 rounds: round 2, fraction
        // 0.5. At 7 seconds, reachesEnd keeps round 2 with fraction 1 instead of starting a
        // fourth.
        var rounds = Duration > 0 ? Math.Max(elapsed - Delay, 0) / Duration : 0;
        var due = reachesEnd ? Loops - 1 : (long)rounds;
        var undisturbed = Interruptions;
        // A long frame can skip round ends. Showing each one lets a looping sequence run the
        // callbacks it passed.
        while (round < due)
        {
            Show(IsBackwards(round) ? 0 : 1, callbacks);
            if (undisturbed != Interruptions)
                return;
            round++;
            if (LoopMode == LoopMode.Restart)
                ShowStart();
        }

        round = due;
        var fraction = reachesEnd || Duration == 0 ? 1 : (float)(rounds - round);
        Show(IsBackwards(round) ? 1 - fraction : fraction, callbacks);
    }

    private bool IsBackwards(long number) => LoopMode == LoopMode.BackAndForth && number % 2 == 1;

    private void Step(double time, bool callbacks)
    {
        try
        {
            MoveTo(time, callbacks);
            // A part of a sequence must stay playable for the sequence's next round.
            hasEnded |= IsComplete && Owner is null;
        }
        catch (Exception exception)
        {
            Fail(exception);
        }
    }

    private void Guarded(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Fail(exception);
        }
    }

    private void Fail(Exception exception)
    {
        Kill();
        Log.Exception(exception, Target is null ? "A tween" : $"A tween of {Target}");
    }
}

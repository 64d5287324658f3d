namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Animates a progress bar. If a grand prize was won, the bar first fills up and then starts again.</summary>
public sealed class TheatreEventAnimator : SceneObjectWithSignalSubscriber
{
    private const float PollTime = 0.2f;

    [Wired] private readonly AbstractEventProgressMediator progressMediator = null!;
    [Wired] private readonly float minDelayResettingAnimation;

    private Routine? animateReset;

    /// <summary>The three functions are called only if the bar starts again from the beginning.</summary>
    public void AnimateProgress(
        int newProgress, Func<bool>? canBeginResetAnimation = null, Action? onResetStart = null, Action? onResetDone = null)
    {
        if (!progressMediator.HasUnshownGrandPrize && !progressMediator.HasReachedGrandPrize(newProgress))
        {
            progressMediator.UpdateProgressAnimated(newProgress);
            return;
        }

        animateReset?.Stop();
        animateReset = StartRoutine(AnimateReset(newProgress, canBeginResetAnimation, onResetStart, onResetDone));
    }

    private IEnumerator AnimateReset(int newProgress, Func<bool>? canBegin, Action? onStart, Action? onDone)
    {
        while (canBegin?.Invoke() == false)
            yield return null;
        onStart?.Invoke();
        progressMediator.SetMaxProgress();
        // Lets the bar fill up before the new progress is shown.
        yield return new WaitForSeconds(
            Math.Max(minDelayResettingAnimation, progressMediator.ProgressUpdateAnimationTime + PollTime));
        while (!progressMediator.HasFinishedAnimating())
            yield return new WaitForSeconds(PollTime);
        progressMediator.UpdateProgressAnimated(newProgress);
        while (!progressMediator.HasFinishedAnimating())
            yield return new WaitForSeconds(PollTime);
        onDone?.Invoke();
    }
}

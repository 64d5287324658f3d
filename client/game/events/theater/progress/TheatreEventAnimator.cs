namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Moves a bar to a new number; past the end of the bar by filling it first.</summary>
public sealed class TheatreEventAnimator : SceneObjectWithSignalSubscriber
{
    private const float PollTime = 0.2f;

    [Wired] private readonly AbstractEventProgressMediator progressMediator = null!;
    [Wired] private readonly float minDelayResettingAnimation;

    private Routine? animateReset;

    /// <summary>The actions only matter when the bar starts over.</summary>
    public void AnimateProgress(
        int newProgress, Func<bool>? canBeginResetAnimation = null, Action? onResetStart = null, Action? onResetDone = null)
    {
        if (!progressMediator.MustStartOver && !progressMediator.HasReachedGrandPrize(newProgress))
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
        // Waits until the bar has filled up. Otherwise it would start over twice.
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

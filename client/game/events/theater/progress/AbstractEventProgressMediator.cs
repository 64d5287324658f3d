/*
 * Moves a progress bar and its targets to the player's current progress. UpdateProgressAnimated
 * starts a coroutine that sets the targets moving, waits, and then updates the bar and fires the
 * finished signal; a skip does that last step right away. Since the bar starts over after each
 * grand prize, progress below the bar's value is taken as a win. Subclasses supply the current
 * progress, the maximum and the number of collected prizes.
 */
using Tessary.Client.Game.Events.RoyalPass;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Animates the player's progress towards the next grand prize. After each prize, the progress starts over.</summary>
public abstract class AbstractEventProgressMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly List<AbstractTheaterEventProgressTarget> progressTargets = [];
    [Wired] private readonly CurrencyEventProgressBar progressBar = null!;
    /// <summary>
    /// The first is the wait before the bar is updated, the second the duration that is passed to
    /// the targets. They are set independently.
    /// </summary>
    [Wired] private readonly float progressUpdateAnimationTime = 3, animationTime = 3;

    /// <summary>
    /// Routines that have ended stay in the list until StopRoutines clears it.
    /// </summary>
    private readonly List<Routine> running = [];
    /// <summary>
    /// The progress that a waiting animation will end on, or null if there is nothing to skip.
    /// </summary>
    private int? newProgress;
    /// <summary>
    /// The number of collected prizes when the bar was last set up or last reported as full. A
    /// higher current count means that a win is still to be shown.
    /// </summary>
    private int shownPrizes;
    private ICoroutineService coroutines = null!;
    private CurrencyEventProgressBarAnimationFinishedSignal.Trigger animationFinished = null!;
    private CurrencyEventProgressBarReachedFullSignal.Trigger reachedFull = null!;

    /// <summary>
    /// True from the start of an animation until it is skipped or <see cref="SetupProgress"/> is called. Stays true after the
    /// animation has ended.
    /// </summary>
    public bool IsCurrentlyAnimating => running.Count > 0;

    public ICurrencyEventProgressBar ProgressBar => progressBar;

    public float ProgressUpdateAnimationTime => progressUpdateAnimationTime;

    /// <summary>Whether the player has won a grand prize that the progress bar has not shown yet.</summary>
    public bool HasUnshownGrandPrize => GetCollectedGrandPrizeCount() > shownPrizes || HasReachedGrandPrize(GetCurrentProgress());

    /// <summary>
    /// Targets stay in the list until RemoveTarget is called, so those that are no longer alive
    /// have to be left out here.
    /// </summary>
    private IEnumerable<AbstractTheaterEventProgressTarget> Targets => progressTargets.Where(target => target.IsAlive());

    public bool HasTarget(AbstractTheaterEventProgressTarget target) => progressTargets.Contains(target);

    public void AddTarget(AbstractTheaterEventProgressTarget target)
    {
        if (!HasTarget(target))
            progressTargets.Add(target);
    }

    public void RemoveTarget(AbstractTheaterEventProgressTarget target) => progressTargets.Remove(target);

    /// <summary>Ends all animations and shows the player's current progress.</summary>
    public void SetupProgress()
    {
        StopRoutines();
        var current = GetCurrentProgress();
        shownPrizes = GetCollectedGrandPrizeCount();
        progressBar.Setup(GetMaxProgress(), current, shownPrizes);
        foreach (var target in Targets)
            target.SetupProgress(current);
    }

    public void UpdateProgress() => SetProgress(GetCurrentProgress());

    public void SetProgress(int currentProgress)
    {
        // Read before anything else, because a win overwrites the bar's value below and the
        // targets need the old one as their start. With the bar at 8 and new progress 2, the bar
        // jumps to 2 at once and the targets reset from 8 to 2.
        var shown = progressBar.Progress;
        if (HasReachedGrandPrize(currentProgress))
        {
            UpdateProgressAndFireSignals(currentProgress);
            foreach (var target in Targets)
                target.ResetProgress(currentProgress, shown, animationTime);
            return;
        }

        // Without a win, only the targets are told here. The bar keeps its value until
        // UpdateProgressAndFireSignals runs.
        foreach (var target in Targets)
            target.SetProgress(currentProgress, shown, animationTime);
    }

    [Callable]
    public void UpdateProgressAnimated() => UpdateProgressAnimated(GetCurrentProgress());

    public void UpdateProgressAnimated(int newProgress) => running.Add(coroutines.StartCoroutine(Advance(newProgress)));

    /// <summary>Fills the whole bar, as if the player had just reached the grand prize.</summary>
    [Callable]
    public void SetMaxProgress() => UpdateProgressAnimated(progressBar.MaxProgress);

    /// <summary>
    /// With the bar at 8, progress 2 counts as a win, but 8 or 9 does not. HasUnshownGrandPrize
    /// therefore also compares the prize counts.
    /// </summary>
    public bool HasReachedGrandPrize(int progress) => progress < progressBar.Progress;

    public void UpdateProgressAndFireSignals(int progress)
    {
        // Has to be checked before the bar takes the new value. After a win, Advance gets here a
        // second time with progress equal to the bar's, so reachedFull does not fire again.
        if (HasReachedGrandPrize(progress))
        {
            shownPrizes = GetCollectedGrandPrizeCount();
            reachedFull.Fire();
        }

        progressBar.Progress = progress;
        newProgress = null;
        animationFinished.Fire();
    }

    public void TrySkipCoroutine()
    {
        if (newProgress is not { } progress)
            return;
        // Clears newProgress, but its value has already been copied to progress. It also stops the
        // waiting routine, which would otherwise fire the finished signal again later.
        StopRoutines();
        UpdateProgressAndFireSignals(progress);
    }

    /// <summary>
    /// Also true if there are no living targets.
    /// </summary>
    public bool HasFinishedAnimating() => Targets.All(target => target.HasFinishedAnimation());

    public abstract int GetCollectedGrandPrizeCount();

    public abstract int GetMaxProgress();

    public abstract int GetCurrentProgress();

    protected override void OnDestroy()
    {
        // The routines run on the injected service and not on this object, so they are stopped
        // here explicitly.
        StopRoutines();
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(
        IRoyalPassDataProvider royalPass, CurrencyEventProgressBarAnimationFinishedSignal.Trigger animationFinished,
        ICoroutineService coroutines, ScrollingBackgroundAnimationSkipButtonPressedSignal skipped,
        CurrencyEventProgressBarReachedFullSignal.Trigger reachedFull)
    {
        this.animationFinished = animationFinished;
        this.coroutines = coroutines;
        this.reachedFull = reachedFull;
        Subscribe(skipped, TrySkipCoroutine);
        // Reaches only the targets that are in the list at this point; AddTarget does not call
        // Init.
        foreach (var target in Targets)
            target.Init(this, royalPass);
    }

    private IEnumerator Advance(int progress)
    {
        SetProgress(progress);
        // Set after SetProgress, because on a win that call resets the field to null, and the wait
        // below could then not be skipped.
        newProgress = progress;
        yield return new WaitForSeconds(progressUpdateAnimationTime);
        UpdateProgressAndFireSignals(progress);
    }

    private void StopRoutines()
    {
        running.ForEach(coroutines.StopCoroutine);
        running.Clear();
        newProgress = null;
    }
}

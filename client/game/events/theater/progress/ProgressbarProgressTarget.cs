/*
 * Tweens the value of a plain bar towards the current progress. One tween is kept at a time: a new
 * setup completes it, new progress replaces it, and the skip signal completes it early.
 */
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Shows the player's progress towards the next grand prize on a plain bar.</summary>
public sealed class ProgressbarProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly ProgressBar progressBar = null!;

    private Tween? progressBarTween;

    public override void SetupProgress(int currentProgress)
    {
        // Ends the old tween before the value is set, or it would go on to overwrite it.
        progressBarTween?.Complete(withCallbacks: false);
        progressBar.MaxValue = Bar.MaxProgress;
        progressBar.Value = currentProgress;
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        progressBarTween?.Kill();
        progressBarTween = progressBar.TweenValue(currentProgress, animationTime);
    }

    [Inject]
    private void Initialize(ScrollingBackgroundAnimationSkipButtonPressedSignal skipped) =>
        Subscribe(skipped, () => progressBarTween?.Complete());
}

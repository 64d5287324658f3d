/*
 * Drives the button's bar and animators. SetProgress acts only on a changed value and, when the
 * bar is full, starts the highlight after a delay. It needs the maximum from SetMaxProgress
 * beforehand.
 */
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Quests.Milestones;

public sealed class MilestoneButtonView : Component
{
    private const float CompletedAnimationDelay = 1.6f;

    private static readonly AnimatorKey Appear = "Appear", Update = "Update", Highlight = "highlight";

    [Wired] private readonly Button button = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly string progressBarCompletedText = "";
    [Wired] private readonly Animator animator = null!, completedAnimator = null!;

    public void PlayAppearAnimation() => animator.SetTrigger(Appear);

    public void SetClickAction(Action action)
    {
        // Drops the earlier listeners, so that a new action replaces the old one.
        button.RemoveAllListeners();
        button.Clicked += action;
    }

    public void SetMaxProgress(int maxValue) => progressBar.MaxValue = maxValue;

    public void SetProgress(int progress, bool isAnimated)
    {
        // Rounds up, so a bar at 2.4 already counts as 3. An equal value triggers neither the
        // update animation nor the highlight.
        if (progress == (int)MathF.Ceiling(progressBar.Value))
            return;
        progressBar.Value = progress;
        if (isAnimated)
            animator.SetTrigger(Update);
        if (progress == (int)MathF.Ceiling(progressBar.MaxValue))
        {
            GameClock.DelayCall(
                () =>
                {
                    if (this.IsAlive())
                        completedAnimator.SetBool(Highlight, true);
                },
                CompletedAnimationDelay);
        }
    }

    /// <summary>
    /// A maximum of zero or less gives 0, which avoids a division by zero; 3 of 4 gives 0.75.
    /// </summary>
    public float GetNormalizedProgress() => progressBar.MaxValue <= 0 ? 0 : progressBar.Value / progressBar.MaxValue;

    protected override void OnWake() => progressBar.SetCompletedText(this._(progressBarCompletedText));
}

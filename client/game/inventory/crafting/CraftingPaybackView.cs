/*
 * Drives the chest's bar, button and animator from one number, targetProgress. SetTarget and
 * SetProgress both end in UpdateAnimator, which switches the button and restarts the routine that
 * halts the filling animation. PlayCollectAnimation sets the animator running again and fills the
 * reward views. The animator's speed is shared by all of these, so any new animation has to
 * restore it to 1 first.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// The chest that fills as the player crafts items. Its filling animation stops at the frame that matches the progress.
/// </summary>
public sealed class CraftingPaybackView : Component
{
    private static readonly AnimatorKey Progress = "crafting_payback_progress", Collect = "Collect",
        ProgressbarFilled = "ProgressbarFilled", CollectPrice = "CollectPrice", Cancel = "Cancel";

    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly float progressAnimationDuration = 1;
    [Wired] private readonly ButtonComponent collectButton = null!;
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Image chestImage = null!;
    [Wired] private readonly RewardView[] rewardViews = [];

    private Tween? valueTween;
    private Routine? fillRoutine;
    /// <summary>
    /// Changes at once, while the bar's own value may still be tweening towards it. Fullness is
    /// judged by this field, so the button can become active before the bar arrives.
    /// </summary>
    private int targetProgress;

    public event Action CollectAction
    {
        add => collectButton.AddOnClickListener(value);
        remove => collectButton.RemoveOnClickListener(value);
    }

    public void SetCompletedText(string text) => progressBar.SetCompletedText(text);

    public void SetTarget(int maximum)
    {
        progressBar.MaxValue = maximum;
        UpdateAnimator();
    }

    public void SetProgress(int amount, bool isAnimated)
    {
        // A repeated amount leaves a running tween and the animator undisturbed.
        if (amount == targetProgress)
            return;
        targetProgress = amount;
        // An older tween would keep writing its own values over the new one.
        valueTween?.Kill();
        valueTween = null;
        if (isAnimated)
            valueTween = progressBar.TweenValue(amount, progressAnimationDuration).WithEase(Ease.OutCirc);
        else
            progressBar.Value = amount;
        UpdateAnimator();
    }

    public bool IsPlayingCollectAnimation() => animator.IsIn(Collect);

    public void CancelCollectAnimation() => animator.PlayTrigger(this, Cancel);

    public Node GetChestRect() => chestImage.Node;

    public void PlayCollectAnimation(IRewardInfo[] rewards)
    {
        animator.Speed = 1;
        animator.PlayTrigger(this, CollectPrice);
        // Surplus rewards are reported and left out: with three views and four rewards, the fourth
        // is not shown. Unused views are hidden below.
        if (rewards.Length > rewardViews.Length)
        {
            ErrorTracking.RecordException(
                "RewardViewCountMismatch", $"Could not display all rewards. Length: {rewards.Length}");
        }

        foreach (var (index, view) in rewardViews.Index())
        {
            view.Node.SetActive(index < rewards.Length);
            if (index < rewards.Length)
                view.SetReward(rewards[index]);
        }
    }

    protected override void OnDestroy() => valueTween?.Kill();

    /// <summary>
    /// Full means that the target has reached the maximum: 100 of 100 is full, 99 is not. The
    /// previous routine is stopped because it could still freeze the animator for the old progress.
    /// </summary>
    private void UpdateAnimator()
    {
        var isFull = progressBar.MaxValue <= targetProgress;
        collectButton.SetButtonActive(isFull);
        animator.Speed = 1;
        if (isFull)
            animator.PlayTrigger(this, ProgressbarFilled);
        fillRoutine?.Stop();
        fillRoutine = StartRoutine(RestAtProgress());
    }

    private IEnumerator RestAtProgress()
    {
        // The normalized time is meaningful here only once the animator has entered the filling
        // state.
        while (!animator.IsIn(Progress))
            yield return null;
        var target = targetProgress / progressBar.MaxValue;
        // The clamp lets an overfull chest, such as 120 of 100, stop waiting at the end of the
        // animation.
        while (animator.NormalizedTime < Math.Clamp(target, 0, 1))
            yield return null;
        // A full chest keeps running, so that the animator can move on to its next state.
        if (target < 1)
            animator.Speed = 0;
    }
}

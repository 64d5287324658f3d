/*
 * Draws the relic, chest, banner and points bar, and animates the bar when points arrive.
 * SetProgress jumps to a value; AnimateProgress glides there, by way of a full bar and a chest
 * flip if a chest was reached. Both first kill progressTween, which holds whichever stage is
 * running, so old and new movements do not overlap.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentStatusHUDView : SceneObjectWithSignalSubscriber
{
    private static readonly AnimatorKey ANIMATION_FLIP_TRIGGER_NAME = "Flip";

    [Wired] private readonly Image relicTypeImage = null!, chestImage = null!, bannerImage = null!;
    [Wired] private readonly Sprite bonusChestSprite = null!, bonusBannerSprite = null!;
    [Wired] private readonly Button viewButton = null!;
    [Wired] private readonly Animator chestAnimator = null!;
    [Wired] private readonly ProgressBar pointsProgressBar = null!;
    [Wired] private readonly SequencePlayer progressBarDirector = null!;
    [Wired] private readonly float progressBarAnimationDuration = 0.5f;

    private Action? viewClickAction;
    private Tween? progressTween;

    public void SetClickAction(Action action) => viewClickAction = action;

    public void SetRelicImage(Sprite? sprite) => relicTypeImage.Sprite = sprite;

    public void SetBonusUIActive()
    {
        chestImage.Sprite = bonusChestSprite;
        bannerImage.Sprite = bonusBannerSprite;
    }

    /// <summary>Sets the text that the progress bar shows when it is full.</summary>
    public void SetCompletedText(int totalPoints) =>
        pointsProgressBar.SetCompletedText(totalPoints.ToString(CultureInfo.CurrentCulture));

    public void SetProgress(int value, int maxValue)
    {
        progressTween?.Kill();
        Show(value, maxValue);
    }

    /// <summary>Animates the bar to the new value. If the fellowship has reached a chest, the bar first fills up.</summary>
    public void AnimateProgress(int value, int maxValue)
    {
        progressTween?.Kill();
        GlowTournamentIcon();
        float end = Math.Min(value, maxValue), full = pointsProgressBar.MaxValue, start = pointsProgressBar.Value;
        // A plain tween needs a higher value and the same maximum, compared with a tolerance
        // because these are floats. A drop from 90 to 20 of 100 means that a chest was passed.
        if (Math.Abs(maxValue - full) <= 1e-6f * Math.Max(maxValue, full) && end > start)
        {
            progressTween = pointsProgressBar.TweenValue(end, progressBarAnimationDuration).For(this);
            return;
        }

        // Splits the duration by distance: from 80 of 100 to 30 of 150, the first stage covers 20
        // of 50 points and takes 0.2 of 0.5 seconds. The check avoids dividing by zero when the
        // bar is full and the new value is 0.
        var first = full - start + end > 0 ? progressBarAnimationDuration * (full - start) / (full - start + end) : 0;
        progressTween = pointsProgressBar.TweenValue(full, first).WithEase(Ease.OutExpo).For(this).OnComplete(() =>
        {
            FlipChest();
            // The new maximum is set only now, because the first stage had to fill the old range.
            Show(0, maxValue);
            progressTween = pointsProgressBar.TweenValue(end, progressBarAnimationDuration - first).WithEase(Ease.OutExpo)
                .For(this);
        });
    }

    public void GlowTournamentIcon()
    {
        progressBarDirector.Position = 0;
        progressBarDirector.Play();
    }

    public void FlipChest() => chestAnimator.SetTrigger(ANIMATION_FLIP_TRIGGER_NAME);

    protected override void OnStart()
    {
        pointsProgressBar.MinValue = 0;
        // Reads the action at click time, so SetClickAction may come before or after OnStart.
        viewButton.Clicked += () => viewClickAction?.Invoke();
    }

    private void Show(int value, int maxValue)
    {
        pointsProgressBar.MaxValue = maxValue;
        pointsProgressBar.Value = Math.Min(value, maxValue);
    }
}

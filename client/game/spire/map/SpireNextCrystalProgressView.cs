/*
 * Draws the crystal bar, with arrows that are visible only while the player's own progress counts.
 * SetProgress jumps to a value, while SetProgressAnimated builds a sequence of one or two steps
 * through AddStep. Both remember the target and its type, which the next animated call compares
 * with to decide whether a goal was reached.
 */
namespace Tessary.Client.Game.Spire.Map;

public sealed class SpireNextCrystalProgressView : Component
{
    private const string RewardReachedClip = "SpireMiniProgressbarRewardReached";

    [Wired] private readonly Slider slider = null!;
    [Wired] private readonly Node lockImage = null!;
    [Wired] private readonly CanvasGroup encounterArrows = null!;
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly float progressAnimationTime = 0.5f, arrowFadeTime = 0.2f;

    private float currentProgress;
    private SpireMiniProgressType? currentProgressType;
    private Sequence? sequence;

    public void ShowLock(bool isEnabled) => lockImage.SetActive(isEnabled);

    public void SetProgress(SpireMiniProgressType newProgressType, float newProgress)
    {
        // Finishes a running animation first, as it would otherwise go on moving the slider away
        // from the value set here.
        sequence?.Complete();
        ShowArrows(newProgressType);
        encounterArrows.Alpha = newProgressType == SpireMiniProgressType.PlayerProgress ? 1 : 0;
        slider.Value = newProgress;
        currentProgress = newProgress;
        currentProgressType = newProgressType;
    }

    /// <summary>Moves the bar to the new progress. If a goal was reached, the bar first fills up.</summary>
    public void SetProgressAnimated(SpireMiniProgressType newProgressType, float newProgress)
    {
        // Without an earlier type, the new one stands in for it, so the first call never counts as
        // a change of type.
        if (Math.Abs(newProgress - currentProgress) < 1e-6f && newProgressType == (currentProgressType ?? newProgressType))
            return;
        sequence?.Complete();
        sequence = new Sequence();
        // Progress that falls, or a change of type, means that a goal was reached. Going from 0.75
        // to 0.25 fills the bar to 1, plays the reward clip for its length, and then moves to
        // 0.25.
        if (newProgress < currentProgress || (currentProgressType ?? newProgressType) != newProgressType)
        {
            AddStep(sequence, currentProgressType ?? newProgressType, 1);
            sequence.AppendCallback(() => animator.SetTrigger("RewardReached"));
            sequence.AppendInterval(animator.Machine?.FindClip(RewardReachedClip)?.Length ?? 0);
        }

        AddStep(sequence, newProgressType, newProgress);
        sequence.For(this);
        // Holds the target, not the slider's present position, so a repeated call during the
        // animation is ignored.
        currentProgress = newProgress;
        currentProgressType = newProgressType;
    }

    private void AddStep(Sequence steps, SpireMiniProgressType type, float target)
    {
        // The arrows must be active for their fade to be seen, even when they fade out; ShowArrows
        // then sets their final state.
        steps.AppendCallback(() => encounterArrows.Node.SetActive(true));
        steps.Append(slider.TweenValue(target, progressAnimationTime).WithEase(Ease.OutCubic));
        steps.Join(encounterArrows.TweenAlpha(type == SpireMiniProgressType.PlayerProgress ? 1 : 0, arrowFadeTime)
            .OnComplete(() => ShowArrows(type)));
    }

    private void ShowArrows(SpireMiniProgressType type) =>
        encounterArrows.Node.SetActive(type == SpireMiniProgressType.PlayerProgress);
}

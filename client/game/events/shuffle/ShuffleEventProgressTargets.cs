/*
 * Shows a theater event's progress in three independent ways: a looping animation that changes for
 * the length of an update, a picture that grows by one animation per step, and a text with the
 * current and maximum values. SetupProgress draws a state that has no earlier value, while
 * SetProgress gets both the old and the new one.
 */
using Tessary.Client.Game.Events.Theater.Progress;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>Plays an animation while the event's progress is being updated.</summary>
public sealed class ShuffleEventSkeletalPlayForDurationProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly SkeletalAnimation skeletonGraphic = null!;
    [Wired] private readonly string noProgressAnimation = "", progressAnimation = "";
    [Wired] private readonly float progressAnimationTimeScale = 1;

    private Tween? ending;

    public override void SetupProgress(int currentProgress)
    {
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        // Without this, the timer of an earlier update could still fire and switch to the idle
        // animation in the middle of the new update.
        ending?.Kill();
        skeletonGraphic.Speed = progressAnimationTimeScale;
        skeletonGraphic.SetAnimation(progressAnimation, loop: true);
        ending = Tween.After(animationTime, () =>
        {
            // The wired time scale is meant for the progress animation only, so the idle loop
            // starts at normal speed again.
            skeletonGraphic.Speed = 1;
            skeletonGraphic.SetAnimation(noProgressAnimation, loop: true);
        }).For(this);
    }
}

/// <summary>A picture that fills up with the event's progress. Each step has its own animation.</summary>
public sealed class ShuffleEventSkeletalProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly string[] animationsForProgress = [];
    [Wired] private readonly string emptyAnimation = "";
    [Wired] private readonly SkeletalAnimation skeletonGraphic = null!;

    public override void SetupProgress(int currentProgress)
    {
        skeletonGraphic.SetAnimation(emptyAnimation, loop: false);
        // Starting from 0 replays every step reached so far, because the call above has just put
        // the picture back to empty.
        Grow(0, currentProgress);
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime) =>
        Grow(oldProgress, currentProgress);

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime) =>
        SetupProgress(currentProgress);

    private void Grow(int from, int to)
    {
        // Entry n belongs to the step from n to n + 1, so growing from 2 to 4 adds entries 2 and
        // 3. Progress beyond the end of the array adds nothing, and neither does a value that
        // stayed equal or fell.
        for (var step = from; step < Math.Min(to, animationsForProgress.Length); step++)
            skeletonGraphic.AddAnimation(animationsForProgress[step], loop: false);
    }
}

public sealed class ShuffleEventTextProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly Text progressText = null!;

    public override void SetupProgress(int currentProgress) =>
        progressText.Text = $"{currentProgress}/{ProgressMediator.GetMaxProgress()}";

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime) => SetupProgress(currentProgress);
}

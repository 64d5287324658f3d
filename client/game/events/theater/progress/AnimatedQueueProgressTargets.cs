/*
 * Drives a wired AnimatedQueueProgressElementContainer, one target for normal progress and one for
 * the restart after a grand prize. Each target joins the container's partial sequences into one,
 * binds it to itself and keeps it, so that SetupProgress can kill it and HasFinishedAnimation can
 * query it.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Shows the player's progress as a queue of guests that gets shorter.</summary>
public sealed class AnimatedQueueProgressBarProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly AnimatedQueueProgressElementContainer progressElements = null!;

    private Sequence? activeSequence;

    public override void SetupProgress(int currentProgress)
    {
        // The old sequence must stop first, because Setup destroys the guest nodes that it still
        // moves.
        activeSequence?.Kill();
        progressElements.Setup(currentProgress);
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        if (currentProgress < oldProgress)
            return;
        // From 2 to 4, guests 2 and 3 leave together, and then guest 4 moves to place 0.
        activeSequence = new Sequence()
            .Append(progressElements.FinishElements(currentProgress, oldProgress))
            .Append(progressElements.AdvanceQueue(currentProgress))
            .For(this);
    }

    public override bool HasFinishedAnimation() => activeSequence?.IsPlaying != true;
}

/// <summary>Restarts a progress bar that looks like a queue of guests, after the player has won a grand prize.</summary>
public sealed class AnimatedQueueProgressBarResetTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly SkeletalAnimation skeletonGraphic = null!;
    [Wired] private readonly string resetAnimation = "";
    [Wired] private readonly AnimatedQueueProgressElementContainer progressElements = null!;

    private Sequence? reset;

    /// <summary>
    /// Stops a waiting reset, whose callback would otherwise scatter the guests and show them all
    /// again after a new setup.
    /// </summary>
    public override void SetupProgress(int currentProgress) => reset?.Kill();

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
    }

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        skeletonGraphic.Speed = 1;
        skeletonGraphic.SetAnimation(resetAnimation, loop: false);
        // MoveAllElementsToInitialPosition is called while the chain is built, but it changes the
        // parents in callbacks, so the scatter still comes first when the chain plays. With no
        // known duration, the wait is 0.
        reset = new Sequence()
            .AppendInterval(skeletonGraphic.DurationOf(resetAnimation) ?? 0)
            .AppendCallback(progressElements.ResetElementPositions)
            .Append(progressElements.MoveAllElementsToInitialPosition())
            .For(this);
        if (currentProgress > 0)
            reset.Append(progressElements.FinishElements(currentProgress, 0))
                .Append(progressElements.AdvanceQueue(currentProgress));
    }

    public override bool HasFinishedAnimation() => reset?.IsPlaying != true;
}

/*
 * Moves a container of skeletal characters to the step that matches the progress. Subclasses
 * decide when to call MoveCharacters, which ends the old movement, asks GetCharacterPosition for
 * the goal and GetMovingTween for the way there, and returns to the idle animation at the end. The
 * movement sequence is shared by all of these steps, and HasFinishedAnimation reports on it.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Characters on a progress bar that show how far the player has come.</summary>
public abstract class SkeletalCharacterBaseProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly List<SkeletalAnimation> skeletonGraphics = [];
    [Wired] private readonly Vector2 startPosition;
    [Wired] private readonly string idleAnimation = "";

    private Sequence? currentMovementSequence;

    [Wired]
    protected Node CharacterContainer { get; private set; } = null!;

    public override void SetupProgress(int currentProgress) => currentMovementSequence?.Complete(withCallbacks: false);

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
    }

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime)
    {
    }

    public override bool HasFinishedAnimation() => currentMovementSequence?.IsPlaying != true;

    protected virtual Sequence GetMovingTween(float animationTime, Vector2 position) =>
        new Sequence().Append(CharacterContainer.TweenLocalPosition(position, animationTime));

    protected virtual Vector2 GetCharacterPosition(int progress)
    {
        // With an active royal pass, the distance between grand prizes caps the steps, so the
        // characters stop at the last step of the stretch: with a distance of 10, progress 12
        // gives index 9. Otherwise the cap equals the progress and has no effect. Progress 0 gives
        // the start position.
        var reachable = RoyalPassDataProvider.IsRoyalPassActive()
            ? RoyalPassDataProvider.GetPaybackDiffBetweenGrandPrizes() : progress;
        var steps = Math.Min(progress, reachable);
        return steps < 1 ? startPosition : Bar.GetProgressElementPosition(steps - 1);
    }

    protected virtual void MoveCharacters(int progress, float animationTime)
    {
        StopOldMovement();
        currentMovementSequence = GetMovingTween(animationTime, GetCharacterPosition(progress))
            .AppendCallback(OnMoveAnimationComplete).For(this);
    }

    protected virtual void OnMoveAnimationComplete() => SetAnimation(idleAnimation);

    /// <summary>
    /// Takes the duration from the first figure only, though SetAnimation starts the animation on
    /// all of them. Null if there are no figures.
    /// </summary>
    protected float? DurationOf(string name) => skeletonGraphics is [var first, ..] ? first.DurationOf(name) : null;

    protected void SetAnimation(string name) => skeletonGraphics.ForEach(figure => figure.SetAnimation(name, loop: true));

    private void StopOldMovement()
    {
        currentMovementSequence?.Complete();
        currentMovementSequence = null;
    }
}

/// <summary>Characters that walk along the progress bar when the player makes progress.</summary>
public class SkeletalCharacterMoveWithProgressTarget : SkeletalCharacterBaseProgressTarget
{
    [Wired] private readonly string movingAnimation = "";

    public override void SetupProgress(int currentProgress)
    {
        base.SetupProgress(currentProgress);
        // A time of 0 puts the characters in place without the moving animation.
        MoveCharacters(currentProgress, 0);
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime) =>
        MoveCharacters(currentProgress, animationTime);

    protected override void MoveCharacters(int progress, float animationTime)
    {
        // The base call comes first because it ends the old movement, whose final callback sets
        // the idle animation and must not replace the moving one.
        base.MoveCharacters(progress, animationTime);
        if (animationTime > 0)
            SetAnimation(movingAnimation);
    }
}

public sealed class JumpingSkeletalCharacterProgressTarget : SkeletalCharacterMoveWithProgressTarget
{
    [Wired] private readonly float jumpPower = 10;
    [Wired] private readonly int jumpCount = 1;
    [Wired] private readonly Ease jumpAnimationCurve = Ease.Linear;

    /// <summary>
    /// SetupProgress passes a time of 0, which becomes a very short jump of 0.01 seconds here.
    /// </summary>
    protected override Sequence GetMovingTween(float animationTime, Vector2 position) => new Sequence().Append(
        CharacterContainer.LocalJump(position, jumpPower, jumpCount, Math.Max(animationTime, 0.01f))
            .WithEase(jumpAnimationCurve));
}

/// <summary>
/// Characters that walk along the progress bar and always stay at the same height, even if the bar goes up and down.
/// </summary>
public sealed class TheaterEventSkeletalCharacterProgressTarget : SkeletalCharacterMoveWithProgressTarget
{
    /// <summary>
    /// Drops the height of the start position too, not just that of the steps.
    /// </summary>
    protected override Vector2 GetCharacterPosition(int progress) => base.GetCharacterPosition(progress) with { Y = 0 };
}

/// <summary>Characters that move back when the bar starts again from the beginning.</summary>
public sealed class SkeletalCharacterResetProgressTarget : SkeletalCharacterBaseProgressTarget
{
    [Wired] private readonly string resetAnimation = "";
    [Wired] private readonly float fallbackDuration = 1;

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        // The movement lasts as long as one pass of the reset animation, so the looping animation
        // gives way to idle when the characters arrive.
        MoveCharacters(currentProgress, DurationOf(resetAnimation) ?? fallbackDuration);
        SetAnimation(resetAnimation);
    }
}

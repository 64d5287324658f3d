namespace Tessary.Client.Game.Events.Journeys;

/// <summary>Moves the event's avatar through the landscape.</summary>
public abstract class ScrollingBackgroundAvatarAnimator : Component
{
    private Tween? avatarTween;

    [Wired]
    protected Node AvatarTransform { get; private set; } = null!;

    /// <summary>Starts a movement. An unfinished earlier movement stops where it is, without calling its callback.</summary>
    public void MoveToPosition(Vector2 targetPosition, float animationDuration, Action completeCallback)
    {
        avatarTween?.Kill();
        avatarTween = GetMovement(targetPosition, animationDuration).AppendCallback(completeCallback).For(this);
    }

    /// <summary>Moves the avatar to its destination immediately.</summary>
    public virtual void SkipAnimation() => avatarTween?.Complete();

    public abstract void ResetAnimation();

    /// <summary>Adds the avatar's own part to the animation for the grand prize.</summary>
    public virtual void AppendGrandPrizeAnimation(Sequence sequence)
    {
    }

    protected abstract Sequence GetMovement(Vector2 targetPosition, float animationDuration);
}

/// <summary>An avatar that jumps.</summary>
public sealed class ScrollingBackgroundAvatarStateAnimator : ScrollingBackgroundAvatarAnimator
{
    private static readonly AnimatorKey AvatarJump = "AvatarJump", Reset = "Reset", Skip = "Skip";

    [Wired] private readonly Animator avatarAnimator = null!;

    public override void SkipAnimation()
    {
        base.SkipAnimation();
        avatarAnimator.ResetTrigger(AvatarJump);
        avatarAnimator.ResetTrigger(Reset);
        avatarAnimator.SetTrigger(Skip);
    }

    public override void ResetAnimation() => avatarAnimator.SetTrigger(Reset);

    protected override Sequence GetMovement(Vector2 targetPosition, float animationDuration) => new Sequence()
        .AppendCallback(() => avatarAnimator.SetTrigger(AvatarJump))
        .Append(AvatarTransform.TweenPosition(targetPosition, animationDuration));
}

/// <summary>An avatar with a skeletal animation, which stirs up bubbles as it moves.</summary>
public sealed class ScrollingBackgroundAvatarSkeletalAnimator : ScrollingBackgroundAvatarAnimator
{
    private const float Preparation = 0.5f, FlyAwayHeight = 2000;

    private static readonly AnimatorKey ShowBlingBling = "ShowBlingBling", Skip = "Skip";

    [Wired] private readonly SkeletalAnimation skeletonGraphic = null!;
    [Wired] private readonly string idleAnimation = "", progressAnimation = "";
    [Wired] private readonly float grandPrizeAnimationTime = 2, idleAnimationTimescale = 1, progressAnimationTimescale = 2;
    [Wired] private readonly Animator paybackCurrencyAnimator = null!;
    [Wired] private readonly ParticleEmitter movementParticles = null!;

    public override void SkipAnimation()
    {
        base.SkipAnimation();
        paybackCurrencyAnimator.SetTrigger(Skip);
    }

    public override void ResetAnimation() => Play(idleAnimation, loop: true, idleAnimationTimescale);

    public override void AppendGrandPrizeAnimation(Sequence sequence) => sequence
        .AppendInterval(Preparation)
        .Append(AvatarTransform.TweenLocalY(FlyAwayHeight, grandPrizeAnimationTime));

    protected override Sequence GetMovement(Vector2 targetPosition, float animationDuration)
    {
        movementParticles.Play();
        Play(progressAnimation, loop: false, progressAnimationTimescale);
        return new Sequence()
            .AppendInterval(Preparation)
            .Append(AvatarTransform.TweenPosition(targetPosition, animationDuration))
            .AppendCallback(() =>
            {
                movementParticles.Stop();
                paybackCurrencyAnimator.SetTrigger(ShowBlingBling);
                ResetAnimation();
            });
    }

    private void Play(string animation, bool loop, float speed)
    {
        skeletonGraphic.Speed = speed;
        skeletonGraphic.SetAnimation(animation, loop);
    }
}

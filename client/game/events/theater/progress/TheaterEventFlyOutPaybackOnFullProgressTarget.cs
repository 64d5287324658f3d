/*
 * Sends a pooled copy of each step away from the bar when it restarts. ResetProgress places a copy
 * at every step's position and adds its flight, spin and optional fade to one sequence, which
 * returns the copies to the pool when it completes. The real elements are not touched here.
 * Initialize must have created the pool before the other methods use it.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>When the player has won the grand prize, makes all elements of the progress bar seem to fly away.</summary>
public sealed class TheaterEventFlyOutPaybackOnFullProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly Template tweenFlagTemplate = null!;
    [Wired] private readonly Node tweenFlagContainer = null!;
    [Wired] private readonly Ease easing = Ease.Linear;
    [Wired] private readonly bool randomizeDelay;
    [Wired] private readonly Vector2 localTargetPosition = new(0, 500);
    [Wired]
    private readonly float flagInstantiateScale = 1, flyAwayDuration = 1.5f, startDelay = 0.5f, delayBetweenElements = 0.05f,
        targetRotation, randomizationOfRotation = 250, targetAlphaValue = 1, alphaFadingDuration = 1.5f, delayBeforeFadingAlpha;

    private PaybackElementPool pool = null!;
    private Sequence? sequence;

    public override void SetupProgress(int currentProgress)
    {
        // Without callbacks the sequence does not return its flags, so the next call does.
        sequence?.Complete(withCallbacks: false);
        pool.ReturnAllToPool();
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
    }

    public override void ResetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        sequence?.Complete();
        sequence = new Sequence().For(this);
        for (var i = 0; i < Bar.MaxProgress; i++)
        {
            var flag = pool.GetPooledElement();
            var start = Bar.GetProgressElementPosition(i);
            // Pooled nodes keep the place, scale and rotation of their last flight, so all three
            // are set again.
            flag.LocalPosition = start;
            flag.LocalScale = new Vector2(flagInstantiateScale);
            flag.LocalRotation = 0;
            var delay = startDelay + DelayOf(i);
            sequence.Insert(delay, flag.TweenLocalPosition(start + localTargetPosition, flyAwayDuration).WithEase(easing));
            sequence.Insert(delay, flag.TweenRotation(RandomRotation(), flyAwayDuration).WithEase(easing));
            if (targetAlphaValue >= 1)
                continue;
            if (flag.Get<Image>() is { } image)
            {
                // A reused flag may still be faded from its last flight, so it starts opaque
                // again. The delay counts from the start of the sequence and not from this flag's
                // take-off, so all flags fade together.
                image.Color = image.Color with { A = 1 };
                sequence.Insert(delayBeforeFadingAlpha, image.TweenAlpha(targetAlphaValue, alphaFadingDuration));
            }

            if (flag.Get<CanvasGroup>() is { } group)
            {
                group.Alpha = 1;
                sequence.Insert(delayBeforeFadingAlpha, group.TweenAlpha(targetAlphaValue, alphaFadingDuration));
            }
        }

        sequence.OnComplete(pool.ReturnAllToPool);
    }

    [Inject]
    private void Initialize(Container container) =>
        pool = new PaybackElementPool(tweenFlagTemplate, container, tweenFlagContainer);

    /// <summary>
    /// A negative delay between elements reverses the order. With 10 steps, 0.05 gives index 0 no
    /// extra wait and index 9 0.45 seconds, while -0.05 gives them 0.5 and 0.05. With random delays
    /// the sign and the index do not matter, and each wait lies between 0 and the absolute delay.
    /// </summary>
    private float DelayOf(int index)
    {
        var delay = Math.Abs(delayBetweenElements);
        return randomizeDelay ? Stage.Get<RandomSource>().Range(0, delay)
            : delay * (delayBetweenElements < 0 ? Bar.MaxProgress - index : index);
    }

    /// <summary>
    /// With a target of 0 and a randomization of 250, the result lies between -250 and 250 degrees.
    /// </summary>
    private float RandomRotation() => randomizationOfRotation == 0
        ? targetRotation
        : Stage.Get<RandomSource>().Range(targetRotation - randomizationOfRotation, targetRotation + randomizationOfRotation);
}

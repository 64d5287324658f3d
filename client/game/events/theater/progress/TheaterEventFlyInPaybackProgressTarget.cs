/*
 * Launches one pooled flag for each newly gained step and raises the bar's progress as the flags
 * land. SetProgress lines the flags up around a start anchor and puts all their tweens into one
 * sequence with staggered starts. Initialize must have created the pool before SetupProgress or
 * SetProgress runs.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>For each new step of progress, lets a "flag" (a picture, such as a star) fly to its place on the bar.</summary>
public sealed class TheaterEventFlyInPaybackProgressTarget : AbstractTheaterEventProgressTarget
{
    private const float FLAG_WIDTH = 75;

    [Wired]
    private readonly float progressElementAnimationTime = 1, timeBetweenIndividualFlags = 0.2f, tweenStartDelay = 0.4f,
        flagInstantiateScaleDuration = 0.2f, tweenFlagStartScale = 2.5f, flagInstantiateScale = 0.7f;
    [Wired] private readonly Node tweenFlagContainer = null!, tweenFlagStartAnchor = null!;
    [Wired] private readonly Template tweenFlagTemplate = null!;

    private PaybackElementPool pool = null!;
    private Sequence? sequence;

    public override void SetupProgress(int currentProgress)
    {
        // Completing without callbacks skips the return of the flags at the end of the sequence,
        // so they are returned here.
        sequence?.Complete(withCallbacks: false);
        pool.ReturnAllToPool();
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        if (animationTime <= 0 || currentProgress <= oldProgress)
            return;
        var count = currentProgress - oldProgress;
        var start = tweenFlagStartAnchor.Position;
        // The flags are placed in world space, so their width is scaled to match.
        var spacing = FLAG_WIDTH * tweenFlagContainer.WorldScale.X;
        sequence = new Sequence().WithEase(Ease.InExpo).For(this);
        for (var i = 0; i < count; i++)
        {
            var flag = pool.GetPooledElement();
            // Centres the row on the anchor: 3 flags get offsets of -1, 0 and 1 times the spacing.
            flag.Position = start + new Vector2((i + 0.5f - count / 2f) * spacing, 0);
            flag.LocalScale = new Vector2(flagInstantiateScale);
            flag.LocalRotation = 0;
            // Declared inside the loop so that each landing callback captures its own step; i is
            // shared by all rounds and would have its final value by then.
            var index = oldProgress + i;
            var time = tweenStartDelay + i * timeBetweenIndividualFlags;
            sequence.Insert(0, flag.TweenScale(tweenFlagStartScale, flagInstantiateScaleDuration).WithEase(Ease.OutBack));
            sequence.Insert(time, flag.TweenLocalPosition(Bar.GetProgressElementPosition(index), progressElementAnimationTime)
                .OnComplete(() => Land(index + 1)));
            sequence.Insert(
                time, flag.TweenRotationShortest(Bar.GetProgressElementRotation(index), progressElementAnimationTime));
            sequence.Insert(time, flag.TweenScale(1, progressElementAnimationTime));
        }

        sequence.OnComplete(pool.ReturnAllToPool);
    }

    [Inject]
    private void Initialize(Container container) =>
        pool = new PaybackElementPool(tweenFlagTemplate, container, tweenFlagContainer);

    private void Land(int reached)
    {
        // Progress only goes up here, so a flag that lands late cannot set the bar back.
        if (ProgressMediator.IsCurrentlyAnimating && reached > Bar.Progress)
            Bar.Progress = reached;
    }
}

/*
 * Animates a single flying icon from its start point to its target and reports when it has
 * vanished. SetupWithStartPosition must come before Play, because it stores the scale that Play
 * grows the icon back to; sprite and text can be set in between. Play builds a curved path and
 * runs the icon's sequence, whose end calls onComplete, beside an independent one for the text.
 */
namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>An icon that flies to its target in curves, while a text with the amount floats up and fades out.</summary>
public sealed class FlyingBlimpView : Component
{
    [Wired] private readonly Node moving = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text? amountText;

    // Distances are in the units of the canvas, so a flight looks the same on every screen.
    [Wired] private readonly float jumpDistanceX, jumpDistanceY, curveDistance, curvePointVariation, textMoveDistance;
    [Wired] private readonly int minCurves, maxCurves;
    [Wired] private readonly Curve movementEase = Curve.Smooth, curveDistanceOverTime = Curve.Linear;
    [Wired] private readonly float minMoveDuration, maxMoveDuration, scaleUpDuration, scaleDownDuration, scaleDownDelay;
    [Wired] private readonly float fadeInDuration, fadeOutDuration, textFadeInDuration, textMoveDuration, textFadeOutDuration;

    private Vector2 initialScale;

    [Wired]
    public FlyingBlimpTargetEnum TargetKind { get; private set; }

    /// <param name="position">In screen pixels.</param>
    public void SetupWithStartPosition(Vector2 position)
    {
        Node.Position = position;
        // Read before the scale is set to zero; the other way round, the icon would grow to zero
        // and stay invisible.
        initialScale = moving.LocalScale;
        moving.LocalScale = Vector2.Zero;
        canvasGroup.Alpha = 0;
    }

    public void SetSprite(Sprite sprite) => icon.Sprite = sprite;

    public void SetAmountText(string? text) => amountText?.Text = text;

    /// <param name="target">In screen pixels.</param>
    public void Play(Vector2 target, Action onComplete)
    {
        var duration = Stage.Get<RandomSource>().Range(minMoveDuration, maxMoveDuration);
        var path = CreatePath(moving.LocalPosition, Node.ToLocal(target));
        // Shrinking ends scaleDownDelay after the flight and growth times added together: with 1 s
        // of flight, 0.2 s up, 0.3 s down and 0.1 s of delay, it starts at 1 s and ends at 1.3 s.
        var vanishing = duration + scaleUpDuration - scaleDownDuration + scaleDownDelay;
        new Sequence()
            .Insert(0, moving.TweenScale(initialScale, scaleUpDuration))
            .Insert(0, canvasGroup.TweenAlpha(1, fadeInDuration))
            .Insert(0, moving.TweenLocalPath(path, duration).WithEase(movementEase))
            .Insert(vanishing, moving.TweenScale(0, scaleDownDuration))
            .Insert(vanishing, canvasGroup.TweenAlpha(0, fadeOutDuration))
            .OnComplete(onComplete).For(this);
        if (amountText is null)
            return;
        // The fade-out is timed to end with the movement: a text that moves for 1 s and fades for
        // 0.3 s starts to fade at 0.7 s.
        new Sequence()
            .Insert(0, amountText.Node.TweenLocalY(textMoveDistance, textMoveDuration).Relative())
            .Insert(0, amountText.TweenAlpha(1, textFadeInDuration).From(0))
            .Insert(textMoveDuration - textFadeOutDuration, amountText.TweenAlpha(0, textFadeOutDuration))
            .For(this);
    }

    private List<Vector2> CreatePath(Vector2 start, Vector2 target)
    {
        var random = Stage.Get<RandomSource>();
        List<Vector2> path = [start + new Vector2(target.X < start.X ? -jumpDistanceX : jumpDistanceX, jumpDistanceY)];
        var way = target - start;
        // There are no curves if minCurves is 0 or the way has no length, as a zero vector has no
        // direction to normalize.
        var count = minCurves > 0 && way != Vector2.Zero ? random.Range(minCurves, maxCurves + 1) : 0;
        var offset = random.Value() < 0.5f ? -curveDistance : curveDistance;
        for (var i = 0; i < count; i++, offset = -offset)
        {
            // Before the random shift the curves are spread evenly: two of them lie at 0.25 and
            // 0.75 of the way. The clamp keeps them between start and target.
            var t = Math.Clamp((i + 0.5f) / count + random.Range(-curvePointVariation / 4, curvePointVariation / 2), 0, 1);
            // (-Y, X) is at right angles to the way: for (3, 4) it is (-4, 3), which an offset of
            // 50 and a curve value of 1 turn into (-40, 30).
            var aside = Vector2.Normalize(new Vector2(-way.Y, way.X)) * offset * curveDistanceOverTime.Evaluate(t);
            // A point shifted to the very end is put on the target itself, without a swing to the
            // side.
            path.Add(t < 1 ? start + way * t + aside : target);
        }

        path.Add(target);
        return path;
    }
}

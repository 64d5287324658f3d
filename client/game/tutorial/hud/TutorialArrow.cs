namespace Tessary.Client.Game.Tutorial.Hud;

/// <param name="ArrowDistanceFromTarget">In canvas units.</param>
/// <param name="ArrowAngle">In degrees. 0 points to the right, and 90 points up.</param>
/// <param name="ArrowOffset">Moves the point at which the arrow aims, in canvas units.</param>
public sealed record TutorialArrowParameters(
    float ArrowDistanceFromTarget, float ArrowAngle, Vector2 ArrowOffset = default);

/// <summary>An arrow that points at a target on the screen, and follows the target when it moves.</summary>
public sealed class TutorialArrow : Component
{
    private const float FADE_DURATION = 0.5f, MOVEMENT_EXTENT = 20;

    [Wired] private readonly Graphic image = null!;

    private TutorialArrowParameters parameters = new(0, 0);
    private Func<Vector2>? target;
    private Tween? movement, fading;

    /// <param name="targetGetter">Returns the position of the target in screen pixels. Called in every frame.</param>
    public void Show(Func<Vector2> targetGetter, TutorialArrowParameters arrowParameters, bool immediate = false)
    {
        target = targetGetter;
        parameters = arrowParameters;
        Node.SetActive(true);
        Follow();
        movement?.Kill();
        image.Node.LocalPosition = new Vector2(-MOVEMENT_EXTENT, 0);
        movement = image.Node.TweenLocalX(MOVEMENT_EXTENT, 1).WithEase(Ease.InOutSine)
            .WithLoops(Tween.Forever, LoopMode.BackAndForth);
        fading?.Kill();
        image.Color = image.Color.WithAlpha(immediate ? 1 : 0);
        fading = immediate ? null : image.TweenAlpha(1, FADE_DURATION).WithEase(Ease.Linear);
    }

    public void Hide()
    {
        target = null;
        movement?.Kill();
        fading?.Kill();
        Node.SetActive(false);
    }

    protected override void OnLateUpdate() => Follow();

    private void Follow()
    {
        if (target is null)
            return;
        var angle = float.DegreesToRadians(parameters.ArrowAngle);
        var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        var scale = image.Canvas?.Root.ScaleFactor ?? 1;
        Node.LocalRotation = parameters.ArrowAngle;
        Node.Position = target() + (parameters.ArrowOffset - way * parameters.ArrowDistanceFromTarget) * scale;
    }
}

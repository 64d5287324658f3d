/*
 * Fades, moves and scales a tooltip's container as it opens and closes. Open must run after the
 * tooltip is placed, because the constructor derives the shrunken state from the container's
 * current position and scale. Close plays back to that same state and then runs its callback, with
 * which BaseTooltip destroys the tooltip.
 */
namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>The animation of a tooltip. The tooltip grows out of its target, and shrinks back when it closes.</summary>
internal sealed class TooltipAnimation
{
    private const float ANIMATION_TIME = 0.3f;

    private readonly BrixTooltipComponent tooltip;
    private readonly Vector2 animationPosition, animationScale;
    private Tween? canvasTweenAnimation, canvasRectTweenAnimation;

    private TooltipAnimation(BrixTooltipComponent tooltip, TooltipPosition side)
    {
        this.tooltip = tooltip;
        // Lies a quarter of the body's size back towards the target: a body 200 high above its
        // target starts 50 lower.
        animationPosition = Body.LocalPosition - side.Direction * Body.Size / 4;
        animationScale = side.IsBeside ? Body.LocalScale with { X = 0.1f } : Body.LocalScale with { Y = 0.1f };
    }

    private Node Body => tooltip.TooltipContainer;

    /// <summary>Starts the opening animation. It ends at the tooltip's current position and size.</summary>
    public static TooltipAnimation Open(BrixTooltipComponent tooltip, TooltipPosition side)
    {
        var animation = new TooltipAnimation(tooltip, side);
        var body = animation.Body;
        // Both values must be read before the shrunken state overwrites them, because the tweens
        // end at them.
        var position = body.LocalPosition;
        var scale = body.LocalScale;
        tooltip.CanvasGroup.Alpha = 0;
        body.LocalPosition = animation.animationPosition;
        body.LocalScale = animation.animationScale;
        animation.Play(1, position, scale, Ease.OutBack);
        return animation;
    }

    public void Close(Action closed)
    {
        // While it fades out, the tooltip must not catch clicks meant for what lies behind it.
        tooltip.CanvasGroup.BlocksRaycasts = false;
        Play(0, animationPosition, animationScale, Ease.InBack).OnComplete(closed);
    }

    public void Kill()
    {
        canvasTweenAnimation?.Kill();
        canvasRectTweenAnimation?.Kill();
    }

    private Tween Play(float alpha, Vector2 position, Vector2 scale, Ease ease)
    {
        // If the tooltip closes while it is still opening, the old tweens would otherwise work
        // against the new ones.
        Kill();
        canvasTweenAnimation = tooltip.CanvasGroup.TweenAlpha(alpha, ANIMATION_TIME);
        return canvasRectTweenAnimation = new Sequence()
            .Append(Body.TweenLocalPosition(position, ANIMATION_TIME).WithEase(ease))
            .Join(Body.TweenScale(scale, ANIMATION_TIME).WithEase(ease))
            .For(Body);
    }
}

/*
 * Scales the height of its node to a progress value, either at once or with a tween. Both ways go
 * through SizeAt, which relies on the full size that OnWake has stored.
 */
using static Tessary.Client.Game.Spire.Cauldron.CauldronConstants.FillAnimation;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>The filling of a gauge. Its height shows a progress from 0 to 1.</summary>
public sealed class CauldronFillingProgressView : Component
{
    [Wired] private readonly bool animateFillOnStart;

    private Vector2 maxSize;

    public void SetProgress(float progress, float duration)
    {
        Node.KillTweens();
        Node.TweenSizeDelta(SizeAt(progress), duration).WithEase(Ease.OutSine);
    }

    public void SetProgressImmediately(float progress)
    {
        Node.KillTweens();
        Node.SizeDelta = SizeAt(progress);
    }

    /// <summary>
    /// Must run before any progress is set, because the size in the scene is the full gauge and
    /// OnStart shrinks it.
    /// </summary>
    protected override void OnWake() => maxSize = Node.SizeDelta;

    protected override void OnStart()
    {
        SetProgressImmediately(0);
        if (animateFillOnStart)
            SetProgress(1, INITIAL_TWEEN_DURATION);
    }

    /// <summary>
    /// With a full height of 200, 0.25 gives 50 and 1.3 is clamped to 200; the width never changes.
    /// </summary>
    private Vector2 SizeAt(float progress) => maxSize with { Y = maxSize.Y * Math.Clamp(progress, 0, 1) };
}

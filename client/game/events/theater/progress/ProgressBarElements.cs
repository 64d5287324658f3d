/*
 * Switches the look of single steps between reached and not reached, through SetState. The
 * variants with two nodes also compare the new state with IsActive and call OnReached on a real
 * change, which subclasses use for a short entrance animation. The animator variant passes the
 * state on and leaves any transition to the animator.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>The element of a progress bar that represents one step.</summary>
public abstract class AbstractTheaterEventProgressBarElementComponent : Component
{
    public AbstractTheaterEventProgressBarElementComponent[] Neighbours { get; set; } = [];

    public bool IsActive { get; set; }

    public abstract void SetState(bool isActive);
}

public class TheaterEventProgressBarElementSetActive : AbstractTheaterEventProgressBarElementComponent
{
    private bool isInitialized;

    [Wired]
    protected Node ActiveState { get; private set; } = null!;

    [Wired]
    protected Node InactiveState { get; private set; } = null!;

    public override void SetState(bool isActive)
    {
        ActiveState.SetActive(isActive);
        InactiveState.SetActive(!isActive);
        // This check needs the old IsActive, so it must run before the assignment below. A first
        // SetState(true) shows the step without animation; SetState(false) and then SetState(true)
        // plays it.
        if (isActive && !IsActive && isInitialized)
            OnReached();
        IsActive = isActive;
        isInitialized = true;
    }

    /// <summary>Called when the step is reached, but not for steps that were reached before the bar was set up.</summary>
    protected virtual void OnReached()
    {
    }
}

public sealed class TheaterEventProgressBarDropInElement : TheaterEventProgressBarElementSetActive
{
    [Wired] private readonly float popupTime = 0.25f, offsetHeight = 50;

    protected override void OnReached()
    {
        // Finishes a drop that is still running, so that the height read next is the resting
        // height and not a point in mid-fall. From rest at 10, the node jumps to 60 and falls back
        // to 10.
        Tween.CompleteAll(ActiveState);
        var height = ActiveState.LocalPosition.Y;
        ActiveState.LocalPosition += new Vector2(0, offsetHeight);
        ActiveState.TweenLocalY(height, popupTime).WithEase(Ease.OutBounce);
    }
}

public sealed class TheaterEventProgressBarPopupElement : TheaterEventProgressBarElementSetActive
{
    [Wired] private readonly float popupTime = 0.25f;

    protected override void OnReached()
    {
        // An unfinished popup would leave a partial Y scale, which would then be taken as the full
        // size.
        Tween.CompleteAll(ActiveState);
        var scale = ActiveState.LocalScale;
        ActiveState.LocalScale = scale with { Y = 0 };
        ActiveState.TweenScaleY(scale.Y, popupTime);
    }
}

public sealed class TheaterEventProgressBarElementAnimator : AbstractTheaterEventProgressBarElementComponent
{
    private static readonly AnimatorKey Active = "Active";

    [Wired] private readonly Animator animator = null!;

    public override void SetState(bool isActive)
    {
        animator.SetBool(Active, isActive);
        IsActive = isActive;
    }
}

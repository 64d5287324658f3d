using Tessary.Client.Game.Events.Theater;

namespace Tessary.Client.Game.Events.Journeys;

/// <summary>A chest in the landscape through which the player's avatar travels during an event.</summary>
public abstract class ScrollingEventChestView : CurrencyEventChestView
{
    /// <summary>Moves the chest to another parent node, at the same local position.</summary>
    public void SetParent(Node parent) => Node.SetParent(parent);

    public abstract Tween FadeIn(float chestFadeInTime, float delay);

    public abstract void FadeOutChest();

    public abstract void FadeOutButton();

    /// <summary>Animates the chest when the avatar has reached it.</summary>
    public abstract void JumpOut();

    public abstract void SkipAnimation();
}

/// <summary>A chest that fades in and out, as if seen through water.</summary>
public sealed class ScrollingAquaticEventChestView : ScrollingEventChestView
{
    private const float FULL_OPACITY = 1, ZERO_OPACITY = 0;

    [Wired] private readonly CanvasGroup canvasGroup = null!, buttonCanvasGroup = null!;
    [Wired] private readonly float fadeOutAnimationTime = 0.25f;

    private Tween? canvasGroupTween, buttonCanvasGroupTween;

    public override Tween FadeIn(float chestFadeInTime, float delay)
    {
        SkipAnimation();
        Node.LocalPosition = default;
        buttonCanvasGroup.Alpha = FULL_OPACITY;
        canvasGroup.Alpha = ZERO_OPACITY;
        return canvasGroupTween = canvasGroup.TweenAlpha(FULL_OPACITY, chestFadeInTime).WithDelay(delay);
    }

    public override void FadeOutChest()
    {
        canvasGroupTween?.Complete();
        canvasGroupTween = canvasGroup.TweenAlpha(ZERO_OPACITY, fadeOutAnimationTime);
    }

    public override void FadeOutButton()
    {
        buttonCanvasGroupTween?.Complete();
        buttonCanvasGroupTween = buttonCanvasGroup.TweenAlpha(ZERO_OPACITY, fadeOutAnimationTime);
    }

    public override void JumpOut() => FadeOutChest();

    public override void SkipAnimation()
    {
        canvasGroupTween?.Complete();
        buttonCanvasGroupTween?.Complete();
    }
}

/// <summary>A chest that flies in from the right, and jumps when the avatar reaches it.</summary>
public sealed class ScrollingSorcerersEventChestView : ScrollingEventChestView
{
    private static readonly AnimatorKey ChestJump = "ChestJump", FadeChest = "FadeChest", FadeButton = "FadeButton",
        Reset = "Reset",
        Skip = "Skip";

    [Wired] private readonly Animator animator = null!;

    public override Tween FadeIn(float chestFadeInTime, float delay)
    {
        animator.SetTrigger(Reset);
        Node.LocalPosition = new Vector2(Stage.ScreenSize.X, 0);
        return Node.TweenLocalPosition(default, chestFadeInTime).WithDelay(delay);
    }

    public override void FadeOutChest() => Fire(FadeChest);

    public override void FadeOutButton() => Fire(FadeButton);

    public override void JumpOut() => animator.SetTrigger(ChestJump);

    public override void SkipAnimation()
    {
        animator.ResetTrigger(FadeChest);
        animator.ResetTrigger(FadeButton);
        animator.SetTrigger(Skip);
    }

    private void Fire(AnimatorKey trigger)
    {
        animator.ResetTrigger(Reset);
        animator.SetTrigger(trigger);
    }
}

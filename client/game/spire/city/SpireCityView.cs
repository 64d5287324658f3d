/*
 * Drives the animator, lock overlay and click area of the spire beside the city, as its mediator
 * directs.
 */
namespace Tessary.Client.Game.Spire.City;

public sealed class SpireCityView : Component
{
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly CanvasGroup lockOverlay = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly float lockFadeTime = 0.5f;

    public void SetSpireActive(bool active) => animator.SetBool("SpireActive", active);

    /// <summary>
    /// Fades towards 1 when locked and 0 when not.
    /// </summary>
    public void SetSpireLocked(bool locked) => lockOverlay.TweenAlpha(locked ? 1 : 0, lockFadeTime).For(lockOverlay);

    /// <summary>Without an action, the spire ignores clicks.</summary>
    public void SetSpireClickedAction(Action? action)
    {
        // Called on each update, so earlier listeners must go or one click would run the action
        // repeatedly.
        button.RemoveAllListeners();
        button.Node.SetActive(action is not null);
        if (action is not null)
            button.Clicked += action;
    }
}

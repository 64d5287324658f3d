/*
 * Translates the chest states of the reward window into animator triggers, whose names must match
 * those in the animator. The Set methods show a state and the Start methods play a change between
 * two; the reward mediator decides which one is due.
 */
namespace Tessary.Client.Game.Fellowships.Adventures;

public sealed class FellowshipAdventureRewardChestView : Component
{
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Node content = null!;

    public void SetLocked() => animator.SetTrigger("SetLocked");

    public void StartUnlockTransition() => animator.SetTrigger("UnlockTransition");

    public void SetSlightlyOpen() => animator.SetTrigger("SetSlightlyOpen");

    public void SetOpenReady() => animator.SetTrigger("SetOpenReady");

    public void StartOpenReadyToFinishedTransition() => animator.SetTrigger("OpenReadyToFinishedTransition");

    public void SetOpenFinished() => animator.SetTrigger("SetOpenFinished");

    public void SetButtonCallback(Action onClick)
    {
        // Removes earlier listeners, so the chest has one callback and the last one set wins.
        button.RemoveAllListeners();
        button.Clicked += onClick;
    }

    public void SetLocalContentScale(float x, float y) => content.LocalScale = new Vector2(x, y);
}

using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>
/// Shows that the building has nothing to do. After a collection, waits until the notice about the collected resources has faded.
/// </summary>
public sealed class SetIdleBubbleBehavior : AbstractEnterBehavior
{
    private const float IDLE_ICON_DELAY_TIME = 3.5f;

    private DelayedCall? delayedCall;

    protected override void Show(CityEntityView view)
    {
        var before = view.CityEntity.PreviousState;
        if (before == CityEntityState.PRODUCING_COLLECTABLE || before == CityEntityState.PRODUCTION_FINISHED)
            delayedCall = GameClock.DelayCall(() => view.Bubble.OrNull()?.ShowIdleIcon(), IDLE_ICON_DELAY_TIME);
        else
            view.Bubble?.ShowIdleIcon();
    }

    protected override void Hide(CityEntityView view)
    {
        GameClock.RemoveDelayedCall(delayedCall);
        view.Bubble.OrNull()?.ClearBubble();
    }
}

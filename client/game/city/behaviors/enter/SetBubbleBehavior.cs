using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Shows something in the bubble above an entity.</summary>
public abstract class SetBubbleBehavior : AbstractEnterBehavior
{
    protected sealed override void Hide(CityEntityView view) => view.Bubble.OrNull()?.ClearBubble();
}

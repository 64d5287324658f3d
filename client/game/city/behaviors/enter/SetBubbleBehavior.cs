using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Puts something into the entity's bubble.</summary>
public abstract class SetBubbleBehavior : AbstractEnterBehavior
{
    protected sealed override void Hide(CityEntityView view) => view.Bubble.OrNull()?.ClearBubble();
}

using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Shows something on a building's view until <see cref="Destroy"/>, which also ends all subscriptions.</summary>
public abstract class AbstractEnterBehavior : SignalSubscriber, IEnterStateBehavior
{
    private CityEntityView? entityView;

    public void Execute(CityEntityView view) => Show(entityView = view);

    public void Destroy()
    {
        UnsubscribeAll();
        if (entityView.OrNull() is { } view)
            Hide(view);
        entityView = null;
    }

    protected abstract void Show(CityEntityView view);

    /// <summary>Not called if the view has been destroyed.</summary>
    protected abstract void Hide(CityEntityView view);
}

using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Shows something on a view until it is destroyed, which also ends its subscriptions.</summary>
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

    /// <summary>Not called for a view that is gone.</summary>
    protected abstract void Hide(CityEntityView view);
}

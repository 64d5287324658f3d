using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.City.Behaviors.Enter;

public sealed class PlayingAnimationBehavior : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view) => view.StartAnimation();

    protected override void Hide(CityEntityView view) => view.StopAnimation();
}

public sealed class SetDesaturationBehavior : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view) => view.ShowDesaturate(true);

    protected override void Hide(CityEntityView view) => view.ShowDesaturate(false);
}

/// <summary>In the flat view of the city, gives the building the colour of unconnected buildings.</summary>
public sealed class SetFlatViewDisconnectedBehavior(CreatedFlatViewModeViewsSignal flatViewsCreated) : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view)
    {
        view.SetFlatViewIsDisconnected();
        Subscribe(flatViewsCreated, view.SetFlatViewIsDisconnected);
    }

    protected override void Hide(CityEntityView view) => view.UpdateFlatViewColor();
}

/// <summary>Shows an entity that is hidden in most modes, such as a plot of land for sale.</summary>
public sealed class ShowEntityBehavior : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view) => view.Node.SetActive(true);

    protected override void Hide(CityEntityView view) => view.Node.SetActive(false);
}

using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Colours the flat view as unconnected, also one that is only made later.</summary>
public sealed class SetFlatViewDisconnectedBehavior(CreatedFlatViewModeViewsSignal flatViewsCreated) : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view)
    {
        view.SetFlatViewIsDisconnected();
        Subscribe(flatViewsCreated, view.SetFlatViewIsDisconnected);
    }

    protected override void Hide(CityEntityView view) => view.UpdateFlatViewColor();
}

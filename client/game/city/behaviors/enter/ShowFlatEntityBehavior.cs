using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Draws the building as its footprint while the player wants that, unless it is the selected one.</summary>
public sealed class ShowFlatEntityBehavior(
    ICityDisplayModelDataProvider display, ICityActionStateDataProvider actionState, CityDisplayChangedSignal displayChanged,
    CityEntitySelectedSignal selected, CityEntityDeselectedSignal deselected) : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view)
    {
        Update(view);
        Subscribe(displayChanged, () => Update(view));
        Subscribe(selected, _ => Update(view));
        Subscribe(deselected, _ => Update(view));
    }

    protected override void Hide(CityEntityView view) => view.ShowFlat(false);

    private void Update(CityEntityView view) =>
        view.ShowFlat(actionState.SelectedEntity != view.CityEntity && !display.IsInFullView());
}

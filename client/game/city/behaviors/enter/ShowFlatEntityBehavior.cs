using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>
/// Shows only the building's footprint while the player has chosen the flat view, unless the building is selected.
/// </summary>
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

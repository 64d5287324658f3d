using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

public sealed class CityActionStateDataModelProvider(ICityActionStateModel model, IInventoryModel inventory)
    : ICityActionStateDataProvider
{
    public CityActionState? CurrentState => model.CurrentState;

    public ICityEntity? SelectedEntity => model.SelectedEntity;

    public ISpellItem? SelectedSpell => model.SelectedSpell is { } spell ? inventory.GetSpellItem(spell.Id) : null;
}

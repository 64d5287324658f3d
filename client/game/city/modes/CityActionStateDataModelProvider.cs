using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

public interface ICityActionStateDataProvider
{
    /// <summary>Null until the map has its interactions, and again after a logout.</summary>
    CityActionState? CurrentState { get; }

    ICityEntity? SelectedEntity { get; }

    /// <summary>As the inventory has it now.</summary>
    ISpellItem? SelectedSpell { get; }
}

public sealed class CityActionStateDataModelProvider(ICityActionStateModel model, IInventoryModel inventory)
    : ICityActionStateDataProvider
{
    public CityActionState? CurrentState => model.CurrentState;

    public ICityEntity? SelectedEntity => model.SelectedEntity;

    public ISpellItem? SelectedSpell => model.SelectedSpell is { } spell ? inventory.GetSpellItem(spell.Id) : null;
}

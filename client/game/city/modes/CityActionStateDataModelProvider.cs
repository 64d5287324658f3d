using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

public interface ICityActionStateDataProvider
{
    /// <summary>The map's current mode. Null before the city's scenes have loaded, and after a logout.</summary>
    CityActionState? CurrentState { get; }

    ICityEntity? SelectedEntity { get; }

    /// <summary>
    /// The spell that the player is casting, looked up in the inventory each time, so that its amount is up to date.
    /// </summary>
    ISpellItem? SelectedSpell { get; }
}

public sealed class CityActionStateDataModelProvider(ICityActionStateModel model, IInventoryModel inventory)
    : ICityActionStateDataProvider
{
    public CityActionState? CurrentState => model.CurrentState;

    public ICityEntity? SelectedEntity => model.SelectedEntity;

    public ISpellItem? SelectedSpell => model.SelectedSpell is { } spell ? inventory.GetSpellItem(spell.Id) : null;
}

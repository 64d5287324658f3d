using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Inventory;

/// <summary>An item that can be cast on the city.</summary>
public interface ISpellItem : IInventoryItem
{
    ISpell Spell { get; }

    bool CanBeCastOnBuilding(ICityEntity entity);
}

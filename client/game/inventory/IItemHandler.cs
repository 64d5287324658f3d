using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory;

/// <summary>
/// Has a method for each type of item. <see cref="IInventoryItem.ApplyOn"/> calls the method for the item's own type.
/// </summary>
public interface IItemHandler
{
    void HandleSpell(ISpellItem item);

    void HandleInstantItem(IInstantItem item);

    void HandleBuildingItem(ICityEntityItem item);

    void HandleRewardSelectionKitItem(IRewardSelectionKitItem item);
}

using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory;

/// <summary>Treats each family of items in its own way.</summary>
public interface IItemHandler
{
    void HandleSpell(ISpellItem item);

    void HandleInstantItem(IInstantItem item);

    void HandleBuildingItem(ICityEntityItem item);

    void HandleRewardSelectionKitItem(IRewardSelectionKitItem item);
}

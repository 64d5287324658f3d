using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Inventory;

/// <summary>The inventory as other features ask for it. Every list is a new one.</summary>
public interface IInventoryDataProvider
{
    List<ICityEntityItem> GetCityEntityItems();

    ICityEntityItem? GetCityEntityItem(int id);

    ICityEntityItem? GetCityEntityItemForConfig(ICityEntityConfig config);

    /// <summary>Kind by kind.</summary>
    List<IInstantItem> GetInstantItems();

    IInstantItem? GetInstantItem(int id);

    bool HasInstantItems();

    bool HasTimeReductionItems();

    bool HasAwKpSpendingItems();

    /// <summary>Whether one is left of any spell.</summary>
    bool HasSpellItems();

    bool HasBuildingItems();

    bool HasRewardSelectionKitItems();

    bool HasUnitHealingItems();

    List<ITimeReductionItem> GetTimeReductionItems();

    /// <summary>The most effective first.</summary>
    List<IUnitHealingItem> GetSortedUnitHealingItems();

    List<IKnowledgePointItem> GetKnowledgePointItems();

    List<IRewardSelectionKitItem> GetRewardSelectionKitItems();

    /// <summary>All spells, in the order in which the academy makes them.</summary>
    List<ISpellItem> GetSpellItems();

    List<ISpellItem> GetOwnedSpellItems();

    ISpellItem? GetSpellItem(int id);

    ISpellItem? GetSpellItemBySpellId(ISpell spell);

    int GetInstantItemAmount(IItemConfig itemConfig);

    IInstantItem? GetInstantItem(IItemConfig itemConfig);

    int GetInstantItemAmount(string itemConfigId);
}

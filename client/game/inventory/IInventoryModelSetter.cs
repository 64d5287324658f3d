using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory;

/// <summary>Each list replaces its family. Every call fires <see cref="InventoryUpdatedSignal"/>.</summary>
public interface IInventoryModelSetter
{
    void SetTimeReductionItems(List<ITimeReductionItem> items);

    void SetResourceItems(List<IResourceItem> items);

    void SetCityEntityItems(List<ICityEntityItem> items);

    void SetSpellItems(List<ISpellItem> items);

    void SetExpansionItems(List<IExpansionItem> items);

    void SetKnowledgePointItems(List<IKnowledgePointItem> items);

    void SetEvolveItems(List<IEvolveItem> items);

    void SetUnitItems(List<IUnitItem> items);

    void SetRewardSelectionKitItems(List<IRewardSelectionKitItem> items);

    void SetUnitHealingItems(List<IUnitHealingItem> items);

    /// <summary>Takes pieces of any item but a spell; the last takes the entry with it.</summary>
    void ReduceItemAmount(IInventoryItem item, int amount);

    /// <summary>A spell stays in the list with none left.</summary>
    void ReduceSpellAmount(IInventoryItem item, int amount);
}

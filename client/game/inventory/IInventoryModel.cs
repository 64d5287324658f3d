using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory;

/// <summary>What the player owns. Every list is a new one.</summary>
public interface IInventoryModel
{
    List<ICityEntityItem> GetCityEntityItems();

    ICityEntityItem? GetCityEntityItem(int id);

    List<ITimeReductionItem> GetTimeReductionItems();

    List<IResourceItem> GetResourceItems();

    List<IExpansionItem> GetExpansionItems();

    List<IKnowledgePointItem> GetKnowledgePointItems();

    List<IEvolveItem> GetEvolveItems();

    List<IUnitItem> GetUnitItems();

    List<IUnitHealingItem> GetUnitHealingItems();

    /// <summary>Of any kind.</summary>
    IInstantItem? GetInstantItem(int id);

    List<ISpellItem> GetSpellItems();

    ISpellItem? GetSpellItem(int id);

    ISpellItem? GetSpellItem(ResourceType resourceType);

    List<IRewardSelectionKitItem> GetRewardSelectionKitItems();
}

/*
 * Answers other features' questions about the inventory by reading the model anew on each call,
 * and keeps no state of its own. Instant items are joined from seven separate lists, and the
 * lookups by configuration search that joined list. Spells are rearranged on each request to
 * follow the products of the level 1 academy, so the order here can differ from the order in the
 * model.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory;

/// <summary>Read access to the player's inventory for other features. Every returned list is a copy.</summary>
public interface IInventoryDataProvider
{
    List<ICityEntityItem> GetCityEntityItems();

    ICityEntityItem? GetCityEntityItem(int id);

    ICityEntityItem? GetCityEntityItemForConfig(ICityEntityConfig config);

    /// <summary>All instant items. Items of the same kind follow one another.</summary>
    List<IInstantItem> GetInstantItems();

    IInstantItem? GetInstantItem(int id);

    bool HasInstantItems();

    bool HasTimeReductionItems();

    bool HasAwKpSpendingItems();

    /// <summary>Whether the player has at least one spell left.</summary>
    bool HasSpellItems();

    bool HasBuildingItems();

    bool HasRewardSelectionKitItems();

    bool HasUnitHealingItems();

    List<ITimeReductionItem> GetTimeReductionItems();

    /// <summary>The most effective items come first.</summary>
    List<IUnitHealingItem> GetSortedUnitHealingItems();

    List<IKnowledgePointItem> GetKnowledgePointItems();

    List<IRewardSelectionKitItem> GetRewardSelectionKitItems();

    /// <summary>All spells, in the order in which the academy offers them.</summary>
    List<ISpellItem> GetSpellItems();

    List<ISpellItem> GetOwnedSpellItems();

    ISpellItem? GetSpellItem(int id);

    ISpellItem? GetSpellItemBySpellId(ISpell spell);

    int GetInstantItemAmount(IItemConfig itemConfig);

    IInstantItem? GetInstantItem(IItemConfig itemConfig);

    int GetInstantItemAmount(string itemConfigId);
}

public sealed class InventoryDataProvider(
    IInventoryModel model, ICityEntityConfigsModelDataProvider buildings, IItemConfigDataProvider itemConfigs)
    : IInventoryDataProvider
{
    public List<ICityEntityItem> GetCityEntityItems() => model.GetCityEntityItems();

    public ICityEntityItem? GetCityEntityItem(int id) => model.GetCityEntityItem(id);

    /// <summary>
    /// The comparison is by reference, so it finds an item only if it holds this very configuration
    /// object. The first match wins.
    /// </summary>
    public ICityEntityItem? GetCityEntityItemForConfig(ICityEntityConfig config) =>
        model.GetCityEntityItems().Find(item => item.CityEntityConfig == config);

    /// <summary>
    /// Buildings, reward selection kits and spells are not instant items. A player who has only
    /// kits therefore gets an empty list, and HasInstantItems returns false.
    /// </summary>
    public List<IInstantItem> GetInstantItems() =>
    [
        .. model.GetResourceItems(), .. model.GetTimeReductionItems(), .. model.GetExpansionItems(),
        .. model.GetKnowledgePointItems(), .. model.GetEvolveItems(), .. model.GetUnitItems(), .. model.GetUnitHealingItems(),
    ];

    public IInstantItem? GetInstantItem(int id) => model.GetInstantItem(id);

    public bool HasInstantItems() => GetInstantItems().Count > 0;

    public bool HasTimeReductionItems() => model.GetTimeReductionItems().Count > 0;

    public bool HasAwKpSpendingItems() => model.GetKnowledgePointItems().Count > 0;

    /// <summary>
    /// Counting the list is not enough, because a used-up spell stays in the model with amount 0.
    /// </summary>
    public bool HasSpellItems() => model.GetSpellItems().Exists(item => item.Amount > 0);

    public bool HasBuildingItems() => model.GetCityEntityItems().Count > 0;

    public bool HasRewardSelectionKitItems() => model.GetRewardSelectionKitItems().Count > 0;

    public bool HasUnitHealingItems() => model.GetUnitHealingItems().Count > 0;

    public List<ITimeReductionItem> GetTimeReductionItems() => model.GetTimeReductionItems();

    /// <summary>
    /// The sort is stable, so items with equal healing rates keep the order they have in the model.
    /// </summary>
    public List<IUnitHealingItem> GetSortedUnitHealingItems() =>
        [.. model.GetUnitHealingItems().OrderByDescending(item => item.HealingRate)];

    public List<IKnowledgePointItem> GetKnowledgePointItems() => model.GetKnowledgePointItems();

    public List<IRewardSelectionKitItem> GetRewardSelectionKitItems() => model.GetRewardSelectionKitItems();

    /// <summary>
    /// Moves each product's spell to the product's index, working on the model's copy so that the
    /// stored order stays as it is. With spells A, B, C and products C, B, the first step gives C,
    /// A, B and the second C, B, A. Spells without a product are pushed towards the end.
    /// </summary>
    public List<ISpellItem> GetSpellItems()
    {
        var spells = model.GetSpellItems();
        // Without a level 1 academy configuration the spells keep the model's order. If there are
        // several, the first one counts.
        if (buildings.GetCityEntityConfigsByTypeAndLevel(CityEntityType.ACADEMY, 1) is not [var academy, ..])
            return spells;
        foreach (var (position, product) in academy.Production.Products.Index())
            MoveTo(position, product, spells);
        return spells;
    }

    /// <summary>
    /// Leaves out used-up spells and keeps the academy's order.
    /// </summary>
    public List<ISpellItem> GetOwnedSpellItems() => GetSpellItems().FindAll(item => item.Amount != 0);

    /// <summary>
    /// The id is the number given to the item when it was created, such as 0 for the first spell.
    /// To search by the spell itself, use GetSpellItemBySpellId.
    /// </summary>
    public ISpellItem? GetSpellItem(int id) => model.GetSpellItem(id);

    public ISpellItem? GetSpellItemBySpellId(ISpell spell) => GetSpellItems().Find(item => item.Spell.Id == spell.Id);

    /// <summary>
    /// Gives 0 if the player has no such item. Otherwise it is the amount of the first match, not a
    /// sum over several items.
    /// </summary>
    public int GetInstantItemAmount(IItemConfig itemConfig) => GetInstantItem(itemConfig)?.Amount ?? 0;

    public IInstantItem? GetInstantItem(IItemConfig itemConfig) =>
        GetInstantItems().Find(item => item.ItemConfig.Id == itemConfig.Id);

    /// <summary>
    /// An unknown id counts as 0, but GetItemConfig also reports it as an error.
    /// </summary>
    public int GetInstantItemAmount(string itemConfigId) =>
        itemConfigs.GetItemConfig(itemConfigId) is { } config ? GetInstantItemAmount(config) : 0;

    private static void MoveTo(int position, IEntityProduct product, List<ISpellItem> spells)
    {
        // A product without a revenue resource is reported and skipped. The products after it keep
        // their own indexes.
        if (product.RevenueResource is not { } revenue)
        {
            ErrorTracking.RecordException("RevenueResourceNull", $"RevenueResource is null for EntityProduct: {product.Name}");
            return;
        }

        // This product is a currency and not a spell, so it leaves before the search below, which
        // would log a warning for it.
        if (revenue.Type == ResourceType.COMBINING_CATALYST_CURRENCY)
            return;
        if (spells.Find(item => item.Spell.SpellResourceType == revenue.Type) is { } spell)
        {
            spells.Remove(spell);
            // The removal has shortened the list by one, and Insert throws beyond the end. With
            // position 5 and three spells left, the spell goes to index 3, the end.
            spells.Insert(Math.Min(position, spells.Count), spell);
        }
        else
        {
            Log.Warning($"Unable to find SpellItem for EntityProduct: {product.Name}");
        }
    }
}

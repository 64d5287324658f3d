/*
 * Stores the player's items in one Family per kind, keyed by item id, and offers them through one
 * interface for reading and one for changing. Each change is made first and then announced with
 * InventoryUpdatedSignal, so listeners can read the new state at once. The untyped IFamily view
 * lets a lookup, a reduction or a reset run over many kinds. Spells are kept out of these shared
 * runs and have their own methods, because their ids can clash with those of other items.
 */
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory;

/// <summary>The items that the player has. Every returned list is a copy.</summary>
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

    /// <summary>Finds an instant item of any kind.</summary>
    IInstantItem? GetInstantItem(int id);

    List<ISpellItem> GetSpellItems();

    /// <summary>
    /// The id is the item's own number, not the id of the spell.
    /// </summary>
    ISpellItem? GetSpellItem(int id);

    ISpellItem? GetSpellItem(ResourceType resourceType);

    List<IRewardSelectionKitItem> GetRewardSelectionKitItems();
}

/// <summary>
/// Changes the inventory. Each setter replaces all items of its kind. Every method fires <see cref="InventoryUpdatedSignal"/>.
/// </summary>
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

    /// <summary>Works for all items except spells. The item is removed when none is left.</summary>
    void ReduceItemAmount(IInventoryItem item, int amount);

    /// <summary>The spell stays in the list even if the player has none left.</summary>
    void ReduceSpellAmount(IInventoryItem item, int amount);
}

public sealed class InventoryModel(InventoryUpdatedSignal.Trigger updated)
    : InvalidatableModel, IInventoryModelSetter, IInventoryModel
{
    /// <summary>
    /// Each family hands out copies of its list, but the items in them are the stored objects. A
    /// reduced amount therefore also shows in lists that were handed out earlier.
    /// </summary>
    private readonly Family<ICityEntityItem> buildings = new();
    private readonly Family<ITimeReductionItem> timeReductions = new();
    private readonly Family<IResourceItem> resources = new();
    private readonly Family<ISpellItem> spells = new();
    private readonly Family<IExpansionItem> expansions = new();
    private readonly Family<IKnowledgePointItem> knowledgePoints = new();
    private readonly Family<IEvolveItem> evolveItems = new();
    private readonly Family<IUnitItem> units = new();
    private readonly Family<IRewardSelectionKitItem> kits = new();
    private readonly Family<IUnitHealingItem> healings = new();

    /// <summary>
    /// GetInstantItem, ReduceItemAmount and Invalidate reach the instant kinds only through this
    /// list, so a new instant kind has to be added here.
    /// </summary>
    private IEnumerable<IFamily> InstantFamilies =>
        [timeReductions, resources, expansions, knowledgePoints, evolveItems, units, healings];

    // All kinds of items except spells, because a spell can have the same id as another item.
    private IEnumerable<IFamily> EntryFamilies => [buildings, .. InstantFamilies, kits];

    public List<ICityEntityItem> GetCityEntityItems() => buildings.ToList();

    public ICityEntityItem? GetCityEntityItem(int id) => buildings.Find(id);

    public List<ITimeReductionItem> GetTimeReductionItems() => timeReductions.ToList();

    public List<IResourceItem> GetResourceItems() => resources.ToList();

    public List<IExpansionItem> GetExpansionItems() => expansions.ToList();

    public List<IKnowledgePointItem> GetKnowledgePointItems() => knowledgePoints.ToList();

    public List<IEvolveItem> GetEvolveItems() => evolveItems.ToList();

    public List<IUnitItem> GetUnitItems() => units.ToList();

    public List<IUnitHealingItem> GetUnitHealingItems() => healings.ToList();

    /// <summary>
    /// The cast holds as long as each family in InstantFamilies contains only items that implement
    /// IInstantItem.
    /// </summary>
    public IInstantItem? GetInstantItem(int id) => (IInstantItem?)FindIn(InstantFamilies, id);

    public List<ISpellItem> GetSpellItems() => spells.ToList();

    public ISpellItem? GetSpellItem(int id) => spells.Find(id);

    /// <summary>
    /// Compares the spell's id with the name of the resource type, the same name by which the
    /// factory looks up the spell.
    /// </summary>
    public ISpellItem? GetSpellItem(ResourceType resourceType) =>
        spells.ToList().Find(item => item.Spell.Id == resourceType.GetName());

    public List<IRewardSelectionKitItem> GetRewardSelectionKitItems() => kits.ToList();

    public void SetTimeReductionItems(List<ITimeReductionItem> items) => Set(timeReductions, items);

    public void SetResourceItems(List<IResourceItem> items) => Set(resources, items);

    public void SetCityEntityItems(List<ICityEntityItem> items) => Set(buildings, items);

    public void SetSpellItems(List<ISpellItem> items) => Set(spells, items);

    public void SetExpansionItems(List<IExpansionItem> items) => Set(expansions, items);

    public void SetKnowledgePointItems(List<IKnowledgePointItem> items) => Set(knowledgePoints, items);

    public void SetEvolveItems(List<IEvolveItem> items) => Set(evolveItems, items);

    public void SetUnitItems(List<IUnitItem> items) => Set(units, items);

    public void SetRewardSelectionKitItems(List<IRewardSelectionKitItem> items) => Set(kits, items);

    public void SetUnitHealingItems(List<IUnitHealingItem> items) => Set(healings, items);

    /// <summary>
    /// With 5 left, a reduction by 2 leaves 3, while a reduction by 5 or 7 removes the item, so no
    /// item stays here with 0 or less. The comparison uses the amount of the item passed in, and
    /// the change is made to the stored item with the same id.
    /// </summary>
    public void ReduceItemAmount(IInventoryItem item, int amount)
    {
        if (amount < item.Amount)
        {
            // If no stored item has this id, nothing is reduced, but the signal is still fired.
            FindIn(EntryFamilies, item.Id)?.Amount -= amount;
        }
        else
        {
            // Families without this id ignore the call. This relies on no two items of these kinds
            // sharing an id.
            foreach (var family in EntryFamilies)
                family.Remove(item.Id);
        }

        updated.Fire();
    }

    /// <summary>
    /// Searches only the spells, because the same id may belong to a building or an instant item.
    /// Reducing 1 by 1 leaves the spell with amount 0, which readers such as HasSpellItems have to
    /// allow for.
    /// </summary>
    public void ReduceSpellAmount(IInventoryItem item, int amount)
    {
        spells.Find(item.Id)?.Amount -= amount;
        updated.Fire();
    }

    /// <summary>
    /// Empties the model without firing the signal. Spells need their own call, as EntryFamilies
    /// leaves them out.
    /// </summary>
    public override void Invalidate()
    {
        foreach (var family in EntryFamilies)
            family.Clear();
        spells.Clear();
    }

    /// <summary>
    /// The search is lazy and stops at the first family that has the id. The result is null if none
    /// has it.
    /// </summary>
    private static IInventoryItem? FindIn(IEnumerable<IFamily> families, int id) =>
        families.Select(family => family.Find(id)).FirstOrDefault(item => item is not null);

    /// <summary>
    /// The items must be replaced before the signal is fired, or listeners would read the old ones.
    /// The signal is fired even if the new items equal the old ones.
    /// </summary>
    private void Set<TItem>(Family<TItem> family, List<TItem> items) where TItem : class, IInventoryItem
    {
        family.Replace(items);
        updated.Fire();
    }

    /// <summary>
    /// Families of different item types have no other type in common, so this interface is what
    /// allows them to be put in one sequence.
    /// </summary>
    private interface IFamily
    {
        IInventoryItem? Find(int id);

        void Remove(int id);

        void Clear();
    }

    private sealed class Family<TItem> : IFamily where TItem : class, IInventoryItem
    {
        /// <summary>
        /// Gives lookup by id and also keeps the order in which items were added, which ToList
        /// passes on.
        /// </summary>
        private readonly OrderedDictionary<int, TItem> items = [];

        public TItem? Find(int id) => items.GetValueOrDefault(id);

        public List<TItem> ToList() => [.. items.Values];

        /// <summary>
        /// Copies the items, so later changes to the caller's list have no effect here. If an id
        /// occurs twice, the later item takes the earlier one's place: ids 4, 7, 4 leave two items,
        /// with the last one in front.
        /// </summary>
        public void Replace(List<TItem> newItems)
        {
            items.Clear();
            foreach (var item in newItems)
                items[item.Id] = item;
        }

        public void Remove(int id) => items.Remove(id);

        public void Clear() => items.Clear();

        /// <summary>
        /// Calls the typed Find above, not itself. The two differ only in their return type, so
        /// this one has to be implemented explicitly.
        /// </summary>
        IInventoryItem? IFamily.Find(int id) => Find(id);
    }
}

/*
 * Joins the server's inventory records with their configurations to make typed items, and keeps no
 * state between calls. Most instant kinds go through the generic Create, which filters by record
 * type and configuration type and lets a callback reject the rest. Resource items, buildings and
 * kits have their own loops, because they report a missing configuration. The controller passes
 * the same full list to each record-based method, so each one has to skip the records of other
 * kinds. Spells are made from resources instead.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Kits;

namespace Tessary.Client.Game.Inventory;

/// <summary>Creates items from the server's inventory data. Each method creates only the items of one kind.</summary>
public sealed class InventoryItemFactory(
    ICityEntityConfigsModelDataProvider buildings, IEffectConfigModelDataProvider effects, ISpellsModelDataProvider spells,
    IItemConfigDataProvider items, IRewardSelectionKitDataProvider kits)
{
    /// <summary>
    /// These are compared with a record's type, and upper and lower case matter.
    /// </summary>
    public const string CITY_ENTITY_ITEM_TYPE = "city_entity", INSTANT_ITEM_TYPE = "item",
        REWARD_SELECTION_KIT_ITEM_TYPE = "reward_selection_kit";

    /// <summary>
    /// These are compared with the start of a record's subtype, and upper and lower case matter.
    /// </summary>
    public const string EXPANSION_ITEM_SUBTYPE_PREFIX = "INS_EX", RESOURCE_ITEM_SUBTYPE_PREFIX = "INS_RF";

    /// <summary>
    /// These are compared with the Action of the effect that an item's configuration refers to.
    /// </summary>
    public const string EVOLVE_ITEM_ACTION = "evolve", UNIT_ITEM_ACTION = "instant_units";

    /// <summary>
    /// The configuration's type alone identifies this kind, so the callback rejects nothing.
    /// </summary>
    public List<ITimeReductionItem> CreateTimeReductionItems(List<InventoryItemVO> records) =>
        Create<ITimeReductionItem, ITimeReductionItemConfig>(records, (vo, config) => new TimeReductionItem(vo, config));

    public List<IKnowledgePointItem> CreateKpItems(List<InventoryItemVO> records) =>
        Create<IKnowledgePointItem, IKnowledgePointItemConfig>(records, (vo, config) => new KnowledgePointItem(vo, config));

    public List<IUnitHealingItem> CreateUnitHealingItems(List<InventoryItemVO> records) =>
        Create<IUnitHealingItem, IUnitHealingItemConfig>(records, (vo, config) => new UnitHealingItem(vo, config));

    /// <summary>
    /// The configuration's type is not enough here: the effect must also have the unit action. A
    /// null from the callback makes Create skip the record.
    /// </summary>
    public List<IUnitItem> CreateUnitItems(List<InventoryItemVO> records) => Create<IUnitItem, IUnitItemConfig>(
        records, (vo, config) => HasAction(config, UNIT_ITEM_ACTION) ? new UnitItem(vo, config) : null);

    /// <summary>
    /// Each item configuration is an IItemConfig, so only the effect's action singles out the
    /// evolve items.
    /// </summary>
    public List<IEvolveItem> CreateEvolveItems(List<InventoryItemVO> records) => Create<IEvolveItem, IItemConfig>(
        records, (vo, config) => HasAction(config, EVOLVE_ITEM_ACTION) ? new EvolveItem(vo, config) : null);

    /// <summary>
    /// As with evolve items, the configuration's type says nothing here. The subtype's prefix
    /// decides.
    /// </summary>
    public List<IExpansionItem> CreateExpansionItems(List<InventoryItemVO> records) => Create<IExpansionItem, IItemConfig>(
        records, (vo, config) => IsOf(vo, EXPANSION_ITEM_SUBTYPE_PREFIX) ? new ExpansionItem(vo, config) : null);

    /// <summary>
    /// Does not use Create, which skips a mismatch silently. Here a record with the resource prefix
    /// whose configuration is missing or of another type is reported, and the remaining records are
    /// still converted.
    /// </summary>
    public List<IResourceItem> CreateResourceItems(List<InventoryItemVO> records)
    {
        List<IResourceItem> made = [];
        foreach (var vo in records.Where(vo => vo.type == INSTANT_ITEM_TYPE && IsOf(vo, RESOURCE_ITEM_SUBTYPE_PREFIX)))
        {
            if (items.GetItemConfig(vo.subtype) is IResourceItemConfig config)
                made.Add(new ResourceItem(vo, config));
            else
                ErrorTracking.RecordException(
                    "NotFoundItemSubType", $"Could not find item config for subtype: {vo.subtype}");
        }

        return made;
    }

    /// <summary>Returns an empty list until the configurations of the buildings are loaded.</summary>
    public List<ICityEntityItem> CreateCityEntityItems(List<InventoryItemVO> records)
    {
        List<ICityEntityItem> made = [];
        // Before the configurations are loaded the loop runs over nothing. Otherwise each building
        // would be reported as missing.
        foreach (var vo in buildings.AreCityEntityConfigsLoaded() ? records.Where(vo => vo.type == CITY_ENTITY_ITEM_TYPE) : [])
        {
            // A building without this property counts as stage 1. With stage 3 in the property,
            // the configuration for stage 3 is looked up.
            var stage = PropertyOf<InventoryItemEvoBuildingPropertyVO>(vo)?.stage ?? 1;
            if (buildings.GetCityEntityConfigForEntityId(vo.subtype, stage) is { } config)
                made.Add(new CityEntityItem(vo, config));
            else
                ErrorTracking.RecordException(
                    "InventoryCityEntityConfigNotFound", $"Could not find city entity config for subtype: {vo.subtype}");
        }

        return made;
    }

    /// <summary>
    /// The two possible gaps are treated differently: a kit without a configuration is left out,
    /// while a kit without a chapter property is reported but still created.
    /// </summary>
    public List<IRewardSelectionKitItem> CreateRewardSelectionKitItemsKitItems(List<InventoryItemVO> records)
    {
        List<IRewardSelectionKitItem> made = [];
        foreach (var vo in records.Where(vo => vo.type == REWARD_SELECTION_KIT_ITEM_TYPE))
        {
            if (kits.GetConfig(vo.subtype) is not { } config)
            {
                ErrorTracking.RecordException(
                    "InventoryKitConfigNotFound", $"Could not find kit config for subtype: {vo.subtype}");
                continue;
            }

            var property = PropertyOf<ChapterBasedInventoryItemPropertyVO>(vo);
            if (property is null)
            {
                ErrorTracking.RecordException(
                    "InventoryItemPropertyNotFound",
                    "Unable to read ChapterBasedInventoryItemPropertyVO from InventoryItemVo.");
            }

            // Chapter 0 stands for a property that could not be read.
            made.Add(new RewardSelectionKitItem(vo, config, property?.chapter ?? 0));
        }

        return made;
    }

    /// <summary>Creates an item for each given spell. The server gives spells no item ids, so they are numbered from 0.</summary>
    public List<ISpellItem> CreateSpellItems(ResourceCollection spellsAsResources)
    {
        List<ISpellItem> made = [];
        foreach (var (type, amount) in spellsAsResources)
        {
            // The number is the count of items made so far, so an unknown spell leaves no gap: of
            // three types with the second unknown, the others get 0 and 1. A spell's number can
            // thus change when the list is made again, and it can equal the id of another item.
            if (spells.GetSpellById(type.GetName()) is { } spell)
                made.Add(new SpellItem(made.Count, amount, spell, effects.GetEffectConfigById(spell.EffectConfigId)));
            else
                ErrorTracking.RecordException("UnableToGetSpellById", type.GetName());
        }

        return made;
    }

    private static bool IsOf(InventoryItemVO vo, string prefix) => vo.subtype.StartsWith(prefix, StringComparison.Ordinal);

    /// <summary>
    /// Returns the first property of the wanted type, or null if the record has no properties or
    /// none of that type.
    /// </summary>
    private static TProperty? PropertyOf<TProperty>(InventoryItemVO vo) where TProperty : AbstractInventoryItemPropertyVO =>
        vo.properties?.OfType<TProperty>().FirstOrDefault();

    /// <summary>
    /// Keeps the order of the records and skips whatever does not fit, without a report of its own.
    /// TConfig does the first selection by type, and the callback can refuse a record by returning
    /// null.
    /// </summary>
    private List<TItem> Create<TItem, TConfig>(List<InventoryItemVO> records, Func<InventoryItemVO, TConfig, TItem?> create)
        where TItem : class where TConfig : class, IItemConfig
    {
        List<TItem> made = [];
        foreach (var vo in records)
        {
            // The record's type has to be tested first. GetItemConfig reports unknown ids as
            // errors, so asking it about buildings or kits would cause false reports.
            if (vo.type == INSTANT_ITEM_TYPE && items.GetItemConfig(vo.subtype) is TConfig config
                && create(vo, config) is { } item)
                made.Add(item);
        }

        return made;
    }

    /// <summary>
    /// A missing effect counts as not having the action.
    /// </summary>
    private bool HasAction(IItemConfig config, string action) =>
        effects.GetEffectConfigById(config.EffectConfigId)?.Action == action;
}

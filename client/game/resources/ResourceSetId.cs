/*
 * Hands out one shared object per set id, so that code can compare set ids by reference. The class
 * defines no equality of its own, yet ResourcesModel uses its objects as dictionary keys. This
 * works because the private constructor is reached only through CreateResourceSetIdForString,
 * which keeps the objects in one static table. The predefined ids go through the same method, so
 * the string "relics" in server data yields the very object in RELICS. An id says nothing about
 * the members of its set; ResourcesModel holds those.
 */
using System.Collections.Concurrent;

namespace Tessary.Client.Game.Resources;

/// <summary>The id of a set of resource types, such as all relics.</summary>
public sealed class ResourceSetId
{
    /// <summary>Ids that start like this belong to sets with the goods of one chapter.</summary>
    public const string SENTIENT_SET_PREFIX = "sentient_", ASCENDED_SET_PREFIX = "ascended_";

    /// <summary>
    /// Must stay above the ids below: static initialisers run from top to bottom, and each id is
    /// added to this table as it is created. Keys are case-sensitive, so "Relics" and "relics"
    /// would be two ids.
    /// </summary>
    private static readonly ConcurrentDictionary<string, ResourceSetId> AllResourceSetIds = [];

    public static readonly ResourceSetId MONEY_SUPPLIES = CreateResourceSetIdForString("money_supplies");
    public static readonly ResourceSetId BASIC_RESOURCES = CreateResourceSetIdForString("basic_resources");
    public static readonly ResourceSetId GOOD_RESOURCES = CreateResourceSetIdForString("good_resources");
    /// <summary>
    /// The string is plain "goods"; the wider-sounding "goods_all" belongs to ALL_GOODS.
    /// </summary>
    public static readonly ResourceSetId BASIC_GOODS = CreateResourceSetIdForString("goods");
    public static readonly ResourceSetId SENTIENT_GOODS = CreateResourceSetIdForString("sentientgoods");
    public static readonly ResourceSetId ASCENDED_GOODS = CreateResourceSetIdForString("ascendedgoods");
    public static readonly ResourceSetId ALL_GOODS = CreateResourceSetIdForString("goods_all");
    /// <summary>
    /// ResourcesModel puts this set last in its display order, after the money, good and basic
    /// sets.
    /// </summary>
    public static readonly ResourceSetId ALL_RESOURCES = CreateResourceSetIdForString("resources");
    public static readonly ResourceSetId PREMIUM_PURCHASABLE_GOODS =
        CreateResourceSetIdForString("goods_purchasable_for_premium");
    public static readonly ResourceSetId UNITS = CreateResourceSetIdForString("units");
    public static readonly ResourceSetId RELICS = CreateResourceSetIdForString("relics");
    public static readonly ResourceSetId SPELLS = CreateResourceSetIdForString("spells");
    public static readonly ResourceSetId INVENTORY = CreateResourceSetIdForString("inventory");
    public static readonly ResourceSetId EVENT_CURRENCY = CreateResourceSetIdForString("event_currency");
    public static readonly ResourceSetId ADVENTURER_ITEMS = CreateResourceSetIdForString("adventurer_items");
    public static readonly ResourceSetId DECAY = CreateResourceSetIdForString("decay");
    public static readonly ResourceSetId PROVISIONS = CreateResourceSetIdForString("provisions");
    public static readonly ResourceSetId REQUIREMENTS_CH21 = CreateResourceSetIdForString("requirements_ch21");
    public static readonly ResourceSetId ANCIENT_WONDER_SHARDS = CreateResourceSetIdForString("ancient_wonder_shards");
    public static readonly ResourceSetId INSTANT_ITEMS = CreateResourceSetIdForString("instant_items");
    public static readonly ResourceSetId TILE_EVENT_TOOLS = CreateResourceSetIdForString("tile_event_tools");
    public static readonly ResourceSetId HUD_CRAFTING_RESOURCES = CreateResourceSetIdForString("hud_crafting_resources");
    public static readonly ResourceSetId SEASON_PASS = CreateResourceSetIdForString("season_pass");
    public static readonly ResourceSetId CULTURE_BOOSTED_RESOURCES = CreateResourceSetIdForString("culture_boosted_resources");

    // With an explicit static constructor, the predefined ids are registered before the first lookup.
    static ResourceSetId()
    {
    }

    private ResourceSetId(string id) => SetId = id;

    public string SetId { get; }

    /// <summary>Null for an id that has not been created yet.</summary>
    public static ResourceSetId? GetResourceSetIdForString(string? id) =>
        id is null ? null : AllResourceSetIds.GetValueOrDefault(id);

    /// <summary>
    /// If two threads ask for a new id at once, both may build an object, but GetOrAdd returns the
    /// stored one to both, so reference equality holds. A null id throws.
    /// </summary>
    public static ResourceSetId CreateResourceSetIdForString(string id) =>
        AllResourceSetIds.GetOrAdd(id, static id => new ResourceSetId(id));

    public override string ToString() => $"ResourceSetId[\"{SetId}\"]";
}

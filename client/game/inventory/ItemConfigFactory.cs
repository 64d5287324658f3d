/*
 * Converts item records into the configuration class of their kind, which InventoryItemFactory
 * later uses to sort the player's items. ConvertInstantItem picks the kind by the id's prefix,
 * fetches the effect where the kind needs one, and reads the effect's number for the item's level.
 * The failure paths end in Miss, which reports the problem and returns null, so one bad record
 * causes no exception here.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory;

/// <summary>Creates the configurations of instant items. The prefix of an item's id says what kind of item it is.</summary>
public sealed class ItemConfigFactory(IEffectConfigModelDataProvider effects, IItemConfigDataProvider items)
{
    /// <summary>
    /// No prefix is the beginning of another, so the order of the cases does not matter. A new
    /// prefix should keep to this, because the first match wins.
    /// </summary>
    public const string EXPANSION_ITEM_SUBTYPE_PREFIX = "INS_EX", KNOWLEDGE_POINTS_ITEM_SUBTYPE_PREFIX = "INS_KP",
        RESOURCE_ITEM_SUBTYPE_PREFIX = "INS_RF", TIME_REDUCTION_ITEM_SUBTYPE_PREFIX = "INS_TR",
        EVOLVE_ITEM_SUBTYPE_PREFIX = "INS_EVO", UNIT_ITEM_SUBTYPE_PREFIX = "INS_UNIT",
        UNIT_HEALING_ITEM_SUBTYPE_PREFIX = "INS_REV";

    public const string CITY_ENTITY_ITEM_TYPE = "city_entity", INSTANT_ITEM_TYPE = "item";

    /// <summary>
    /// MatchingEffect requires these actions, so an item with the right prefix but another effect
    /// is refused.
    /// </summary>
    public const string TIME_REDUCTION_ITEM_ACTION = "time_reduction", KP_ITEM_ACTION = "instant_aw_knowledge_points",
        UNIT_ITEM_ACTION = "instant_units";

    /// <summary>Reports an error and returns null if the item is of an unknown kind, or if a needed effect is missing.</summary>
    public IItemConfig? ConvertInstantItem(ItemVO vo)
    {
        // The arms ignore the switched value and only test the prefix through Is. Expansion and
        // evolve items are created without a look at their effect. A resource item needs an effect
        // with at least one target, and a healing item needs just an existing effect, whatever its
        // action.
        return vo.id switch
        {
            _ when Is(EXPANSION_ITEM_SUBTYPE_PREFIX) => new ExpansionItemConfig(vo),
            _ when Is(KNOWLEDGE_POINTS_ITEM_SUBTYPE_PREFIX) => MatchingEffect(vo, KP_ITEM_ACTION) is { } effect
                ? new KnowledgePointItemConfig(vo, effect.GetValueByLevel(vo.level))
                : null,
            _ when Is(RESOURCE_ITEM_SUBTYPE_PREFIX) =>
                effects.GetEffectConfigById(vo.effectConfigId) is { Targets: [_, ..] } effect
                ? new ResourceItemConfig(vo, effect, items)
                : MissEffect(vo),
            _ when Is(TIME_REDUCTION_ITEM_SUBTYPE_PREFIX) => MatchingEffect(vo, TIME_REDUCTION_ITEM_ACTION) is { } effect
                ? new TimeReductionItemConfig(vo, effect.GetValueByLevel(vo.level))
                : null,
            _ when Is(EVOLVE_ITEM_SUBTYPE_PREFIX) => new EvolveItemConfig(vo),
            _ when Is(UNIT_ITEM_SUBTYPE_PREFIX) => MatchingEffect(vo, UNIT_ITEM_ACTION) is { } effect ? Units(vo, effect) : null,
            _ when Is(UNIT_HEALING_ITEM_SUBTYPE_PREFIX) => effects.GetEffectConfigById(vo.effectConfigId) is { } effect
                ? new UnitHealingItemConfig(vo, effect.GetFactorByLevel(vo.level))
                : MissEffect(vo),
            _ => Miss("CouldNotConvertItemConfig", $"Could not convert ItemVO for id: {vo.id}"),
        };

        bool Is(string prefix) => vo.id.StartsWith(prefix, StringComparison.Ordinal);
    }

    /// <summary>
    /// A unit item without targets is refused, although its effect has already passed the check of
    /// the action.
    /// </summary>
    private static IItemConfig? Units(ItemVO vo, IEffectConfig effect) => effect.Targets.Count > 0
        ? new UnitItemConfig(vo, effect.GetValueByLevel(vo.level), effect.Targets)
        : Miss("NoEffectTargetsFoundForEffectConfig", $"Could not find targets for effectID: {vo.effectConfigId}");

    /// <summary>
    /// Also used when a resource item's effect exists but has no targets.
    /// </summary>
    private static IItemConfig? MissEffect(ItemVO vo) =>
        Miss("NoEffectTargetsFoundForItem", $"Could not find effects for id: {vo.effectConfigId}");

    /// <summary>
    /// The result is null each time. The return type lets the call stand as a branch of the
    /// conversion.
    /// </summary>
    private static IItemConfig? Miss(string key, string message)
    {
        ErrorTracking.RecordException(key, message);
        return null;
    }

    /// <summary>
    /// A missing effect and an effect with another action are treated alike. For example, a unit
    /// item whose effect has the action time_reduction is reported here and gives null. The caller
    /// then returns null without a second report.
    /// </summary>
    private IEffectConfig? MatchingEffect(ItemVO vo, string action)
    {
        if (effects.GetEffectConfigById(vo.effectConfigId) is { } effect && effect.Action == action)
            return effect;
        Miss("NoMatchingEffectConfigFoundForItem", $"Could not find {action} effects for id: {vo.effectConfigId}");
        return null;
    }
}

/*
 * Keeps one shared object for each effect name, so that names can be compared by reference and
 * used as dictionary keys. Fixed names are registered when the class is initialised, and names
 * from the server are added on demand by `GetEffectNameForString`. Both ways end in `Of`, which
 * returns the registered object or creates it. The constructor is private, so no second object for
 * a name can get into use. Names are never removed from the register.
 */
using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>What an effect does. There is only one object for each name.</summary>
public sealed class EffectActionName
{
    /// <summary>
    /// Must stay above the fields below. Static initialisers run in textual order, and each of
    /// those fields calls `Of`, which would find this dictionary still null. Keys are
    /// case-sensitive, so two spellings that differ in case are two effects.
    /// </summary>
    private static readonly ConcurrentDictionary<string, EffectActionName> Known = [];

    /// <summary>
    /// The text, not the field's name, is what a name from the server is matched against. Renaming
    /// a field is harmless, but changing its text means that the server's effect gets a different
    /// object and comparisons with the field fail.
    /// </summary>
    public static readonly EffectActionName SENTIENT_GOODS_PRODUCTION_BOOST = Of("sentient_goods_production_boost");
    /// <summary>
    /// Field and text can differ completely, so search for both when tracing an effect.
    /// </summary>
    public static readonly EffectActionName COMBINING_CATALYST_IN_MYSTICAL_OBJECT = Of("ch17_aw1_effect2_CoCaPerMyOb");
    public static readonly EffectActionName WHOLESALER_OFFER_IMPROVEMENT = Of("wholesaler_offer_improvement");
    public static readonly EffectActionName INCREASE_BARRACKS_TRAINING_SIZE = Of("increase_barracks_training_size");
    public static readonly EffectActionName INCREASE_TRAINING_SIZE_PER_ARMORY_LEVEL = Of("training_size_per_armory_level");
    public static readonly EffectActionName TRAINING_SPEED_INCREASE = Of("training_speed_increase");
    public static readonly EffectActionName HIGHER_CULTURE_BOOST = Of("higher_culture_boost");
    /// <summary>
    /// The text says "trading" where the field says TRADE.
    /// </summary>
    public static readonly EffectActionName TRADE_FEE_REDUCTION = Of("trading_fee_reduction");
    public static readonly EffectActionName PORTAL_PRODUCTION_BOOST_INCREASE = Of("portal_production_boost_increase");
    public static readonly EffectActionName PORTAL_RESOURCES_BOOST = Of("portal_resources_boost");
    public static readonly EffectActionName PORTAL_REQUIREMENT_FACTOR = Of("portal_requirement_factor");
    public static readonly EffectActionName RESOURCE_DECAY_REDUCTION = Of("resource_decay_reduction");
    public static readonly EffectActionName INCREASE_SPELL_POWER_BOOST = Of("increase_spell_power_boost");
    public static readonly EffectActionName ARMORY_TRAINING_SLOT_INCREASE = Of("armory_training_slot_increase");
    /// <summary>
    /// The text names neither a queue nor a bonus, so a search for the field's words does not find
    /// it.
    /// </summary>
    public static readonly EffectActionName UNIT_QUEUE_PICKUP_BONUS = Of("unit_production_pickup_boost");
    /// <summary>
    /// `BonusValueCalculationProvider` asks the effects model for this factor when it shows a
    /// reduced unlock time without a level or stage.
    /// </summary>
    public static readonly EffectActionName TOURNAMENT_COOLDOWN_REDUCTION = Of("tournament_cooldown_reduction");
    public static readonly EffectActionName STORAGE_CAP_BOOST = Of("storage_cap_boost");
    public static readonly EffectActionName RESIDENTIAL_POPULATION_BOOST = Of("residential_population_boost");
    public static readonly EffectActionName CAULDRON_INGREDIENTS_COSTS_REDUCTION = Of("cauldron_ingredients_costs_reduction");
    public static readonly EffectActionName ACADEMY_PRODUCTION_TIME_REDUCTION = Of("academy_production_time_reduction");
    public static readonly EffectActionName RESOURCES_FROM_SEASON_DAILY_CHEST = Of("resources_from_season_daily_chest");
    /// <summary>
    /// The fallback of `GetNHEffectForBuildingType`: any type other than a worker hut or town hall
    /// gets this effect.
    /// </summary>
    public static readonly EffectActionName TIME_LIMITED_HELP = Of("time_limited_help");
    /// <summary>
    /// Chosen by `GetNHEffectForBuildingType` for the town hall only.
    /// </summary>
    public static readonly EffectActionName UNLIMITED_HELP = Of("unlimited_help");
    /// <summary>
    /// Chosen by `GetNHEffectForBuildingType` for worker huts only.
    /// </summary>
    public static readonly EffectActionName LIMITED_HELP = Of("limited_help");
    public static readonly EffectActionName RESOURCE_PRODUCTION_BOOST = Of("resource_production_boost");
    public static readonly EffectActionName GOOD_PRODUCTION_BOOST_SPELL = Of("good_production_boost_spell");
    public static readonly EffectActionName SUPPLY_PRODUCTION_BOOST_SPELL = Of("supply_production_boost_spell");
    public static readonly EffectActionName NEIGHBOURLY_HELP_PRODUCTION_BOOST_SPELL = Of("neighbourly_help_boost_spell");
    public static readonly EffectActionName INCREASE_SPELL_DURATION_BOOST = Of("increase_spell_duration_boost");
    /// <summary>
    /// The text ends in a number, which is part of the key and must match exactly.
    /// </summary>
    public static readonly EffectActionName KNOWLEDGE_POINTS_CAP_BOOST_SPELL = Of("spell_knowledge_boost_1");
    public static readonly EffectActionName SPELL_FRAGMENTS_BONUS_EFFECT = Of("craft_spell_fragments_bonus");
    public static readonly EffectActionName MANA_PER_SPELL_USAGE = Of("mana_per_spell_usage");
    public static readonly EffectActionName GOODS_PER_SPELL_USAGE = Of("goods_per_spell_usage");
    public static readonly EffectActionName EXTRA_EC1_ON_QUEST_FINISH = Of("extra_ec1_on_quest_finish");
    public static readonly EffectActionName KNOWLEDGE_BOOST_EFFECT = Of("knowledge_boost_effect");
    public static readonly EffectActionName ADDITIVE_BUILDING_PRODUCTION_BOOST = Of("additive_building_production_boost");
    public static readonly EffectActionName BUILDING_PRODUCTION_BOOST = Of("building_production_boost");
    public static readonly EffectActionName PER_PICKUP_BONUS = Of("per_pickup_bonus");
    public static readonly EffectActionName WISHING_WELL = Of("wishing_well");
    public static readonly EffectActionName AVAILABLE_PRESTIGE_BONUS = Of("available_prestige_bonus");
    public static readonly EffectActionName TOTAL_PRESTIGE_BONUS = Of("total_prestige_bonus");
    public static readonly EffectActionName INSTANT_GUEST_RACE_RESOURCES = Of("instant_guest_race_resources");
    public static readonly EffectActionName INSTANT_AW_KNOWLEDGE_POINTS = Of("instant_aw_knowledge_points");
    public static readonly EffectActionName PET_FOOD = Of("spell_pet_food_1");
    public static readonly EffectActionName AW_RANDOM_SENTIENT_GOOD_ON_ORCS = Of("aw_random_boosted_sentient_good");
    public static readonly EffectActionName AW_RANDOM_ASCENDED_GOOD_ON_COMMUNITY_WORK = Of("aw_random_boosted_ascended_good");
    public static readonly EffectActionName AW_UNURIUM_PER_COIN_PICKUP = Of("aw_unurium_per_coin_pickup");
    public static readonly EffectActionName CRAFTING_PAYBACK_BONUS = Of("crafting_payback_bonus");
    public static readonly EffectActionName AW_RANKING_POINTS_BONUS = Of("aw_ranking_points_bonus");
    public static readonly EffectActionName RESOURCES_PER_PROVINCE = Of("resources_per_province");
    public static readonly EffectActionName RELICS_PER_MYSTICAL_OBJECT = Of("relics_per_mystical_object");

    /// <summary>
    /// Private, because an object created outside `Of` would be unequal to the registered one with
    /// the same name. The class does not override equality.
    /// </summary>
    private EffectActionName(string name) => Name = name;

    /// <summary>
    /// Never changes, so it always equals the key under which the object is registered.
    /// </summary>
    public string Name { get; }

    /// <summary>Registers the name if it is unknown.</summary>
    [return: NotNullIfNotNull(nameof(name))]
    public static EffectActionName? GetEffectNameForString(string? name) => name is null ? null : Of(name);

    /// <summary>Returns the effect that a neighbour's help has on a building of the given type.</summary>
    public static EffectActionName GetNHEffectForBuildingType(string? typeName) => CityEntityType.GetEntityType(typeName) switch
    {
        var type when type == CityEntityType.WORKER_HUT => LIMITED_HELP,
        var type when type == CityEntityType.TOWN_HALL => UNLIMITED_HELP,
        _ => TIME_LIMITED_HELP,
    };

    /// <summary>
    /// Lets messages with an interpolated effect name show the plain text, as the error in
    /// `EffectConfigModel.GetEffectConfigsByName` does.
    /// </summary>
    public override string ToString() => Name;

    /// <summary>
    /// `GetOrAdd` returns the stored object even if several threads ask for a new name at once. A
    /// thread may create a spare object in that case, but it is discarded, so all callers share
    /// one.
    /// </summary>
    private static EffectActionName Of(string name) => Known.GetOrAdd(name, static name => new EffectActionName(name));
}

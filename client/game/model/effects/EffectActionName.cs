/*
 * Wraps the string id of an effect's action in a record. Equality goes by Name, so an instance
 * built elsewhere from the same string equals the constant here; the comparison is case-sensitive.
 */
namespace Tessary.Client.Game.Model.Effects;

/// <summary>What an effect does.</summary>
public sealed record EffectActionName(string Name)
{
    public static readonly EffectActionName GOOD_PRODUCTION_BOOST_SPELL = new("good_production_boost_spell");
    public static readonly EffectActionName SUPPLY_PRODUCTION_BOOST_SPELL = new("supply_production_boost_spell");
    /// <summary>
    /// The id lacks the word "production" that the field name has, so search for
    /// neighbourly_help_boost_spell and don't derive the string from the field.
    /// </summary>
    public static readonly EffectActionName NEIGHBOURLY_HELP_PRODUCTION_BOOST_SPELL = new("neighbourly_help_boost_spell");
    public static readonly EffectActionName KNOWLEDGE_BOOST_EFFECT = new("knowledge_boost_effect");
    public static readonly EffectActionName WISHING_WELL = new("wishing_well");
    public static readonly EffectActionName UNLIMITED_HELP = new("unlimited_help");
    public static readonly EffectActionName AW_UNURIUM_PER_COIN_PICKUP = new("aw_unurium_per_coin_pickup");
    public static readonly EffectActionName LIMITED_HELP = new("limited_help");
    public static readonly EffectActionName RESOURCE_DECAY_REDUCTION = new("resource_decay_reduction");
    public static readonly EffectActionName AVAILABLE_PRESTIGE_BONUS = new("available_prestige_bonus");
}

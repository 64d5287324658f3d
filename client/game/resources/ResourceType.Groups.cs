/*
 * Gives names in code to resource types that the static constructor of ResourceType has
 * registered. Each field is filled by a lookup through Registered or Boosted, and calling either
 * runs that static constructor first. A name that is not registered there makes the lookup throw,
 * and the nested class then fails on first use. To add a field, register its type in the static
 * constructor as well. That constructor must not read these classes before it has registered their
 * types.
 */
namespace Tessary.Client.Game.Resources;

// `ResourceType` itself creates all types. The nested classes only look the types up, so the classes can be initialised in any
// order.
public partial class ResourceType
{
    /// <summary>
    /// The names are "sentient" plus the name of the basic good. The static constructor derives
    /// them from its list of goods and gives each type the hash code of the sentient category at
    /// the good's own quality.
    /// </summary>
    public static class SentientGoods
    {
        public static readonly ResourceType SENTIENT_STEEL = Registered("sentientsteel");
        public static readonly ResourceType SENTIENT_MARBLE = Registered("sentientmarble");
        public static readonly ResourceType SENTIENT_PLANKS = Registered("sentientplanks");
        public static readonly ResourceType SENTIENT_SILK = Registered("sentientsilk");
        public static readonly ResourceType SENTIENT_CRYSTAL = Registered("sentientcrystal");
        public static readonly ResourceType SENTIENT_SCROLLS = Registered("sentientscrolls");
        public static readonly ResourceType SENTIENT_GEMS = Registered("sentientgems");
        /// <summary>
        /// The underscore belongs to the good's name "magic_dust"; none follows "sentient". The set
        /// id prefix "sentient_" is a different string.
        /// </summary>
        public static readonly ResourceType SENTIENT_MAGIC_DUST = Registered("sentientmagic_dust");
        public static readonly ResourceType SENTIENT_ELIXIR = Registered("sentientelixir");
    }

    /// <summary>
    /// Built like the sentient goods, with the prefix "ascended" and the ascended hash categories.
    /// </summary>
    public static class AscendedGoods
    {
        public static readonly ResourceType ASCENDED_STEEL = Registered("ascendedsteel");
        public static readonly ResourceType ASCENDED_MARBLE = Registered("ascendedmarble");
        public static readonly ResourceType ASCENDED_PLANKS = Registered("ascendedplanks");
        public static readonly ResourceType ASCENDED_SILK = Registered("ascendedsilk");
        public static readonly ResourceType ASCENDED_CRYSTAL = Registered("ascendedcrystal");
        public static readonly ResourceType ASCENDED_SCROLLS = Registered("ascendedscrolls");
        public static readonly ResourceType ASCENDED_GEMS = Registered("ascendedgems");
        public static readonly ResourceType ASCENDED_MAGIC_DUST = Registered("ascendedmagic_dust");
        public static readonly ResourceType ASCENDED_ELIXIR = Registered("ascendedelixir");
    }

    /// <summary>
    /// The fields carry the names of the goods but hold their relics: inside this class, STEEL
    /// means "relic_steel" and hides the basic good ResourceType.STEEL.
    /// </summary>
    public static class Relics
    {
        /// <summary>
        /// GetRelicResourceTypeFor finds this same object when it is given the good "steel",
        /// because it looks up RELIC_PREFIX plus the good's name.
        /// </summary>
        public static readonly ResourceType STEEL = Registered("relic_steel");
        public static readonly ResourceType MARBLE = Registered("relic_marble");
        public static readonly ResourceType PLANKS = Registered("relic_planks");
        public static readonly ResourceType SCROLLS = Registered("relic_scrolls");
        public static readonly ResourceType SILK = Registered("relic_silk");
        public static readonly ResourceType CRYSTAL = Registered("relic_crystal");
        public static readonly ResourceType GEMS = Registered("relic_gems");
        public static readonly ResourceType MAGIC_DUST = Registered("relic_magic_dust");
        public static readonly ResourceType ELIXIR = Registered("relic_elixir");

        /// <summary>
        /// Must stay below the fields it lists. Static initialisers run in textual order, so
        /// further up it would collect nulls.
        /// </summary>
        public static readonly IReadOnlyList<ResourceType> ALL_RELICS =
            [STEEL, MARBLE, PLANKS, SCROLLS, SILK, CRYSTAL, GEMS, MAGIC_DUST, ELIXIR];
    }

    /// <summary>Requirements and properties of buildings. They are shown like resources.</summary>
    public static class Building
    {
        /// <summary>
        /// The types in this class have no category, so their hash codes come from their names,
        /// ignoring case.
        /// </summary>
        public static readonly ResourceType LEVEL = Registered("level");
        public static readonly ResourceType TIME = Registered("time");
        public static readonly ResourceType TIME_BOOST = Registered("time_boost");
        /// <summary>
        /// The registered name is "training_slot"; use that, not the field's name, when matching
        /// strings.
        /// </summary>
        public static readonly ResourceType PRODUCTION_SLOT = Registered("training_slot");
        /// <summary>
        /// Registered as "builder". ResourceSpriteResolver recognises this type and shows the
        /// builder icon of the player's race.
        /// </summary>
        public static readonly ResourceType WORKER = Registered("builder");
        public static readonly ResourceType TILES = Registered("tiles");
        public static readonly ResourceType STREET_CONNECTION = Registered("street_requirement");
        public static readonly ResourceType BUILDING = Registered("building_requirement");
    }

    /// <summary>
    /// Placeholders for the player's boosted good of each quality, and for the two other goods of that quality.
    /// </summary>
    public static class DynamicTypes
    {
        /// <summary>
        /// The arguments are prefix, quality (1 to 3) and plus (0 to 2), but the name puts plus
        /// first: this is "boosted_plus_0_quality_1". Values outside these ranges were never
        /// registered and throw. Until SetRealResourceType has assigned a resource on the current
        /// stage, GetName returns this placeholder name; afterwards it returns the real one's name.
        /// The field itself stays the same object.
        /// </summary>
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_1 = Boosted(BoostedGood, 1, 0);
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_1_PLUS_1 = Boosted(BoostedGood, 1, 1);
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_1_PLUS_2 = Boosted(BoostedGood, 1, 2);
        /// <summary>
        /// Quality 2 gives the hash code GOODS_LVL_1 + 1, the same as the real goods of that
        /// quality. Equality follows the assigned name while the hash code stays fixed, so a
        /// placeholder must stand for a type of its own category to be found in hash tables.
        /// </summary>
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_2 = Boosted(BoostedGood, 2, 0);
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_2_PLUS_1 = Boosted(BoostedGood, 2, 1);
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_2_PLUS_2 = Boosted(BoostedGood, 2, 2);
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_3 = Boosted(BoostedGood, 3, 0);
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_3_PLUS_1 = Boosted(BoostedGood, 3, 1);
        public static readonly DynamicResourceType BOOSTED_GOOD_LVL_3_PLUS_2 = Boosted(BoostedGood, 3, 2);
        /// <summary>
        /// Named "boosted_relic_plus_0_quality_1", with the hash code of the relics of quality 1,
        /// not of the goods.
        /// </summary>
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_1 = Boosted(BoostedRelic, 1, 0);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_1_PLUS_1 = Boosted(BoostedRelic, 1, 1);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_1_PLUS_2 = Boosted(BoostedRelic, 1, 2);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_2 = Boosted(BoostedRelic, 2, 0);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_2_PLUS_1 = Boosted(BoostedRelic, 2, 1);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_2_PLUS_2 = Boosted(BoostedRelic, 2, 2);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_3 = Boosted(BoostedRelic, 3, 0);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_3_PLUS_1 = Boosted(BoostedRelic, 3, 1);
        public static readonly DynamicResourceType BOOSTED_RELIC_LVL_3_PLUS_2 = Boosted(BoostedRelic, 3, 2);
        /// <summary>
        /// Uses the sentient categories; the quality is that of the basic good from which the
        /// sentient good is derived.
        /// </summary>
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_1 = Boosted(BoostedSentient, 1, 0);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_1_PLUS_1 = Boosted(BoostedSentient, 1, 1);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_1_PLUS_2 = Boosted(BoostedSentient, 1, 2);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_2 = Boosted(BoostedSentient, 2, 0);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_2_PLUS_1 = Boosted(BoostedSentient, 2, 1);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_2_PLUS_2 = Boosted(BoostedSentient, 2, 2);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_3 = Boosted(BoostedSentient, 3, 0);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_3_PLUS_1 = Boosted(BoostedSentient, 3, 1);
        public static readonly DynamicResourceType BOOSTED_SENTIENT_LVL_3_PLUS_2 = Boosted(BoostedSentient, 3, 2);
        /// <summary>
        /// The same pattern for ascended goods. A further family would need its own prefix constant
        /// and a RegisterPlaceholders call in the static constructor before fields like these could
        /// be read.
        /// </summary>
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_1 = Boosted(BoostedAscended, 1, 0);
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_1_PLUS_1 = Boosted(BoostedAscended, 1, 1);
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_1_PLUS_2 = Boosted(BoostedAscended, 1, 2);
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_2 = Boosted(BoostedAscended, 2, 0);
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_2_PLUS_1 = Boosted(BoostedAscended, 2, 1);
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_2_PLUS_2 = Boosted(BoostedAscended, 2, 2);
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_3 = Boosted(BoostedAscended, 3, 0);
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_3_PLUS_1 = Boosted(BoostedAscended, 3, 1);
        /// <summary>
        /// Named "boosted_ascended_plus_2_quality_3", the last name that RegisterPlaceholders
        /// creates for this prefix. A quality of 4 would need a longer loop there and a fourth hash
        /// category.
        /// </summary>
        public static readonly DynamicResourceType BOOSTED_ASCENDED_LVL_3_PLUS_2 = Boosted(BoostedAscended, 3, 2);
    }
}

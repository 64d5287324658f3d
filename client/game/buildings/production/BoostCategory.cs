using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using Tessary.Api.Records;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The source of a production boost, such as relics. There is only one object for each id.</summary>
public sealed class BoostCategory
{
    private static readonly ConcurrentDictionary<string, BoostCategory> knownCategories = [];

    public static readonly BoostCategory RELIC = Register("relics", "Relic Boost");
    public static readonly BoostCategory CULTURE = Register("culture", "Culture Bonus");
    public static readonly BoostCategory HEADQUARTER = Register("headquarter", "Portal Site Boost");
    public static readonly BoostCategory ANCIENT_WONDER = Register("ancient_wonder", "Ancient Wonder Boost");
    public static readonly BoostCategory EVENT = Register("event", "Event Bonus");
    public static readonly BoostCategory SPELLS = Register("spells", "SPELLS|Spell Bonus");
    public static readonly BoostCategory SUMMED_LEVEL_PRODUCTION = Register("summed_level_production", "");
    public static readonly BoostCategory PET = Register("pet", "EVOLUTION|Pet Boost");
    public static readonly BoostCategory POTION_EFFECT = Register("potion_effect", "Potion Effect Boost", FeatureId.CAULDRON);
    public static readonly BoostCategory POTION_EFFECT_MANUFACTORIES =
        Register("potion_effect_manufactories", "Potion Effect Boost", FeatureId.CAULDRON);
    public static readonly BoostCategory BUILDERS_BONUS =
        Register("builders_bonus", "VIDEO_ADS|Builder's Bonus Boost", FeatureId.VIDEO_AD);
    public static readonly BoostCategory BOOST_ADDITIVE_PRODUCTION = Register("boost_additive_production", "");
    public static readonly BoostCategory BOOST_BASE_PRODUCTION = Register("boost_base_production", "");

    private readonly string key;

    private BoostCategory(string id, string key, FeatureId? feature) => (ID, this.key, UnlockedByFeature) = (id, key, feature);

    /// <summary>All known categories, in no particular order.</summary>
    public static IEnumerable<BoostCategory> ALL_CATEGORIES => knownCategories.Select(known => known.Value);

    /// <summary>Categories whose boosts are added up: boosts of 10 % and 20 % together give 30 %.</summary>
    public static IEnumerable<BoostCategory> ADDITIVE =>
        ALL_CATEGORIES.Where(category => category != SPELLS && category != BOOST_BASE_PRODUCTION);

    public string ID { get; }

    /// <summary>The category is not shown until the player has this feature.</summary>
    public FeatureId? UnlockedByFeature { get; }

    public string Name => key == "" ? "" : this._(key);

    /// <summary>Finds the category by the id in the record. An unknown id creates a new category.</summary>
    [return: NotNullIfNotNull(nameof(source))]
    public static BoostCategory? GetWithVO(BoostSourceVO? source) =>
        source is null ? null : Register(source.category ?? "", source.category ?? "");

    public override string ToString() => ID;

    private static BoostCategory Register(string id, string key, FeatureId? feature = null) =>
        knownCategories.GetOrAdd(id, new BoostCategory(id, key, feature));
}

/*
 * Data holders for the configuration of buildings and city expansions. CityEntityVO is the shared
 * base: expansions inherit its whole field set and add an amount, then the data for one kind of
 * expansion. Requirements, provisions and components hang off it as nested records. Mixed naming
 * styles such as base_name and rankingPoints are part of the JSON contract, so tidying them breaks
 * the exchange.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class CityEntityCapVO : AbstractVO { public Dictionary<string, int> current_caps; }

public sealed class CityEntityItemRequirementVO : AbstractVO { public string itemId; public int value; }

public sealed class CityEntityProvisionsVO : AbstractVO { public CityResourceVO resources; }

public sealed class CityEntityRequirementsVO : AbstractVO
{
    public CityResourceVO resources;
    public int worker, chapter;
    public string connectionStrategyId;
    public List<ProvidedRequirementVO> requiredResources;
}

/// <summary>The configuration of one level of a building.</summary>
public class CityEntityVO : AbstractVO
{
    public string id, name, description, race, type;
    public int width, length, construction_time;
    public bool resaleable;
    public CityResourceVO resale_resources;
    public string base_name;
    public int level, rarity;
    public string category;
    public double expected_production_boost, premium_cost_factor;
    public bool is_premium_entity, use_neighbourly_help_charge;
    public AbstractProductionTypeVO production;
    public CityResourceVO capacity;
    public int unlockedSlots, coins_bonus, coins_reward;
    public string phase;
    public int rankingPoints;
    public string feature;
    public int displayOrder;
    /// <summary>
    /// Values have the base type EntityComponentVO, which has only an id. Cast to the int or string
    /// component to read its value.
    /// </summary>
    public Dictionary<string, EntityComponentVO> components;
    public double productionTimeReduction;
    /// <summary>
    /// Two separate records of one type: either can be null while the other is set, so check each
    /// before use.
    /// </summary>
    public CityEntityRequirementsVO upgradeRequirements, requirements;
    public CityEntityProvisionsVO provisions;
    public int spellFragments;
}

public class CityEntityExpansionVO : CityEntityVO { public int amount; }

/// <summary>
/// Adds no fields, so the type itself is the information: its name in __class__ tells it from the
/// other expansions. Merging it with its base would lose that.
/// </summary>
public sealed class CityEntityItemExpansionVO : CityEntityExpansionVO;

public sealed class CityEntityPremiumExpansionVO : CityEntityExpansionVO
{
    public CityEntityRequirementsVO discount;
    public int discountPercent;
}

public sealed class CityEntityProvinceExpansionVO : CityEntityExpansionVO
{
    public int required_provinces, cleared_provinces, used_expansions;
}

public sealed class CityEntityResearchExpansionVO : CityEntityExpansionVO;

public class EntityComponentVO : AbstractVO { public string id; }

/// <summary>
/// Has no value field, unlike the int and string components, so a reader learns just its type and
/// id.
/// </summary>
public sealed class EntityBooleanComponentVO : EntityComponentVO;

public sealed class EntityIntComponentVO : EntityComponentVO { public int value; }

public sealed class EntityStringComponentVO : EntityComponentVO { public string value; }

/// <summary>
/// The chapter is a string here but an int in CityEntityRequirementsVO, so a comparison needs a
/// conversion.
/// </summary>
public sealed class ProvidedRequirementVO : AbstractVO { public string resourceId, chapter; }

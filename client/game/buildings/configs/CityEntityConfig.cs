using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>The fixed properties of one level of a building, street, decoration or expansion.</summary>
public interface ICityEntityConfig : IPremiumPurchasable
{
    string Id { get; }

    string Name { get; }

    string Description { get; }

    /// <summary>The name that all levels of a building share.</summary>
    string BaseEntityName { get; }

    int Level { get; }

    /// <summary>The stage of an evolving building. 1 for all other buildings.</summary>
    int EvolveStage { get; }

    CityEntityType Type { get; }

    CityEntityCategory? Category { get; }

    Race? Race { get; }

    /// <summary>The number of cells along the X axis.</summary>
    int Width { get; }

    /// <summary>The number of cells along the Y axis.</summary>
    int Length { get; }

    int DisplayOrder { get; }

    /// <summary>In seconds.</summary>
    int ConstructionTime { get; }

    ICityEntityProduction Production { get; }

    /// <summary>What the player needs to place a new building of this level.</summary>
    ICityEntityRequirements Requirements { get; }

    /// <summary>What the player needs to upgrade a building to this level.</summary>
    ICityEntityRequirements UpgradeRequirements { get; }

    ICityEntityProvisions Provisions { get; }

    ResourceCollection Capacities { get; }

    ResourceCollection SaleResources { get; }

    bool IsEventBuilding { get; }

    bool IsEvolving { get; }

    bool IsChapterBased { get; }

    bool IsPremium { get; }

    bool IsResaleable { get; }

    bool HasBlockedPremiumExchange { get; }

    /// <summary>Whether help from neighbours shortens the construction of this building.</summary>
    bool IsNHChargable { get; }

    Rarity Rarity { get; }

    float ExpectedProductionBoost { get; }

    int RankingPoints { get; }

    int SpellFragments { get; }

    /// <summary>Returns 0 for a resource that the building does not store.</summary>
    int GetCapacityResourceByType(ResourceType type);

    ICityEntityConfig GetManipulatedClone(
        ICityEntityRequirements requirements, ICityEntityProduction production, ICityEntityProvisions provisions,
        int evolveStage);
}

/// <inheritdoc cref="ICityEntityConfig"/>
/// <remarks>
/// There are many configurations, and most are never used. So properties that are costly to create are created on first use.
/// </remarks>
public class CityEntityConfig(CityEntityVO vo) : PremiumPurchasable, ICityEntityConfig
{
    public string Id => vo.id;

    public string Name => vo.name;

    public string Description => vo.description;

    public string BaseEntityName => vo.base_name;

    public int Level => vo.level;

    public int EvolveStage { get; private set; } = 1;

    public CityEntityType Type { get; } = CityEntityType.GetEntityType(vo.type);

    public CityEntityCategory? Category { get; } = CityEntityCategory.CategoryForId(vo.category);

    public Race? Race { get; } = Race.RaceForString(vo.race);

    public FeatureFlag FeatureFlag { get; } = FeatureFlag.GetFeatureFlagForString(vo.feature);

    public PhaseType? PhaseType { get; } = PhaseType.GetPhaseTypeById(vo.phase);

    public int Width => vo.width;

    public int Length => vo.length;

    public int DisplayOrder => vo.displayOrder;

    public int ConstructionTime => vo.construction_time;

    public ICityEntityProduction Production { get => field ??= new CityEntityProduction(vo); private set; }

    public ICityEntityRequirements Requirements
    {
        get => field ??= new CityEntityRequirements(vo.requirements);
        protected set;
    }

    public ICityEntityRequirements UpgradeRequirements => field ??= new CityEntityRequirements(vo.upgradeRequirements);

    public ICityEntityProvisions Provisions
    {
        get => field ??= new CityEntityProvisions(vo.provisions);
        private set;
    }

    public ResourceCollection Capacities => field ??= ResourceCollectionBuilder.From(vo.capacity);

    public ResourceCollection SaleResources => field ??= ResourceCollectionBuilder.From(vo.resale_resources);

    public bool IsEventBuilding => HasComponent("is_event_building");

    public bool IsEvolving => HasComponent("is_evolving_building");

    public bool IsChapterBased => HasComponent("is_chapter_based");

    public bool HasBlockedPremiumExchange => HasComponent("block_premium_exchange");

    public bool IsPremium => vo.is_premium_entity;

    public bool IsResaleable => vo.resaleable;

    public bool IsNHChargable => vo.use_neighbourly_help_charge;

    public Rarity Rarity => (Rarity)vo.rarity;

    public float ExpectedProductionBoost => (float)vo.expected_production_boost;

    public float PremiumCostFactor => (float)vo.premium_cost_factor;

    public int RankingPoints => vo.rankingPoints;

    public int SpellFragments => vo.spellFragments;

    public int GetCapacityResourceByType(ResourceType type) => Capacities.GetValueFor(type);

    public ICityEntityConfig GetManipulatedClone(
        ICityEntityRequirements requirements, ICityEntityProduction production, ICityEntityProvisions provisions, int evolveStage)
    {
        var clone = (CityEntityConfig)MemberwiseClone();
        clone.Requirements = requirements;
        clone.Production = production;
        clone.Provisions = provisions;
        clone.EvolveStage = evolveStage;
        return clone;
    }

    public override ResourceCollection GetResourceCosts() => UpgradeRequirements.Costs;

    public override float GetPremiumCostFactor() => PremiumCostFactor;

    public override int GetMaxPremiumValue() => 0;

    public override float GetExpectedBoost() => ExpectedProductionBoost;

    public override string ToString() => $"CityEntityConfig({Id})";

    private bool HasComponent(string key) => vo.components?.ContainsKey(key) == true;
}

using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>One level of one kind of building, street, decoration or expansion. It never changes.</summary>
public interface ICityEntityConfig : IPremiumPurchasable
{
    string Id { get; }

    string Name { get; }

    string Description { get; }

    /// <summary>Shared by all levels of a building.</summary>
    string BaseEntityName { get; }

    int Level { get; }

    /// <summary>1, except in the copies made for the stages of an evolving building.</summary>
    int EvolveStage { get; }

    CityEntityType Type { get; }

    CityEntityCategory? Category { get; }

    Race? Race { get; }

    /// <summary>Cells along X.</summary>
    int Width { get; }

    /// <summary>Cells along Y.</summary>
    int Length { get; }

    int DisplayOrder { get; }

    /// <summary>In seconds.</summary>
    int ConstructionTime { get; }

    ICityEntityProduction Production { get; }

    /// <summary>What placing this level as a new building needs.</summary>
    ICityEntityRequirements Requirements { get; }

    /// <summary>What upgrading to this level needs.</summary>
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

    /// <summary>Neighbourly help charges this building.</summary>
    bool IsNHChargable { get; }

    Rarity Rarity { get; }

    float ExpectedProductionBoost { get; }

    int RankingPoints { get; }

    int SpellFragments { get; }

    /// <summary>0 for a kind that the building does not store.</summary>
    int GetCapacityResourceByType(ResourceType type);

    ICityEntityConfig GetManipulatedClone(
        ICityEntityRequirements requirements, ICityEntityProduction production, ICityEntityProvisions provisions,
        int evolveStage);
}

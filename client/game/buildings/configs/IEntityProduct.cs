using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>One thing that a building can make. Its costs are those of the purchasable.</summary>
public interface IEntityProduct : IPremiumPurchasable
{
    string Name { get; }

    string AssetId { get; }

    /// <summary>The number by which requests and entities name the product, counted from 1.</summary>
    int OptionId { get; }

    /// <summary>In seconds.</summary>
    int ProductionTime { get; }

    ResourceCollection Revenue { get; }

    /// <summary>The first resource of <see cref="Revenue"/>.</summary>
    Resource? RevenueResource { get; }

    /// <summary>From 1 up, the building's window announces the product before its level is reached.</summary>
    int TeasedAtLevel { get; }

    IEntityProduct GetManipulatedClone(int optionId, int productionTime, ResourceCollection revenue);
}

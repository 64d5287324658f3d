using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>One thing that a building can make. Its costs are inherited from <see cref="IPremiumPurchasable"/>.</summary>
public interface IEntityProduct : IPremiumPurchasable
{
    string Name { get; }

    string AssetId { get; }

    /// <summary>
    /// Identifies the product among the products of its building. Counted from 1. 0 for the rest of a yield that a full store
    /// took only in part.
    /// </summary>
    int OptionId { get; }

    /// <summary>In seconds.</summary>
    int ProductionTime { get; }

    ResourceCollection Revenue { get; }

    /// <summary>The first resource of <see cref="Revenue"/>.</summary>
    Resource? RevenueResource { get; }

    /// <summary>The building level, if the upgrade to that level adds this product. Otherwise 0.</summary>
    int TeasedAtLevel { get; }

    IEntityProduct GetManipulatedClone(int optionId, int productionTime, ResourceCollection revenue);
}

/// <inheritdoc cref="IEntityProduct"/>
public sealed class EntityProduct : PremiumPurchasable, IEntityProduct
{
    /// <param name="defaultTime">The production time to use if the record contains none.</param>
    public EntityProduct(CityEntityProductVO vo, float expectedBoost, int defaultTime = 0)
    {
        Name = vo.name;
        AssetId = vo.asset_name;
        OptionId = vo.production_option;
        ProductionTime = vo.production_time == 0 ? defaultTime : vo.production_time;
        TeasedAtLevel = vo.teasedAtLevel;
        PremiumCostFactor = (float)vo.premiumCostFactor;
        ExpectedBoost = expectedBoost;
        RequiredResources = ResourceCollectionBuilder.From(vo.requiredResources);
        Revenue = ResourceCollectionBuilder.From(vo.revenue);
        RevenueResource = Revenue.FirstOrDefault();
    }

    public string Name { get; }

    public string AssetId { get; }

    public int OptionId { get; private set; }

    public int ProductionTime { get; private set; }

    public ResourceCollection Revenue { get; private set; }

    public Resource? RevenueResource { get; private set; }

    public int TeasedAtLevel { get; }

    public ResourceCollection RequiredResources { get; }

    public float PremiumCostFactor { get; }

    public float ExpectedBoost { get; }

    public IEntityProduct GetManipulatedClone(int optionId, int productionTime, ResourceCollection revenue)
    {
        var clone = (EntityProduct)MemberwiseClone();
        clone.OptionId = optionId;
        clone.ProductionTime = productionTime;
        clone.Revenue = revenue;
        clone.RevenueResource = revenue.FirstOrDefault() is { Value: not 0 } first ? first : null;
        return clone;
    }

    public override ResourceCollection GetResourceCosts() => RequiredResources;

    public override float GetPremiumCostFactor() => PremiumCostFactor;

    public override int GetMaxPremiumValue() => 0;

    public override float GetExpectedBoost() => ExpectedBoost;
}

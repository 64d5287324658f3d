using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Configs;

/// <inheritdoc cref="IEntityProduct"/>
public sealed class EntityProduct : PremiumPurchasable, IEntityProduct
{
    /// <param name="defaultTime">For a record that has no production time of its own.</param>
    public EntityProduct(CityEntityProductVO vo, float expectedBoost, int defaultTime = 0)
    {
        (Name, AssetId, OptionId) = (vo.name, vo.asset_name, vo.production_option);
        ProductionTime = vo.production_time == 0 ? defaultTime : vo.production_time;
        (TeasedAtLevel, PremiumCostFactor, ExpectedBoost) = (vo.teasedAtLevel, (float)vo.premiumCostFactor, expectedBoost);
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
        (clone.OptionId, clone.ProductionTime, clone.Revenue) = (optionId, productionTime, revenue);
        clone.RevenueResource = revenue.FirstOrDefault() is { Value: not 0 } first ? first : null;
        return clone;
    }

    public override ResourceCollection GetResourceCosts() => RequiredResources;

    public override float GetPremiumCostFactor() => PremiumCostFactor;

    public override int GetMaxPremiumValue() => 0;

    public override float GetExpectedBoost() => ExpectedBoost;
}

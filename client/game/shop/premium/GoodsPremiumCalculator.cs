/*
 * Prices in diamonds what a player lacks for a product or a set of costs. The pricing methods
 * choose which costs count. CalculatePremiumCostForMissingResources then sums up what stock and
 * instant items do not cover, and GetPremiumValue turns that sum into a whole price with the
 * product's factor and maximum. Whether the missing resources can be bought at all is a separate
 * question, answered without a price.
 */
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Premium;

/// <summary>Calculates how many diamonds the player pays for missing resources.</summary>
public interface IGoodsPremiumCostCalculator
{
    /// <summary>The price before the product's factor, rounding and maximum are applied.</summary>
    float GetPremiumScoreForMissingResources(IPremiumPurchasable product);

    int GetPremiumForMissingResources(IPremiumPurchasable product);

    /// <summary>The price of the resources that are missing for the given costs. Diamonds among the costs are ignored.</summary>
    int GetPremiumForMissingResources(ResourceCollection costs);

    /// <summary>The price of all missing resources except coins and supplies.</summary>
    int GetPremiumForMissingResourcesWithoutCoinsOrResources(IPremiumPurchasable product);

    bool CanMissingResourcesBePurchased(IPremiumPurchasable product);

    int GetPremiumForMissingCityEntityUpgradeResources(IPremiumPurchasable product);
}

/// <summary>Calculates in single precision, so that the prices are the same as on the server.</summary>
public sealed class GoodsPremiumCalculator(IResourceModelDataProvider resources, IInventoryDataProvider inventory)
    : IGoodsPremiumCostCalculator
{
    public float GetPremiumScoreForMissingResources(IPremiumPurchasable product) =>
        CalculatePremiumCostForMissingResources(product, product.GetResourceCosts());

    public int GetPremiumForMissingResources(IPremiumPurchasable product) => GetPremiumValue(product, product.GetResourceCosts());

    public int GetPremiumForMissingResources(ResourceCollection costs) => GetPremiumForMissingResources(
        new CostsWithoutProduct(costs.CreateFilter().ExcludeTypes(ResourceType.PREMIUM).Filter().ToCollection()));

    public int GetPremiumForMissingResourcesWithoutCoinsOrResources(IPremiumPurchasable product) => GetPremiumValue(
        product,
        product.GetResourceCosts().CreateFilter().ExcludeTypes(ResourceType.MONEY, ResourceType.SUPPLIES)
            .Filter().ToCollection());

    /// <summary>
    /// Also true when nothing is missing, since an empty set is contained in any other. Instant
    /// items are not counted as held here, unlike in the prices.
    /// </summary>
    public bool CanMissingResourcesBePurchased(IPremiumPurchasable product) =>
        resources.GetPurchasableResources().IsSupersetOf(resources.GetMissingResourcesFor(product.GetResourceCosts()).Ids);

    /// <summary>
    /// Prices like GetPremiumForMissingResources, but a product without costs is logged and yields
    /// 0.
    /// </summary>
    public int GetPremiumForMissingCityEntityUpgradeResources(IPremiumPurchasable product)
    {
        if (product.GetResourceCosts() is { } costs)
            return GetPremiumValue(product, costs);
        Log.Error("Upgrade Resource collection was null. Are you calling this on a non-city entity product?");
        return 0;
    }

    private int GetPremiumValue(IPremiumPurchasable product, ResourceCollection costs)
    {
        // The factor is applied before rounding up: a sum of 12.25 with factor 0.5 gives 6.125 and
        // so 7. A maximum of 5 would then lower it to 5.
        var price = (int)MathF.Ceiling(CalculatePremiumCostForMissingResources(product, costs) * product.GetPremiumCostFactor());
        return product.HasMaxPremiumValue() ? Math.Min(price, product.GetMaxPremiumValue()) : price;
    }

    private float CalculatePremiumCostForMissingResources(IPremiumPurchasable product, ResourceCollection costs)
    {
        // Works on a copy, because the instant items are added to it and must not end up in the
        // player's stock.
        var held = resources.GetResourcesByType(costs.Ids).MutableCopy();
        foreach (var item in inventory.GetInstantItems())
            held.AddTo(ResourceType.GetResourceTypeForItemConfig(item.ItemConfig), item.Amount);
        // A boost of zero or less becomes 1, which keeps the division below from failing or
        // turning the price negative.
        var boost = product.GetExpectedBoost() is > 0 and var expected ? expected : 1;
        var sum = 0f;
        foreach (var (type, missing) in held.GetMissingResourcesTo(costs))
        {
            // With ratio 0.5 and 30 missing, a resource adds 15, or 7.5 if it is a basic good and
            // the boost is 2. Reordering this arithmetic can change the last digits of the float.
            // A type without configuration adds nothing.
            if (resources.GetResourceConfiguration(type) is { } config)
                sum += config.Ratio * missing / (resources.IsResourceInResourceSet(type, ResourceSetId.BASIC_GOODS) ? boost : 1);
            else
                Log.Warning("no cost config found for Resource: " + type);
        }

        return sum;
    }

    /// <summary>
    /// Lets bare costs pass through the same calculation as a product. Factor 1 and boost 1 leave
    /// the sum unscaled.
    /// </summary>
    private sealed class CostsWithoutProduct(ResourceCollection costs) : PremiumPurchasable
    {
        public override ResourceCollection GetResourceCosts() => costs;

        public override float GetPremiumCostFactor() => 1;

        public override int GetMaxPremiumValue() => 0;

        public override float GetExpectedBoost() => 1;
    }
}

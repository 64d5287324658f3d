namespace Tessary.Client.Game.Shop.Premium;

/// <summary>Prices what the player lacks for a product. Instant items of the inventory count as held.</summary>
public interface IGoodsPremiumCostCalculator
{
    /// <summary>The raw sum, without the product's factor, rounding and maximum.</summary>
    float GetPremiumScoreForMissingResources(IPremiumPurchasable product);

    int GetPremiumForMissingResources(IPremiumPurchasable product);

    /// <summary>Leaves coins and supplies out.</summary>
    int GetPremiumForMissingResourcesWithoutCoinsOrResources(IPremiumPurchasable product);

    /// <summary>Whether every missing kind is for sale. Here only the stock counts.</summary>
    bool CanMissingResourcesBePurchased(IPremiumPurchasable product);

    int GetPremiumForMissingCityEntityUpgradeResources(IPremiumPurchasable product);
}

using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Calculates how much the player collects with a given boost. A boost of 0.5 increases the amount by half.</summary>
public static class ProductionPickupHelper
{
    public static int CalculateCoinPickupAmount(ICityEntity entity, IEntityProduct currentProduct, float resourceBoost)
    {
        var coins = currentProduct.Revenue.GetValueFor(ResourceType.MONEY);
        return (int)MathF.Round((resourceBoost + 1) * GetProducedShare(entity, currentProduct) * coins);
    }

    public static int CalculatePickupAmountForResourceType(
        ResourceType resourceType, IEntityProduct currentProduct, float resourceBoost) =>
        (int)MathF.Round((resourceBoost + 1) * currentProduct.Revenue.GetValueFor(resourceType));

    /// <summary>How much of the production time has passed, from 0 to 1.</summary>
    public static float GetProducedShare(ICityEntity entity, IEntityProduct product) =>
        entity.GetRemainingTimeUntilStateTransition() is >= 1 and var remaining
            ? 1 - (float)remaining / product.ProductionTime
            : 1;
}

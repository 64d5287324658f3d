using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>An id that names no building gets the boosts of the whole city only.</summary>
public interface IBoostDataProvider
{
    /// <summary>What the boosts add to the amount.</summary>
    /// <param name="isBoosted">A raised base production alone does not count.</param>
    int GetProductionBoostAmountForEntity(
        int staticProductionAmount, ResourceType resourceType, int entityId, out bool isBoosted);

    bool IsProductionBoostedForEntity(Resource resource, int entityId);

    /// <summary>What one category adds to the amount, rounded up.</summary>
    int GetBoostedProductionAmountForCategory(ResourceType resourceType, int resourceValue, BoostCategory category, int entityId);
}

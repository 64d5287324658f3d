using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Production;

public interface IBoostDataProvider
{
    /// <summary>What the boosts add to the amount.</summary>
    int GetProductionBoostAmountForEntity(int staticProductionAmount, ResourceType resourceType, int entityId, out bool isBoosted);
}

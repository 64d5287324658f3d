using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Requirements;

public interface ICityEntitySellCostDataProvider
{
    /// <summary>What a sale changes: the player gets the positive amounts and loses the negative ones.</summary>
    MutableResourceCollection GetEntitySellCosts(ICityEntity cityEntity);
}

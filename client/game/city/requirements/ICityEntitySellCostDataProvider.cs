using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Requirements;

public interface ICityEntitySellCostDataProvider
{
    /// <summary>What a sale changes: the player gets the positive amounts and loses the negative ones.</summary>
    MutableResourceCollection GetEntitySellCosts(ICityEntity cityEntity);
}

/*
 * Holds the price of a chest; the second constructor reads it from the server's record.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Chests;

public sealed record ChestCostConfig(string ChestId, ResourceCollection Costs, int PremiumCostPerOne)
{
    public ChestCostConfig(ChestCostsVO vo) : this(vo.chestId, ResourceCollectionBuilder.From(vo.costs), vo.premiumCostPerOne)
    {
    }
}

/*
 * Takes the records of the production boosts; the list may be null.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductionBoostConfigSetters
{
    void SetProductionBoosts(List<ProductionBoostVO>? boosts);
}

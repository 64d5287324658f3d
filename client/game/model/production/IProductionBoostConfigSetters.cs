/*
 * Write side of the production boost configuration; takes null in place of a list.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Production;

public interface IProductionBoostConfigSetters
{
    void SetProductionBoosts(List<ProductionBoostVO>? boosts);
}

/*
 * Takes the premium prices into the model; CityQueriesConfiguration reserves it for
 * CoreModelsStartupParser.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Premium;

public interface IPremiumConstantsSetter
{
    void SetConstants(List<PremiumPriceVO> prices);
}

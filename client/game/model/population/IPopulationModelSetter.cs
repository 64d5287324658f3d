/*
 * Write side of the population model; ResourceConfigurationMapping limits which classes receive
 * it.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Population;

public interface IPopulationModelSetter
{
    void SetPopulation(CityPopulationVO population);
}

using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Population;

public interface IPopulationModelSetter
{
    void SetPopulation(CityPopulationVO population);
}

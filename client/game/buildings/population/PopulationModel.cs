using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Population;

public sealed class PopulationModel : InvalidatableModel, IPopulationModelDataGetter, IPopulationModelSetter
{
    public int WorkingPopulation { get; private set; }

    public int AvailablePopulation => TotalPopulation - WorkingPopulation;

    public int TotalPopulation { get; private set; }

    public void SetPopulation(CityPopulationVO population) =>
        (TotalPopulation, WorkingPopulation) = (population.currentPopulation, population.currentPopulationDemand);

    public override void Invalidate() => (TotalPopulation, WorkingPopulation) = (0, 0);
}

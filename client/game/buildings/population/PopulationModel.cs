using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>The city's population, as last reported by the server.</summary>
public interface IPopulationModelDataGetter
{
    int WorkingPopulation { get; }

    /// <summary>Negative if the buildings need more population than the city has.</summary>
    int AvailablePopulation { get; }

    int TotalPopulation { get; }
}

public interface IPopulationModelSetter
{
    void SetPopulation(CityPopulationVO population);
}

public sealed class PopulationModel : InvalidatableModel, IPopulationModelDataGetter, IPopulationModelSetter
{
    public int WorkingPopulation { get; private set; }

    public int AvailablePopulation => TotalPopulation - WorkingPopulation;

    public int TotalPopulation { get; private set; }

    public void SetPopulation(CityPopulationVO population)
    {
        TotalPopulation = population.currentPopulation;
        WorkingPopulation = population.currentPopulationDemand;
    }

    public override void Invalidate()
    {
        TotalPopulation = 0;
        WorkingPopulation = 0;
    }
}

using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>As the server last reported it. A change comes with an update of the population resource.</summary>
public interface IPopulationModelDataGetter
{
    int WorkingPopulation { get; }

    /// <summary>Negative when buildings demand more than there is.</summary>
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

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>As the server last reported it. A change comes with an update of the population resource.</summary>
public interface IPopulationModelDataGetter
{
    int WorkingPopulation { get; }

    /// <summary>Negative when buildings demand more than there is.</summary>
    int AvailablePopulation { get; }

    int TotalPopulation { get; }
}

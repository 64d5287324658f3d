namespace Tessary.Client.Game.Buildings.Population;

public interface IPopulationModelDataProvider
{
    /// <summary>What the finished, producing residences provide by their configurations.</summary>
    int GetResidencePopulation();
}

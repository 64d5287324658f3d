using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Population;

public interface IPopulationModelDataProvider
{
    /// <summary>
    /// Returns the population that the residences provide, without boosts. Counts only finished residences that are producing
    /// resources.
    /// </summary>
    int GetResidencePopulation();
}

public sealed class PopulationModelDataProvider(ICityEntitiesModelDataProvider entities) : IPopulationModelDataProvider
{
    public int GetResidencePopulation() => entities.GetEntitiesForType(CityEntityType.RESIDENTIAL)
        .Concat(entities.GetEntitiesForType(CityEntityType.PREMIUM_RESIDENTIAL))
        .Where(residence => residence.ActiveLevel() >= 1 && residence.CurrentProduct is not null)
        .Sum(residence => residence.CityEntityConfig.Provisions.GetResource(ResourceType.POPULATION).Value);
}

/*
 * Passes each entity record of the startup data to the entities model, which updates or adds an
 * entity and announces each change. A city map without entities is treated as an empty list.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>
/// The named parsers come first, because the entity records are resolved against configurations.
/// </summary>
[After(
    typeof(CityEntityConfigsStartupParser), typeof(CityMapStartupParser), typeof(PopulationStartupParser),
    typeof(ProductionBoostsStartupParser), typeof(UnlockedItemsStartupParser))]
public sealed class CityEntitiesStartupParser(ICityEntitiesModelSetters entities) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        foreach (var entity in startup.city_map.entities ?? [])
            entities.UpdateCityEntity(entity, updateEventRequired: true);
    }
}

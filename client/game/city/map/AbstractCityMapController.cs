using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Map;

/// <summary>A controller that changes the city immediately. The server's answers later overwrite the change.</summary>
public abstract class AbstractCityMapController(ICityEntitiesModelSetters cityModel) : QuorController
{
    protected ICityEntitiesModelSetters CityModel => cityModel;

    protected void UpdateCityMapDataVos(params IEnumerable<CityMapEntityVO?>? entities)
    {
        foreach (var record in entities?.OfType<CityMapEntityVO>() ?? [])
            cityModel.UpdateCityEntity(record, updateEventRequired: true);
    }
}

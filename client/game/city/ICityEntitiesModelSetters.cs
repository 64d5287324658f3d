/*
 * Changes the city's entities; kept apart from reading so that few classes need it.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City;

public interface ICityEntitiesModelSetters
{
    void UpdateCityEntity(CityMapEntityVO entity, bool updateEventRequired);

    void SetEntityInteractionDisabled(ICityEntity entity, bool isDisabled);
}

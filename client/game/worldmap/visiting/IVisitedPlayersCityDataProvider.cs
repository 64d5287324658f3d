/*
 * Joins the general city map queries with those about the visit, and adds a lookup by grid cell.
 */
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitedPlayersCityDataProvider : IAbstractCityMapDataProvider, IVisitedPlayersCityModelGetters
{
    ICityEntity? GetEntityAtGridPosition(GridPosition position);
}

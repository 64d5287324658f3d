/*
 * Serves the visited city to its readers. The queries about the visit pass straight on to the
 * model, and GetCityEntities supplies the base class with the entities of the stored city. It
 * keeps no state of its own, so the answers follow the model at once.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitedPlayersCityDataProvider : IAbstractCityMapDataProvider, IVisitedPlayersCityModelGetters
{
    ICityEntity? GetEntityAtGridPosition(GridPosition position);
}

public sealed class VisitedPlayersCityDataProvider(IVisitedPlayersCityModelGetters model)
    : AbstractCityMapDataProvider, IVisitedPlayersCityDataProvider
{
    public IVisitedCity? GetVisitedCity() => model.GetVisitedCity();

    public IBasePlayer? GetNextPlayerToVisit() => model.GetNextPlayerToVisit();

    public bool HasDownloadedPlayerCity() => model.HasDownloadedPlayerCity();

    /// <summary>
    /// Takes the first entity whose whole area, not just its origin, contains the cell. Null if
    /// none does.
    /// </summary>
    public ICityEntity? GetEntityAtGridPosition(GridPosition position) =>
        GetCityEntities().FirstOrDefault(entity => entity.IsPositionInEntityArea(position));

    /// <summary>
    /// Without a stored city this is an empty list, so a lookup finds nothing instead of failing.
    /// </summary>
    protected override IReadOnlyList<ICityEntity> GetCityEntities() => GetVisitedCity()?.CityEntities ?? [];
}

/*
 * Holds one loaded city, which VisitingController builds from the server's answer and
 * VisitedPlayersCityModel stores until it is replaced or dropped.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitedCity
{
    /// <summary>
    /// Entities whose config was not found are already left out.
    /// </summary>
    IReadOnlyList<ICityEntity> CityEntities { get; }

    IUnlockedAreasModel UnlockedAreasModel { get; }

    string CityName { get; }

    IGuildPlayer Player { get; }

    /// <summary>
    /// Null if the server sent an id that PlayerRelation does not know.
    /// </summary>
    IPlayerRelation? RelationToVisitedCity { get; }

    int TechnologySectionId { get; }
}

/// <summary>Another player's city. Later changes to the city are not included.</summary>
public sealed record VisitedCity(
    IReadOnlyList<ICityEntity> CityEntities, IUnlockedAreasModel UnlockedAreasModel, string CityName, IGuildPlayer Player,
    IPlayerRelation? RelationToVisitedCity, int TechnologySectionId) : IVisitedCity;

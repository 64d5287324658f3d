/*
 * Describes another player's city to its readers without setters, with a null relation if the
 * server's relation id is unknown to the client.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitedCity
{
    IReadOnlyList<ICityEntity> CityEntities { get; }

    IUnlockedAreasModel UnlockedAreasModel { get; }

    string CityName { get; }

    IGuildPlayer Player { get; }

    IPlayerRelation? RelationToVisitedCity { get; }

    int TechnologySectionId { get; }
}

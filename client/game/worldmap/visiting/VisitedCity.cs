using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>Another player's city as it was when it was fetched.</summary>
public sealed record VisitedCity(
    IReadOnlyList<ICityEntity> CityEntities, IUnlockedAreasModel UnlockedAreasModel, string CityName, IGuildPlayer Player,
    IPlayerRelation? RelationToVisitedCity, int TechnologySectionId) : IVisitedCity;

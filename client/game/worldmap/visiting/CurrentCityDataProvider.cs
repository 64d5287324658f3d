/*
 * Answers questions about the city on the screen by choosing, at each call, between the data of
 * the visited city and that of the player's own city. Every choice rests on Visited, which needs
 * both the Visiting game state and a stored city. The choice is not cached, so the answers switch
 * as soon as the state or the stored city changes.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>The city on the screen: the visited player's city during a visit, otherwise the player's own city.</summary>
public interface ICurrentCityDataProvider
{
    IAbstractCityMapDataProvider? GetCurrentDataProvider();

    Race? GetCurrentRace();

    int GetTechnologyIndex();

    InhabitantsStreetsProvider GetInhabitantsStreetsProvider();

    bool IsVisiting();
}

public sealed class CurrentCityDataProvider(
    IVisitedPlayersCityDataProvider visitedCity, IGameStateModelDataProvider gameState, IOwnPlayerModelDataProvider ownPlayer,
    ICityModelDataProvider ownCity, IOwnStreetDataProvider ownStreets, IVisitingStreetDataProvider visitedStreets)
    : ICurrentCityDataProvider, IShownCity
{
    /// <summary>
    /// Both are built once and kept, so switching between the cities only picks one of two existing
    /// objects.
    /// </summary>
    private readonly InhabitantsStreetsProvider ownInhabitantStreets = new(ownStreets),
        visitingInhabitantStreets = new(visitedStreets);

    /// <summary>
    /// Null in the Visiting state too while no city is stored yet, so callers still get the own
    /// city's data until the download is done.
    /// </summary>
    private IVisitedCity? Visited => gameState.CurrentGameStateId == GameStateId.Visiting ? visitedCity.GetVisitedCity() : null;

    IEnumerable<string>? IShownCity.BuildingConfigIds =>
        GetCurrentDataProvider()?.GetAllBuildings().Select(building => building.ConfigId);

    public IAbstractCityMapDataProvider GetCurrentDataProvider() => IsVisiting() ? visitedCity : ownCity;

    public Race? GetCurrentRace() => Visited is { } city ? city.Player.Race : ownPlayer.Race;

    public int GetTechnologyIndex() => Visited?.TechnologySectionId ?? ownPlayer.TechnologySectionIndex;

    public InhabitantsStreetsProvider GetInhabitantsStreetsProvider() =>
        IsVisiting() ? visitingInhabitantStreets : ownInhabitantStreets;

    public bool IsVisiting() => Visited is not null;
}

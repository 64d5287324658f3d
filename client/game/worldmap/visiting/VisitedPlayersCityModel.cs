/*
 * Stores the visited city and the player whose city is to be fetched next. VisitingController
 * writes both, and VisitedPlayersCityDataProvider reads them. The two values are independent:
 * storing a city does not clear the next player.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitedPlayersCityModelGetters
{
    IVisitedCity? GetVisitedCity();

    /// <summary>Returns the player whose city will be loaded next.</summary>
    IBasePlayer? GetNextPlayerToVisit();

    bool HasDownloadedPlayerCity();
}

public interface IVisitedPlayersCityModelSetters
{
    void SetPlayersCity(VisitedCity city);

    void SetNextPlayerToVisit(IBasePlayer? player);

    /// <summary>Removes the visited city. Fires no signal.</summary>
    void Reset();
}

public sealed class VisitedPlayersCityModel(VisitedPlayersCityDataChangedSignal.Trigger changed)
    : InvalidatableModel, IVisitedPlayersCityModelSetters, IVisitedPlayersCityModelGetters
{
    private VisitedCity? visitedCity;
    private IBasePlayer? nextPlayer;

    public IVisitedCity? GetVisitedCity() => visitedCity;

    public IBasePlayer? GetNextPlayerToVisit() => nextPlayer;

    public bool HasDownloadedPlayerCity() => visitedCity is not null;

    public void SetPlayersCity(VisitedCity city)
    {
        // Stored before the signal fires, so that listeners already find the new city.
        visitedCity = city;
        changed.Fire();
    }

    public void SetNextPlayerToVisit(IBasePlayer? player) => nextPlayer = player;

    /// <summary>
    /// Leaves nextPlayer set, so that a player chosen before the old city is unloaded can still be
    /// visited.
    /// </summary>
    public void Reset() => visitedCity = null;

    /// <summary>
    /// Clears the next player as well, unlike Reset.
    /// </summary>
    public override void Invalidate()
    {
        visitedCity = null;
        nextPlayer = null;
    }
}

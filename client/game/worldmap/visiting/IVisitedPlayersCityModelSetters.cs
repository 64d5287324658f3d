using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitedPlayersCityModelSetters
{
    void SetPlayersCity(VisitedCity city);

    void SetNextPlayerToVisit(IBasePlayer? player);

    /// <summary>Drops the visited city, and tells nobody.</summary>
    void Reset();
}

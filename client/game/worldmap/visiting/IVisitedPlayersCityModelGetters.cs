using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitedPlayersCityModelGetters
{
    IVisitedCity? GetVisitedCity();

    /// <summary>Whose city is to be fetched.</summary>
    IBasePlayer? GetNextPlayerToVisit();

    bool HasDownloadedPlayerCity();
}

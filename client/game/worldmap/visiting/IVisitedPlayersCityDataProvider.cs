using Tessary.Client.Game.City;

namespace Tessary.Client.Game.WorldMap.Visiting;

[Unbuilt]
public interface IVisitedPlayersCityDataProvider
{
    bool HasDownloadedPlayerCity();

    GridPosition GetMainHallCenterPosition();
}

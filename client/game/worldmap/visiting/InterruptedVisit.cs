/*
 * Reports a visit as under way while a visited city is stored, and gives it up through the command
 * that empties the visiting models.
 */
using Tessary.Client.Core.Content.DownloadScreen;

namespace Tessary.Client.Game.WorldMap.Visiting;

public sealed class InterruptedVisit(IVisitedPlayersCityDataProvider city, UnloadVisitedCityCommand unload) : IInterruptedVisit
{
    public bool IsUnderWay => city.HasDownloadedPlayerCity();

    public void GiveUp() => unload.Execute();
}

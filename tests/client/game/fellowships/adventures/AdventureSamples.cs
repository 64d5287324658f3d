using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class AdventureSamples
{
    /// <summary>The world's own: the window of any other closes at the next news.</summary>
    [Sample]
    public static IWaypoint Waypoint(TestClient client)
    {
        var adventure = client.Get<IFellowshipAdventureDataProvider>();
        client.RunUntil(() => adventure.GetWaypoint("orange_1") is not null);
        return adventure.GetWaypoint("orange_1")!;
    }

    [Sample]
    public static ContributorsRankingParam Contributors() => new(
        [ResourceType.GetResourceTypeForString("marble"), ResourceType.PREMIUM, null],
        [new WaypointContributor(FellowshipSamples.Neighbour(), [40, 0, 12_345])]);
}

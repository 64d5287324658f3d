using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class AdventureSamples
{
    [Sample]
    public static IWaypoint Waypoint() => new Waypoint("orange_1", [], WaypointState.UNLOCKED, 100);

    [Sample]
    public static ContributorsRankingParam Contributors() => new(
        [ResourceType.GetResourceTypeForString("marble"), ResourceType.PREMIUM, null],
        [new WaypointContributor(FellowshipSamples.Neighbour(), [40, 0, 12_345])]);
}

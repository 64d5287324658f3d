using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <param name="Amounts">The amount that the member paid into each of the waypoint's chests. Always has three entries.</param>
public sealed record WaypointContributor(IBasePlayer Player, int[] Amounts);

/// <param name="ContributionColumns">The resource that each chest takes; null for a chest whose costs are unknown.</param>
public sealed record ContributorsRankingParam(
    IReadOnlyList<ResourceType?> ContributionColumns, IReadOnlyList<WaypointContributor> Contributors);

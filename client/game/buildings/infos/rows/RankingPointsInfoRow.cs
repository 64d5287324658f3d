/*
 * Shows the ranking points of a building. The number is taken unchanged from the configuration, so
 * nothing is worked out here.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class RankingPointsInfoRow : BuildingInfoRow
{
    public override string GetLabel() => this._("Ranking points:");

    public override ResourceType? GetResourceType() => ResourceType.RANKING_POINTS;

    protected override int GetInternalValue(ICityEntityConfig config) => config.RankingPoints;
}

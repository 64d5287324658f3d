/*
 * Makes one row for each resource type in the current level's capacities; a type found only at the
 * next level gets none.
 */
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Factories;

public sealed class CapacityBuildingInfoFactory : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        subject.Current.Capacities.Ids.Select(type => CreateRow<CapacityInfoRow>(subject, type));
}

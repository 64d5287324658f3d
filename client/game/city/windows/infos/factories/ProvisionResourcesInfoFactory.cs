/*
 * Makes one row for each resource type in the shown config's provisions that counts as a provision
 * resource. The upgrade tab reads the next level, otherwise the current one; a missing config
 * gives no rows.
 */
using Tessary.Client.Game.City.Windows.Infos.Rows;
using Tessary.Client.Game.Model.Provisions;

namespace Tessary.Client.Game.City.Windows.Infos.Factories;

public sealed class ProvisionResourcesInfoFactory(IProvisionResourcesDataProvider provisions) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        ((subject.IsOnUpgradeTab ? subject.Next : subject.Current)?.Provisions.Resources.Ids ?? [])
            .Where(provisions.IsProvisionResource)
            .Select(type => CreateRow<ProvisionResourceInfoRow>(subject, type));
}

/*
 * Makes a row for each provision resource of the level on display: the next level on the upgrade
 * tab, otherwise the current one. Without a next level, the upgrade tab gets none.
 */
using Tessary.Client.Game.Buildings.Infos.Rows;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Buildings.Infos.Factories;

public sealed class ProvisionResourcesInfoFactory(IProvisionResourcesDataProvider provisions) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        ((subject.IsOnUpgradeTab ? subject.Next : subject.Current)?.Provisions.Resources.Ids ?? [])
            .Where(provisions.IsProvisionResource)
            .Select(type => CreateRow<ProvisionResourceInfoRow>(subject, type));
}

/*
 * Matches workshops and registers the main product, provisions and ranking points. The test asks
 * the type itself whether it is a workshop instead of comparing it with one type.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class WorkshopBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type.IsWorkshop;

    protected override void RegisterRows()
    {
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRowFactory<ProvisionResourcesInfoFactory>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

/*
 * Matches portals and registers their slots, boost, requirement factor, capacities, production and
 * points.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class PortalBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.PORTAL;

    protected override void RegisterRows()
    {
        RegisterRow<ProductionSlotsCountInfoRow>();
        RegisterRow<PortalProductionBoostInfoRow>();
        RegisterRow<PortalRequirementFactorInfoRow>();
        RegisterRowFactory<CapacityBuildingInfoFactory>();
        // The default production factory is not registered here, so a portal that does not need a
        // row per resource gets no row from either factory.
        RegisterRowFactory<MixedResourcesProductionInfoFactory>();
        RegisterRow<TotalPrestigeInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

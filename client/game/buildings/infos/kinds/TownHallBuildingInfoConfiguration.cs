/*
 * Matches the town hall and registers coin and supply capacity, provisions, neighbourly help and
 * ranking points. The capacities are single rows here, not rows made by
 * CapacityBuildingInfoFactory.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class TownHallBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.TOWN_HALL;

    protected override void RegisterRows()
    {
        RegisterRow<CoinCapacityRow>();
        RegisterRow<SupplyCapacityInfoRow>();
        RegisterRowFactory<ProvisionResourcesInfoFactory>();
        RegisterRow<NeighbourlyHelpInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

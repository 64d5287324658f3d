/*
 * Matches manufactories and registers their basic, sentient and ascended production with time and
 * ranking points.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class ManufactureBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.MANUFACTURE;

    protected override void RegisterRows()
    {
        // This factory and the next test the same condition with opposite outcomes, so at most one
        // of them adds rows for a building.
        RegisterRowFactory<MixedResourcesProductionInfoFactory>();
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRow<SentientProductionRow>();
        RegisterRow<AscendedProductionRow>();
        RegisterRow<ProductionTimeInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

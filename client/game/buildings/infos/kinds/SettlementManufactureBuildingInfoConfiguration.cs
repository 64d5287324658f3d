/*
 * Matches manufactories of the races category and registers a production row per slot in place of
 * the basic goods rows.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class SettlementManufactureBuildingInfoConfiguration(ICityEntityConfigsModelDataProvider configs)
    : AbstractBuildingInfoConfiguration
{
    /// <summary>
    /// Such a building also passes the plain type test in ManufactureBuildingInfoConfiguration, so
    /// the two kinds overlap and the caller's choice between them matters.
    /// </summary>
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) =>
        config.Type == CityEntityType.MANUFACTURE && configs.IsEntityInCategory(CityEntityCategory.Races, config);

    protected override void RegisterRows()
    {
        RegisterRowFactory<SettlementProductionRowFactory>();
        RegisterRow<SentientProductionRow>();
        RegisterRow<AscendedProductionRow>();
        RegisterRow<ProductionTimeInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

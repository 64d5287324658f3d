/*
 * Matches expiring buildings and registers population, culture, production, bonuses and ranking
 * points. The production and bonus factories decide from the config how many rows to add, so a
 * building without products or bonuses gets none from them.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class ExpiringBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.EXPIRING;

    protected override void RegisterRows()
    {
        RegisterRow<PopulationInfoRow>();
        RegisterRow<CultureInfoRow>();
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRowFactory<BuildingBonusesInfoFactory>();
        RegisterRow<RandomProductionRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

/*
 * Matches ancient wonders and registers bonuses, the main product, population, culture and ranking
 * points. The two factories add nothing for a wonder that has no bonuses or no reference product
 * at either level.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class AncientWondersBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.ANCIENT_WONDER;

    protected override void RegisterRows()
    {
        RegisterRowFactory<BuildingBonusesInfoFactory>();
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRow<PopulationInfoRow>();
        RegisterRow<CultureInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

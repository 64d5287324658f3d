/*
 * Matches both ordinary and premium residences, which share one set of rows: the main product,
 * production time, population, provisions and ranking points. A change of product at the next
 * level is handled inside the production factory.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class ResidentialBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) =>
        config.Type == CityEntityType.RESIDENTIAL || config.Type == CityEntityType.PREMIUM_RESIDENTIAL;

    protected override void RegisterRows()
    {
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRow<ProductionTimeInfoRow>();
        RegisterRow<PopulationInfoRow>();
        RegisterRowFactory<ProvisionResourcesInfoFactory>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

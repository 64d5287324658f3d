/*
 * Matches barracks and registers training time, production slots, provisions and ranking points.
 * The provisions come from a factory because their number depends on the level shown, not on the
 * building type.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class BarracksBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.BARRACK;

    protected override void RegisterRows()
    {
        RegisterRow<TrainingTimeInfoRow>();
        RegisterRow<ProductionSlotsCountInfoRow>();
        RegisterRowFactory<ProvisionResourcesInfoFactory>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

/*
 * Matches armories and registers training size, the main product and ranking points. The product
 * comes from a factory because an upgrade that changes it needs two rows.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class ArmoryBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.ARMORY;

    protected override void RegisterRows()
    {
        RegisterRow<TrainingSizeInfoRow>();
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

/*
 * Chooses the info rows for buildings of type ARMORY: the training size, whatever rows the default
 * production factory makes, and the ranking points. The type alone decides, whatever the level.
 */
using Tessary.Client.Game.City.Windows.Infos.Factories;
using Tessary.Client.Game.City.Windows.Infos.Rows;

namespace Tessary.Client.Game.City.Windows.Infos.Kinds;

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

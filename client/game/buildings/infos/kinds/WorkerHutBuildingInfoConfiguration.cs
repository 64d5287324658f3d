/*
 * Matches the worker hut and registers the workers row, the row of builder slots with their help
 * and lock marks, and ranking points.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class WorkerHutBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.WORKER_HUT;

    protected override void RegisterRows()
    {
        RegisterRow<WorkersInfoRow>();
        RegisterRow<WorkerHutNHBoostRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}

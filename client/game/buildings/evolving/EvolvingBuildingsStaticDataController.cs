/*
 * Converts the static data rows for evolving buildings into stage configurations and passes the
 * whole list to the model in one call.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Evolving;

public sealed class EvolvingBuildingsStaticDataController(IEvolvingBuildingsSetter model)
    : StaticDataController<StageConfigurationVO>(StaticDataConfiguration.EVOLVING_BUILDINGS)
{
    protected override void SetConfigModelInternal(List<StageConfigurationVO> rows) =>
        model.SetConfigurations(rows.ConvertAll(IEvolvingBuildingStageConfiguration (row) => new EvolvingBuildingStageConfiguration(row)));
}

/*
 * Binds the parts for evolving buildings: two commands go to the controller, and the model, data
 * provider and sprite resolver are registered under their interfaces. The static data controller
 * fills the model by turning each row into a stage configuration.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Evolving;

public sealed class EvolvingBuildingsStaticDataController(IEvolvingBuildingsSetter model)
    : StaticDataController<StageConfigurationVO>(StaticDataConfiguration.EVOLVING_BUILDINGS)
{
    /// <summary>
    /// The lambda names its return type because a List of the class does not convert to a List of
    /// the interface.
    /// </summary>
    protected override void SetConfigModelInternal(List<StageConfigurationVO> rows) =>
        model.SetConfigurations(
            rows.ConvertAll(IEvolvingBuildingStageConfiguration (row) => new EvolvingBuildingStageConfiguration(row)));
}

public sealed class EvolvingBuildingsConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<EvolveBuildingCommand>().To((EvolvingBuildingsController c) => c.EvolveBuilding);
        Command<OpenEvolvingBuildingStageOverviewForConfig>()
            .To((EvolvingBuildingsController c) => c.OpenEvolvingBuildingStageOverview);
    }

    protected override void BindModels()
    {
        Model<EvolvingBuildingsSpriteResolver>().As<IEvolvingBuildingsSpriteResolver>();
        // One registration covers both interfaces, so that readers see what the setter stores.
        Model<EvolvingBuildingsModel>().As<IEvolvingBuildingsGetter>().As<IEvolvingBuildingsSetter>()
            .FilledBy<EvolvingBuildingsStaticDataController>();
        Model<EvolvingBuildingsDataProvider>().As<IEvolvingBuildingsDataProvider>();
    }
}

/*
 * Registers the signals, models and controller for resources, population and premium handling.
 * Each override covers one kind of binding: signals name the model that fires them, models name
 * the interfaces they are reached through, and FilledBy names the static data controller that
 * supplies a model's content.
 */
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Model.Population;
using Tessary.Client.Game.Model.Premium;
using Tessary.Client.Game.Model.Resources.RaceSpecific;

namespace Tessary.Client.Game.Model.Resources;

public sealed class ResourceConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        // Amounts and caps have separate signals, so a listener that depends on both must
        // subscribe to both.
        Signal<ResourcesUpdateSignal>().FiredBy<ResourcesModel>();
        Signal<ResourcesUpdateCapSignal>().FiredBy<ResourcesModel>();
        Signal<ResourceConfigurationsUpdatedSignal>().FiredBy<ResourceConfigurationModel>();
    }

    protected override void BindModels()
    {
        Model<ResourcesModel>().As<IResourceModel>().As<IResourcesModelSetters>().As<IResourceModelFaker>();
        Model<ResourceModelDataProvider>().As<IResourceModelDataProvider>();
        Model<ResourceConfigurationModel>().As<IResourceConfigurationModel>().As<IResourceConfigurationModelSetters>()
            .FilledBy<ResourceConfigurationStaticDataController>();
        Model<RaceSpecificResourceModel>().As<IRaceSpecificResourceModelGetter>().As<IRaceSpecificResourceModelSetter>()
            .FilledBy<RaceSpecificResourceStaticDataController>();
        Model<RaceSpecificMappingDataProvider>().As<IRaceSpecificMappingDataProvider>();
        // The getter carries no restriction, while the setter is reserved for controllers and the
        // startup parser; a new kind of writer must be added to this list.
        Model<PopulationModel>().As<IPopulationModelDataGetter>()
            .As<IPopulationModelSetter>(onlyFor: [typeof(QuorController), typeof(CoreModelsStartupParser)]);
        Model<StorageExceedingMessageProvider>().AsSelf();
        Model<PremiumHandler>().As<IPremiumHandler>();
    }

    protected override void BindControllers() => Controller<ResourceConfigurationController>();
}

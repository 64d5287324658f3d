/*
 * Registers the resource classes for dependency injection: who fires each signal, which interfaces
 * each model is requested through, and which controller fills it with static data. Consumers
 * depend on the interfaces, so most reading and writing is split between separate ones backed by
 * the same model. A class that needs a new dependency from this area can get it only under a type
 * that is bound for it.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Resources;

public sealed class ResourceConfigurationStaticDataController(IResourceConfigurationModelSetters model)
    : StaticDataController<GoodConfigurationVO>(StaticDataConfiguration.RESOURCE_CONFIGS)
{
    protected override void SetConfigModelInternal(List<GoodConfigurationVO> rows) => model.UpdateResourceConfigurations(rows);
}

public sealed class ResourceConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        // ResourcesModel is the declared source of both stock signals, for amounts and for caps.
        Signal<ResourcesUpdateSignal>().FiredBy<ResourcesModel>();
        Signal<ResourcesUpdateCapSignal>().FiredBy<ResourcesModel>();
        Signal<ResourceConfigurationsUpdatedSignal>().FiredBy<ResourceConfigurationModel>();
    }

    protected override void BindModels()
    {
        Model<ResourcesModel>().As<IResourceModel>().As<IResourcesModelSetters>().As<IResourceModelFaker>();
        // This class also implements IResourceModel and IResourceConfigurationModel, but is bound
        // only under its own interface. Its constructor asks for those two, so binding it to them
        // as well would make it compete with the models it delegates to.
        Model<ResourceModelDataProvider>().As<IResourceModelDataProvider>();
        // FilledBy ties the model to the controller that delivers its static data rows.
        Model<ResourceConfigurationModel>().As<IResourceConfigurationModel>().As<IResourceConfigurationModelSetters>()
            .FilledBy<ResourceConfigurationStaticDataController>();
        Model<RaceSpecificResourceModel>().As<IRaceSpecificResourceModelGetter>().As<IRaceSpecificResourceModelSetter>()
            .FilledBy<RaceSpecificResourceStaticDataController>();
        Model<RaceSpecificMappingDataProvider>().As<IRaceSpecificMappingDataProvider>();
        // The setter is restricted to the types listed in onlyFor, while the getter has no such
        // limit.
        Model<PopulationModel>().As<IPopulationModelDataGetter>()
            .As<IPopulationModelSetter>(onlyFor: [typeof(QuorController), typeof(PopulationStartupParser)]);
        Model<PopulationModelDataProvider>().As<IPopulationModelDataProvider>();
        Model<ResourceDecayDataProvider>().As<IResourceDecayDataProvider>();
        Model<GoodsPremiumCalculator>().As<IGoodsPremiumCostCalculator>();
        Model<PremiumHandler>().As<IPremiumHandler>();
        // The display bindings are made only through this call.
        BindDisplay();
    }

    protected override void BindControllers() => Controller<ResourceConfigurationController>();

    private void BindDisplay()
    {
        Model<ResourceSpriteResolver>().As<IResourceSpriteResolver>();
        Model<ResourceInfoRewardReceiver>().As<IResourceInfoRewardReceiver>();
        Model<ItemResourceInfoFactory>().AsSelf();
        Model<RewardResourceInfoFactory>().AsSelf();
        // Bound both ways, so it can be requested by interface or by concrete class.
        Model<ResourceInfoFactory>().As<IResourceInfoFactory>().AsSelf();
        Model<ResourceInfoDataProvider>().As<IResourceInfoDataProvider>();
        Model<GoodsInfoDataProvider>().As<IGoodsInfoDataProvider>();
        Model<RelicInfoDataProvider>().As<IRelicInfoDataProvider>();
        Model<StorageExceedingMessageProvider>().AsSelf();
    }
}

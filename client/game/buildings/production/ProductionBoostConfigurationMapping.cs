using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Boosts, the relics' boost levels and the production queues.</summary>
[Place(43)]
public sealed class ProductionBoostConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<BoostsUpdatedSignal>();

    protected override void BindModels()
    {
        Model<ProductionBoostConfig>()
            .As<IProductionBoostConfigProvider>().As<IProductionBoostConfigSetters>(onlyFor: typeof(CoreModelsStartupParser));
        Model<BoostModel>().As<IBoostModelGetter>().As<IBoostModelSetters>(onlyFor: typeof(BoostModelDataManipulator));
        Model<BoostModelDataManipulator>().As<IBoostModelDataManipulator>();
        Model<BoostDataProvider>().As<IBoostDataProvider>();
        Model<ProductionQueueModel>()
            .As<IProductionQueueModelGetter>(onlyFor: typeof(ProductionQueueDataProvider))
            .As<IProductionQueueModelSetter>(onlyFor: typeof(ProductionQueueManipulator));
        Model<ProductionQueueDataProvider>().As<IProductionQueueDataProvider>();
        Model<ProductionQueueManipulator>().As<IProductionQueueManipulator>();
        Model<QueuePickupBonusDataProvider>().As<IQueuePickupBonusDataProvider>();
        Model<QueueProductionSlotTooltipParameterFactory>().As<IQueueProductionSlotTooltipParameterFactory>();
    }
}

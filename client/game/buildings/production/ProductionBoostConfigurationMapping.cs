/*
 * Binds the services for production boosts and queues, and contains two small ones itself. One
 * stores new active boosts and announces them, the other adds a bonus to the units of a finished
 * order. The setter interfaces of the models are each bound for a single class, so changes to that
 * data pass through one place.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Buildings.Production;

public interface IBoostModelDataManipulator
{
    void SetActiveBoosts(List<ActiveBoostVO> boosts);
}

public sealed class BoostModelDataManipulator(IBoostModelSetters model, BoostsUpdatedSignal.Trigger updated)
    : IBoostModelDataManipulator
{
    public void SetActiveBoosts(List<ActiveBoostVO> boosts)
    {
        // The model must be written before the signal fires. Product cards refresh on that signal
        // and could otherwise show the old boosts.
        model.SetActiveBoosts(boosts);
        updated.Fire();
    }
}

public interface IQueuePickupBonusDataProvider
{
    /// <summary>Returns how many units the player gets from a finished order, including bonuses.</summary>
    int CalculateResultingPickup(string baseEntityName, int normalPickup);
}

public sealed class QueuePickupBonusDataProvider(IEffectsModelDataProvider effects) : IQueuePickupBonusDataProvider
{
    /// <summary>
    /// The factor is a share on top of the normal amount, and the result is rounded up: 5 units
    /// with a factor of 0.25 make 6.25, so 7. A factor of 0 returns the normal amount untouched.
    /// </summary>
    public int CalculateResultingPickup(string baseEntityName, int normalPickup) =>
        effects.GetEffectFactor(EffectActionName.UNIT_QUEUE_PICKUP_BONUS, baseEntityName, 1) is var factor and not 0
            ? (int)MathF.Ceiling(normalPickup * (1 + factor))
            : normalPickup;
}

/// <summary>Registers the services for production boosts and production queues.</summary>
public sealed class ProductionBoostConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<BoostsUpdatedSignal>();

    protected override void BindModels()
    {
        Model<ProductSpriteResolver>().As<IProductSpriteResolver>();
        // Any class may read the boost levels, but only the startup parser gets the interface that
        // replaces them.
        Model<ProductionBoostConfig>()
            .As<IProductionBoostConfigProvider>()
            .As<IProductionBoostConfigSetters>(onlyFor: typeof(ProductionBoostsStartupParser));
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

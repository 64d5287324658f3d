using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Production;

public interface IQueueProductionSlotTooltipParameterFactory
{
    /// <summary>Describes the price and time for training as many units as possible.</summary>
    QueueProductionSlotTooltipParameter CreateQueueProductionSlotTooltipParameter(IUnitConfig unit, ICityEntityConfig config);

    QueueProductionSlotTooltipParameter CreateQueueProductionSlotTooltipParameter(ICityEntity entity, IEntityProduct product);
}

public sealed class QueueProductionSlotTooltipParameterFactory(
    IUnitsTrainingModelDataProvider training,
    IProductionQueueDataProvider queues,
    IResourceInfoDataProvider infos,
    IUnitSpriteResolver unitSprites,
    IBoostDataProvider boosts,
    IQueuePickupBonusDataProvider pickupBonus,
    IProductionDataProvider production,
    IResourceSpriteResolver resourceSprites) : IQueueProductionSlotTooltipParameterFactory
{
    private const int MINIMUM_TRAINING_SIZE = 1;

    public QueueProductionSlotTooltipParameter CreateQueueProductionSlotTooltipParameter(
        IUnitConfig unit, ICityEntityConfig config)
    {
        var size = Math.Max(training.FullAffordableTrainingSize(unit), MINIMUM_TRAINING_SIZE);
        var amount = pickupBonus.CalculateResultingPickup(config.BaseEntityName, size);
        IResourceInfo[] costs = unit.Requirement is { } each ? [infos.GetResourceInfoWithAvailability(each * size)] : [];
        return new(unit.Name, queues.GetProductionTimeForUnit(unit, config, size), costs)
        {
            Amount = amount,
            IsBoosted = size < amount,
            Level = unit.UnitLevel,
            Icon = unitSprites.GetSpriteForUnitClass(unit.UnitClass),
        };
    }

    public QueueProductionSlotTooltipParameter CreateQueueProductionSlotTooltipParameter(
        ICityEntity entity, IEntityProduct product)
    {
        var revenue = product.RevenueResource;
        return new(
            product.Name, product.ProductionTime, [.. product.GetResourceCosts().Select(infos.GetResourceInfoWithAvailability)])
        {
            Amount = production.GetTotalProductionAmountIncludingSetBonuses(product, entity.Id),
            IsBoosted = revenue is not null && boosts.IsProductionBoostedForEntity(revenue, entity.Id),
            Icon = revenue is null ? null : resourceSprites.GetSpriteForResource(revenue.Type),
        };
    }
}

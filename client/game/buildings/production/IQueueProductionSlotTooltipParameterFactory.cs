using Tessary.Client.Game.Army;

namespace Tessary.Client.Game.Buildings.Production;

public interface IQueueProductionSlotTooltipParameterFactory
{
    /// <summary>For the largest batch that the player can pay, and at least one unit.</summary>
    QueueProductionSlotTooltipParameter CreateQueueProductionSlotTooltipParameter(IUnitConfig unit, ICityEntityConfig config);

    QueueProductionSlotTooltipParameter CreateQueueProductionSlotTooltipParameter(ICityEntity entity, IEntityProduct product);
}

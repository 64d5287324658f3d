/*
 * Adapts the shared production queue view to unit training by supplying the picture of a slot, the
 * price of finishing it at once and its full duration.
 */
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Army;

public sealed class RecruitmentQueueView : BaseProductionQueueView
{
    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;

    /// <summary>
    /// Null if the queue finds no unit for the slot.
    /// </summary>
    protected override Sprite? GetSpriteForSlot(IProductionQueueSlot slot) =>
        Queues.GetUnitForQueueSlot(slot) is { } unit ? unitSprites.GetSpriteForUnit(unit) : null;

    protected override int GetInstantFinishCosts(int remainingSeconds) =>
        PremiumCalculator.GetInstantTrainingCosts(remainingSeconds);

    // An order that was placed before the barracks became faster keeps its longer time.
    protected override int GetInitialProductionTimeForSlot(IProductionQueueSlot slot) =>
        Math.Max(Queues.GetUnitProductionTimeForSlot(slot), slot.InitialRemainingTime);
}

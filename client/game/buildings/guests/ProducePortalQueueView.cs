/*
 * Gives the shared queue view its portal-specific answers: a slot's sprite, the cost of finishing
 * at once and the initial production time.
 */
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Guests;

public sealed class ProducePortalQueueView : BaseProductionQueueView
{
    [Inject] private readonly IProductSpriteResolver sprites = null!;

    /// <summary>
    /// A slot for which no product is found gets a null sprite.
    /// </summary>
    protected override Sprite? GetSpriteForSlot(IProductionQueueSlot slot) =>
        Queues.GetQueueSlotProduct(slot) is { } product ? sprites.GetSpriteForProduct(product) : null;

    protected override int GetInstantFinishCosts(int remainingSeconds) =>
        PremiumCalculator.GetInstantFinishPortalConstructsCosts(remainingSeconds);

    protected override int GetInitialProductionTimeForSlot(IProductionQueueSlot slot) =>
        Queues.GetResourceProductionTimeForSlot(slot);
}

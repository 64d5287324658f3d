/*
 * Raises the amount picked up from a queue by the building's bonus and rounds up, so 10 with a
 * factor of 0.25 becomes 13.
 */
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Buildings.Production;

public sealed class QueuePickupBonusDataProvider(IEffectsModelDataProvider effects) : IQueuePickupBonusDataProvider
{
    public int CalculateResultingPickup(string baseEntityName, int normalPickup) =>
        effects.GetEffectFactor(EffectActionName.UNIT_QUEUE_PICKUP_BONUS, baseEntityName, 1) is var factor and not 0
            ? (int)MathF.Ceiling(normalPickup * (1 + factor))
            : normalPickup;
}

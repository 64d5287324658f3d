/*
 * Overrides the time text and its color in the production slot tooltip. Both rely on the same
 * effect name, so the color marks a time that the effect applies to.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>Shows a spell's production time, including the reduction by the player's active effects.</summary>
public sealed class MagicAcademyQueueProductionSlotTooltipContentMediator : QueueProductionSlotTooltipContentMediator
{
    [Inject] private readonly IEffectsModelDataProvider effects = null!;

    private static EffectActionName Reduction => EffectActionName.ACADEMY_PRODUCTION_TIME_REDUCTION;

    protected override string GetTimeText() =>
        TimeFormatting.GetStaticTimeDisplay(effects.GetReducedTimeByEffect(Reduction, Param.Time));

    /// <summary>
    /// Depends on whether the effect is active, not on a comparison of the two times.
    /// </summary>
    protected override Color GetTimeTextColor() => effects.HasEffect(Reduction) ? Colors.Boosted : base.GetTimeTextColor();
}

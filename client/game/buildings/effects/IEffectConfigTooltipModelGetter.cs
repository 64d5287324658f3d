/*
 * Hands out the effect tooltips as one read-only map.
 */
namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigTooltipModelGetter
{
    IReadOnlyDictionary<int, EffectConfigMetadataTooltip> GetEffectConfigTooltips();
}

/*
 * Exposes the tooltips as a read-only dictionary keyed by effect config id.
 */
namespace Tessary.Client.Game.Model.Effects;

public interface IEffectConfigTooltipModelGetter
{
    IReadOnlyDictionary<int, EffectConfigMetadataTooltip> GetEffectConfigTooltips();
}

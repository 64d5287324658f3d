/*
 * Finds one tooltip by effect config id; callers must handle a null result.
 */
namespace Tessary.Client.Game.Model.Effects;

public interface IEffectConfigTooltipModelDataProvider
{
    EffectConfigMetadataTooltip? GetEffectConfigTooltip(int configId);
}

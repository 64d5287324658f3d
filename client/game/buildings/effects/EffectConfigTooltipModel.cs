/*
 * Keeps the effect tooltips by effect config id, built from static data records. SetConfigs
 * replaces the whole content, and readers share the same dictionary.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigTooltipModelGetter
{
    IReadOnlyDictionary<int, EffectConfigMetadataTooltip> GetEffectConfigTooltips();
}

public interface IEffectConfigTooltipModelManipulator
{
    /// <summary>Replaces all tooltips. If there are two tooltips for the same effect, the second is used.</summary>
    void SetConfigs(List<EffectConfigMetadataTooltipVO> records);
}

public sealed class EffectConfigTooltipModel
    : InvalidatableModel, IEffectConfigTooltipModelGetter, IEffectConfigTooltipModelManipulator
{
    private readonly Dictionary<int, EffectConfigMetadataTooltip> effectConfigTooltips = [];

    /// <summary>
    /// Returns the live dictionary, not a copy, so a caller that holds on to it sees it emptied and
    /// refilled by the next SetConfigs.
    /// </summary>
    public IReadOnlyDictionary<int, EffectConfigMetadataTooltip> GetEffectConfigTooltips() => effectConfigTooltips;

    public void SetConfigs(List<EffectConfigMetadataTooltipVO> records)
    {
        // Without this, tooltips whose effect is missing from the new records would stay.
        effectConfigTooltips.Clear();
        foreach (var tooltip in records.ConvertAll(record => new EffectConfigMetadataTooltip(record)))
            effectConfigTooltips[tooltip.EffectConfigId] = tooltip;
    }

    public override void Invalidate() => effectConfigTooltips.Clear();
}

using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigTooltipModelManipulator
{
    /// <summary>Replaces all tooltips. Of two for one effect the later counts.</summary>
    void SetConfigs(List<EffectConfigMetadataTooltipVO> records);
}

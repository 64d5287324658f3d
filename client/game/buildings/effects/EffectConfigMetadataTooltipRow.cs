using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

/// <param name="Value">A fixed value to show. If it is missing, the calculator determines the value.</param>
public sealed record EffectConfigMetadataTooltipRow(
    string? Title, string Format, string Calculator, string? IconId, string? Value, bool Boosted)
{
    public EffectConfigMetadataTooltipRow(EffectConfigMetadataTooltipRowVO vo)
        : this(vo.title, vo.format, vo.calculator, vo.iconId, vo.value, vo.boosted)
    {
    }

    public EffectConfigMetadataTooltipRow(IEffectMetaData metaData)
        : this(metaData.Name, metaData.Format, metaData.Calculator, metaData.IconId, null, metaData.IsBoosted)
    {
    }
}

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigTooltipModelDataProvider
{
    /// <summary>An effect without tooltip is reported.</summary>
    EffectConfigMetadataTooltip? GetEffectConfigTooltip(int configId);

    /// <summary>The row's text for that building.</summary>
    string GetValue(EffectConfigMetadataTooltipRow row, int effectConfigId, ICityEntityConfig entityConfig);
}

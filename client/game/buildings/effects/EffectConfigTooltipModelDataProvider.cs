/*
 * Finds the tooltip of an effect and turns its rows into display text. A row either carries its
 * own value, or names a calculator that works the value out from the effect and the building's
 * level and stage. The row's format then decides how the number is written.
 */
using System.Globalization;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectConfigTooltipModelDataProvider
{
    /// <summary>Returns null and reports an error if the effect has no tooltip.</summary>
    EffectConfigMetadataTooltip? GetEffectConfigTooltip(int configId);

    /// <summary>Returns the text of a tooltip row for the given building.</summary>
    string GetValue(EffectConfigMetadataTooltipRow row, int effectConfigId, ICityEntityConfig entityConfig);
}

public sealed class EffectConfigTooltipModelDataProvider(
    IEffectConfigTooltipModelGetter model,
    IBonusValueCalculationProvider calculators,
    IBonusValueFormattingProvider formatters,
    IEffectConfigModelDataProvider configs) : IEffectConfigTooltipModelDataProvider
{
    private const string FORMATTER_SIMPLE_VALUE = "simple_value";

    public EffectConfigMetadataTooltip? GetEffectConfigTooltip(int configId)
    {
        // On a miss, TryGetValue leaves tooltip null, so the method reports the error and still
        // returns normally.
        if (!model.GetEffectConfigTooltips().TryGetValue(configId, out var tooltip))
        {
            ErrorTracking.RecordException(
                "EffectConfigMetadataTooltipNullReferenceException",
                $"Could not find EffectConfigMetadataTooltip for {configId}");
        }

        return tooltip;
    }

    public string GetValue(EffectConfigMetadataTooltipRow row, int effectConfigId, ICityEntityConfig entityConfig)
    {
        var effect = configs.GetEffectConfigById(effectConfigId);
        if (!string.IsNullOrEmpty(row.Value))
        {
            // A value in the row takes the place of the calculator. "0.5" is returned unchanged
            // for simple_value, but goes to the formatter as a number for other formats; text such
            // as "abc" is returned as it is. The invariant culture keeps the point a decimal
            // separator on every device.
            return row.Format != FORMATTER_SIMPLE_VALUE && float.TryParse(row.Value, CultureInfo.InvariantCulture, out var given)
                ? formatters.Format(row.Format, given, entityConfig, effect)
                : row.Value;
        }

        // Checked only here because a row with its own value can be shown without a known effect,
        // while the calculator needs one.
        if (effect is null)
            return "";

        var stage = entityConfig.IsEvolving ? entityConfig.EvolveStage : 0;
        var value = calculators.Calculate(row.Calculator, effect, entityConfig.Level, isUpgrade: false, stage);
        return formatters.Format(row.Format, value, entityConfig, effect);
    }
}

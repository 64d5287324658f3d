namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>Both numbers rounded down, and shortened from one thousand.</summary>
public sealed class ProgressBarShortIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{Short(value)} {divider} {Short(maxValue)}";

    private static string Short(float amount) => ((int)amount).AsFormattedAmount(IntegerExtensions.SHORT_KILO_THRESHOLD);
}

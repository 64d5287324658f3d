namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>Both numbers rounded down, and shortened from ten thousand.</summary>
public sealed class ProgressBarAmountFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{((int)value).AsFormattedAmount()} {divider} {((int)maxValue).AsFormattedAmount()}";
}

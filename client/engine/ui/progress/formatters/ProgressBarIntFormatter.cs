namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>Both numbers rounded up, and shortened from ten thousand.</summary>
public sealed class ProgressBarIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{((int)MathF.Ceiling(value)).AsFormattedAmount()} {divider} {((int)MathF.Ceiling(maxValue)).AsFormattedAmount()}";
}

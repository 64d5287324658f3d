namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>Rounds both numbers up to whole numbers, and shortens large ones, such as 12.3k.</summary>
public sealed class ProgressBarIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{((int)MathF.Ceiling(value)).AsFormattedAmount()} {divider} {((int)MathF.Ceiling(maxValue)).AsFormattedAmount()}";
}

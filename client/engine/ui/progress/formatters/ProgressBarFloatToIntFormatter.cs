namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>Both numbers rounded down and written in full.</summary>
public sealed class ProgressBarFloatToIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{(long)MathF.Floor(value)} {divider} {(long)MathF.Floor(maxValue)}";
}

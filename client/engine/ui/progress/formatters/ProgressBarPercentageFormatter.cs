namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>For a value that is a percentage already.</summary>
public sealed class ProgressBarPercentageFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{value:0.0}%";
}

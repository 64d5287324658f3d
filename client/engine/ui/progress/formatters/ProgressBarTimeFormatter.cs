namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>The seconds that are left.</summary>
public sealed class ProgressBarTimeFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        TimeFormatting.GetRunningTimeDisplay((int)(maxValue - value));
}

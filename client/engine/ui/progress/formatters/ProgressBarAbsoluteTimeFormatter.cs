namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>The value is a number of seconds.</summary>
public sealed class ProgressBarAbsoluteTimeFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        TimeFormatting.GetRunningTimeDisplay(value);
}

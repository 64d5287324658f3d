namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>Makes the text on a <see cref="ProgressBar"/>.</summary>
public abstract class AbstractProgressBarFormatter
{
    /// <summary>The formatter that a template means by its short name.</summary>
    public static AbstractProgressBarFormatter Parse(string name) => name switch
    {
        "int" => new ProgressBarIntFormatter(),
        "short-int" => new ProgressBarShortIntFormatter(),
        "float-to-int" => new ProgressBarFloatToIntFormatter(),
        "amount" => new ProgressBarAmountFormatter(),
        "investment" => new ProgressBarInvestmentFormatter(),
        "percentage" => new ProgressBarPercentageFormatter(),
        "time" => new ProgressBarTimeFormatter(),
        "absolute-time" => new ProgressBarAbsoluteTimeFormatter(),
        _ => throw new FormatException(
            "expected one of int, short-int, float-to-int, amount, investment, percentage, time, absolute-time"),
    };

    public abstract string GetFormattedValue(float value, float maxValue, string divider);
}

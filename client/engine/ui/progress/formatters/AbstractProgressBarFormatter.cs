namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>Shows the value, a number of seconds, as a time.</summary>
public sealed class ProgressBarAbsoluteTimeFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        TimeFormatting.GetRunningTimeDisplay(value);
}

/// <summary>Rounds both numbers down, and shortens numbers from 10,000 up, such as 12.3k.</summary>
public sealed class ProgressBarAmountFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{((int)value).AsFormattedAmount()} {divider} {((int)maxValue).AsFormattedAmount()}";
}

/// <summary>Rounds both numbers down and writes them in full.</summary>
public sealed class ProgressBarFloatToIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{(long)MathF.Floor(value)} {divider} {(long)MathF.Floor(maxValue)}";
}

/// <summary>
/// Rounds the cost up and the paid amount down, so that both look the same only when everything is paid.
/// </summary>
public sealed class ProgressBarInvestmentFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider)
    {
        var cost = ((int)maxValue).AsFormattedCostAmount();
        return $"{((int)value == (int)maxValue ? cost : ((int)value).AsFormattedAmount())} {divider} {cost}";
    }
}

/// <summary>Shows a value that is already a percentage.</summary>
public sealed class ProgressBarPercentageFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{value:0.0}%";
}

/// <summary>Rounds both numbers down, and shortens numbers from 1,000 up, such as 1.23k.</summary>
public sealed class ProgressBarShortIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{Short(value)} {divider} {Short(maxValue)}";

    private static string Short(float amount) => ((int)amount).AsFormattedAmount(IntegerExtensions.SHORT_KILO_THRESHOLD);
}

/// <summary>Shows the seconds that are left until the maximum, as a time.</summary>
public sealed class ProgressBarTimeFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        TimeFormatting.GetRunningTimeDisplay((int)(maxValue - value));
}

/// <summary>Makes the text on a <see cref="ProgressBar"/>.</summary>
public abstract class AbstractProgressBarFormatter
{
    /// <summary>Returns the formatter for the short name that a template uses.</summary>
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

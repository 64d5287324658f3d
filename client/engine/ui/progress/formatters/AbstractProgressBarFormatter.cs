namespace Tessary.Client.Engine.Ui.Progress.Formatters;

/// <summary>The value is a number of seconds.</summary>
public sealed class ProgressBarAbsoluteTimeFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        TimeFormatting.GetRunningTimeDisplay(value);
}

/// <summary>Both numbers rounded down, and shortened from ten thousand.</summary>
public sealed class ProgressBarAmountFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{((int)value).AsFormattedAmount()} {divider} {((int)maxValue).AsFormattedAmount()}";
}

/// <summary>Both numbers rounded down and written in full.</summary>
public sealed class ProgressBarFloatToIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{(long)MathF.Floor(value)} {divider} {(long)MathF.Floor(maxValue)}";
}

/// <summary>What is paid rounds down and the cost up, so the two read the same only once it is all paid.</summary>
public sealed class ProgressBarInvestmentFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider)
    {
        var cost = ((int)maxValue).AsFormattedCostAmount();
        return $"{((int)value == (int)maxValue ? cost : ((int)value).AsFormattedAmount())} {divider} {cost}";
    }
}

/// <summary>For a value that is a percentage already.</summary>
public sealed class ProgressBarPercentageFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{value:0.0}%";
}

/// <summary>Both numbers rounded down, and shortened from one thousand.</summary>
public sealed class ProgressBarShortIntFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        $"{Short(value)} {divider} {Short(maxValue)}";

    private static string Short(float amount) => ((int)amount).AsFormattedAmount(IntegerExtensions.SHORT_KILO_THRESHOLD);
}

/// <summary>The seconds that are left.</summary>
public sealed class ProgressBarTimeFormatter : AbstractProgressBarFormatter
{
    public override string GetFormattedValue(float value, float maxValue, string divider) =>
        TimeFormatting.GetRunningTimeDisplay((int)(maxValue - value));
}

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

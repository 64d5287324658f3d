using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Frame.Texts;

/// <summary>Formats numbers such as percentages and file sizes for players, in the thread's culture.</summary>
public static partial class FloatExtensions
{
    private const float Kilobyte = 1024, Megabyte = 1024 * Kilobyte, Gigabyte = 1024 * Megabyte;

    [GeneratedRegex(@"-?0[.,]0*[1-9]")]
    private static partial Regex UpToFirstDigit { get; }

    public static float AsPercentage(this float value) => value * 100;

    public static float AsOnePercent(this float value) => value / 100;

    /// <summary>For a value that is a percentage already.</summary>
    public static string AsPercentageBase(this float value) => $"{value}%";

    public static float AsRoundedPercentage(this float value, int decimals = 2) => (float)Round(value * 100, decimals);

    public static string AsFormattedPercentage(this float value, int decimals = 0) => $"{value.AsRoundedPercentage(decimals)}%";

    public static string AsFormattedPercentageWithOneDecimal(this float value) => $"{value.AsRoundedPercentage(1):N1}%";

    public static string AsCappedFormattedPercentage(this float value) => $"{Math.Clamp(value.AsRoundedPercentage(0), 0, 100)}%";

    /// <summary>Formats a bonus as the resulting percentage: 0.25 becomes "125%".</summary>
    public static string AsFormattedExtraPercentage(this float value) => $"{Round(value + 1, 2) * 100:0}%";

    /// <summary>
    /// Converts a boost factor to percent: 1.25 becomes 25. A minus sign marks a decrease, so -1.25 becomes -25.
    /// </summary>
    public static float AsBoostPercentage(this float value) => (int)((Round(value, 2) - (value >= 0 ? 1 : -1)) * 100);

    public static string AsFormattedBoostPercentage(this float value) => $"{value.AsBoostPercentage()}%";

    public static string AsFormattedSignedBoostPercentage(this float value) => $"{value.AsBoostPercentage().AsSignedAmount()}%";

    public static string AsSignedAmount(this float value) => value.ToString("+0;-#");

    public static string AsSignedPercentageAmount(this float value) => $"{(value * 100).AsSignedAmount()}%";

    /// <summary>Formats a number of bytes, such as "512.00B" or "1.50kB".</summary>
    public static string AsFormattedDataUnit(this float value, bool addUnit = true)
    {
        if (!FitsDecimal(value))
            return value.ToString();
        var (size, unit) = value switch
        {
            >= Gigabyte => (Gigabyte, "GB"),
            >= Megabyte => (Megabyte, "MB"),
            >= Kilobyte => (Kilobyte, "kB"),
            _ => (1, "B"),
        };
        return $"{(decimal)(value / size):N2}{(addUnit ? unit : "")}";
    }

    public static string AsFormattedAmount(this float amount) =>
        amount < 10_000 ? amount.ToString() : $"{MathF.Floor(amount / 1000)}k";

    /// <summary>Removes all digits after the first one that is not zero: 0.0123 becomes "0.01".</summary>
    public static string AsFormattedValueBelowOne(this float amount)
    {
        if (Math.Abs(amount) < 1)
            return UpToFirstDigit.Match(amount.ToString("0.##########")) is { Success: true } match ? match.Value : "0";
        ErrorTracking.RecordException("FormattingFloatFailure", "Should not be used with values bigger than 1");
        return amount.ToString();
    }

    /// <summary>Maps the range from1..to1 to the range from2..to2. Values outside the range are not clamped.</summary>
    public static float Remap(this float input, float from1, float to1, float from2, float to2) =>
        (input - from1) * (to2 - from2) / (to1 - from1) + from2;

    private static bool FitsDecimal(float value) => Math.Abs(value) < 7.9e28f;

    /// <summary>
    /// Rounds as a <see cref="decimal"/>, because a float cannot represent numbers such as 0.005 exactly. Values that do not fit,
    /// such as the result of 0 / 0, become 0.
    /// </summary>
    private static decimal Round(float value, int decimals) =>
        FitsDecimal(value) && Math.Round((decimal)value, decimals) is not 0 and var rounded ? rounded : 0;
}

namespace Tessary.Client.Core.Frame.Texts;

/// <summary>Formats whole numbers for players, in the thread's culture.</summary>
public static class IntegerExtensions
{
    public const int DEFAULT_KILO_THRESHOLD = 10_000;
    public const int SHORT_KILO_THRESHOLD = 1000;
    public const int DEFAULT_MILLION_THRESHOLD = 1_000_000;

    /// <summary>
    /// Formats an amount, such as "9999", "12.3k" or "1.23m". Rounds down, so that an amount never looks larger than it is.
    /// </summary>
    public static string AsFormattedAmount(
        this int amount, int kiloThreshold = DEFAULT_KILO_THRESHOLD, int millionThreshold = DEFAULT_MILLION_THRESHOLD) =>
        amount.FormatAmount(kiloThreshold, millionThreshold, ceilValue: false);

    /// <summary>Formats a cost. Rounds up, so that a cost never looks smaller than it is.</summary>
    public static string AsFormattedCostAmount(
        this int amount, int kiloThreshold = DEFAULT_KILO_THRESHOLD, int millionThreshold = DEFAULT_MILLION_THRESHOLD) =>
        amount.FormatAmount(kiloThreshold, millionThreshold, ceilValue: true);

    /// <summary>Formats an amount with its sign, such as "+0", "+12.3k" or "-5".</summary>
    public static string AsSignedFormattedAmount(
        this int amount, int kiloThreshold = DEFAULT_KILO_THRESHOLD, int millionThreshold = DEFAULT_MILLION_THRESHOLD) =>
        (amount >= 0 ? "+" : "") + amount.AsFormattedAmount(kiloThreshold, millionThreshold);

    public static string FormatAmount(this int amount, int kiloThreshold, int millionThreshold, bool ceilValue)
    {
        var size = Math.Abs((long)amount);
        var text = IsGreaterOrEqualWhenRoundedThan(size, millionThreshold, ceilValue) ? amount.FormatAsMillion(ceilValue)
            : size < kiloThreshold ? amount.ToString()
            : amount.FormatAsKilo(ceilValue);
        return HighlightAsFormatted.Highlight(text, "red");
    }

    public static string FormatAsKilo(this int value, bool ceilValue) => Shorten(value, 1000, "k", ceilValue);

    public static string FormatAsMillion(this int value, bool ceilValue) => Shorten(value, 1_000_000, "m", ceilValue);

    /// <summary>Formats an amount of diamonds in full, without "k" or "m".</summary>
    public static string AsFormattedPremiumAmount(this int amount) => HighlightAsFormatted.Highlight(amount.ToString(), "orange");

    /// <summary>The caption of a button that costs diamonds.</summary>
    public static string AsPremiumPriceOf(this int amount, string action) => $"{amount.AsFormattedPremiumAmount()} {action}";

    public static string AsPercentageAmount(this int amount, bool useSign = false) =>
        useSign ? $"{amount.AsSignedAmount()}%" : $"{amount}%";

    public static string AsSignedAmount(this int value) => value.ToString("+0;-#");

    public static string AsAmountTimes(this int value) => $"{value}x";

    public static string AsTimesAmount(this int value) => $"x{value}";

    public static string AsTimesFormattedAmount(this int value) => $"x{value.AsFormattedAmount()}";

    public static string AsTimesFormattedPremiumAmount(this int value) => $"x{value.AsFormattedPremiumAmount()}";

    public static string OfMaximum(this int value) => $"/{value}";

    /// <summary>Formats a value with an upper limit. If the limit is 99, all larger values become "99+".</summary>
    public static string AsCappedValue(this int value, int cap) => value <= cap ? value.ToString() : $"{cap}+";

    /// <summary>
    /// Divides, and rounds the result to <paramref name="fractionDigits"/> decimals: away from zero if
    /// <paramref name="ceilValue"/> is true, otherwise toward zero.
    /// </summary>
    public static float Divide(this int value, int divisor, ushort fractionDigits, bool ceilValue)
    {
        var scale = Math.Pow(10, fractionDigits);
        var rounding = ceilValue ? MidpointRounding.ToPositiveInfinity : MidpointRounding.ToZero;
        var scaled = value * scale / divisor;
        return (float)(Math.CopySign(Math.Round(Math.Abs(scaled), rounding), scaled) / scale);
    }

    public static int CeilToNextMultipleOf(this int value, int increment) => ((double)value).CeilToNextMultipleOf(increment);

    public static int FloorToNextMultipleOf(this int value, int increment) => ((double)value).FloorToNextMultipleOf(increment);

    /// <summary>Uses banker's rounding: in steps of 10, 25 becomes 20, and 35 becomes 40.</summary>
    public static int RoundToNextMultipleOf(this int value, int increment) => ((double)value).RoundToNextMultipleOf(increment);

    public static int CeilToNextMultipleOf(this double value, int increment) =>
        ToMultiple(value, increment, MidpointRounding.ToPositiveInfinity);

    public static int FloorToNextMultipleOf(this double value, int increment) =>
        ToMultiple(value, increment, MidpointRounding.ToNegativeInfinity);

    public static int RoundToNextMultipleOf(this double value, int increment) =>
        ToMultiple(value, increment, MidpointRounding.ToEven);

    // Single precision removes the tiny error of a product like 1.1 * 100.
    private static int ToMultiple(double value, int increment, MidpointRounding rounding) =>
        increment < 1 ? (int)Math.Round(value, rounding) : increment * (int)MathF.Round((float)(value / increment), rounding);

    /// <summary>
    /// Whether an amount reaches the threshold. With <c>ceilValue</c>, the amount is first rounded up to a multiple of ten, so
    /// that 99991 counts as 100000.
    /// </summary>
    private static bool IsGreaterOrEqualWhenRoundedThan(long size, long threshold, bool ceilValue) =>
        (ceilValue ? (size + 9) / 10 * 10 : size) >= threshold;

    private static string Shorten(int value, long unit, string suffix, bool ceilValue)
    {
        var size = Math.Abs((long)value);
        var (scale, format) = IsGreaterOrEqualWhenRoundedThan(size, 100 * unit, ceilValue) ? (1, "0")
            : IsGreaterOrEqualWhenRoundedThan(size, 10 * unit, ceilValue) ? (10, "0.0")
            : (100, "0.00");
        var digits = (size * scale + (ceilValue ? unit - 1 : 0)) / unit;
        return ((decimal)(Math.Sign(value) * digits) / scale).ToString(format) + suffix;
    }
}

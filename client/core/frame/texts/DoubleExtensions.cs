namespace Tessary.Client.Core.Frame.Texts;

public static class DoubleExtensions
{
    /// <summary>Formats a factor as the change in percent: 1.25 becomes "25%".</summary>
    public static string AsPercentage(this double value) => $"{Math.Round((Math.Round(value, 2) - 1) * 100)}%";

    public static double RoundUpWithDecimal(this double value, int decimalPlaces)
    {
        var scale = Math.Pow(10, decimalPlaces);
        return Math.Ceiling(value * scale) / scale;
    }
}

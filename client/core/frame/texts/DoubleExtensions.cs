namespace Tessary.Client.Core.Frame.Texts;

public static class DoubleExtensions
{
    /// <summary>The factor 1.25 is "25%".</summary>
    public static string AsPercentage(this double value) => $"{Math.Round((Math.Round(value, 2) - 1) * 100)}%";

    public static double RoundUpWithDecimal(this double value, int decimalPlaces)
    {
        var scale = Math.Pow(10, decimalPlaces);
        return Math.Ceiling(value * scale) / scale;
    }
}

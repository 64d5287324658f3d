namespace Tessary.Client.Core.Frame.Texts;

public static class NumberFormatExtensions
{
    /// <summary>"99999", then whole thousands: "123k".</summary>
    public static string FormattedValue(this int number) => number < 100_000 ? number.ToString() : $"{number / 1000}k";
}

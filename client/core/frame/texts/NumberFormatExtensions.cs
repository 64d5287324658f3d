namespace Tessary.Client.Core.Frame.Texts;

public static class NumberFormatExtensions
{
    /// <summary>Shows numbers from 100,000 as whole thousands, such as "123k".</summary>
    public static string FormattedValue(this int number) => number < 100_000 ? number.ToString() : $"{number / 1000}k";
}

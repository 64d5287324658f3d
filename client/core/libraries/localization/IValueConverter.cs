namespace Tessary.Client.Core.Libraries.Localization;

public interface IValueConverter
{
    /// <summary>
    /// Returns the text to show for a key. <paramref name="value"/> is the key's translation, or null if there is none.
    /// </summary>
    string ConvertValue(string key, string? value, int pluralCount);
}

namespace Tessary.Client.Core.Libraries.Localization;

public interface IValueConverter
{
    /// <summary>The text to show for a key; <paramref name="value"/> is null when it has no translation.</summary>
    string ConvertValue(string key, string? value, int pluralCount);
}

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Shows the key itself where a translation is missing.</summary>
public sealed class DefaultValueConverter : IValueConverter
{
    public string ConvertValue(string key, string? value, int pluralCount) => string.IsNullOrEmpty(value) ? key : value;
}

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>
/// Helps translators by marking missing texts. Depending on the settings, it also shows the keys, or takes the texts from a debug
/// table.
/// </summary>
public sealed class DebugValueConverter(LocalizationSettings settings) : IValueConverter
{
    public string ConvertValue(string key, string? value, int pluralCount)
    {
        if (settings.DebugSettings.ShowLocaFromDevJsont)
        {
            if (settings.LoadTable("devLoca") is not { } table)
                return "Could not load devloca. Please start manually.";
            value = table.GetItem(key)?.ValueFor(pluralCount);
        }

        if (string.IsNullOrEmpty(value))
            return $"{key} | missing";
        return settings.DebugSettings.ShowTranslationWithKey ? $"{value} | {key}" : value;
    }
}

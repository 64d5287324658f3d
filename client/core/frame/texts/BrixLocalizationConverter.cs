namespace Tessary.Client.Core.Frame.Texts;

/// <summary>
/// A key such as "GUILDS|Mage" consists of a context and the English text. The English text is shown if there is no translation.
/// </summary>
public sealed class BrixLocalizationConverter : IValueConverter
{
    public static string GetKeyWithoutContext(string key) => Wording.Untranslated(key);

    public string ConvertValue(string key, string? value, int pluralCount)
    {
        if (!string.IsNullOrEmpty(value))
            return value;
        return BuildDefines.IsShowingDebugLocalizationInfo ? key : GetKeyWithoutContext(key);
    }
}

namespace Tessary.Client.Core.Frame.Texts;

/// <summary>A key is a context, a bar and the English text; without a translation that text shows.</summary>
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

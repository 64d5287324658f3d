namespace Tessary.Client.Core.Frame.Texts;

/// <summary>
/// A key such as "GUILDS|Mage" consists of a context and the English text. The English text is shown if there is no translation.
/// </summary>
public sealed class BrixLocalizationConverter : IValueConverter
{
    // The keys keep these misprints, because the translations of all languages refer to the keys.
    private static readonly (string Misprint, string Correction)[] Corrections =
    [
        ("something mssing", "something missing"), ("problem persist ", "problem persists "), ("see the all of", "see all of"),
        ("Congratulation!", "Congratulations!"), ("Subscribe our", "Subscribe to our"), ("Archmage) change", "Archmage), change"),
    ];

    public static string GetKeyWithoutContext(string key) => Wording.Untranslated(key);

    public string ConvertValue(string key, string? value, int pluralCount)
    {
        if (!string.IsNullOrEmpty(value))
            return value;
        if (BuildDefines.IsShowingDebugLocalizationInfo)
            return key;
        var text = GetKeyWithoutContext(key);
        foreach (var (misprint, correction) in Corrections)
            text = text.Replace(misprint, correction);
        return text;
    }
}

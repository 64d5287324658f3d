namespace Tessary.Client.Core.Libraries.Localization;

public static class LocaleExtensions
{
    // One entry for each Locale value, in the same order. Only the last value, zh_TW, has no entry.
    private static readonly string[] MarketIds =
    [
        "en",
        "ae", "ar", "bs", "bg", "br", "ch", "cn", "cz", "dk", "de",
        "en", "es", "fi", "fr", "gr", "hr", "hu", "id", "il", "it",
        "jp", "kr", "lt", "mx", "nl", "no", "pl", "pt", "ro", "rs",
        "ru", "sg", "si", "sk", "se", "th", "tr", "uk", "us",
    ];

    public static int NoPlural(int count) => 0;

    public static int SimplePlural(int count) => count == 1 ? 0 : 1;

    public static string ToMarketId(this Locale locale) => MarketIds.ElementAtOrDefault((int)locale) ?? "en";

    /// <summary>
    /// Converts English to <see cref="Locale.en_DK"/>, which all English-speaking markets use, and every kind of Chinese to
    /// <see cref="Locale.zh_CN"/>.
    /// </summary>
    public static Locale ToLocale(this SystemLanguage systemLanguage) => systemLanguage switch
    {
        SystemLanguage.English => Locale.en_DK,
        SystemLanguage.Catalan => Locale.es_ES,
        SystemLanguage.SerboCroatian => Locale.hr_HR,
        SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional => Locale.zh_CN,
        >= SystemLanguage.Afrikaans and < SystemLanguage.Unknown
            when Enum.TryParse(SystemLanguages.CultureNameOf(systemLanguage).Replace('-', '_'), out Locale locale) => locale,
        _ => Locale.Unknown,
    };
}

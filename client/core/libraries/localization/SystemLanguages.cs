/*
 * Maps culture names of the operating system to SystemLanguage values, and those values back to
 * culture names. Both directions share the array CultureNames, in which the numeric value of a
 * language is the index of its culture. Of first handles the codes that need their own rule, such
 * as Chinese scripts and regions, and then searches the array by its two-letter codes.
 * StringFormat uses the way back to choose the culture for numbers and dates.
 */
namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>The languages that a device can be set to.</summary>
public enum SystemLanguage
{
    /// <summary>
    /// The position of a value is its index in CultureNames, so a language must be added, moved or
    /// removed in both places. German is 15, for example, and CultureNames[15] is "de-DE".
    /// </summary>
    Afrikaans, Arabic, Basque, Belarusian, Bulgarian, Catalan, Chinese, Czech, Danish, Dutch,
    English, Estonian, Faroese, Finnish, French, German, Greek, Hebrew, Hungarian, Icelandic,
    Indonesian, Italian, Japanese, Korean, Latvian, Lithuanian, Norwegian, Polish, Portuguese, Romanian,
    Russian, SerboCroatian, Slovak, Slovenian, Spanish, Swedish, Thai, Turkish, Ukrainian, Vietnamese,
    /// <summary>
    /// Unknown must stay last: its value, 42, lies just behind the 42 culture names, so
    /// CultureNameOf finds no entry for it.
    /// </summary>
    ChineseSimplified, ChineseTraditional, Unknown,
}

/// <summary>Converts the names of cultures to <see cref="SystemLanguage"/> and back.</summary>
public static class SystemLanguages
{
    // In the order of the SystemLanguage values.
    private static readonly string[] CultureNames =
    [
        "af-ZA", "ar-AE", "eu-ES", "be-BY", "bg-BG", "ca-ES", "zh-CN", "cs-CZ", "da-DK", "nl-NL",
        "en-US", "et-EE", "fo-FO", "fi-FI", "fr-FR", "de-DE", "el-GR", "he-IL", "hu-HU", "is-IS",
        "id-ID", "it-IT", "ja-JP", "ko-KR", "lv-LV", "lt-LT", "nb-NO", "pl-PL", "pt-PT", "ro-RO",
        "ru-RU", "sh-SH", "sk-SK", "sl-SI", "es-ES", "sv-SE", "th-TH", "tr-TR", "uk-UA", "vi-VN",
        "zh-CHS", "zh-CHT",
    ];

    /// <summary>The language of the operating system.</summary>
    public static SystemLanguage Current => Of(Stage.Current.Get<HostDevice>().Language.Name);

    /// <param name="cultureName">Such as "de-AT" or "zh-Hant".</param>
    public static SystemLanguage Of(string cultureName) => cultureName.Split('-', '_') switch
    {
        ["zh", "Hant" or "TW" or "HK" or "MO", ..] => SystemLanguage.ChineseTraditional,
        ["zh", _, ..] => SystemLanguage.ChineseSimplified,
        ["no" or "nn", ..] => SystemLanguage.Norwegian,
        ["hr" or "sr" or "bs", ..] => SystemLanguage.SerboCroatian,
        [var code, ..] when Array.FindIndex(CultureNames, name => name[..2] == code) is >= 0 and var index =>
            (SystemLanguage)index,
        _ => SystemLanguage.Unknown,
    };

    /// <summary>
    /// An index outside the array gives null instead of an exception, so Unknown becomes "en-US".
    /// </summary>
    internal static string CultureNameOf(SystemLanguage language) => CultureNames.ElementAtOrDefault((int)language) ?? "en-US";
}

using System.Globalization;

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>
/// Fills placeholders such as "{0}". Numbers and dates look as in the device's language, even if the game uses another language.
/// </summary>
public static class StringFormat
{
    public static CultureInfo CultureInfo => Stage.Current.Get<State>().Culture;

    public static string Format(string format, params ReadOnlySpan<object?> parameters) =>
        string.Format(CultureInfo, format, parameters);

    public static string GetLanguageIso(SystemLanguage language) => SystemLanguages.CultureNameOf(language);

    private static CultureInfo? Find(string name)
    {
        try
        {
            return CultureInfo.GetCultureInfo(name, predefinedOnly: true);
        }
        catch (CultureNotFoundException)
        {
            return null;
        }
    }

    private sealed class State
    {
        public CultureInfo Culture { get; } =
            Find(GetLanguageIso(SystemLanguages.Current)) ?? Find("en-US") ?? CultureInfo.InvariantCulture;
    }
}

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>The texts of the current language, on the main thread. No other language serves as a fall-back.</summary>
public interface ILocalizationService : IDisposable
{
    /// <summary>Raised as a switch begins, before any text is loaded.</summary>
    event Action<Locale>? OnLanguageChanged;

    /// <summary>Raised once the new texts are in place and shown.</summary>
    event Action<Locale>? OnLocalizationLoaded;

    Locale CurrentLanguage { get; }

    Locale DefaultLanguage { get; }

    IReadOnlyList<Locale> AvailableLanguages { get; }

    /// <summary>Loads nothing yet.</summary>
    void Init(Locale defaultLanguage, IReadOnlyList<Locale>? availableLanguages, ILocalisationLoader loader);

    /// <summary>If the language cannot be loaded, the texts stay as they were.</summary>
    void Switch(Locale language);

    void SetConverter(IValueFormatter valueFormatter, IValueConverter valueConverter);

    /// <summary>The available locale closest to the device's language, else the default one.</summary>
    Locale GetMatchingLocaleForSystemLanguage();

    /// <summary>The text as it stands, placeholders included.</summary>
    string GetText(string? key, int pluralCount = 0);

    string GetText(string? key, ReadOnlySpan<object?> parameters, int pluralCount = 0);

    bool IsValidKey(string? key);
}

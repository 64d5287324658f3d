using System.Globalization;
using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Shows the key itself where a translation is missing.</summary>
public sealed class DefaultValueConverter : IValueConverter
{
    public string ConvertValue(string key, string? value, int pluralCount) => string.IsNullOrEmpty(value) ? key : value;
}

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

public sealed class CoreLocalizationService : ILocalizationService
{
    private IDeviceInfoService? deviceInfoService;
    private IValueFormatter valueFormatter = new DefaultValueFormatter();
    private IValueConverter valueConverter = new DefaultValueConverter();
    private ILocalisationLoader? localeLoader;
    private LocalizationDataCollection? localizationData;

    public event Action<Locale>? OnLanguageChanged;

    public event Action<Locale>? OnLocalizationLoaded;

    public Locale CurrentLanguage { get; private set; }

    public Locale DefaultLanguage { get; private set; }

    public IReadOnlyList<Locale> AvailableLanguages { get; private set; } = [];

    public void Init(Locale defaultLanguage, IReadOnlyList<Locale>? availableLanguages, ILocalisationLoader loader) =>
        (DefaultLanguage, AvailableLanguages, localeLoader) = (defaultLanguage, availableLanguages ?? [], loader);

    public void SetConverter(IValueFormatter valueFormatter, IValueConverter valueConverter) =>
        (this.valueFormatter, this.valueConverter) = (valueFormatter, valueConverter);

    public void SetDeviceInfoService(IDeviceInfoService service) => deviceInfoService = service;

    public void Switch(Locale language)
    {
        CurrentLanguage = language;
        WriteNumbersIn(language);
        OnLanguageChanged?.Invoke(language);
        localeLoader?.LoadLocalisationData(language, table => Show(language, table), null);
    }

    public bool IsValidKey(string? key) => Find(key) is not null;

    public string GetText(string? key, int pluralCount = 0) =>
        valueConverter.ConvertValue(key ?? "", Find(key)?.ValueFor(pluralCount), pluralCount);

    public string GetText(string? key, ReadOnlySpan<object?> parameters, int pluralCount = 0) =>
        valueFormatter.FormatValue(GetText(key, pluralCount), parameters);

    public Locale GetMatchingLocaleForSystemLanguage()
    {
        var code = (deviceInfoService ??= new DeviceInfoService()).GetDeviceInfoExtras().OsLanguage.Replace('-', '_');
        var language = LanguageOf(code);
        var preferred = LocalizationSettings.Instance?.DefaultLanguages ?? [];
        var sameLanguage = preferred.Concat(AvailableLanguages)
            .Where(locale => language != "" && LanguageOf($"{locale}").Contains(language));
        return AvailableLanguages.Where(locale => locale.ToString() == code)
            .Concat(sameLanguage)
            .Append(SystemLanguages.Current.ToLocale())
            .FirstOrDefault(AvailableLanguages.Contains, DefaultLanguage);
    }

    /// <summary>Back to the state of a new service, except for the loader and the loaded texts.</summary>
    public void Dispose()
    {
        SetConverter(new DefaultValueFormatter(), new DefaultValueConverter());
        OnLanguageChanged = OnLocalizationLoaded = null;
        CurrentLanguage = DefaultLanguage = Locale.Unknown;
        AvailableLanguages = [];
    }

    private static string LanguageOf(string code) => code.Split('_')[0];

    // Formats numbers as the game's language does, whatever the computer's own language is. The country is left out, because some
    // countries mix one language's words with another's numbers.
    private static void WriteNumbersIn(Locale language)
    {
        var code = LanguageOf($"{language}");
        if (language == Locale.Unknown || CultureInfo.CurrentCulture.TwoLetterISOLanguageName == code)
            return;
        try
        {
            CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(code);
        }
        catch (CultureNotFoundException)
        {
            // Some systems know no languages at all.
        }
    }

    private LocalizationDataItem? Find(string? key) => string.IsNullOrEmpty(key) ? null : localizationData?.GetItem(key);

    private void Show(Locale language, LocalizationDataCollection table)
    {
        localizationData = table;
        Stage.Current.Get<Wording>().Translate = key => GetText(key);
        foreach (var component in Stage.Current.Scenes.FindAll<ILocalizedComponent>(includeInactive: true))
            component.UpdateComponent();
        OnLocalizationLoaded?.Invoke(language);
    }
}

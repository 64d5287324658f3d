using System.Globalization;
using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Shows the key itself where a translation is missing.</summary>
public sealed class DefaultValueConverter : IValueConverter
{
    public string ConvertValue(string key, string? value, int pluralCount) => string.IsNullOrEmpty(value) ? key : value;
}

/// <summary>Provides the texts of the current language, on the main thread.</summary>
public interface ILocalizationService : IDisposable
{
    /// <summary>Raised after <see cref="CurrentLanguage"/> has changed, but before the new texts are loaded.</summary>
    event Action<Locale>? OnLanguageChanged;

    /// <summary>Raised after the new texts were loaded and are shown.</summary>
    event Action<Locale>? OnLocalizationLoaded;

    Locale CurrentLanguage { get; }

    Locale DefaultLanguage { get; }

    IReadOnlyList<Locale> AvailableLanguages { get; }

    /// <summary>Sets the languages and the loader. Texts are loaded only by <see cref="Switch"/>.</summary>
    void Init(Locale defaultLanguage, IReadOnlyList<Locale>? availableLanguages, ILocalisationLoader loader);

    /// <summary>Changes the language. If its texts cannot be loaded, the old texts stay.</summary>
    void Switch(Locale language);

    void SetConverter(IValueFormatter valueFormatter, IValueConverter valueConverter);

    /// <summary>Returns the available locale that fits the device's language best, or else the default language.</summary>
    Locale GetMatchingLocaleForSystemLanguage();

    /// <summary>Returns the text without filling in its placeholders.</summary>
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

    /// <summary>Resets the service, but keeps the loader and the loaded texts.</summary>
    public void Dispose()
    {
        SetConverter(new DefaultValueFormatter(), new DefaultValueConverter());
        OnLanguageChanged = OnLocalizationLoaded = null;
        CurrentLanguage = DefaultLanguage = Locale.Unknown;
        AvailableLanguages = [];
    }

    private static string LanguageOf(string code) => code.Split('_')[0];

    // Sets the main thread's culture, so that numbers and dates are formatted as in the game's language. The locale's country is
    // ignored, because a locale such as en_DK would mix English words with Danish numbers. A player whose computer speaks the
    // game's language keeps the computer's formats. The minus sign is always "-", because servers understand no other.
    private static void WriteNumbersIn(Locale language)
    {
        if (language == Locale.Unknown)
            return;
        var code = LanguageOf($"{language}");
        var own = Stage.Current.Get<HostDevice>().Formats;
        try
        {
            var formats = own.TwoLetterISOLanguageName == code ? own : CultureInfo.GetCultureInfo(code);
            var culture = (CultureInfo)formats.Clone();
            culture.NumberFormat.NegativeSign = "-";
            CultureInfo.CurrentCulture = culture;
        }
        catch (CultureNotFoundException)
        {
            // Some systems have no data about languages.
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

namespace Tessary.Client.Core.Content.Localization;

/// <summary>
/// Loads the texts of a language synchronously. A language without stored texts, such as English, gets an empty table. The game
/// then shows the English text in the key, such as "Retry" in the key "MOBILE_29|Retry".
/// </summary>
/// <param name="resetBundleOnDisk">Replaces a language's downloaded texts with those that ship with the program.</param>
public sealed class BrixLocalizationLoader(
    ILocalizationAssetDataProvider localizations,
    ILocalizationDownloader downloader,
    ILocalizationAssetBundleProvider bundles,
    Action<Locale> resetBundleOnDisk) : ILocalisationLoader
{
    public void LoadLocalisationData(Locale locale, Action<LocalizationDataCollection> onLoaded, Action? onFailed)
    {
        ErrorTracking.Log($"Requested to load {locale}");
        if (!localizations.IsDataInitialized())
        {
            ErrorTracking.Log("Language not yet loaded because localization system is still initializing.");
            onFailed?.Invoke();
        }
        else if ((LoadLocalizationAsset(locale) ?? Repair(locale)) is { } table)
        {
            onLoaded(table);
        }
        else
        {
            ErrorTracking.RecordException(
                "StreamingAssetBundlesCorrupted", $"The localization bundle for {locale} could not be loaded from fallback.");
            onFailed?.Invoke();
        }
    }

    private LocalizationDataCollection? LoadLocalizationAsset(Locale locale) =>
        localizations.GetAvailableLocalization(locale) is { } entry
            ? bundles.GetLocalizationAsset(entry, downloader.GetAbsoluteBundlePath(entry))
            : new LocalizationDataCollection();

    private LocalizationDataCollection? Repair(Locale locale)
    {
        ErrorTracking.RecordException("GettingLocalizationAssetFailed", $"Could not read localization asset for {locale}.");
        resetBundleOnDisk(locale);
        return LoadLocalizationAsset(locale);
    }
}

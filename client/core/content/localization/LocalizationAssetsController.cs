/*
 * Keeps the list of stored languages up to date and switches between them. At the start,
 * SubscribeToBus sets up the loader, then merges the stored list with the shipped manifest, and
 * only then is the server's manifest requested. Each change of the model fires a signal, on which
 * the whole list is saved.
 */
namespace Tessary.Client.Core.Content.Localization;

/// <summary>
/// Switches the language immediately, with the texts that are on the device. If the server has newer texts, downloads them and
/// shows them as soon as they arrive. Only the current language is downloaded.
/// </summary>
public sealed class LocalizationAssetsController(
    ILocalizationAssetBundleProvider bundles,
    ILocalizationAssetDataProvider localizations,
    ILocalizationAssetModelSetter setter,
    ILocalizationDownloader downloader,
    LocalizationUpdatedSignal.Trigger localizationUpdated,
    AvailableLocalizationModelUpdatedSignal modelUpdated) : QuorController
{
    private static Locale CurrentGameLocale => LocalizationService.Instance.CurrentLanguage;

    public void ChangeLanguage(Locale locale)
    {
        // Until the server's manifest has arrived, nothing is requested here; the callback in
        // ApplyLocalFiles then checks the language that is current by that time.
        if (downloader.GetServerVersion() is { } serverVersion)
            RequestServerLocaIfNecessary(serverVersion, locale);
        LoadAvailableLanguage(locale);
    }

    protected override void SubscribeToBus()
    {
        var loader = new BrixLocalizationLoader(localizations, downloader, bundles, ResetDownloadedLocalization);
        LocalizationService.Instance.Init(SystemLanguages.Current.ToLocale(), null, loader);
        // Subscribed before the stored list is loaded, so that the merged list from
        // ApplyLocalFiles is saved too.
        Subscribe(
            modelUpdated, () => downloader.SaveAvailableLocalizationData(localizations.GetSerializableAvailableLocalization()));
        if (downloader.GetIncludedManifest() is { } included)
            downloader.StartLoadingAvailableLocalizationData(stored => ApplyLocalFiles(stored, included));
    }

    private void ApplyLocalFiles(AvailableLocalizationsData stored, LocalizationAssetBundleManifest included)
    {
        TagLog.Log<Tags.Assets.Localization>($"Updating localizations with version {included.Version}");
        var entries = stored.Languages;
        foreach (var info in included.AssetBundleInfos)
        {
            // Takes the last entry because the model also lets the last entry of a language win.
            var known = entries.FindLast(entry => entry.Language == info.Locale);
            // With stored version 7, a shipped 6 or 7 changes nothing, while a shipped 8 takes
            // over. Without a stored entry the comparison is false, so the shipped one is added.
            if (known?.Version >= included.Version)
                continue;
            if (known is not null)
                downloader.DeleteBundle(known);
            // The outdated entry stays in the list, but this one comes after it and replaces it in
            // the model.
            entries.Add(info.ToEntry(included.Version, isIncluded: true));
        }

        // The model must be filled before the language is loaded, because the loader refuses to
        // work while it has no entries.
        setter.UpdateAvailableLocalization(entries);
        downloader.RequestServerManifest(version => RequestServerLocaIfNecessary(version, CurrentGameLocale));
        LoadAvailableLanguage(CurrentGameLocale);
    }

    private void LoadAvailableLanguage(Locale locale)
    {
        LocalizationService.Instance.Switch(locale);
        localizationUpdated.Fire();
    }

    private void RequestServerLocaIfNecessary(int serverVersion, Locale locale)
    {
        if (!localizations.HasNewerServerVersion(locale, serverVersion))
            return;
        TagLog.Log<Tags.Assets.Cleanup>($"Server Localizations are newer: {serverVersion} starting to download them");
        downloader.RequestBundle(locale, OnLocalizationBundleDownloaded);
    }

    private void OnLocalizationBundleDownloaded(AvailableLocalizationEntryData entry)
    {
        TagLog.Log<Tags.Assets.Localization>(
            $"LocalizationAssetController - server localization bundle version {entry.Version} downloaded!");
        // With an equal path, the download has already overwritten the old file, and deleting it
        // would remove the new texts.
        if (localizations.GetAvailableLocalization(entry.Language) is { } previous && previous.BundlePath != entry.BundlePath)
            downloader.DeleteBundle(previous);
        setter.UpdateAvailableLocalization(entry);
        // The language may have changed during the download; the texts are then only recorded for
        // later.
        if (entry.Language == CurrentGameLocale)
            LoadAvailableLanguage(entry.Language);
    }

    private void ResetDownloadedLocalization(Locale locale)
    {
        if (localizations.GetAvailableLocalization(locale) is { } damaged)
            downloader.DeleteBundle(damaged);
        // Without shipped texts the entry is removed, and the loader's second try then gives an
        // empty table instead of failing again.
        if (downloader.GetIncludedManifest() is { } included && included.GetBundleInfo(locale) is { } info)
            setter.UpdateAvailableLocalization(info.ToEntry(included.Version, isIncluded: true));
        else
            setter.RemoveLocalization(locale);
    }
}

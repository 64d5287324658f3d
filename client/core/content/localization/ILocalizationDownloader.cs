namespace Tessary.Client.Core.Content.Localization;

/// <summary>The languages' files: on the content network, in the cache folder and among the shipped content.</summary>
public interface ILocalizationDownloader
{
    /// <summary>Null, after a report, if it is missing or damaged.</summary>
    LocalizationAssetBundleManifest? GetIncludedManifest();

    /// <summary>The callback gets its version; it does not follow if every try fails.</summary>
    void RequestServerManifest(Action<int> manifestLoaded);

    /// <summary>The callback follows once the file is on disk. Does nothing while that language's download runs.</summary>
    void RequestBundle(Locale locale, Action<AvailableLocalizationEntryData> bundleDownloaded);

    /// <summary>Never deletes what ships with the program.</summary>
    void DeleteBundle(AvailableLocalizationEntryData entry);

    /// <summary>The callback always follows: with empty data if the file is missing or of no use.</summary>
    void StartLoadingAvailableLocalizationData(Action<AvailableLocalizationsData> callback);

    void SaveAvailableLocalizationData(AvailableLocalizationsData localizationsData);

    /// <summary>Null until the server's manifest has arrived.</summary>
    int? GetServerVersion();

    /// <summary>The file of a download; null for a language that ships with the program.</summary>
    string? GetAbsoluteBundlePath(AvailableLocalizationEntryData entry);
}

namespace Tessary.Client.Core.Content.Localization;

public interface ILocalizationAssetDataProvider
{
    AvailableLocalizationEntryData? GetAvailableLocalization(Locale locale);

    bool HasNewerServerVersion(Locale locale, int serverVersion);

    AvailableLocalizationsData GetSerializableAvailableLocalization();

    /// <summary>Whether the texts of at least one language are stored on this device.</summary>
    bool IsDataInitialized();
}

public interface ILocalizationAssetModelSetter
{
    /// <summary>Adds the entries. Each one replaces the existing entry of its language.</summary>
    void UpdateAvailableLocalization(params IEnumerable<AvailableLocalizationEntryData> entries);

    void RemoveLocalization(Locale locale);
}

/// <summary>Knows where the texts of each language are stored on this device. A logout does not clear this model.</summary>
public sealed class LocalizationAssetModel(AvailableLocalizationModelUpdatedSignal.Trigger updated)
    : ILocalizationAssetDataProvider, ILocalizationAssetModelSetter
{
    private readonly Dictionary<Locale, AvailableLocalizationEntryData> entriesByLanguage = [];

    public AvailableLocalizationEntryData? GetAvailableLocalization(Locale locale) => entriesByLanguage.GetValueOrDefault(locale);

    public bool HasNewerServerVersion(Locale locale, int serverVersion) =>
        !(GetAvailableLocalization(locale)?.Version >= serverVersion);

    public AvailableLocalizationsData GetSerializableAvailableLocalization() => new()
    {
        Languages = [.. entriesByLanguage.Values],
        LocalizationManifestFileName = LocalizationAssetConstants.LOCA_MANIFEST_FILE_NAME,
    };

    public bool IsDataInitialized() => entriesByLanguage.Count > 0;

    public void UpdateAvailableLocalization(params IEnumerable<AvailableLocalizationEntryData> entries)
    {
        foreach (var entry in entries)
            entriesByLanguage[entry.Language] = entry;
        updated.Fire();
    }

    public void RemoveLocalization(Locale locale)
    {
        entriesByLanguage.Remove(locale);
        updated.Fire();
    }
}

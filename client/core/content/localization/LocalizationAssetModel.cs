namespace Tessary.Client.Core.Content.Localization;

public interface ILocalizationAssetDataProvider
{
    AvailableLocalizationEntryData? GetAvailableLocalization(Locale locale);

    bool HasNewerServerVersion(Locale locale, int serverVersion);

    AvailableLocalizationsData GetSerializableAvailableLocalization();

    /// <summary>Whether any language has an entry.</summary>
    bool IsDataInitialized();
}

public interface ILocalizationAssetModelSetter
{
    /// <summary>Each takes the place of its language's entry.</summary>
    void UpdateAvailableLocalization(params IEnumerable<AvailableLocalizationEntryData> entries);

    void RemoveLocalization(Locale locale);
}

/// <summary>Which bundle serves which language. It belongs to the device, so a logout leaves it alone.</summary>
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

/*
 * Tells where each language's texts are stored and whether the server has newer ones.
 */
namespace Tessary.Client.Core.Content.Localization;

public interface ILocalizationAssetDataProvider
{
    AvailableLocalizationEntryData? GetAvailableLocalization(Locale locale);

    /// <summary>
    /// Also true for a language without an entry.
    /// </summary>
    bool HasNewerServerVersion(Locale locale, int serverVersion);

    AvailableLocalizationsData GetSerializableAvailableLocalization();

    /// <summary>Whether any language has an entry.</summary>
    bool IsDataInitialized();
}

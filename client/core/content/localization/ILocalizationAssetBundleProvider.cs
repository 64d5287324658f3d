namespace Tessary.Client.Core.Content.Localization;

public interface ILocalizationAssetBundleProvider
{
    /// <summary>The entry's text table; null, after a breadcrumb, if it is missing or damaged.</summary>
    /// <param name="bundlePath">The downloaded file; null for a language that ships with the program.</param>
    LocalizationDataCollection? GetLocalizationAsset(AvailableLocalizationEntryData entry, string? bundlePath);
}

namespace Tessary.Client.Core.Content.Localization;

public interface ILocalizationAssetModelSetter
{
    /// <summary>Each takes the place of its language's entry.</summary>
    void UpdateAvailableLocalization(params IEnumerable<AvailableLocalizationEntryData> entries);

    void RemoveLocalization(Locale locale);
}

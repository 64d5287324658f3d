namespace Tessary.Client.Core.Content.Localization;

/// <summary>What is remembered between runs.</summary>
public sealed class AvailableLocalizationsData
{
    public List<AvailableLocalizationEntryData> Languages { get; set; } = [];

    /// <summary>Versions of another kind of manifest cannot be compared with today's.</summary>
    public string? LocalizationManifestFileName { get; set; }
}

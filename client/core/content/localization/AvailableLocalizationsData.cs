namespace Tessary.Client.Core.Content.Localization;

/// <summary>The list of the game's translations on this device, which is stored between runs of the program.</summary>
public sealed class AvailableLocalizationsData
{
    public List<AvailableLocalizationEntryData> Languages { get; set; } = [];

    /// <summary>
    /// The name of the manifest file that the versions in this list refer to. If the program now uses a manifest with another
    /// name, the list is discarded, because versions of different manifests cannot be compared.
    /// </summary>
    public string? LocalizationManifestFileName { get; set; }
}

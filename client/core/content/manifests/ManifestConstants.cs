/*
 * Looks up the file names that belong to a type of manifest in a small fixed table.
 */
namespace Tessary.Client.Core.Content.Manifests;

public static class ManifestConstants
{
    /// <summary>
    /// The version replaces {0}, or "*" does when old files are searched for. "manifest_v5_*.json"
    /// does not match "offers_manifest_v5_7.json", so cleaning up one type spares the other.
    /// </summary>
    private static readonly ManifestDownloadConfig[] DEFINITIONS =
    [
        new(ManifestType.MainAssets, "manifest_checksum_v5", "manifest_v5_{0}.json"),
        new(ManifestType.Offers, "offers_manifest_checksum_v5", "offers_manifest_v5_{0}.json"),
    ];

    public static ManifestDownloadConfig? GetConfig(ManifestType type)
    {
        var config = Array.Find(DEFINITIONS, definition => definition.Type == type);
        if (config is null)
        {
            // A missing entry is reported without throwing, so callers must handle null.
            ErrorTracking.RecordException(
                "UnknownManifestConfigRequested",
                $"The manifest config for {type} is not configured. Please add the config in the ManifestConstants.");
        }

        return config;
    }
}

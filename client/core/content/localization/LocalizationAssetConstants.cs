/*
 * Holds the names under which language files are requested, cached and shipped.
 */
namespace Tessary.Client.Core.Content.Localization;

public static class LocalizationAssetConstants
{
    public const string LOCA_MANIFEST_CDN_ENDPOINT = "loca_manifest_v6";
    /// <summary>
    /// Stored lists that name another manifest are discarded.
    /// </summary>
    public const string LOCA_MANIFEST_FILE_NAME = LOCA_MANIFEST_CDN_ENDPOINT + ".json";
    public const string AVAILABLE_LOCALIZATIONS_FILE_NAME = "available_localizations.json";
    public const string ASSET_BUNDLE_LOCA_SUBFOLDER = "localization";
}

using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Manifests;

/// <summary>The names of one kind of manifest, on the content network and in the cache.</summary>
public sealed record ManifestDownloadConfig(ManifestType Type, string CheckSumFilename, string ManifestFileNameFormat)
{
    private static string AssetBase => QuorAssetDownloaderConfiguration.ASSETS_CDN.GetAssetBaseUrl();

    /// <summary>The file there holds the current version.</summary>
    public string GetChecksumDownloadUrl() => $"{AssetBase}/{CheckSumFilename}-{QuorAssetDownloaderConfiguration.CacheBuster()}";

    public string GetManifestDownloadUrl(string? version)
    {
        var url = $"{AssetBase}/{GetManifestFileName(version)}";
        if (string.IsNullOrEmpty(version))
        {
            ErrorTracking.RecordException(
                "InvalidManifestDownloadUrlException",
                $"Retrieving manifest download url {url} without having the server manifest version");
        }

        return url;
    }

    /// <param name="version">One that <see cref="SafeFileName"/> accepts.</param>
    public string GetManifestPath(string version) =>
        Path.Combine(QuorAssetDownloaderConfiguration.AssetCachePath, GetManifestFileName(version));

    public string GetManifestFileName(string? version) => string.Format(ManifestFileNameFormat, version);
}

using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Manifests;

/// <summary>The addresses and file names of one kind of manifest.</summary>
public sealed record ManifestDownloadConfig(ManifestType Type, string CheckSumFilename, string ManifestFileNameFormat)
{
    private static string AssetBase => QuorAssetDownloaderConfiguration.ASSETS_CDN.GetAssetBaseUrl();

    /// <summary>The address of a small file that says which version of the manifest is the current one.</summary>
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

    /// <param name="version">A version that <see cref="SafeFileName"/> accepts.</param>
    public string GetManifestPath(string version) =>
        Path.Combine(QuorAssetDownloaderConfiguration.AssetCachePath, GetManifestFileName(version));

    public string GetManifestFileName(string? version) => string.Format(ManifestFileNameFormat, version);
}

/*
 * Holds a manifest's entry for a bundle file and presents it as something to download. The JSON
 * fills the public fields, so their names must match its keys, while the properties pass them on
 * through IAssetFileDownloadInfo and stay out of the JSON. DownloadDetails remains EMPTY until
 * AssetManifest.SetupDownloadDetails replaces it.
 */
using System.Text.Json.Serialization;

namespace Tessary.Client.Core.Content.Manifests;

/// <summary>One bundle file and the named assets in it.</summary>
public sealed class BundleConfig : IAssetFileDownloadInfo
{
    public string BundleName = "";
    public string fileName = "";
    public long fileSizeInBytes;
    public string? sha256;
    public List<AssetBundleAsset> Assets = [];

    [JsonIgnore] public string FileName => fileName;

    [JsonIgnore] public long FileSizeInBytes => fileSizeInBytes;

    [JsonIgnore] public string? Sha256 => sha256;

    [JsonIgnore] public AssetFileDownloadDetails DownloadDetails { get; set; } = AssetFileDownloadDetails.EMPTY;

    /// <summary>Ignores differences between upper and lower case.</summary>
    public AssetBundleAsset? GetAssetForReferenceName(string name) =>
        Assets.Find(asset => asset.referenceName.Equals(name, StringComparison.OrdinalIgnoreCase));

    public override string ToString() =>
        $"BundleConfig: BundleName {BundleName}, fileName {fileName}, fileSizeInBytes {fileSizeInBytes}";
}

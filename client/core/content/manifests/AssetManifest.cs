using System.Text.Json;
using System.Text.Json.Serialization;
using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Manifests;

public sealed class AudioAsset : QuorAsset
{
    public AudioAsset()
    {
    }

    public AudioAsset(AudioAsset source) : base(source)
    {
    }
}

public sealed class UIAsset : QuorAsset
{
    public UIAsset()
    {
    }

    public UIAsset(UIAsset source) : base(source)
    {
    }
}

/// <summary>Lists assets and the bundle files that hold them. Its fields are named as in the JSON.</summary>
public sealed class AssetManifest
{
    /// <summary>The start of every file's address. The file name is appended directly, without a slash.</summary>
    public string BaseURL = "";
    public List<CityEntityAsset> CityEntityAssets = [];
    public List<BundleConfigs> BundleConfigs = [];
    public List<UIAsset> UIAssets = [];
    public List<AudioAsset> AudioAssets = [];

    /// <exception cref="JsonException">The text is not a manifest, or contains null where a value is required.</exception>
    public static AssetManifest Parse(string json) =>
        JsonSerializer.Deserialize(json, ManifestJson.Default.AssetManifest) is { } manifest && manifest.HasNoGaps()
            ? manifest
            : throw new JsonException("The manifest or one of its entries is null.");

    /// <summary>Whether a file in the cache folder is a manifest. All other files there are treated as bundles.</summary>
    public static bool IsManifestFile(string name) => name.EndsWith(".json", StringComparison.Ordinal);

    public List<QuorAsset> GetAllAssets() => [.. CityEntityAssets, .. UIAssets, .. AudioAssets];

    /// <summary>Prepares all files for a download from <see cref="BaseURL"/> to the asset cache.</summary>
    public void SetupDownloadDetails()
    {
        var details = new AssetFileDownloadDetails(BaseURL, QuorAssetDownloaderConfiguration.AssetCachePath);
        foreach (var file in GetAllFiles())
            file.DownloadDetails = details;
    }

    public override string ToString() => $"QuorAssetManifest - CityAssets: {CityEntityAssets.Count} UIAssets: {UIAssets.Count} "
        + $"AudioAssets: {AudioAssets.Count} BundleConfigs: {BundleConfigs.Count}";

    private IEnumerable<IAssetFileDownloadInfo> GetAllFiles() =>
        [.. GetAllAssets().SelectMany(asset => asset.qualities), .. BundleConfigs.SelectMany(group => group.Bundles)];

    // The JSON reader itself rejects null members, but not null entries in a list.
    private bool HasNoGaps() => !GetAllAssets().Contains(null!) && !BundleConfigs.Contains(null!)
        && GetAllFiles().All(file => file is AssetFile || (file is BundleConfig bundle && !bundle.Assets.Contains(null!)));
}

[JsonSourceGenerationOptions(
    IncludeFields = true, RespectNullableAnnotations = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(AssetManifest))]
internal sealed partial class ManifestJson : JsonSerializerContext;

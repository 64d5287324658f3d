using System.Collections.Concurrent;
using System.Text.Json.Nodes;

namespace Tessary.World.Content;

/// <summary>
/// What the content network offers for download. It starts empty, with valid manifests that list nothing, since all art ships
/// with the client. The world fills in each manifest's <c>BaseURL</c> and derives the checksum from the result.
/// </summary>
public sealed class AssetShelf
{
    private const string NoAssets = """{"CityEntityAssets":[],"BundleConfigs":[],"UIAssets":[],"AudioAssets":[]}""";
    private readonly ConcurrentDictionary<string, byte[]> files = new();

    internal AssetShelf()
    {
    }

    /// <summary>The asset manifest, as JSON text.</summary>
    public string Manifest { get; set; } = NoAssets;

    public string OffersManifest { get; set; } = NoAssets;

    public string LocalizationManifest { get; set; } = """{"Version":0,"AssetBundleInfos":[]}""";

    /// <summary>Offers a bundle under the file name by which a manifest lists it, in place of any earlier one.</summary>
    public void Publish(string fileName, byte[] content) => files[fileName] = content;

    internal byte[]? Find(string fileName) => files.GetValueOrDefault(fileName);

    internal static string WithBase(string manifest, string baseUrl)
    {
        var document = JsonNode.Parse(manifest)!;
        document["BaseURL"] = baseUrl;
        return document.ToJsonString();
    }
}

using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessary.World.Content.Bundles;

/// <summary>What the files <c>bundles/*.json</c> of the content folder list together.</summary>
internal sealed record BundleList(BundleList.Bundle[] Bundles, BundleList.Language[]? Languages = null)
{
    /// <summary>The numbers by which manifests name the strategies.</summary>
    public static readonly IReadOnlyDictionary<string, int> Strategies = new Dictionary<string, int>
    {
        ["event"] = 1,
        ["optional"] = 2,
        ["spire"] = 5,
        ["season"] = 6,
        ["cauldron"] = 7,
        ["required"] = 8,
    };

    /// <summary>Without such files, an empty list.</summary>
    /// <exception cref="JsonException">A member is missing, misspelt or of the wrong kind.</exception>
    public static BundleList Read(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, "bundles");
        BundleList[] lists =
        [
            .. (Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : []).Order(StringComparer.Ordinal)
                .Select(file => JsonSerializer.Deserialize(File.ReadAllBytes(file), BundleListJson.Default.BundleList)!),
        ];
        return new BundleList(
            [.. lists.SelectMany(list => list.Bundles)], [.. lists.SelectMany(list => list.Languages ?? [])]);
    }

    /// <param name="Sprites">A folder of sprites in the bundle, each of which is an asset of its own name.</param>
    public sealed record Bundle(
        string Name, string Strategy, Dictionary<string, string>? Assets = null, string Tag = "", string? Folder = null,
        Dictionary<string, string>? Files = null, string? Sprites = null);

    public sealed record Language(string Name, int Locale);
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, RespectRequiredConstructorParameters = true,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
[JsonSerializable(typeof(BundleList))]
internal sealed partial class BundleListJson : JsonSerializerContext;

using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessary.World.Content.Bundles;

/// <summary>All bundles and languages from the files <c>bundles/*.json</c> in the content folder.</summary>
internal sealed record BundleList(BundleList.Bundle[] Bundles, BundleList.Language[]? Languages = null)
{
    /// <summary>The rules for when a client downloads a bundle, with the number that stands for each rule in manifests.</summary>
    public static readonly IReadOnlyDictionary<string, int> Strategies = new Dictionary<string, int>
    {
        ["event"] = 1,
        ["optional"] = 2,
        ["spire"] = 5,
        ["season"] = 6,
        ["cauldron"] = 7,
        ["required"] = 8,
    };

    /// <summary>Reads all lists in the folder <c>bundles</c>.</summary>
    /// <param name="contentFolder">The folder above <c>bundles</c>.</param>
    /// <param name="damage">Receives an exception for each file that cannot be read.</param>
    public static BundleList Read(string contentFolder, List<Exception> damage)
    {
        var folder = Path.Combine(contentFolder, "bundles");
        var lists = new List<BundleList>();
        foreach (var file in (Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : []).Order(StringComparer.Ordinal))
        {
            try
            {
                lists.Add(JsonSerializer.Deserialize(File.ReadAllBytes(file), BundleListJson.Default.BundleList)!);
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException)
            {
                damage.Add(new InvalidDataException($"{file} is damaged: {failure.Message}"));
            }
        }

        return new BundleList(
            [.. lists.SelectMany(list => list.Bundles)], [.. lists.SelectMany(list => list.Languages ?? [])]);
    }

    /// <param name="Sprites">A folder of sprites in the bundle. Each sprite becomes an asset with the sprite's name.</param>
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

using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessary.World.Content.Bundles;

/// <summary>The file <c>bundles/bundles.json</c> of the content folder.</summary>
internal sealed record BundleList(BundleList.Bundle[] Bundles, BundleList.Language[] Languages)
{
    /// <summary>With the numbers by which manifests name them.</summary>
    public enum Strategy
    {
        Event = 1,
        Optional = 2,
        Spire = 5,
        Season = 6,
        Cauldron = 7,
        Required = 8,
    }

    /// <summary>Without the file, an empty list.</summary>
    /// <exception cref="JsonException">A member is missing, misspelt or of the wrong kind.</exception>
    public static BundleList Read(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "bundles", "bundles.json");
        return (File.Exists(file) ? JsonSerializer.Deserialize(File.ReadAllBytes(file), BundleListJson.Default.BundleList) : null)
            ?? new BundleList([], []);
    }

    public sealed record Bundle(
        string Name, Strategy Strategy, Dictionary<string, string> Assets, string Tag = "", string? Folder = null,
        Dictionary<string, string>? Files = null);

    public sealed record Language(string Name, int Locale);
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, UseStringEnumConverter = true,
    RespectRequiredConstructorParameters = true,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
[JsonSerializable(typeof(BundleList))]
internal sealed partial class BundleListJson : JsonSerializerContext;

using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;
using Tessary.World.Content.Bundles;

namespace Tessary.World.Content;

/// <summary>The asset bundles and manifests that clients can download. By default, they come from the content folder.</summary>
public sealed class AssetShelf
{
    internal const string FilesSegment = "files";
    internal static readonly string[] Platforms = ["ios", "android"];

    private readonly ConcurrentDictionary<string, byte[]> files = new();
    private readonly Lazy<KnownManifests> shipped;
    private Made? made;

    /// <param name="dataFolder">
    /// Where the manifests of the shipped bundles are stored for the next start; null to store nothing.
    /// </param>
    internal AssetShelf(string? dataFolder = null) => shipped = new(() => PackedContent.ShippedManifests(dataFolder));

    /// <summary>The asset manifest, as JSON text.</summary>
    public string Manifest { get => field ?? shipped.Value.Assets; set; }

    public string OffersManifest { get; set; } = "{}";

    public string LocalizationManifest { get => field ?? shipped.Value.Localization; set; }

    /// <summary>
    /// Offers a bundle for download, under the file name that a manifest lists. Replaces an earlier bundle of the same name.
    /// </summary>
    public void Publish(string fileName, byte[] content) => files[fileName] = content;

    internal byte[]? Find(string fileName) =>
        files.GetValueOrDefault(fileName) ?? PackedContent.Shipped.Files.GetValueOrDefault(fileName)?.Invoke();

    /// <summary>The files that each platform's folder contains, by name: the manifests and their checksums.</summary>
    internal Dictionary<string, byte[]> Manifests(string address)
    {
        var sources = (address, Manifest, OffersManifest, LocalizationManifest);
        lock (files)
        {
            if (made is not { } known || known.Sources != sources)
                made = known = new Made(sources, MakeManifests(address));
            return known.Files;
        }
    }

    /// <summary>Writes all shipped bundles and their manifests to a folder, for a content server at this address.</summary>
    /// <exception cref="IOException">A file cannot be written, or the content is damaged.</exception>
    internal void WriteTo(string folder, string address)
    {
        if (PackedContent.Shipped.Damage is [var first, ..])
            throw new IOException(first.Message, first);
        Write(FilesSegment, PackedContent.Shipped.Files.ToDictionary(file => file.Key, file => file.Value()));
        foreach (var platform in Platforms)
            Write(Path.Combine("prod", platform), Manifests(address.TrimEnd('/')));

        void Write(string below, IReadOnlyDictionary<string, byte[]> contents)
        {
            var place = Directory.CreateDirectory(Path.Combine(folder, below)).FullName;
            foreach (var (name, content) in contents)
                File.WriteAllBytes(Path.Combine(place, name), content);
        }
    }

    private Dictionary<string, byte[]> MakeManifests(string address)
    {
        // Localisation files need an address without a slash at its end, because the client adds the slash itself.
        var manifests = new Dictionary<string, byte[]>
        {
            ["loca_manifest_v6"] = WithBase(LocalizationManifest, $"{address}/{FilesSegment}"),
        };
        foreach (var (prefix, source) in new[] { ("", Manifest), ("offers_", OffersManifest) })
        {
            var manifest = WithBase(source, $"{address}/{FilesSegment}/");
            var version = StaticTables.HashOf(manifest);
            manifests[$"{prefix}manifest_checksum_v5"] = Encoding.UTF8.GetBytes(version);
            manifests[$"{prefix}manifest_v5_{version}.json"] = manifest;
        }

        return manifests;
    }

    private static byte[] WithBase(string manifest, string baseUrl)
    {
        using var document = JsonDocument.Parse(manifest);
        var buffer = new MemoryStream(manifest.Length + 1024);
        using (var writer = new Utf8JsonWriter(buffer))
        {
            writer.WriteStartObject();
            writer.WriteString("BaseURL", baseUrl);
            foreach (var member in document.RootElement.EnumerateObject().Where(member => member.Name != "BaseURL"))
                member.WriteTo(writer);
            writer.WriteEndObject();
        }

        return buffer.ToArray();
    }

    private sealed record Made(
        (string Address, string Assets, string Offers, string Localization) Sources, Dictionary<string, byte[]> Files);
}

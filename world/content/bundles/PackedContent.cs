using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tessary.World.Content.Bundles;

/// <summary>
/// The bundles of a content folder, with the manifests that list them. The manifests lack their <c>BaseURL</c>.
/// </summary>
internal sealed class PackedContent
{
    private static readonly string ShippedFolder = FindContentFolder();
    private static readonly Lazy<PackedContent> shipped = new(() => new PackedContent(ShippedFolder));

    private static readonly JsonDocumentOptions Lenient =
        new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    private readonly string folder;
    private readonly MemoryStream? room = new();
    private readonly Dictionary<string, Func<byte[]>> files = [];
    private readonly HashSet<string> sources = [];
    private readonly List<Exception> damage = [];
    private int newestTexts;

    public PackedContent(string contentFolder)
    {
        folder = contentFolder;
        var list = BundleList.Read(folder, damage);
        var pictures = Path.Combine(folder, "bundles", "pictures");
        foreach (var file in Directory.Exists(pictures) ? Directory.GetFiles(pictures) : [])
            files[Path.GetFileName(file)] = () => File.ReadAllBytes(file);
        Manifest = new JsonObject { ["BundleConfigs"] = PackAll(list.Bundles, bundle => bundle.Name, PackGroup) }.ToJsonString();
        var languages = PackAll(list.Languages!, language => language.Name, PackLanguage);
        LocalizationManifest =
            new JsonObject { ["Version"] = newestTexts, ["AssetBundleInfos"] = languages }.ToJsonString();
        room = null;
    }

    /// <summary>The bundles of the content that the program came with. They are packed once, on first use.</summary>
    public static PackedContent Shipped => shipped.Value;

    public string Manifest { get; }

    public string LocalizationManifest { get; }

    /// <summary>For each file name, a function that returns the content of the file.</summary>
    public IReadOnlyDictionary<string, Func<byte[]>> Files => files;

    /// <summary>The files on disk of which the bundles are made.</summary>
    public IReadOnlyCollection<string> Sources => sources;

    /// <summary>The reasons why files or whole bundles were left out. All other bundles are packed nevertheless.</summary>
    public IReadOnlyList<Exception> Damage => damage;

    /// <summary>
    /// The errors from packing <see cref="Shipped"/>. Empty if nothing was packed, because the manifests were known from an
    /// earlier start.
    /// </summary>
    public static IReadOnlyList<Exception> ShippedDamage => shipped.IsValueCreated ? Shipped.Damage : [];

    /// <summary>
    /// The manifests of <see cref="Shipped"/>. They are stored in the data folder, because packing the bundles takes long.
    /// </summary>
    public static KnownManifests ShippedManifests(string? dataFolder) => shipped.IsValueCreated
        ? new KnownManifests(Shipped.Manifest, Shipped.LocalizationManifest)
        : KnownManifests.Of(ShippedFolder, dataFolder, () => Shipped);

    private static string FindContentFolder()
    {
        var place = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(place.FullName, "content")) && place.Parent is { } parent)
            place = parent;
        return Path.Combine(place.FullName, "content");
    }

    private JsonArray PackAll<T>(IEnumerable<T> items, Func<T, string> nameOf, Func<T, JsonNode> pack)
    {
        var packed = new JsonArray();
        foreach (var item in items)
        {
            try
            {
                packed.Add(pack(item));
            }
            catch (Exception failure)
            {
                damage.Add(new InvalidDataException($"The bundle {nameOf(item)} cannot be packed: {failure.Message}"));
            }
        }

        return packed;
    }

    private IEnumerable<string> TablesOf(BundleList.Language language) =>
        Directory.EnumerateFiles(Path.Combine(folder, "texts", language.Name), "*.json", SearchOption.AllDirectories);

    // Clients download texts only if the version is higher than theirs. So the version is a date, and not a digest.
    private int VersionOf(BundleList.Language language) =>
        (int)(TablesOf(language).Max(File.GetLastWriteTimeUtc) - DateTime.UnixEpoch).TotalMinutes;

    private JsonNode PackGroup(BundleList.Bundle bundle)
    {
        var sources = bundle.Files?.ToDictionary(file => file.Key, file => Path.Combine(folder, file.Value)) ?? [];
        if (bundle.Folder is not null)
        {
            var own = Path.Combine(folder, bundle.Folder);
            foreach (var file in Directory.EnumerateFiles(own, "*", SearchOption.AllDirectories))
                sources[Path.GetRelativePath(own, file).Replace('\\', '/')] = file;
        }

        var assets = bundle.Assets ?? [];
        if (bundle.Sprites is { } sprites)
        {
            using var names = JsonDocument.Parse(File.ReadAllBytes(sources[$"sprites/{sprites}/sprites.json"]));
            assets = assets.Concat(
                names.RootElement.EnumerateObject()
                    .Select(sprite => KeyValuePair.Create(sprite.Name, $"{sprites}/{sprite.Name}")))
                .ToDictionary();
        }

        var packed = Pack(bundle.Tag == "" ? bundle.Name : $"{bundle.Name}_{bundle.Tag}", sources);
        var described = new JsonObject
        {
            ["BundleName"] = bundle.Name,
            ["fileName"] = packed.FileName,
            ["fileSizeInBytes"] = packed.Length,
            ["sha256"] = packed.Sha256,
            ["Assets"] = new JsonArray(
            [
                .. assets.Select(
                    asset => new JsonObject { ["referenceName"] = asset.Key, ["pathInsideBundle"] = asset.Value }),
            ]),
        };
        return new JsonObject
        {
            ["Strategy"] = BundleList.Strategies[bundle.Strategy],
            ["Tag"] = bundle.Tag,
            ["Bundles"] = new JsonArray(described),
        };
    }

    private JsonNode PackLanguage(BundleList.Language language)
    {
        // Damaged texts must not be offered. Clients would keep them, because the repaired texts can have the same version.
        foreach (var file in TablesOf(language))
            JsonDocument.Parse(File.ReadAllBytes(file), Lenient).Dispose();

        var packed = Pack($"texts_{language.Name}", TablesOf(language).ToDictionary(
            file => Path.GetRelativePath(folder, file).Replace('\\', '/')));
        newestTexts = Math.Max(newestTexts, VersionOf(language));
        return new JsonObject
        {
            ["Locale"] = language.Locale,
            ["FileName"] = packed.FileName,
            ["PathInsideBundle"] = language.Name,
            ["Size"] = packed.Length,
            ["Sha256"] = packed.Sha256,
        };
    }

    private PackedBundle Pack(string name, Dictionary<string, string> own)
    {
        foreach (var (path, file) in own.Where(each => !File.Exists(each.Value)).ToList())
        {
            damage.Add(new FileNotFoundException($"{file} is missing in the bundle {name}."));
            own.Remove(path);
        }

        sources.UnionWith(own.Values);
        var packed = PackedBundle.Pack(name, own, room!);
        files[packed.FileName] = packed.Content;
        return packed;
    }
}

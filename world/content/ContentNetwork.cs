using System.Text;
using Tessary.World.Hosting;

namespace Tessary.World.Content;

/// <summary>Serves static tables, manifests and bundles. All come from memory: no path ever reaches the disk.</summary>
internal sealed class ContentNetwork(AssetShelf shelf, TableShelf tables, Addresses addresses)
{
    private const string FilesSegment = "files";
    private const string OffersPrefix = "offers_";

    private string FilesAddress => $"{addresses.Content}/{FilesSegment}";

    public Reply Get(string[] path) => path switch
    {
        ["frontend", "static", .., _, var file] => tables.Find(file) is { } table ? new Reply(table) : Reply.NotFound,
        [FilesSegment, .., var file] =>
            shelf.Find(file) is { } bundle ? new Reply(bundle) { ContentType = "application/octet-stream" } : Reply.NotFound,
        [.., "ios" or "android", var file] => GetManifest(file),
        _ => Reply.NotFound,
    };

    // The client ends some names in a time stamp to get past caches, and adds the slash itself only for localisation files.
    private Reply GetManifest(string file)
    {
        if (file.StartsWith("loca_manifest_v6", StringComparison.Ordinal))
            return new Reply(Encoding.UTF8.GetBytes(AssetShelf.WithBase(shelf.LocalizationManifest, FilesAddress)));

        var (source, name) = file.StartsWith(OffersPrefix, StringComparison.Ordinal)
            ? (shelf.OffersManifest, file[OffersPrefix.Length..])
            : (shelf.Manifest, file);
        var manifest = Encoding.UTF8.GetBytes(AssetShelf.WithBase(source, FilesAddress + "/"));
        var version = StaticTables.HashOf(manifest);
        if (name.StartsWith("manifest_checksum_v5", StringComparison.Ordinal))
            return Reply.Text(version);
        return name == $"manifest_v5_{version}.json" ? new Reply(manifest) : Reply.NotFound;
    }
}

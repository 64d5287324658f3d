using System.Net.Http.Headers;
using Microsoft.AspNetCore.Http;
using Tessary.World.Hosting;

namespace Tessary.World.Content;

/// <summary>
/// Serves static tables, manifests and bundles. A requested path is only looked up in lists, and never used as a path on disk.
/// </summary>
internal sealed class ContentNetwork(AssetShelf shelf, TableShelf tables, Addresses addresses)
{
    /// <param name="range">
    /// The request's Range header. It works only for bundles, and only with a single range that has a start.
    /// </param>
    public Reply Get(string[] path, string? range) => path switch
    {
        ["frontend", "static", .., var locale, var file] =>
            tables.Find(locale, file) is { } table ? new Reply(table) : Reply.NotFound,
        [AssetShelf.FilesSegment, .., var file] => shelf.Find(file) is { } bundle ? GetBundle(bundle, range) : Reply.NotFound,
        [.., var platform, var file] when AssetShelf.Platforms.Contains(platform) => GetManifest(file),
        _ => Reply.NotFound,
    };

    private static Reply GetBundle(byte[] bundle, string? range)
    {
        var whole = new Reply(bundle) { ContentType = "application/octet-stream" };
        if (!RangeHeaderValue.TryParse(range, out var asked) || asked.Unit != "bytes"
            || asked.Ranges.ToList() is not [{ From: { } first } one])
            return whole;
        if (first >= bundle.Length)
            return Reply.Empty(StatusCodes.Status416RangeNotSatisfiable) with { ContentRange = $"bytes */{bundle.Length}" };
        var last = Math.Min(one.To ?? long.MaxValue, bundle.Length - 1);
        return whole with
        {
            Status = StatusCodes.Status206PartialContent,
            Body = whole.Body[(int)first..((int)last + 1)],
            ContentRange = $"bytes {first}-{last}/{bundle.Length}",
        };
    }

    // The client appends a dash and a timestamp to some file names, to bypass caches.
    private Reply GetManifest(string file) => shelf.Manifests(addresses.Content).TryGetValue(file.Split('-')[0], out var content)
        ? new Reply(content)
        : Reply.NotFound;
}

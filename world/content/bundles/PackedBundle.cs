using System.IO.Compression;
using System.Security.Cryptography;

namespace Tessary.World.Content.Bundles;

/// <summary>
/// A zip file that depends on nothing but its entries, named by its digest. Nearly all it holds is compressed already, so it
/// compresses nothing.
/// </summary>
internal sealed record PackedBundle(string FileName, Func<byte[]> Content, int Length, string Sha256)
{
    private static readonly DateTimeOffset NoTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <param name="name">The beginning of the file's name.</param>
    /// <param name="files">The file on disk for each path in the bundle.</param>
    /// <param name="buffer">Memory to pack in. Several calls can share one, which then grows only to the largest bundle.</param>
    /// <remarks>
    /// The content is not kept but packed again for each download: every start needs the digest, but only clients that lack the
    /// bundle need the content.
    /// </remarks>
    public static PackedBundle Pack(string name, IReadOnlyDictionary<string, string> files, MemoryStream buffer)
    {
        var most = (int)files.Sum(file => new FileInfo(file.Value).Length + 1024) + 1024;
        buffer.Capacity = Math.Max(buffer.Capacity, most);
        Write(files, buffer);
        var length = (int)buffer.Length;
        var digest = Convert.ToHexStringLower(SHA256.HashData(buffer.GetBuffer().AsSpan(0, length)));
        return new PackedBundle($"{name}_{digest[..16]}.zip", () => WriteAgain(files, length), length, digest);
    }

    private static byte[] WriteAgain(IReadOnlyDictionary<string, string> files, int length)
    {
        var content = new byte[length];
        using var stream = new MemoryStream(content);
        Write(files, stream);
        return content;
    }

    private static void Write(IReadOnlyDictionary<string, string> files, MemoryStream buffer)
    {
        buffer.SetLength(0);
        using var zip = new ZipArchive(buffer, ZipArchiveMode.Create, leaveOpen: true);
        foreach (var (path, file) in files.OrderBy(each => each.Key, StringComparer.Ordinal))
        {
            var entry = zip.CreateEntry(path, CompressionLevel.NoCompression);
            entry.LastWriteTime = NoTime;
            using var content = entry.Open();
            using var source = File.OpenRead(file);
            source.CopyTo(content);
        }
    }
}

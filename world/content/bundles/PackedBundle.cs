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

    /// <param name="name">Begins the file's name.</param>
    /// <param name="files">The file on disk for each path in the bundle.</param>
    /// <param name="room">For the work on it. Whoever packs several gives the same to all, so that it grows to the largest of
    /// them.</param>
    /// <remarks>
    /// Its digest is needed at every start, but its content only by a client that lacks it, and is therefore made anew each time.
    /// </remarks>
    public static PackedBundle Pack(string name, IReadOnlyDictionary<string, string> files, MemoryStream room)
    {
        var most = (int)files.Sum(file => new FileInfo(file.Value).Length + 1024) + 1024;
        room.Capacity = Math.Max(room.Capacity, most);
        Write(files, room);
        var length = (int)room.Length;
        var digest = Convert.ToHexStringLower(SHA256.HashData(room.GetBuffer().AsSpan(0, length)));
        return new PackedBundle($"{name}_{digest[..16]}.zip", () => WriteAgain(files, length), length, digest);
    }

    private static byte[] WriteAgain(IReadOnlyDictionary<string, string> files, int length)
    {
        var content = new byte[length];
        using var stream = new MemoryStream(content);
        Write(files, stream);
        return content;
    }

    private static void Write(IReadOnlyDictionary<string, string> files, MemoryStream room)
    {
        room.SetLength(0);
        using var zip = new ZipArchive(room, ZipArchiveMode.Create, leaveOpen: true);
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

using System.Buffers;
using System.IO.Compression;
using System.Security.Cryptography;

namespace Tessary.World.Content.Bundles;

/// <summary>
/// A zip file that depends on nothing but its entries, named by its digest. Nearly all it holds is compressed already, so it
/// compresses nothing.
/// </summary>
internal sealed record PackedBundle(string FileName, Func<byte[]> Content, int Length, string Sha256)
{
    private const int UsualRoom = 1 << 21;

    private static readonly DateTimeOffset NoTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <param name="name">Begins the file's name.</param>
    /// <param name="files">The file on disk for each path in the bundle.</param>
    /// <remarks>
    /// Its digest is needed at every start, but its content only by a client that lacks it, and is therefore made anew each time.
    /// </remarks>
    public static PackedBundle Pack(string name, IReadOnlyDictionary<string, string> files)
    {
        // A stream that need not grow leaves no garbage. Nor does room that is large enough for nearly every bundle, for then they
        // all use the same.
        var most = (int)files.Sum(file => new FileInfo(file.Value).Length + 1024) + 1024;
        var room = ArrayPool<byte>.Shared.Rent(Math.Max(most, UsualRoom));
        var length = Write(files, room);
        var digest = Convert.ToHexStringLower(SHA256.HashData(room.AsSpan(0, length)));
        ArrayPool<byte>.Shared.Return(room);
        return new PackedBundle($"{name}_{digest[..16]}.zip", () => WriteAgain(files, length), length, digest);
    }

    private static byte[] WriteAgain(IReadOnlyDictionary<string, string> files, int length)
    {
        var content = new byte[length];
        Write(files, content);
        return content;
    }

    /// <returns>How much of the room it took.</returns>
    private static int Write(IReadOnlyDictionary<string, string> files, byte[] room)
    {
        using var bytes = new MemoryStream(room);
        bytes.SetLength(0);
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (path, file) in files.OrderBy(each => each.Key, StringComparer.Ordinal))
            {
                var entry = zip.CreateEntry(path, CompressionLevel.NoCompression);
                entry.LastWriteTime = NoTime;
                using var content = entry.Open();
                using var source = File.OpenRead(file);
                source.CopyTo(content);
            }
        }

        return (int)bytes.Length;
    }
}

using System.IO.Compression;
using System.Security.Cryptography;

namespace Tessary.World.Content.Bundles;

/// <summary>A zip file whose name contains its digest. The same files must always give the same zip file.</summary>
internal sealed record PackedBundle(string FileName, Func<byte[]> Content, int Length, string Sha256)
{
    private static readonly DateTimeOffset NoTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <param name="name">The beginning of the file's name.</param>
    /// <param name="files">The file on disk for each path in the bundle.</param>
    /// <param name="buffer">Memory to pack in. It can be used again for the next bundle.</param>
    /// <remarks>Each download packs the content again, so that the content need not stay in memory.</remarks>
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

using System.IO.Compression;
using System.Security.Cryptography;

namespace Tessary.World.Content.Bundles;

/// <summary>A zip file that depends on nothing but its entries, named by its digest.</summary>
internal sealed record PackedBundle(string FileName, byte[] Content, string Sha256)
{
    private static readonly DateTimeOffset NoTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <param name="files">The file on disk for each path in the bundle.</param>
    public static PackedBundle Pack(string name, IReadOnlyDictionary<string, string> files)
    {
        var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create))
        {
            foreach (var (path, file) in files.OrderBy(each => each.Key, StringComparer.Ordinal))
            {
                var isCompressed = Path.GetExtension(path) is ".webp" or ".png" or ".ogg";
                var entry = zip.CreateEntry(path, isCompressed ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
                entry.LastWriteTime = NoTime;
                using var content = entry.Open();
                content.Write(File.ReadAllBytes(file));
            }
        }

        var packed = bytes.ToArray();
        var digest = Convert.ToHexStringLower(SHA256.HashData(packed));
        return new PackedBundle($"{name}_{digest[..16]}.zip", packed, digest);
    }
}

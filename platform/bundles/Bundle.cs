using System.IO.Compression;
using System.IO.Hashing;

namespace Tessary.Platform.Bundles;

/// <summary>
/// Content that arrives after the program did. A bundle is a zip file whose entries are laid out like the shipped content
/// (<c>templates/…</c>, <c>sprites/…</c>, <c>sounds/…</c>, <c>settings/…</c>, <c>animations/…</c>). It is read whole and checked
/// when it is opened, so its file may be deleted or replaced afterwards; nothing is ever unpacked to disk.
/// </summary>
public sealed class Bundle
{
    /// <summary>The most bytes that a bundle may unpack to.</summary>
    public const int LargestSize = 512 << 20;

    private Bundle(string name, IContentSource files, AssetLibrary shipped) =>
        (Name, Assets) = (name, new AssetLibrary(files, shipped));

    public string Name { get; }

    /// <summary>
    /// The bundle's assets and, for all that the bundle lacks, the assets that ship with the program. The bundle's own files are
    /// in <see cref="AssetLibrary.Source"/>.
    /// </summary>
    /// <exception cref="ObjectDisposedException">The bundle is closed.</exception>
    public AssetLibrary Assets => IsOpen ? field : throw new ObjectDisposedException(Name);

    public bool IsOpen { get; private set; } = true;

    /// <summary>Opens a file, from any thread; null, after one log line, if it is missing, unreadable or damaged.</summary>
    public static Bundle? Open(string file) => Open(Path.GetFileName(file), () => File.OpenRead(file));

    /// <summary>As <see cref="Open(string)"/>, for a bundle in memory.</summary>
    public static Bundle? Open(string name, byte[] bytes) => Open(name, () => new MemoryStream(bytes, writable: false));

    /// <summary>Makes a bundle of all files of the source.</summary>
    public static byte[] Pack(IContentSource files)
    {
        var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create))
        {
            foreach (var path in files.List(""))
            {
                using var entry = zip.CreateEntry(path).Open();
                entry.Write(files.Read(path));
            }
        }

        return bytes.ToArray();
    }

    /// <summary>Closes the bundle, so that nothing more is loaded from it. Closing it again does nothing.</summary>
    /// <param name="destroyAssets">
    /// Whether to free the pictures from the bundle immediately. Otherwise, code that holds an asset can go on using it.
    /// </param>
    public void Close(bool destroyAssets)
    {
        if (IsOpen && destroyAssets)
            Assets.Dispose();
        IsOpen = false;
    }

    private static Bundle? Open(string name, Func<Stream> open)
    {
        try
        {
            using var stream = open();
            using var zip = new ZipArchive(stream);
            return new Bundle(name, Unpack(zip), Stage.Current.Assets);
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The bundle \"{name}\" cannot be opened and must be fetched again: {exception.Message}");
            return null;
        }
    }

    private static MemorySource Unpack(ZipArchive zip)
    {
        var files = new MemorySource();
        long room = LargestSize;
        foreach (var entry in zip.Entries.Where(entry => !entry.FullName.EndsWith('/')))
        {
            if (entry.Length < 0 || (room -= entry.Length) < 0)
                throw new InvalidDataException($"It unpacks to more than {LargestSize >> 20} MB.");
            var bytes = new byte[entry.Length];
            using var content = entry.Open();
            content.ReadExactly(bytes);
            if (Crc32.HashToUInt32(bytes) != entry.Crc32)
                throw new InvalidDataException($"{entry.FullName} does not match its checksum.");
            files.With(entry.FullName, bytes);
        }

        return files;
    }
}

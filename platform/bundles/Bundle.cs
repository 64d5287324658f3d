using System.IO.Compression;
using System.IO.Hashing;

namespace Tessary.Platform.Bundles;

/// <summary>
/// Content that is not shipped with the program, but downloaded later. A bundle is a zip file with the same folders as the
/// shipped content, such as <c>templates</c> and <c>sprites</c>. Opening a bundle reads all of it into memory, so the file may be
/// deleted or replaced afterwards.
/// </summary>
public sealed class Bundle
{
    /// <summary>The largest size of an unpacked bundle, in bytes.</summary>
    public const int LargestSize = 512 << 20;

    private Bundle(string name, IContentSource files, AssetLibrary shipped) =>
        (Name, Assets) = (name, new AssetLibrary(files, shipped));

    public string Name { get; }

    /// <summary>
    /// The bundle's assets. Assets that the bundle lacks are loaded from the program's own content. To read only the bundle's
    /// files, use <see cref="AssetLibrary.Source"/>.
    /// </summary>
    /// <exception cref="ObjectDisposedException">The bundle is closed.</exception>
    public AssetLibrary Assets => IsOpen ? field : throw new ObjectDisposedException(Name);

    public bool IsOpen { get; private set; } = true;

    /// <summary>
    /// Opens a bundle file. Can be called on any thread. If the file is missing, unreadable or damaged, logs an error and returns
    /// null.
    /// </summary>
    public static Bundle? Open(string file) => Open(Path.GetFileName(file), () => File.OpenRead(file));

    /// <summary>
    /// Opens a bundle that is already in memory. Like <see cref="Open(string)"/>, returns null if the bundle is damaged.
    /// </summary>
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

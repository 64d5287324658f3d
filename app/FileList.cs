using System.Globalization;

namespace Tessary.App;

/// <summary>
/// The list of the files that a published program needs, with their sizes. Libraries come first in the list and lie beside the
/// program. All other files lie in subfolders. A build inside the repository has no such list, and its content lies elsewhere.
/// </summary>
public static class FileList
{
    /// <summary>The name of the list's own file.</summary>
    public const string Name = "files.txt";

    private const string Content = "content";

    // A library that ends in this many zero bytes counts as damaged. The limit is well above 24 KB, because undamaged libraries
    // for Macs, once signed, end in up to 24 KB of zeros.
    private const int MostZeros = 64 << 10;

    /// <summary>
    /// The first listed file that is missing or was cut off, or the list itself if it is damaged or missing. Null if all is well.
    /// A larger file is no damage: a player may have replaced a picture, or signed a library.
    /// </summary>
    public static string? FindDamage(string folder)
    {
        var list = Path.Combine(folder, Name);
        if (!File.Exists(list))
            return Directory.Exists(Path.Combine(folder, Content)) ? Name : null;
        var file = Name;
        try
        {
            var lines = File.ReadAllLines(list);
            foreach (var line in lines)
            {
                file = Name;
                var gap = line.IndexOf(' ');
                var size = long.Parse(line.AsSpan(0, gap), CultureInfo.InvariantCulture);
                file = line[(gap + 1)..];
                if (!IsWhole(folder, file, size))
                    return file;
            }

            return lines is [] ? Name : null;
        }
        catch (Exception damage) when (damage
            is IOException or UnauthorizedAccessException or FormatException or ArgumentException)
        {
            return file;
        }
    }

    private static bool IsWhole(string folder, string name, long size)
    {
        var file = new FileInfo(Path.Combine(folder, name));
        return file.Exists && (file.Length >= size || file.LinkTarget is not null) && (name.Contains('/') || IsWritten(file));
    }

    // A copy that broke off can have its full length and end in zeros. Such a library would end the program without a word.
    private static bool IsWritten(FileInfo library)
    {
        using var stream = library.OpenRead();
        var end = new byte[MostZeros];
        stream.Position = Math.Max(0, stream.Length - end.Length);
        stream.ReadAtLeast(end, end.Length, throwOnEndOfStream: false);
        return end.AsSpan().ContainsAnyExcept((byte)0);
    }
}

namespace Tessary.Platform.Assets;

/// <summary>Reads content from a folder on disk. Files outside the folder count as missing.</summary>
public sealed class FolderSource(string folder) : IContentSource
{
    /// <summary>
    /// The folder "content" that belongs to the program. It lies beside the program or, during development, in a folder above.
    /// </summary>
    public static FolderSource Shipped { get; } = new(FindShipped());

    public string Folder { get; } = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));

    public byte[]? Read(string path)
    {
        try
        {
            return Locate(path) is { } file ? File.ReadAllBytes(file) : null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public string? Locate(string path) => Inside(path) is { } file && File.Exists(file) ? file : null;

    public IEnumerable<string> List(string folder) => Inside(folder) is { } start && Directory.Exists(start)
        ? Directory.EnumerateFiles(start, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Folder, file).Replace('\\', '/')).Order(StringComparer.Ordinal)
        : [];

    private static string FindShipped()
    {
        for (var place = new DirectoryInfo(AppContext.BaseDirectory); place is not null; place = place.Parent)
        {
            var candidate = Path.Combine(place.FullName, "content");
            if (Directory.Exists(candidate))
                return candidate;
        }

        return Path.Combine(AppContext.BaseDirectory, "content");
    }

    private string? Inside(string path)
    {
        if (path.Contains('\0'))
            return null;
        var full = Path.GetFullPath(path, Folder);
        return full == Folder || full.StartsWith(Folder + Path.DirectorySeparatorChar, StringComparison.Ordinal) ? full : null;
    }
}

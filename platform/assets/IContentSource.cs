namespace Tessary.Platform.Assets;

/// <summary>A tree of content files, named by relative paths with forward slashes.</summary>
public interface IContentSource
{
    /// <summary>The whole file, or null if it is missing or cannot be read.</summary>
    byte[]? Read(string path);

    /// <summary>
    /// Finds the file's path on disk, for callers that do not want to load the whole file into memory. Null if the file is
    /// missing, or if this source does not keep its files on disk.
    /// </summary>
    string? Locate(string path) => null;

    /// <summary>The paths of all files in the folder and below, sorted.</summary>
    IEnumerable<string> List(string folder);
}

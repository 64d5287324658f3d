namespace Tessary.Platform.Assets;

/// <summary>A tree of content files, named by relative paths with forward slashes.</summary>
public interface IContentSource
{
    /// <summary>The whole file, or null if it is missing or cannot be read.</summary>
    byte[]? Read(string path);

    /// <summary>
    /// Where the file lies on disk, for callers that need not hold it in memory; null if there is none or it lies elsewhere.
    /// </summary>
    string? Locate(string path) => null;

    /// <summary>The paths of all files in the folder and below, sorted.</summary>
    IEnumerable<string> List(string folder);
}

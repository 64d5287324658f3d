using System.Text;

namespace Tessary.Platform.Assets;

/// <summary>Content held in memory. Files that are not in memory come from another source, if one is given.</summary>
public sealed class MemorySource(IContentSource? behind = null) : IContentSource
{
    private readonly Dictionary<string, byte[]?> files = [];

    public MemorySource With(string path, string text) => With(path, Encoding.UTF8.GetBytes(text));

    public MemorySource With(string path, byte[] bytes)
    {
        files[path] = bytes;
        return this;
    }

    /// <summary>Makes a file count as missing.</summary>
    public MemorySource Without(string path)
    {
        files[path] = null;
        return this;
    }

    public byte[]? Read(string path) => files.TryGetValue(path, out var bytes) ? bytes : behind?.Read(path);

    public IEnumerable<string> List(string folder) => files.Keys
        .Where(path => folder == "" || path.StartsWith(folder.TrimEnd('/') + '/', StringComparison.Ordinal))
        .Union(behind?.List(folder) ?? []).Where(path => !files.TryGetValue(path, out var bytes) || bytes is not null)
        .Order(StringComparer.Ordinal);
}

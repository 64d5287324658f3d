using System.Text;

namespace Tessary.World.Content;

/// <summary>
/// A file that spares the next start work whose result it holds. Another build may come to another result, and a damaged file may
/// say anything, so it counts only as this very code has written it.
/// </summary>
/// <param name="folder">Null remembers nothing.</param>
/// <param name="name">The file's name.</param>
internal sealed class Memo(string? folder, string name)
{
    private const int DigestLength = 16;

    private static readonly string Code = $"{typeof(Memo).Module.ModuleVersionId} {typeof(WireJson).Module.ModuleVersionId}";

    private readonly string? file = folder is null ? null : Path.Combine(folder, name);

    /// <summary>Null if there is nothing to rely on.</summary>
    public string? Read()
    {
        try
        {
            var text = File.Exists(file) ? File.ReadAllText(file) : "";
            return text.Length >= DigestLength && text[DigestLength..] is var result && text[..DigestLength] == DigestOf(result)
                ? result : null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public void Write(string text)
    {
        if (file is null)
            return;
        try
        {
            File.WriteAllText(file, DigestOf(text) + text);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // The next start does the work again.
        }
    }

    private static string DigestOf(string text) => StaticTables.HashOf(Encoding.UTF8.GetBytes(Code + text));
}

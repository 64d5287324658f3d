using System.Text;

namespace Tessary.World.Content;

/// <summary>A file that stores the result of some work for the next start of the same build.</summary>
/// <param name="folder">Where the file is; null to remember nothing.</param>
/// <param name="name">The file's name.</param>
internal sealed class Memo(string? folder, string name)
{
    private const int DigestLength = 16;

    private static readonly string Code = $"{typeof(Memo).Module.ModuleVersionId} {typeof(WireJson).Module.ModuleVersionId}";

    private readonly string? file = folder is null ? null : Path.Combine(folder, name);

    /// <summary>The stored result, or null if there is none that can be used.</summary>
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
            // The result is not stored, so the next start computes it again.
        }
    }

    private static string DigestOf(string text) => StaticTables.HashOf(Encoding.UTF8.GetBytes(Code + text));
}

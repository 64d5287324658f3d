using System.Text;

namespace Tessary.World.Content;

/// <summary>
/// Remembers the hashes of the static tables from one start to the next. Most clients have the tables and only ask whether they
/// are still the same, and making them all for that takes longer than the rest of the world's start.
/// </summary>
internal sealed class KnownHashes
{
    public const string FileName = "tables.txt";

    private const int DigestLength = 16;

    // Another build may make other tables, and a damaged file may say anything. The digest covers both.
    private static readonly string Code =
        $"{typeof(KnownHashes).Module.ModuleVersionId} {typeof(WireJson).Module.ModuleVersionId}";

    private readonly string? file;
    private readonly Dictionary<string, Dictionary<string, string>> known;

    /// <param name="folder">Null remembers nothing.</param>
    public KnownHashes(string? folder)
    {
        file = folder is null ? null : Path.Combine(folder, FileName);
        known = Read() ?? [];
    }

    /// <summary>The hash of each table of that set by its name. The tables are made only if no earlier start did so.</summary>
    public IReadOnlyDictionary<string, string> Of(string set, Func<IEnumerable<StaticTables.Table>> make)
    {
        if (known.TryGetValue(set, out var hashes))
            return hashes;
        known[set] = hashes = make().ToDictionary(table => table.Name, table => table.Hash);
        Save();
        return hashes;
    }

    private static string DigestOf(string hashes) => StaticTables.HashOf(Encoding.UTF8.GetBytes(Code + hashes));

    private Dictionary<string, Dictionary<string, string>>? Read()
    {
        try
        {
            var text = File.Exists(file) ? File.ReadAllText(file) : "";
            if (text.Length < DigestLength || text[..DigestLength] != DigestOf(text[DigestLength..]))
                return null;
            return text[DigestLength..].Split('\n').Select(line => line.Split('|')).GroupBy(parts => parts[0])
                .ToDictionary(set => set.Key, set => set.ToDictionary(parts => parts[1], parts => parts[2]));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private void Save()
    {
        if (file is null)
            return;
        try
        {
            var hashes = string.Join(
                '\n', known.SelectMany(set => set.Value.Select(table => $"{set.Key}|{table.Key}|{table.Value}")));
            File.WriteAllText(file, DigestOf(hashes) + hashes);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // The next start makes them again.
        }
    }
}

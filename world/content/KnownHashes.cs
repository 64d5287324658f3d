namespace Tessary.World.Content;

/// <summary>Remembers the hashes of the static tables from one start to the next, because making all tables takes long.</summary>
internal sealed class KnownHashes
{
    public const string FileName = "tables.txt";

    private readonly Memo memo;
    private readonly Dictionary<string, Dictionary<string, string>> known;

    /// <param name="folder">Where the hashes are stored; null to remember nothing.</param>
    public KnownHashes(string? folder)
    {
        memo = new Memo(folder, FileName);
        known = memo.Read()?.Split('\n').Select(line => line.Split('|')).GroupBy(parts => parts[0])
            .ToDictionary(set => set.Key, set => set.ToDictionary(parts => parts[1], parts => parts[2])) ?? [];
    }

    /// <summary>Returns the hash of each table in a set, by the table's name. Makes the tables only if necessary.</summary>
    public IReadOnlyDictionary<string, string> Of(string set, Func<IEnumerable<StaticTables.Table>> make)
    {
        if (known.TryGetValue(set, out var hashes))
            return hashes;
        known[set] = hashes = make().ToDictionary(table => table.Name, table => table.Hash);
        memo.Write(string.Join(
            '\n', known.SelectMany(set => set.Value.Select(table => $"{set.Key}|{table.Key}|{table.Value}"))));
        return hashes;
    }
}

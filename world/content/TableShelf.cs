using System.Text;

namespace Tessary.World.Content;

/// <summary>
/// The static tables on offer: the catalogue's, unless they are replaced, and no patches or event files at first.
/// </summary>
public sealed class TableShelf
{
    private readonly Lock gate = new();
    private readonly Dictionary<string, StaticTables.Table> replaced = [];
    private readonly Dictionary<(string Type, string NestedPath), StaticTables.Table[]> additions = [];

    internal TableShelf()
    {
    }

    /// <summary>The JSON of a market's table, in English.</summary>
    public byte[] Read(string name)
    {
        lock (gate)
            return Current(inGerman: false).First(table => table.Name == name).Content;
    }

    /// <summary>Gives a table such as "xml.balancing.Goods" a new content, and so a new hash, on every market.</summary>
    public void Replace(string name, string json)
    {
        lock (gate)
            replaced[name] = TableOf((name, json));
    }

    /// <summary>
    /// Sets the files of one of the worlds' manifests: those of events for the type "seasonal_event", else patches.
    /// </summary>
    public void Publish(string type, string nestedPath, params (string Name, string Json)[] files)
    {
        lock (gate)
            additions[(type, nestedPath)] = [.. files.Select(TableOf)];
    }

    internal Dictionary<string, string> Hashes(string market)
    {
        lock (gate)
            return HashesOf(Current(inGerman: market == German.Market));
    }

    internal List<ManifestVO> Manifests()
    {
        lock (gate)
        {
            return [.. additions.Select(
                each =>
                    new ManifestVO { type = each.Key.Type, nestedPath = each.Key.NestedPath, manifest = HashesOf(each.Value) })];
        }
    }

    internal byte[]? Find(string locale, string file)
    {
        lock (gate)
        {
            return Current(inGerman: locale == German.Locale).Concat(additions.Values.SelectMany(files => files))
                .FirstOrDefault(table => file == $"{table.Name}_{table.Hash}.json")?.Content;
        }
    }

    private static StaticTables.Table TableOf((string Name, string Json) file) =>
        new(file.Name, Encoding.UTF8.GetBytes(file.Json));

    private static Dictionary<string, string> HashesOf(IEnumerable<StaticTables.Table> tables) =>
        tables.ToDictionary(table => table.Name, table => table.Hash);

    private IEnumerable<StaticTables.Table> Current(bool inGerman) =>
        replaced.Values.UnionBy(inGerman ? StaticTables.InGerman : StaticTables.All, table => table.Name);
}

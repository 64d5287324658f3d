using System.Text;

namespace Tessary.World.Content;

/// <summary>
/// The static tables and event files that clients can download. They come from the game's features, unless <see cref="Replace"/>
/// or <see cref="Publish"/> has set others.
/// </summary>
public sealed class TableShelf
{
    private static readonly (string Type, string NestedPath) EventFiles = ("seasonal_event", "events");

    private readonly Lock gate = new();
    private readonly KnownHashes known;
    private readonly Dictionary<string, StaticTables.Table> replaced = [];
    private readonly Dictionary<(string Type, string NestedPath), StaticTables.Table[]> additions = [];

    internal TableShelf(string? dataFolder) => known = new KnownHashes(dataFolder);

    /// <summary>The JSON of a static table, in English.</summary>
    public byte[] Read(string name)
    {
        lock (gate)
            return Current(inGerman: false).First(table => table.Name == name).Content;
    }

    /// <summary>Replaces the content of a static table such as "xml.balancing.Goods", in every language.</summary>
    public void Replace(string name, string json)
    {
        lock (gate)
            replaced[name] = TableOf((name, json));
    }

    /// <summary>Offers files to clients, in place of earlier files with the same type and path.</summary>
    /// <param name="type">
    /// "seasonal_event" for files that describe events. Files of any other type are patches for static tables.
    /// </param>
    public void Publish(string type, string nestedPath, params (string Name, string Json)[] files)
    {
        lock (gate)
            additions[(type, nestedPath)] = [.. files.Select(TableOf)];
    }

    /// <summary>Computes the hashes of the English tables, which clients ask for as they start.</summary>
    internal void Prepare()
    {
        Hashes("");
        Manifests(inGerman: false);
    }

    internal Dictionary<string, string> Hashes(string market)
    {
        lock (gate)
        {
            var hashes = market == German.Market
                ? known.Of("tables in German", () => StaticTables.InGerman)
                : known.Of("tables", () => StaticTables.All);
            return HashesOf(replaced.Values).UnionBy(hashes, table => table.Key).ToDictionary();
        }
    }

    internal List<ManifestVO> Manifests(bool inGerman)
    {
        lock (gate)
        {
            var manifests = additions.ToDictionary(each => each.Key, each => HashesOf(each.Value));
            if (!manifests.ContainsKey(EventFiles))
            {
                manifests[EventFiles] = new(inGerman
                    ? known.Of("events in German", () => StaticTables.EventsInGerman)
                    : known.Of("events", () => StaticTables.Events));
            }

            return [.. manifests.Select(
                each => new ManifestVO { type = each.Key.Type, nestedPath = each.Key.NestedPath, manifest = each.Value })];
        }
    }

    internal byte[]? Find(string locale, string file)
    {
        lock (gate)
        {
            var inGerman = locale == German.Locale;
            return Current(inGerman).Concat(Additions(inGerman).SelectMany(each => each.Value))
                .FirstOrDefault(
                    table => file.StartsWith(table.Name, StringComparison.Ordinal) && file == $"{table.Name}_{table.Hash}.json")
                ?.Content;
        }
    }

    private static StaticTables.Table TableOf((string Name, string Json) file) =>
        new(file.Name, Encoding.UTF8.GetBytes(file.Json));

    private static Dictionary<string, string> HashesOf(IEnumerable<StaticTables.Table> tables) =>
        tables.ToDictionary(table => table.Name, table => table.Hash);

    private IEnumerable<KeyValuePair<(string Type, string NestedPath), StaticTables.Table[]>> Additions(bool inGerman) =>
        additions.UnionBy(
            [new(EventFiles, [.. inGerman ? StaticTables.EventsInGerman : StaticTables.Events])], each => each.Key);

    private IEnumerable<StaticTables.Table> Current(bool inGerman) =>
        replaced.Values.UnionBy(inGerman ? StaticTables.InGerman : StaticTables.All, table => table.Name);
}

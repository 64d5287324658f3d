using System.Security.Cryptography;

namespace Tessary.World.Content;

/// <summary>The game's static tables, such as its buildings and goods, as the client downloads them.</summary>
internal static class StaticTables
{
    private const string Balancing = "xml.balancing.";

    private static readonly Lazy<Table[]> Tables = new(() =>
    [
        .. Feature.All.SelectMany(feature => feature.Tables).GroupBy(table => table.Name).Select(
            parts => parts.Count() == 1
                ? parts.First()
                : new Table(parts.Key, Batches.Join([.. parts.Select(part => part.Content.AsMemory())]).ToArray())),
    ]);

    private static readonly Lazy<Table[]> EventFiles = new(() => [.. Feature.All.SelectMany(feature => feature.EventFiles)]);

    private static readonly Lazy<Table[]> GermanEventFiles =
        new(() => [.. Events.Select(file => new Table(file.Name, German.Translate(file.Content)))]);

    private static readonly Lazy<Table[]> GermanTables =
        new(() => [.. All.Select(table => new Table(table.Name, German.Translate(table.Content)))]);

    public static IReadOnlyList<Table> All => Tables.Value;

    public static IReadOnlyList<Table> InGerman => GermanTables.Value;

    /// <summary>The event files: one for each seasonal event with texts and chests of its own.</summary>
    public static IReadOnlyList<Table> Events => EventFiles.Value;

    public static IReadOnlyList<Table> EventsInGerman => GermanEventFiles.Value;

    public static string HashOf(byte[] content) => Convert.ToHexStringLower(SHA256.HashData(content), 0, 8);

    /// <param name="name">The name of the table, such as "city.Buildings".</param>
    public static Table Of<T>(string name, IEnumerable<T> rows) => new(Balancing + name, WireJson.Serialize(rows.ToList()));

    /// <param name="name">The event's subtype, such as "theater_zodiac".</param>
    public static Table OfEvent(string name, SeasonalEventStaticDataVO content) =>
        new($"xml.events.{name}", WireJson.Serialize(new List<SeasonalEventStaticDataVO> { content }));

    internal sealed record Table(string Name, byte[] Content)
    {
        public string Hash => field ??= HashOf(Content);
    }
}

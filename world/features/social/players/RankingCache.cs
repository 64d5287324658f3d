using System.Text.Json;
using Tessary.World.Storage;

namespace Tessary.World.Features;

/// <summary>Keeps the <see cref="Ranking"/> of each world in memory. Must only be used within a transaction.</summary>
internal sealed class RankingCache(Database database, Locals locals)
{
    private readonly Dictionary<string, Ranking> rankings = [];
    private readonly DocumentStore store = new(database);
    private int rollbackCount;

    public Ranking Of(string world)
    {
        if (rollbackCount != database.RollbackCount)
        {
            rankings.Clear();
            rollbackCount = database.RollbackCount;
        }

        if (!rankings.TryGetValue(world, out var ranking))
            rankings[world] = ranking = Read(world);
        return ranking;
    }

    private Ranking Read(string world)
    {
        var saved = store.LoadAll(world, SavedAsAttribute.NameOf(typeof(Player)))
            .ToDictionary(row => (int)row.Id, row => JsonSerializer.Deserialize<Player>(row.Content)!);
        return new Ranking(locals.Ids.Where(id => !saved.ContainsKey(id)).Select(id => locals.Find(id)!)
            .Concat(saved.Values.Where(player => player.Id != 0)));
    }
}

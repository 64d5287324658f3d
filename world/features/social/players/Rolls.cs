using System.Text.Json;
using Tessary.World.Storage;

namespace Tessary.World.Features;

/// <summary>
/// Keeps a <see cref="Roll"/> for each world: the ranking of all its players. A ranking is read from the database once, and
/// updated whenever a player is saved. Must only be used within a transaction.
/// </summary>
internal sealed class Rolls(Database database, Locals locals)
{
    private readonly Dictionary<string, Roll> rolls = [];
    private readonly DocumentStore store = new(database);
    private int undone;

    public Roll Of(string world)
    {
        if (undone != database.Undone)
        {
            rolls.Clear();
            undone = database.Undone;
        }

        if (!rolls.TryGetValue(world, out var roll))
            rolls[world] = roll = Read(world);
        return roll;
    }

    private Roll Read(string world)
    {
        var saved = store.LoadAll(world, SavedAsAttribute.NameOf(typeof(Player)))
            .ToDictionary(row => (int)row.Id, row => JsonSerializer.Deserialize<Player>(row.Content)!);
        return new Roll(locals.Ids.Where(id => !saved.ContainsKey(id)).Select(id => locals.Find(id)!)
            .Concat(saved.Values.Where(player => player.Id != 0)));
    }
}

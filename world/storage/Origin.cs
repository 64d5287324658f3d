namespace Tessary.World.Storage;

/// <summary>The facts about a world that never change after it was created.</summary>
/// <param name="Founded">When the world was created, in Unix seconds. The calendar begins at this time.</param>
/// <param name="FirstEvent">
/// The event with which the world began, as set by <see cref="WorldOptions.FirstEvent"/>. If null, the seed chose the event.
/// </param>
internal sealed record Origin(int Seed, long Founded, string? FirstEvent)
{
    /// <summary>Reads the saved facts about the world. For a new world, takes them from the options and saves them.</summary>
    public static Origin Of(Database database, WorldOptions options) => database.Transact(() =>
    {
        if (Read(database) is { } known)
            return known;
        var now = ForwardTime.DateOf(options.Clock).ToUnixTimeSeconds();
        database.Execute("INSERT INTO origin VALUES ($1, $2, $3)", options.Seed, now, options.FirstEvent);
        return Read(database)!;
    });

    private static Origin? Read(Database database) => database.Single(
        "SELECT seed, founded, event FROM origin",
        row => new Origin(row.GetInt32(0), row.GetInt64(1), row.IsDBNull(2) ? null : row.GetString(2)));
}

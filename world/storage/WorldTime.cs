namespace Tessary.World.Storage;

/// <summary>
/// The current time in the world, in Unix seconds. It never goes back, even after a restart or if the computer's clock is set
/// back.
/// </summary>
internal sealed class WorldTime
{
    /// <summary>Selects the saved time of the world, and the computer's date when it was saved.</summary>
    public const string Saved = "SELECT world, computer FROM present";

    private readonly Database database;
    private readonly TimeProvider clock;
    private readonly ForwardTime time;

    public WorldTime(Database database, TimeProvider clock, Origin origin)
    {
        this.database = database;
        this.clock = clock;
        var (now, date) = database.Transact(() =>
        {
            if (database.All(Saved, row => (row.GetInt64(0), row.GetInt64(1))) is [var last])
                return last;
            var first = (origin.Founded, ForwardTime.DateOf(clock).ToUnixTimeSeconds());
            database.Execute("INSERT INTO present VALUES ($1, $2)", first.Item1, first.Item2);
            return first;
        });
        time = new ForwardTime(clock, DateTimeOffset.FromUnixTimeSeconds(now), DateTimeOffset.FromUnixTimeSeconds(date));
    }

    public long Now => time.Now.ToUnixTimeSeconds();

    /// <summary>
    /// Saves the world's current time, from which the world continues after a restart. The database calls this method at the end
    /// of every transaction that has written something. Otherwise, a restart could turn the time back.
    /// </summary>
    public void Save() => database.Execute(
        "UPDATE present SET world = $1, computer = $2", Now, ForwardTime.DateOf(clock).ToUnixTimeSeconds());
}

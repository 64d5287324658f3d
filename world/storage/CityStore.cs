namespace Tessary.World.Storage;

/// <summary>Saves and loads cities. A player has at most one city in each world.</summary>
internal sealed class CityStore(Database database, StartingWorld start, Origin origin, WorldTime time)
{
    public List<string> WorldsOf(int playerId) =>
        database.All("SELECT world FROM cities WHERE player_id = $1 ORDER BY rowid", row => row.GetString(0), playerId);

    public byte[]? Load(int playerId, string world) => database.Single(
        "SELECT state FROM cities WHERE player_id = $1 AND world = $2", row => row.GetFieldValue<byte[]>(0), playerId, world);

    public void Save(int playerId, string world, byte[] state) => database.Execute(
        "INSERT INTO cities VALUES ($1, $2, $3) ON CONFLICT DO UPDATE SET state = excluded.state", playerId, world, state);

    /// <summary>
    /// Founds the player's city, unless the player has one in this world already. Returns the race of the city. An existing city
    /// may have another race than the requested one.
    /// </summary>
    public string Found(int playerId, string world, People people)
    {
        if (Load(playerId, world) is { } standing)
            return City.Read(standing).Race;
        var city = Founding.Found(start, people, unchecked(origin.Seed + playerId), time.Now);
        Save(playerId, world, city.Write());
        return people.Id;
    }
}

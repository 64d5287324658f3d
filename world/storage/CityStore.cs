using Tessary.World.Catalogue;
using Tessary.World.Rules;
using Tessary.World.State;

namespace Tessary.World.Storage;

/// <summary>One saved city for each player and world.</summary>
internal sealed class CityStore(Database database, WorldOptions options)
{
    public List<string> WorldsOf(int playerId) =>
        database.All("SELECT world FROM cities WHERE account_id = $1 ORDER BY rowid", row => row.GetString(0), playerId);

    public byte[]? Load(int playerId, string world) => database.Single(
        "SELECT state FROM cities WHERE account_id = $1 AND world = $2", row => row.GetFieldValue<byte[]>(0), playerId, world);

    public void Save(int playerId, string world, byte[] state) =>
        database.Execute("UPDATE cities SET state = $3 WHERE account_id = $1 AND world = $2", playerId, world, state);

    /// <summary>Gives the people of the player's city: the one asked for, unless a city stands there already.</summary>
    public string Found(int playerId, string world, People people)
    {
        if (Load(playerId, world) is { } standing)
            return City.Read(standing).Race;
        var now = options.Clock.GetUtcNow().ToUnixTimeSeconds();
        var city = Founding.Found(options.StartingWorld, people, unchecked(options.Seed + playerId), now);
        database.Execute("INSERT INTO cities (account_id, world, state) VALUES ($1, $2, $3)", playerId, world, city.Write());
        return people.Id;
    }
}

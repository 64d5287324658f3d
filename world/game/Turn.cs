using Tessary.World.Accounts;
using Tessary.World.Rules;
using Tessary.World.State;

namespace Tessary.World.Game;

/// <summary>
/// One request being answered. A service changes the city and returns its answer; the changed totals follow by themselves.
/// </summary>
internal sealed class Turn(Realm realm, int playerId, Func<byte[]?> loadCity)
{
    private readonly long now = realm.Clock.GetUtcNow().ToUnixTimeSeconds();
    private byte[]? saved;
    private byte[]? caughtUp;
    private City? city;

    public Realm Realm => realm;

    public int PlayerId => playerId;

    public string Sid { get; init; } = "";

    public Account Account => realm.Accounts.Get(playerId);

    /// <summary>
    /// A copy that has caught up with the clock and is thrown away on a refusal. Only a request that opens it brings pushes,
    /// which keeps them from a client that has no start-up data yet.
    /// </summary>
    public City City => city ??= Open();

    /// <summary>The city as the client last heard of it.</summary>
    public City Before => field ??= City.Read(saved!, now);

    public bool HasOpenedCity => city is not null;

    /// <summary>After <see cref="Close"/>: the city differs from the saved one, be it only by the passing of time.</summary>
    public bool HasChanged { get; private set; }

    /// <summary>After <see cref="Close"/>: the request itself changed the city.</summary>
    public bool HasActed { get; private set; }

    /// <summary>The answer holds the whole city, so nothing need follow it.</summary>
    public bool TellsEverything { get; set; }

    public List<ServerResponse> Responses { get; } = [];

    /// <summary>Buildings that the answer describes.</summary>
    public HashSet<int> Told { get; } = [];

    /// <summary>Buildings that the client keeps locked until it hears of them, whether they changed or not.</summary>
    public HashSet<int> Awaited { get; } = [];

    /// <summary>Describes a building for the answer.</summary>
    public CityMapEntityVO Tell(int buildingId)
    {
        Told.Add(buildingId);
        return BuildingRecords.Of(City, City.Get(buildingId), playerId);
    }

    public CityMapVO TellMap()
    {
        Told.UnionWith(City.Buildings.Select(building => building.Id));
        return BuildingRecords.MapOf(City, playerId);
    }

    /// <summary>Gives the document to save, or null if the saved one still holds.</summary>
    public byte[]? Close()
    {
        var state = City.Write();
        HasActed = !state.AsSpan().SequenceEqual(caughtUp);
        HasChanged = !state.AsSpan().SequenceEqual(saved);
        return HasChanged ? state : null;
    }

    private City Open()
    {
        saved = loadCity() ?? throw new RefusalException("No city yet", "Choose your people to found a city in this world.");
        var opened = City.Read(saved, now);
        Timeline.CatchUp(opened);
        caughtUp = opened.Write();
        return opened;
    }
}

using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using Tessary.World.Accounts;
using Tessary.World.Push;

namespace Tessary.World.Game;

/// <summary>
/// One player's city and other data during a request. A service changes the city and returns its answer. Changes that are not in
/// the answer are sent to the client automatically.
/// </summary>
internal sealed class Turn(Round round, int playerId)
{
    private readonly long heardAt = round.HeardAt(playerId);
    private byte[]? caughtUp, lastHeard;
    private City? city;
    private Turn? earlier;

    public Realm Realm => round.Realm;

    public string World => round.World;

    /// <summary>The current time in Unix seconds. It stays the same during a request.</summary>
    public long Now => round.Now;

    public int PlayerId => playerId;

    /// <summary>
    /// Whether this player has sent the request. Otherwise another player's request uses the city, for example to visit it.
    /// </summary>
    public bool IsAsking => round.Turns[0] == this;

    public string Sid { get; set; } = "";

    public Account Account => Realm.Locals.AccountOf(playerId) ?? Realm.Accounts.Get(playerId);

    /// <summary>All players of this world, both real and computer-run.</summary>
    public Players Players => field ??= new Players(this);

    /// <summary>What other players can see of the player.</summary>
    public Player Player => Shared(playerId, () => Realm.Locals.Find(playerId) ?? new Player());

    /// <summary>The calendar, which tells what events take place now.</summary>
    public Calendar Calendar => new(Realm.Origin, Now);

    /// <summary>
    /// The player's city, brought up to the present. If the request is refused, all changes to the city are discarded. The client
    /// is told of changes only if this property was read during the request.
    /// </summary>
    public City City
    {
        get
        {
            if (city is null)
                Open();
            return city!;
        }
    }

    /// <summary>
    /// The random numbers of this turn. The seed depends only on the world, the player and how many of the player's turns have
    /// used random numbers. So tests always get the same numbers.
    /// </summary>
    public Random Chance => field ??= new Random(BinaryPrimitives.ReadInt32LittleEndian(
        SHA256.HashData(Encoding.UTF8.GetBytes($"{Realm.Seed} {playerId} {++City.Draws}"))));

    /// <summary>
    /// The player's city and other data as they were before the request, for comparison only. If the player has missed earlier
    /// changes, the city is as the player last saw it. If nothing has changed, this is the same turn. Known after
    /// <see cref="Close"/>.
    /// </summary>
    public Turn Before => State is not null || HasMissed || round.HasChangedDocuments ? round.Past.TurnOf(playerId) : this;

    /// <summary>
    /// Like <see cref="Before"/>, but at the time when the player was last told of changes. So a potion that has ended since then
    /// still works there, and prices are those that the client shows.
    /// </summary>
    public Turn Earlier => heardAt == Now ? Before : earlier ??= round.At(heardAt).TurnOf(playerId);

    public bool HasOpenedCity => city is not null;

    /// <summary>The document that the city was read from.</summary>
    public byte[]? Saved { get; private set; }

    /// <summary>Whether the city has changed while its player could not be told.</summary>
    public bool HasMissed => lastHeard is not null;

    /// <summary>The city as the client last knew it, as a document.</summary>
    public byte[]? Known => TellsEverything ? Saved : lastHeard ?? Saved;

    /// <summary>The document to save, or null if the city need not be saved. Known after <see cref="Close"/>.</summary>
    public byte[]? State { get; private set; }

    /// <summary>
    /// Whether the request itself has changed the city, and not only the passing of time. Known after <see cref="Close"/>.
    /// </summary>
    public bool HasActed { get; private set; }

    /// <summary>Whether there may be changes that the player must be told of. Known after <see cref="Close"/>.</summary>
    public bool HasChanged =>
        State is not null || HasMissed || (HasOpenedCity && (round.HasChangedDocuments || heardAt != Now));

    /// <summary>
    /// Whether the client may have missed what other players have done, and needs the lists that they can change. Letters are
    /// left out, because an open mailbox asks for them when it sees the badge for new mail.
    /// </summary>
    public bool NeedsLists { get; set; }

    /// <summary>Whether the answer holds the whole city, so that no changes need to follow it.</summary>
    public bool TellsEverything { get; set; }

    /// <summary>
    /// Responses for the player's client. If this player has sent the request, they are part of its answer. Otherwise, they wait
    /// for the player's next request.
    /// </summary>
    public List<ServerResponse> Responses { get; } = [];

    /// <summary>
    /// Whether <see cref="Responses"/> are sent before the request's answer, because the client needs them to handle it.
    /// </summary>
    public bool SendsResponsesFirst { get; set; }

    /// <summary>The ids of the buildings that the answer already describes.</summary>
    public HashSet<int> Told { get; } = [];

    /// <summary>
    /// The ids of buildings that the client keeps locked until it gets their state. They are sent even if they have not changed.
    /// </summary>
    public HashSet<int> Awaited { get; } = [];

    /// <summary>
    /// A document that the players of this world share. There is one for each class and id. A document that was never saved
    /// starts out as a new object, and changes to it are saved with the request.
    /// </summary>
    public T Shared<T>(long id = default) where T : class, new() => round.Shared(id, () => new T());

    /// <summary>
    /// Like <see cref="Shared{T}(long)"/>, but a document that was never saved is created by <paramref name="first"/>. An
    /// unchanged document is not saved but created anew each time, so the function must always return the same content.
    /// </summary>
    public T Shared<T>(long id, Func<T> first) where T : class => round.Shared(id, first);

    /// <summary>The ids of all documents of a class that are saved or that this request has opened.</summary>
    public IEnumerable<long> SharedIds<T>() => round.SharedIds<T>();

    /// <inheritdoc cref="Round.OpenedIds"/>
    public IEnumerable<long> OpenedIds<T>() => round.OpenedIds<T>();

    /// <summary>
    /// Gives access to another player's city and other data. If the request is refused, the changes to all players' cities are
    /// undone. If the other player is online, that player is told afterwards what has changed in the city and in shared
    /// documents.
    /// </summary>
    public Turn For(int otherPlayerId) => round.TurnOf(otherPlayerId);

    /// <summary>
    /// Sends a push message, such as a chat message, once the request is saved. If no players are given, only the player of this
    /// turn gets the message.
    /// </summary>
    public void Send(PluginFrame frame, params IReadOnlyCollection<int> players) =>
        round.Frames.Add((players.Count > 0 ? players : [playerId], frame));

    /// <summary>Tells every feature what the player has done.</summary>
    public void Did(Deed deed) => City.Did(deed);

    /// <summary>Describes a building for the response to the request.</summary>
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

    public void CatchUp()
    {
        if (city is null)
            return;
        Timeline.CatchUp(city);
        foreach (var feature in Feature.All)
            feature.CatchUp(this);
    }

    /// <summary>
    /// Ends the turn. Returns the document to save, or null if the city need not be saved. A real player's city is saved even if
    /// only the passing of time has changed it. Otherwise the goods from a trade would be lost, because the offer is removed from
    /// the shared trade offers in the same request. A computer-run player's city is saved only if the request itself has changed
    /// it.
    /// </summary>
    public byte[]? Close()
    {
        if (city is null)
            return null;
        var state = city.Write();
        HasActed = !state.AsSpan().SequenceEqual(caughtUp);
        return State = HasActed || (!Locals.IsLocal(playerId) && !state.AsSpan().SequenceEqual(Saved)) ? state : null;
    }

    private void Open()
    {
        Saved = round.LoadCity(playerId)
            ?? throw new RefusalException("No city yet", "Choose your people to found a city in this world.");
        city = City.Read(Saved, Now);
        if (round.IsPast)
            return;
        lastHeard = round.LoadLastHeard(playerId);
        city.Listener = deed => Array.ForEach(Feature.All, feature => feature.Hear(this, deed));
        CatchUp();
        caughtUp = city.Write();
    }
}

using System.Text.Json;
using System.Text.Json.Serialization;
using Tessary.World.Push;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>
/// Everything that one request uses: a turn for each player concerned, and the documents that players share. Either all changes
/// are saved, or none.
/// </summary>
internal sealed class Round
{
    private const string LastHeard = "CityLastHeard";

    private static readonly JsonSerializerOptions Form = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };

    private readonly List<Turn> turns = [];
    private readonly Dictionary<(Type, long), Document> documents = [];
    private readonly Dictionary<Type, Dictionary<long, byte[]>> fetched = [];
    private readonly CityStore cities;
    private readonly DocumentStore store;
    private readonly Round? present;

    public Round(Realm realm, CityStore cities, DocumentStore store, string world)
    {
        Realm = realm;
        this.cities = cities;
        this.store = store;
        World = world;
        Now = realm.Time.Now;
    }

    private Round(Round present, long now)
    {
        Realm = present.Realm;
        cities = present.cities;
        store = present.store;
        World = present.World;
        Now = now;
        this.present = present;
    }

    public Realm Realm { get; }

    public string World { get; }

    public long Now { get; }

    /// <summary>The same world as it was before the request, for comparison only.</summary>
    public Round Past => field ??= At(Now);

    public bool IsPast => present is not null;

    public IReadOnlyList<Turn> Turns => turns;

    /// <summary>
    /// Chat messages and other frames to send over the push channel, each with the players who receive the frame.
    /// </summary>
    public List<(IReadOnlyCollection<int> Players, PluginFrame Frame)> Frames { get; } = [];

    /// <summary>Whether any shared document has changed. Known after <see cref="Settle"/>.</summary>
    public bool HasChangedDocuments { get; private set; }

    /// <summary>The same world as it was before the request, at an earlier time.</summary>
    public Round At(long earlier) => new(this, earlier);

    public Turn TurnOf(int playerId)
    {
        if (turns.Find(turn => turn.PlayerId == playerId) is { } known)
            return known;
        turns.Add(new Turn(this, playerId));
        return turns[^1];
    }

    public byte[]? LoadCity(int playerId) =>
        present?.turns.Find(turn => turn.PlayerId == playerId)?.Known ?? cities.Load(playerId, World)
        ?? Realm.Locals.CityOf(playerId, Now)?.Write();

    /// <summary>
    /// The city as it was when the player was last told of its changes. Null if the player has been told of all changes.
    /// </summary>
    public byte[]? LoadLastHeard(int playerId) => store.Load(World, LastHeard, playerId);

    /// <summary>When the player was last told of changes. The present, if that is not known.</summary>
    public long HeardAt(int playerId) => Realm.HeardAt.GetValueOrDefault((playerId, World), Now);

    /// <summary>The ids of all documents of a class that are saved or that this request has opened.</summary>
    public IEnumerable<long> SharedIds<T>()
    {
        if (!fetched.TryGetValue(typeof(T), out var saved))
        {
            saved = fetched[typeof(T)] = store.LoadAll(World, SavedAsAttribute.NameOf(typeof(T)))
                .ToDictionary(row => row.Id, row => row.Content);
        }

        return [.. saved.Keys.Union(documents.Keys.Where(key => key.Item1 == typeof(T)).Select(key => key.Item2))];
    }

    /// <summary>
    /// The ids of all <typeparamref name="T"/> documents that this request has opened. Other documents cannot have changed.
    /// </summary>
    public IEnumerable<long> OpenedIds<T>() =>
        documents.Keys.Concat(present?.documents.Keys.AsEnumerable() ?? []).Where(key => key.Item1 == typeof(T))
            .Select(key => key.Item2).Distinct();

    public T Shared<T>(long id, Func<T> first) where T : class
    {
        if (!documents.TryGetValue((typeof(T), id), out var document))
        {
            var saved = present?.documents.TryGetValue((typeof(T), id), out var current) == true
                ? current.Saved
                : fetched.TryGetValue(typeof(T), out var all) ? all.GetValueOrDefault(id)
                : store.Load(World, SavedAsAttribute.NameOf(typeof(T)), id);
            var empty = JsonSerializer.SerializeToUtf8Bytes(first(), Form);
            var value = JsonSerializer.Deserialize<T>(saved ?? empty, Form)!;
            document = documents[(typeof(T), id)] = new Document(value, saved, empty);
        }

        return (T)document.Value;
    }

    /// <summary>
    /// Ends the request. Saves all changed documents and cities, except the city of the player who has sent the request. That
    /// city is saved by <see cref="Save"/>.
    /// </summary>
    public void Settle(Turn asking)
    {
        // Not a foreach, because catching up may add the turns of further players.
        for (var i = 0; i < turns.Count; i++)
            turns[i].CatchUp();
        foreach (var turn in turns)
        {
            if (turn.Close() is { } state && turn != asking)
                cities.Save(turn.PlayerId, World, state);
        }

        foreach (var ((type, id), document) in documents)
        {
            var content = JsonSerializer.SerializeToUtf8Bytes(document.Value, type, Form);
            if (content.AsSpan().SequenceEqual(document.Saved ?? document.Empty))
                continue;
            HasChangedDocuments = true;
            store.Save(World, SavedAsAttribute.NameOf(type), id, content.AsSpan().SequenceEqual(document.Empty) ? null : content);
            if (type == typeof(Player))
                Realm.Rankings.Of(World).Put((int)id, JsonSerializer.Deserialize<Player>(content, Form)!);
        }
    }

    public void Save(Turn turn)
    {
        if (turn.State is { } state)
            cities.Save(turn.PlayerId, World, state);
    }

    /// <summary>Records that the player is told of all changes so far. Must be called after <see cref="Settle"/>.</summary>
    public void NoteHeard(Turn turn)
    {
        if (turn.HasOpenedCity)
            Realm.HeardAt = Realm.HeardAt.SetItem((turn.PlayerId, World), Now);
        if (turn.HasMissed)
            store.Save(World, LastHeard, turn.PlayerId, null);
    }

    /// <summary>
    /// Records that the player could not be told of this turn's changes, so that the player is told later. Must be called after
    /// <see cref="Settle"/>.
    /// </summary>
    public void NoteMissed(Turn turn)
    {
        if (!turn.HasMissed && turn.State is not null)
            store.Save(World, LastHeard, turn.PlayerId, turn.Saved);
    }

    private sealed record Document(object Value, byte[]? Saved, byte[] Empty);
}

using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <param name="Id">The race's name in messages to and from the client.</param>
/// <param name="Label">The race's name inside the ids of buildings.</param>
internal sealed record People(string Id, string Label)
{
    public static readonly People Humans = new("humans", "Humans");
    public static readonly People Elves = new("elves", "Elves");
    public static readonly People[] Both = [Humans, Elves];

    public static People? Find(string? id) => id == Humans.Id ? Humans : id == Elves.Id ? Elves : null;

    public T Pick<T>(T humans, T elves) => this == Humans ? humans : elves;
}

/// <summary>
/// The saved data of one player in one world, as a JSON document. Saved properties need setters. When you rename a property, give
/// it the old name with <see cref="JsonPropertyNameAttribute"/>.
/// </summary>
internal sealed partial class City
{
    public required string Race { get; init; }

    public List<Building> Buildings { get; set; } = [];

    /// <summary>Buildings that are set aside, and do not stand in the city; see <see cref="Absence"/>.</summary>
    public List<Building> Absent { get; set; } = [];

    public int LastBuildingId { get; set; }

    /// <summary>The unlocked squares of land, each given by its corner with the lowest coordinates.</summary>
    public List<Cell> Land { get; set; } = [];

    /// <summary>How many squares were gained with each kind of expansion.</summary>
    public Amounts Expansions { get; set; } = [];

    /// <summary>How many requests have used random numbers. This count is part of the seed for the next ones.</summary>
    public int Draws { get; set; }

    /// <summary>The current time in Unix seconds. It stays the same during a request.</summary>
    [JsonIgnore]
    public long Now { get; set; }

    [JsonIgnore]
    public People People => People.Find(Race)!;

    /// <summary>Called whenever the player has done something. Null while the city is being founded.</summary>
    [JsonIgnore]
    public Action<Deed>? Listener { get; set; }

    /// <summary>Saved data of features that this version of the game lacks. It is kept for versions that have them.</summary>
    [JsonExtensionData]
    public Dictionary<string, JsonElement>? OtherFeatures { get; set; }

    /// <summary>Sets up the JSON serializer for cities. This is slow, and best done before the first request.</summary>
    public static void Prepare() => Read(new City { Race = "" }.Write());

    public static City Read(byte[] document, long now = 0)
    {
        var city = JsonSerializer.Deserialize(document, Form.Default.City)!;
        city.Now = now;
        Absence.Begin(city);
        return city;
    }

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, Form.Default.City);

    public Building Get(int id) => Buildings.Find(building => building.Id == id)
        ?? throw new RefusalException("Building not found", "That building is no longer in your city.");

    /// <summary>Whether the player still has a building, either in the city or set aside.</summary>
    public bool Owns(int id) => Buildings.Exists(each => each.Id == id) || Absent.Exists(each => each.Id == id);

    public Building? Find(Role role) => Buildings.Find(building => building.Blueprint.Role == role);

    public Building Add(Blueprint blueprint, int x, int y)
    {
        Buildings.Add(new Building(++LastBuildingId, blueprint.Id, x, y));
        return Buildings[^1];
    }

    /// <summary>Replaces the building that has the same id.</summary>
    public Building Put(Building changed) => Buildings[Buildings.FindIndex(building => building.Id == changed.Id)] = changed;

    /// <summary>Tells every feature what the player has done.</summary>
    public void Did(Deed deed) => Listener?.Invoke(deed);

    /// <summary>
    /// The current time for a building's timers. They stand still while the building lacks a connection, such as a street.
    /// </summary>
    public long NowAt(Building building) => building.CutOffAt ?? Now;

    [JsonSerializable(typeof(City))]
    [JsonSourceGenerationOptions(DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull)]
    private sealed partial class Form : JsonSerializerContext;
}

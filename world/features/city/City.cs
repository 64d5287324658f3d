using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <param name="Id">The race as the wire spells it.</param>
/// <param name="Label">The same inside the id of a building.</param>
internal sealed record People(string Id, string Label)
{
    public static readonly People Humans = new("humans", "Humans");
    public static readonly People Elves = new("elves", "Elves");
    public static readonly People[] Both = [Humans, Elves];

    public static People? Find(string? id) => id == Humans.Id ? Humans : id == Elves.Id ? Elves : null;

    public T Pick<T>(T humans, T elves) => this == Humans ? humans : elves;
}

/// <summary>
/// All that is saved of one player in one world, as one JSON document. A property that an older document lacks keeps the value
/// it is declared with, and one that is renamed keeps its old name there. Each feature adds its own properties, with a setter.
/// </summary>
internal sealed partial class City
{
    public required string Race { get; init; }

    public List<Building> Buildings { get; set; } = [];

    /// <inheritdoc cref="Absence"/>
    public List<Building> Absent { get; set; } = [];

    public int LastBuildingId { get; set; }

    /// <summary>The unlocked squares of land, each given by its corner with the lowest coordinates.</summary>
    public List<Cell> Land { get; set; } = [];

    /// <summary>How many squares were gained with each kind of expansion.</summary>
    public Amounts Expansions { get; set; } = [];

    /// <summary>How many requests have left something to chance.</summary>
    public int Draws { get; set; }

    /// <summary>The present, in Unix seconds. It stands still for the length of a request.</summary>
    [JsonIgnore]
    public long Now { get; set; }

    [JsonIgnore]
    public People People => People.Find(Race)!;

    /// <summary>Hears every deed. A city that is only being founded has none.</summary>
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

    /// <summary>Whether a building is still the player's, be it in the city or set aside.</summary>
    public bool Owns(int id) => Buildings.Exists(each => each.Id == id) || Absent.Exists(each => each.Id == id);

    public Building? Find(Role role) => Buildings.Find(building => building.Blueprint.Role == role);

    public Building Add(Blueprint blueprint, int x, int y)
    {
        Buildings.Add(new Building(++LastBuildingId, blueprint.Id, x, y));
        return Buildings[^1];
    }

    /// <summary>Puts a changed building in the place of the one with its id.</summary>
    public Building Put(Building changed) => Buildings[Buildings.FindIndex(building => building.Id == changed.Id)] = changed;

    /// <summary>Tells every feature what the player has done.</summary>
    public void Did(Deed deed) => Listener?.Invoke(deed);

    /// <summary>The present as a building sees it, whose time stands still while it is cut off.</summary>
    public long NowAt(Building building) => building.CutOffAt ?? Now;

    [JsonSerializable(typeof(City))]
    [JsonSourceGenerationOptions(DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull)]
    private sealed partial class Form : JsonSerializerContext;
}

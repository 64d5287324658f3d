/*
 * Defines the fixed set of city object types, each with the name that the data uses and flags for
 * its behaviour. The private constructor enters each instance into a shared table as the static
 * fields are initialized, and GetEntityType finds it there by name. Since no other instances can
 * be created, types can be compared by reference, as IsWorkshop does.
 */
namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>The type of an object in a city, such as a workshop or a street.</summary>
public sealed class CityEntityType
{
    /// <summary>
    /// Must stay above the types: static fields are initialized in the order of the text, and each
    /// constructor call adds to this table. That order is also the order of GetCityEntityTypeNames.
    /// </summary>
    private static readonly OrderedDictionary<string, CityEntityType> Types = [];

    public static readonly CityEntityType CULTURE_RESIDENTIAL = new("culture_residential");
    public static readonly CityEntityType ACADEMY = new("academy") { UsesProductionQueue = true };
    public static readonly CityEntityType EXPIRING = new("expiring");
    /// <summary>
    /// The string is the key for look-ups, and it can differ from the field name: "goods" finds
    /// this type, "manufacture" does not.
    /// </summary>
    public static readonly CityEntityType MANUFACTURE = new("goods") { CanSwitchBetweenBuildings = true };
    public static readonly CityEntityType WORKER_HUT = new("worker_hut");
    public static readonly CityEntityType RESIDENTIAL = new("residential");
    public static readonly CityEntityType TOWN_HALL = new("main_building");
    public static readonly CityEntityType WORKSHOP = new("production") { CanSwitchBetweenBuildings = true };
    public static readonly CityEntityType BARRACK = new("military") { UsesProductionQueue = true };
    public static readonly CityEntityType CULTURE = new("culture");
    public static readonly CityEntityType TRADER = new("trader");
    public static readonly CityEntityType ARMORY = new("armory") { CanSwitchBetweenBuildings = true };
    public static readonly CityEntityType STREET = new("street");
    public static readonly CityEntityType ANCIENT_WONDER = new("ancient_wonder");
    public static readonly CityEntityType PORTAL = new("portal") { UsesProductionQueue = true };
    public static readonly CityEntityType PREMIUM_RESIDENTIAL = new("premium_residential");
    public static readonly CityEntityType PREMIUM_WORKSHOP = new("premium_production") { CanSwitchBetweenBuildings = true };
    public static readonly CityEntityType PREMIUM_EXPANSION = new("tileset_premium") { IsExpansion = true };
    public static readonly CityEntityType CITY_EXPANSION = new("tileset_reward") { IsExpansion = true };
    public static readonly CityEntityType PROVINCE_EXPANSION = new("tileset_victory") { IsExpansion = true };
    /// <summary>
    /// Also the answer to null and to names that match no entry exactly, including those that
    /// differ only in case. A result of ANY therefore does not prove that the data said "any".
    /// </summary>
    public static readonly CityEntityType ANY = new("any");
    public static readonly CityEntityType VIRTUAL = new("virtual");
    public static readonly CityEntityType DECORATION = new("decoration");
    public static readonly CityEntityType STORAGE = new("storage");

    private readonly string type;

    /// <summary>
    /// Add throws on a name that is already present, so a duplicate makes the initialization of the
    /// whole class fail.
    /// </summary>
    private CityEntityType(string type) => Types.Add(this.type = type, this);

    public bool UsesProductionQueue { get; private init; }

    /// <summary>Whether the player can step from one building of this type to the next in the building window.</summary>
    public bool CanSwitchBetweenBuildings { get; private init; }

    public bool IsExpansion { get; private init; }

    /// <summary>True for ordinary and for premium workshops.</summary>
    public bool IsWorkshop => this == WORKSHOP || this == PREMIUM_WORKSHOP;

    /// <summary>Returns <see cref="ANY"/> for an unknown name.</summary>
    public static CityEntityType GetEntityType(string? type) => Types.GetValueOrDefault(type ?? "", ANY);

    public static string[] GetCityEntityTypeNames() => [.. Types.Keys];

    public string GetEntityTypeString() => type;

    public override string ToString() => type;
}

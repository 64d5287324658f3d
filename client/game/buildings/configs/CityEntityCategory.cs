namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>A category of buildings. Most categories are tabs of the build menu.</summary>
public sealed class CityEntityCategory
{
    private static readonly Dictionary<string, CityEntityCategory> Categories = [];

    public static readonly CityEntityCategory Basics = new("basics");
    public static readonly CityEntityCategory Military = new("military");
    public static readonly CityEntityCategory Manufactories = new("manufactories");
    public static readonly CityEntityCategory Wealth = new("wealth");
    public static readonly CityEntityCategory Races = new("races");
    public static readonly CityEntityCategory AncientWonders = new("ancient_wonders");
    public static readonly CityEntityCategory Expansions = new("expansions");
    public static readonly CityEntityCategory Non_Purchasable = new("non_purchasable");
    public static readonly CityEntityCategory Void = new("void");

    private readonly string id;

    private CityEntityCategory(string id) => Categories.Add(this.id = id, this);

    public static CityEntityCategory? CategoryForId(string? categoryId) => Categories.GetValueOrDefault(categoryId ?? "");

    public override string ToString() => id;
}

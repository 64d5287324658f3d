namespace Tessary.World.Features;

/// <summary>What a city's ranking points are made of.</summary>
internal static class Scores
{
    private const int PerEncounter = 20, PerWonderLevel = 50, PerTournamentWin = 5;

    /// <summary>The ranking points for having a building.</summary>
    public static int Of(Blueprint blueprint) => blueprint.PopulationDemand + OfCulture(blueprint)
        + (blueprint.Role == Role.Wonder ? PerWonderLevel * blueprint.Level : 0);

    public static Dictionary<string, int> Of(City city)
    {
        var census = Census.Of(city);
        var wonders = city.Buildings.Where(building => building.Blueprint.Role == Role.Wonder)
            .Sum(building => building.Blueprint.Level);
        return new()
        {
            ["required_population"] = census.PopulationDemand,
            ["culture_demand"] = city.Buildings.Sum(building => OfCulture(building.Blueprint)),
            ["encounters"] = PerEncounter * city.Provinces.Sum(province => province.SolvedEncounters.Length),
            ["tournament"] = PerTournamentWin * city.TournamentWins,
            ["ancient_wonder"] = PerWonderLevel * wonders,
            ["aw_effect"] = WonderEffects.PointsOf(city),
        };
    }

    private static int OfCulture(Blueprint blueprint) => (blueprint.CultureDemand + 1) / 2;
}

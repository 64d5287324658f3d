namespace Tessary.World.Features;

/// <summary>What a city's ranking points are made of.</summary>
internal static class Scores
{
    private const int PerEncounter = 20, PerWonderLevel = 50, PerTournamentWin = 5;

    public static Dictionary<string, int> Of(City city)
    {
        var census = Census.Of(city);
        var wonders = city.Buildings.Where(building => building.Blueprint.Role == Role.Wonder)
            .Sum(building => building.Blueprint.Level);
        return new()
        {
            ["required_population"] = census.PopulationDemand,
            ["culture_demand"] = census.CultureDemand / 2,
            ["encounters"] = PerEncounter * city.Provinces.Sum(province => province.SolvedEncounters.Length),
            ["tournament"] = PerTournamentWin * city.TournamentWins,
            ["ancient_wonder"] = PerWonderLevel * wonders,
            ["aw_effect"] = WonderEffects.PointsOf(city),
        };
    }
}

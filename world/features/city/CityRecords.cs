namespace Tessary.World.Features;

/// <summary>Tells the client a city's total population and culture.</summary>
internal static class CityRecords
{
    public static CityPopulationVO Population(City city)
    {
        var census = Census.Of(city);
        return new CityPopulationVO { currentPopulation = census.Population, currentPopulationDemand = census.PopulationDemand };
    }

    public static CityCultureVO Culture(City city)
    {
        var census = Census.Of(city);
        List<int> needed = [.. Enumerable.Range(0, Census.CultureBonuses.Length).Select(census.CultureNeededFor)];
        var level = census.CultureLevel;
        return new CityCultureVO
        {
            currentCulture = census.Culture,
            currentCultureDemand = census.CultureDemand,
            currentCultureLevel = level,
            currentProductionModifier = 1 + Census.CultureBonuses[level] / 100.0,
            neededForCurrentLevel = needed[level],
            neededForNextLevel = level + 1 < needed.Count ? needed[level + 1] - census.FreeCulture - census.HelpCulture : 0,
            neighbourlyHelpCultureBonus = census.HelpCulture,
            cultureBonusLevels = [.. Census.CultureBonuses],
            requiredCultureBonusLevels = needed,
        };
    }
}

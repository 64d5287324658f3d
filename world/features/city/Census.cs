namespace Tessary.World.Features;

/// <summary>How much population and culture a city has and needs, and how many builders are free.</summary>
internal readonly record struct Census(int Population, int PopulationDemand, int Culture, int CultureDemand, int FreeBuilders)
{
    /// <summary>By how many percent each culture level raises the yield of coins and supplies.</summary>
    public static readonly int[] CultureBonuses = [0, 10, 25, 50];

    /// <summary>The culture that neighbours have added for a limited time, by helping.</summary>
    public int HelpCulture { get; init; }

    public int FreePopulation => Population - PopulationDemand;

    public int FreeCulture => Culture - CultureDemand;

    public int CultureLevel
    {
        get
        {
            var level = CultureBonuses.Length - 1;
            while (level > 0 && FreeCulture + HelpCulture < CultureNeededFor(level))
                level--;
            return level;
        }
    }

    public static Census Of(City city)
    {
        var population = 0;
        var populationDemand = 0;
        var culture = 0;
        var cultureDemand = 0;
        var builders = 0;
        var help = 0;
        var guests = WonderEffects.Of(city, WonderEffects.People);
        var praise = WonderEffects.Of(city, WonderEffects.Admiration);
        foreach (var building in city.Buildings)
        {
            var blueprint = building.Blueprint;
            populationDemand += blueprint.PopulationDemand;
            cultureDemand += blueprint.CultureDemand;
            builders -= building.Activity == Activity.UnderConstruction ? blueprint.Builders : 0;
            if (building is not { IsConnected: true, Finished: { } finished })
                continue;
            population += finished.Population * building.Stage;
            if (finished.Role == Role.Residence)
                population += (int)MathF.Floor(guests * finished.Population);
            culture += finished.Culture * building.Stage;
            if (finished.Role == Role.Culture && city.IsEnchanted(building))
                culture += finished.Design.Culture / 2;
            if (city.AdmiredUntil.ContainsKey(building.Id))
                help += finished.Culture + (int)MathF.Ceiling(praise * finished.Culture);
            builders += finished.Role == Role.WorkerHut ? finished.Level : 0;
        }

        return new Census(population, populationDemand, culture, cultureDemand, builders) { HelpCulture = help };
    }

    /// <summary>
    /// How much unused culture a city needs for a level of <see cref="CultureBonuses"/>. The more people work in the city, the
    /// more it needs.
    /// </summary>
    public int CultureNeededFor(int level) => level * (level + 1) / 2 * (50 + PopulationDemand / 10);
}

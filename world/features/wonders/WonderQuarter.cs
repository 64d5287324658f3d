namespace Tessary.World.Features;

/// <summary>A row of wonders beside the advanced city, at all stages of their growth.</summary>
internal static class WonderQuarter
{
    private const int X = TownPlan.Side, Top = 10, Plots = 5;

    public static void Lay(City city, Random chance)
    {
        city.Land.AddRange(Expansions.Rectangle(X, Top, Grid.Square, Plots * Grid.Square));
        for (var y = Top; y < Top + Plots * Grid.Square; y++)
            city.Add(Blueprints.Get(city.People, "Cobbled"), X, y);
        int[] levels = [WonderDesigns.Levels, 2, 4, 0];
        foreach (var (number, design) in WonderDesigns.Of(city.People).Index())
        {
            if (levels[number] > 0)
                Production.Rest(
                    city, city.Add(Blueprints.Get(city.People, design.Key, levels[number]), X + 1, Top + number * Grid.Square), city.Now);
        }

        Grid.Reconnect(city);
        Wonders.Align(city);
        city.WonderPhases["Wonder2"].Given[Locals.IdAt(5)] = chance.Next(10, 40);
        city.WonderPhases["Wonder4"].Runes = 0b101_0110;
    }

    /// <summary>Gives the cities that the world plays wonders at all stages, and some of them none.</summary>
    public static void Vary(City city, int number)
    {
        Building? Find(string key) => city.Buildings.Find(building => building.Blueprint.Design.Key == key);

        switch (number % 6)
        {
            case 0:
                city.Buildings.RemoveAll(building => building.Blueprint.Role == Role.Wonder);
                break;
            case 1:
                city.FavouriteWonders.Add("Wonder2");
                break;
            case 2 when Find("Wonder2") is { Blueprint.Next: { } next } building:
                city.Put(building with
                {
                    BlueprintId = next.Id,
                    Activity = Activity.UnderConstruction,
                    Due = city.Now + next.Seconds,
                });
                break;
            case 3 when Find("Wonder3") is { } building:
                var first = Blueprints.Get(city.People, "Wonder3");
                city.Put(building with
                {
                    BlueprintId = first.Id,
                    Activity = Activity.UnderConstruction,
                    Option = 0,
                    Due = city.Now + first.Seconds,
                });
                break;
            case 4:
                city.Buildings.RemoveAll(building => building.X == X && building.Blueprint.Role == Role.Street);
                Grid.Reconnect(city);
                break;
        }
    }
}

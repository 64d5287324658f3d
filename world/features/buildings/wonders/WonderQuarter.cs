namespace Tessary.World.Features;

/// <summary>Builds wonders at different stages, for <see cref="StartingWorld.Advanced"/> and for computer-run players.</summary>
internal static class WonderQuarter
{
    private const int RuneSeconds = 7 * Wonders.Day;

    public static void Lay(City city, Random chance)
    {
        int[] levels = [WonderDesigns.Levels, 2, 4, 0];
        foreach (var (design, level) in WonderDesigns.Of(city.People).Zip(levels).Where(each => each.Second > 0))
            TownPlan.Fill(city, design.Key, level).ForEach(wonder => Production.Rest(city, wonder, city.Now));

        Connections.Renew(city);
        Wonders.Align(city);
        city.WonderPhases["Wonder2"].Given[Locals.IdAt(5)] = chance.Next(10, 40);
        city.WonderPhases["Wonder4"].Runes = 0b101_0110;
    }

    /// <summary>Gives the cities of computer-run players wonders at different stages, or none.</summary>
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
                Raise(city, building, next, city.Now);
                city.WonderPhases["Wonder2"].Given[number] = city.WonderPhases["Wonder2"].Required;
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
                city.WonderPhases["Wonder3"] = new WonderPhase { Level = 1, Runes = WonderPhase.FullMask, Since = city.Now };
                break;
            case 4:
                var wonders = city.Buildings.FindAll(building => building.Blueprint.Role == Role.Wonder);
                city.Buildings.RemoveAll(building =>
                    building.Blueprint.Role == Role.Street && wonders.Exists(wonder => Grid.Touch(wonder, building)));
                Connections.Renew(city);
                break;
        }
    }

    /// <summary>
    /// Builds the next levels of a computer-run player's wonders. The player finds the runes for a level within a week, but waits
    /// for others to give the knowledge.
    /// </summary>
    public static void BuildOn(City city)
    {
        foreach (var wonder in city.Buildings.FindAll(each =>
            each is { IsConnected: true, Activity: not Activity.UnderConstruction, Blueprint.Role: Role.Wonder }))
        {
            if (wonder.Blueprint.Next is not { } next || city.WonderPhases.GetValueOrDefault(next.Design.Key) is not { } phase)
                continue;
            var start = phase.Since + (phase.NeedsRunes ? RuneSeconds : 0);
            if (phase.Missing > 0 || start > city.Now)
                continue;
            var site = Raise(city, wonder, next, start);
            if (Timeline.HasCome(site.Due, city.Now))
                Production.Complete(city, site, site.Due);
            else if (phase.NeedsRunes)
                phase.Runes = WonderPhase.FullMask;
        }
    }

    private static Building Raise(City city, Building wonder, Blueprint next, long since) => city.Put(wonder with
    {
        BlueprintId = next.Id,
        Activity = Activity.UnderConstruction,
        Due = since + next.Seconds,
    });
}

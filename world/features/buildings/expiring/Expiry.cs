namespace Tessary.World.Features;

/// <summary>Buildings that work for some days after their construction. Afterwards, they are only decoration.</summary>
internal static class Expiry
{
    public static bool IsOver(City city, Building building) => IsOver(city, building, city.Now);

    public static bool IsOver(City city, Building building, long time) =>
        building.Blueprint.Design.LastingSeconds > 0 && city.PowerEnds.TryGetValue(building.Id, out var end) && end <= time;

    /// <summary>
    /// The finished buildings of limited duration that still work, with the number of seconds that each has left.
    /// </summary>
    public static IEnumerable<(Building Building, int Seconds)> Working(City city) =>
        from building in city.Buildings
        where building.Finished is not null && building.Blueprint.Design.LastingSeconds > 0
        let left = city.PowerEnds.GetValueOrDefault(building.Id) - city.Now
        where left > 0
        select (building, (int)left);

    /// <summary>By how many percent buildings of limited duration raise coins and supplies.</summary>
    public static int Boost(City city) => Working(city).Sum(each => each.Building.Blueprint.Design.Boost);

    /// <summary>Updates the times at which buildings expire, and ends the production of expired wishing wells.</summary>
    /// <returns>The ids of these wishing wells.</returns>
    public static List<int> CatchUp(City city)
    {
        foreach (var building in city.Buildings.Where(each => each.Blueprint.Design.LastingSeconds > 0))
        {
            var lasting = building.Blueprint.Design.LastingSeconds;
            if (building.Finished is null)
                city.PowerEnds[building.Id] = building.Due + lasting;
            else
                city.PowerEnds[building.Id] =
                    Math.Min(city.PowerEnds.GetValueOrDefault(building.Id, long.MaxValue), city.Now + lasting);
        }

        foreach (var sold in city.PowerEnds.Keys.Where(id => !city.Owns(id)).ToArray())
            city.PowerEnds.Remove(sold);

        // Ends the production of expired wishing wells, because the client does the same.
        var ended = city.Buildings.FindAll(each => each.Blueprint.Design.Key == ExpiringFeature.Well
            && each is { Finished: not null, Activity: Activity.Producing } && IsOver(city, each));
        ended.ForEach(well => Production.WindUp(city, well));
        return ended.ConvertAll(well => well.Id);
    }
}

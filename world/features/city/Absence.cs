namespace Tessary.World.Features;

/// <summary>
/// Buildings that this version of the game has no plans for, since they were removed or renamed or had more levels once. With
/// all that belongs to them they wait for a version that has. The main hall is never one of them: no city can do without.
/// </summary>
internal static class Absence
{
    /// <summary>Belongs to reading a city, as nothing can be said of a building without plans.</summary>
    public static void Begin(City city)
    {
        if (!city.Buildings.TrueForAll(IsKnown))
        {
            city.Absent.AddRange(city.Buildings.Where(building => !IsKnown(building)));
            city.Buildings.RemoveAll(building => !IsKnown(building));
        }

        EndLostWork(city);
    }

    /// <summary>Brings back what can be, with those first who find their places free.</summary>
    public static void End(City city)
    {
        var known = city.Absent.FindAll(IsKnown);
        if (known.OrderBy(each => !Grid.HasRoom(city, each.Blueprint, each.X, each.Y)).Count(each => Return(city, each)) == 0)
            return;
        EndLostWork(city);
        Connections.Renew(city);
    }

    /// <summary>Of what is not made any more, nothing can be said either.</summary>
    private static void EndLostWork(City city)
    {
        foreach (var building in city.Buildings.FindAll(each => each is { Activity: Activity.Producing, Product: null }))
            Production.Rest(city, building, city.Now);
        city.Orders.RemoveAll(order => city.Buildings.Find(each => each.Id == order.BuildingId) is { } building
            && building.ProductOf(order.Option) is null);
    }

    /// <summary>
    /// If its place is taken a building gets the nearest free ground, or waits until there is some. A street would be of no use
    /// there, so it goes to the inventory.
    /// </summary>
    private static bool Return(City city, Building building)
    {
        // Of what a city may have only once the higher level stands, and the other waits.
        var design = building.Blueprint.Design;
        var other = design.IsUnique ? city.Buildings.Find(each => each.Blueprint.Design.Key == design.Key) : null;
        if (other?.Blueprint.Level >= building.Blueprint.Level
            || Grid.NearestRoom(city, building, except: other) is not { } place)
            return false;
        city.Absent.Remove(building);
        if (other is not null)
        {
            Production.WindUp(city, other);
            city.Absent.Add(city.Get(other.Id));
            city.Buildings.RemoveAll(each => each.Id == other.Id);
        }

        if (design.Role == Role.Street && place != new Cell(building.X, building.Y))
            Satchel.Add(city, Satchel.Buildings, building.BlueprintId);
        else
            city.Buildings.Insert(
                city.Buildings.FindLastIndex(each => each.Id < building.Id) + 1, building with { X = place.X, Y = place.Y });
        return true;
    }

    private static bool IsKnown(Building building) => Blueprints.Find(building.BlueprintId) is not null;
}

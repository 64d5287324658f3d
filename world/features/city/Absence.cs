namespace Tessary.World.Features;

/// <summary>
/// Keeps buildings that this version of the game does not know for a later version. Every version must know all levels of the
/// main hall, because no city works without it.
/// </summary>
internal static class Absence
{
    /// <summary>Sets aside all unknown buildings of a city. Must be called as soon as the city is loaded.</summary>
    public static void Begin(City city)
    {
        if (!city.Buildings.TrueForAll(IsKnown))
        {
            city.Absent.AddRange(city.Buildings.Where(building => !IsKnown(building)));
            city.Buildings.RemoveAll(building => !IsKnown(building));
        }

        EndLostWork(city);
    }

    /// <summary>Puts buildings that were set aside back into the city, if this version of the game knows them.</summary>
    public static void End(City city)
    {
        var known = city.Absent.FindAll(IsKnown);
        if (known.OrderBy(each => !Grid.HasRoom(city, each.Blueprint, each.X, each.Y)).Count(each => Return(city, each)) == 0)
            return;
        EndLostWork(city);
        Connections.Renew(city);
    }

    /// <summary>Ends work on products that this version does not know.</summary>
    private static void EndLostWork(City city)
    {
        foreach (var building in city.Buildings.FindAll(each => each is { Activity: Activity.Producing, Product: null }))
            Production.Rest(city, building, city.Now);
        city.Orders.RemoveAll(order => city.Buildings.Find(each => each.Id == order.BuildingId) is { } building
            && building.ProductOf(order.Option) is null);
    }

    /// <summary>
    /// Puts a building back into the city, if possible in its old place. Returns false if the building must stay set aside.
    /// </summary>
    private static bool Return(City city, Building building)
    {
        // If a city can have only one building of this kind, the one with the higher level stays.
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
            Inventory.Add(city, Inventory.Buildings, building.BlueprintId);
        else
            city.Buildings.Insert(
                city.Buildings.FindLastIndex(each => each.Id < building.Id) + 1, building with { X = place.X, Y = place.Y });
        return true;
    }

    private static bool IsKnown(Building building) => Blueprints.Find(building.BlueprintId) is not null;
}

namespace Tessary.World.Features;

/// <summary>Builds the cities of computer-run players.</summary>
internal static class LocalCity
{
    private const int LastChapter = 20;

    public static City Build(People people, int chapter, int seed, long now)
    {
        if (chapter < 3)
            return Founding.Found(chapter == 1 ? StartingWorld.AfterTutorial : StartingWorld.HeadStart, people, seed, now);
        var city = Founding.Found(StartingWorld.Advanced, people, seed, now);
        if (chapter >= LastChapter)
            return city;

        city.Researched.RemoveWhere(key => Array.Find(Technologies.All, technology => technology.Key == key)!.Chapter > chapter);
        var share = 0.3 + 0.7 * chapter / LastChapter;
        var hall = city.Find(Role.TownHall)!;
        city.Buildings =
        [
            .. from kind in city.Buildings.GroupBy(building => building.Blueprint.Design.Key)
               let count = kind.First().Blueprint.Role == Role.Street ? kind.Count() : (int)Math.Ceiling(share * kind.Count())
               from building in kind.OrderBy(building => Distance(building, hall)).Take(count)
               let reduced = Reduce(city, building, share)
               where reduced is not null
               select reduced,
        ];
        Shrink(city);
        while (Census.Of(city) is { FreePopulation: < 0 } or { FreeCulture: < 0 })
            city.Buildings.Remove(city.Buildings.Where(IsDemanding).MaxBy(building => Distance(building, hall))!);

        var standing = city.Buildings.Select(building => building.Id).ToHashSet();
        city.Orders.RemoveAll(order => !standing.Contains(order.BuildingId));
        return city;
    }

    public static int Distance(Building building, Building hall) =>
        Math.Max(Math.Abs(building.X - hall.X), Math.Abs(building.Y - hall.Y));

    private static bool IsDemanding(Building building) =>
        building.Blueprint is { PopulationDemand: > 0, Design.IsPermanent: false };

    // Reduces the land to the rectangle around all buildings except streets and culture buildings. Removes streets and culture
    // buildings outside of the rectangle.
    private static void Shrink(City city)
    {
        var kept = city.Buildings.FindAll(building => building.Blueprint.Role is not (Role.Street or Role.Culture));
        var (left, right) = (kept.Min(each => each.X), kept.Max(each => each.X + each.Blueprint.Width - 1));
        var (top, bottom) = (kept.Min(each => each.Y), kept.Max(each => each.Y + each.Blueprint.Length));
        bool IsWithin(int x, int y) =>
            x >= left - left % Grid.Square && x <= right && y >= top - top % Grid.Square && y <= bottom;

        city.Land.RemoveAll(corner => !IsWithin(corner.X, corner.Y));
        city.Buildings.RemoveAll(building => !Grid.HasRoom(city, building.Blueprint, building.X, building.Y, except: building));
        Connections.Renew(city);
    }

    private static Building? Reduce(City city, Building building, double share)
    {
        var design = building.Blueprint.Design;
        Blueprint? best = null;
        for (var level = 1; level <= Math.Ceiling(share * building.Blueprint.Level); level++)
        {
            var blueprint = Blueprints.Get(city.People, design.Key, level);
            if (Technologies.Unlocking(blueprint) is { } technology && !city.Researched.Contains(technology.Key))
                break;
            best = blueprint;
        }

        if (best is null || best.Id == building.BlueprintId)
            return best is null ? null : building;
        var isHome = design.Role == Role.Residence;
        return new Building(building.Id, best.Id, building.X, building.Y)
        {
            Activity = isHome ? Activity.Producing : Activity.Idle,
            Option = isHome ? 1 : 0,
            Due = isHome ? city.Now : 0,
        };
    }
}

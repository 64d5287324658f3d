using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

internal sealed partial class Mayor
{
    private List<Building> AllOf(string key) => city.Buildings.FindAll(each => each.Blueprint.Design.Key == key);

    private bool Upgrade(string key) =>
        AllOf(key).Where(each => each.Activity != Activity.UnderConstruction).MinBy(each => each.Blueprint.Level) is { } lowest
        && Raise(lowest, isNeeded: false);

    /// <summary>Brings a building to that level, or a step nearer.</summary>
    private bool Raise(string key, int level) =>
        level > 1 && AllOf(key).Where(each => each.Blueprint.Level < level).MaxBy(each => each.Blueprint.Level) is { } best
            ? Raise(best, isNeeded: true)
            : Place(Blueprints.Get(city.People, key));

    private bool Raise(Building building, bool isNeeded) => building is { Activity: not Activity.UnderConstruction, Blueprint.Next: { } next }
        && Prepare(next, isNeeded)
        && Order(
            new RequestCityMapServiceUpgradeBuilding(building.Id, building.X, building.Y), () => Construction.Upgrade(city, building.Id));

    private bool Place(Blueprint blueprint, bool isNeeded = true)
    {
        if (!Prepare(blueprint, isNeeded) || FindPlace(blueprint) is not var (x, y, way)
            || !Order(new RequestCityMapServicePlaceBuilding(blueprint.Id, x, y), () => Construction.Place(city, blueprint.Id, x, y)))
            return false;
        way.ForEach(Pave);
        return true;
    }

    /// <summary>Sees to it that there are people and culture enough, and tells whether it can be begun.</summary>
    private bool Prepare(Blueprint blueprint, bool isNeeded)
    {
        if (!IsKnown(blueprint))
            return false;
        var census = Census.Of(city);
        if (blueprint.CultureDemand - (blueprint.Previous?.CultureDemand ?? 0) > census.FreeCulture)
            return Beautify() && false;
        if (blueprint.PopulationDemand - (blueprint.Previous?.PopulationDemand ?? 0) > census.FreePopulation)
            return Improve("Residential", Homes) && false;
        var price = blueprint.Costs.GetValueOrDefault(Resources.Money);
        if (isNeeded && city.Stock[Resources.Money] < price)
            saved = blueprint.Costs;
        if (!isNeeded && price > purse)
            return false;
        purse = Math.Max(0, purse - price);
        return true;
    }

    private bool Beautify()
    {
        foreach (var better in (string[])["Ornate", "Cobbled"])
        {
            var street = Blueprints.Get(city.People, better);
            var worse = city.Buildings.FindAll(each => each.Blueprint.Role == Role.Street && each.Blueprint.Culture < street.Culture);
            if (worse.Take(10).Count(old => Repave(old, street)) > 0)
                return true;
        }

        return Blueprints.All.Where(each => each.People == city.People && each is { Role: Role.Culture, Level: 1, Design.Diamonds: 0 })
            .OrderByDescending(each => (double)each.Culture / (each.Design.Width * each.Design.Length)).ToList()
            .Exists(sight => Place(sight));
    }

    private bool Repave(Building old, Blueprint street) => IsKnown(street) && city.Stock.MissingFor(street.Costs).Count == 0 && Order(
        new RequestCityMapServiceReplaceBuildings([new ConstructionRequestVO { cityEntityId = street.Id, x = old.X, y = old.Y }]),
        () => Construction.Pave(city, street.Id, old.X, old.Y));

    private bool IsKnown(Blueprint blueprint) =>
        Technologies.Unlocking(blueprint) is not { } technology || city.Researched.Contains(technology.Key);

    private void Pave(Cell cell)
    {
        var trail = Blueprints.Get(city.People, "Trail").Id;
        Order(new RequestCityMapServicePlaceBuilding(trail, cell.X, cell.Y), () => Construction.Place(city, trail, cell.X, cell.Y));
    }

    /// <summary>Free ground beside a street, or beside where one can be laid, and what must be paved to get there.</summary>
    private (int X, int Y, List<Cell> Way)? FindPlace(Blueprint blueprint, Building? moved = null)
    {
        var ways = Ways();
        foreach (var cell in city.Land.SelectMany(corner => Area(corner.X, corner.Y, Grid.Square, Grid.Square))
                     .OrderBy(cell => cell.X / 10 + cell.Y / 10).ThenBy(cell => cell.Y).ThenBy(cell => cell.X))
        {
            var ground = Area(cell.X, cell.Y, blueprint.Width, blueprint.Length).ToList();
            if (ground.Exists(IsForStreets) || !Grid.HasRoom(city, blueprint, cell.X, cell.Y, moved))
                continue;
            if (!blueprint.Design.NeedsStreet)
                return (cell.X, cell.Y, []);
            if (ground.SelectMany(each => Grid.Around(each)).FirstOrDefault(ways.ContainsKey, new Cell(-1, -1)) is { X: >= 0 } door)
                return (cell.X, cell.Y, WayTo(door));
        }

        return null;

        List<Cell> WayTo(Cell? to)
        {
            var way = new List<Cell>();
            for (; to is { } cell; to = ways[cell])
            {
                if (!city.Buildings.Exists(each => (each.X, each.Y) == (cell.X, cell.Y) && each.Blueprint.Role == Role.Street))
                    way.Insert(0, cell);
            }

            return way;
        }
    }

    // Every fifth row is a street, and one column links them.
    private static bool IsForStreets(Cell cell) => cell.Y % 5 == 4 || cell.X == 21;

    /// <summary>The cells where streets can lie, each with the one before on the way from the main hall.</summary>
    private Dictionary<Cell, Cell?> Ways()
    {
        var hall = city.Find(Role.TownHall)!;
        var land = city.Land.ToHashSet();
        var taken = city.Buildings.Where(each => each.Blueprint.Role != Role.Street).SelectMany(GroundOf).ToHashSet();
        var ways = new Dictionary<Cell, Cell?>();
        var frontier = new Queue<(Cell Cell, Cell? Before)>(GroundOf(hall).Select(cell => (cell, (Cell?)null)));
        while (frontier.TryDequeue(out var step))
        {
            foreach (var next in Grid.Around(step.Cell))
            {
                if (IsForStreets(next) && !taken.Contains(next) && Grid.IsInside(next.X, next.Y)
                    && land.Contains(new Cell(next.X - next.X % Grid.Square, next.Y - next.Y % Grid.Square)) && ways.TryAdd(next, step.Before))
                    frontier.Enqueue((next, next));
            }
        }

        return ways;
    }

    private static IEnumerable<Cell> GroundOf(Building building) =>
        Area(building.X, building.Y, building.Blueprint.Width, building.Blueprint.Length);

    private static IEnumerable<Cell> Area(int x, int y, int width, int length) => Founding.Line(x, y, x + width - 1, y + length - 1);
}

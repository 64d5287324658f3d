using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

/// <summary>Finds room for buildings in a city whose streets are straight lines.</summary>
internal static class Ground
{
    /// <summary>
    /// Returns a free place that a street reaches or can reach, and the cells that must be paved for it. Returns null if there is
    /// no such place.
    /// </summary>
    /// <param name="moved">A building that is about to be moved. Its present ground counts as free.</param>
    public static (int X, int Y, List<Cell> Way)? FindPlace(City city, Blueprint blueprint, Building? moved = null)
    {
        var ways = Ways(city);
        foreach (var cell in city.Land.SelectMany(corner => Area(corner.X, corner.Y, Grid.Square, Grid.Square))
                     .OrderBy(cell => cell.X / 10 + cell.Y / 10).ThenBy(cell => cell.Y).ThenBy(cell => cell.X))
        {
            var ground = Area(cell.X, cell.Y, blueprint.Width, blueprint.Length).ToList();
            if (ground.Exists(IsForStreets) || !Grid.HasRoom(city, blueprint, cell.X, cell.Y, moved))
                continue;
            if (!blueprint.Design.NeedsStreet)
                return (cell.X, cell.Y, []);
            if (ground.SelectMany(each => Grid.Around(each)).FirstOrDefault(ways.ContainsKey, new Cell(-1, -1))
                is { X: >= 0 } door)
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

    /// <summary>Returns the piece of land to add to the city next, or null if the city has all land.</summary>
    public static Cell? NextSquare(City city) =>
        city.Land.SelectMany(corner => Grid.Around(corner, Grid.Square)).Except(city.Land)
        .Where(cell => Grid.IsInside(cell.X, cell.Y)).MinBy(cell => Math.Abs(cell.X - 20) + Math.Abs(cell.Y - 10));

    // Every fifth row is kept for a street, and one column connects these streets.
    private static bool IsForStreets(Cell cell) => cell.Y % 5 == 4 || cell.X == 21;

    /// <summary>Returns the cells that streets can reach, each with the previous cell on the way from the main hall.</summary>
    private static Dictionary<Cell, Cell?> Ways(City city)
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
                    && land.Contains(new Cell(next.X - next.X % Grid.Square, next.Y - next.Y % Grid.Square))
                    && ways.TryAdd(next, step.Before))
                    frontier.Enqueue((next, next));
            }
        }

        return ways;
    }

    private static IEnumerable<Cell> GroundOf(Building building) =>
        Area(building.X, building.Y, building.Blueprint.Width, building.Blueprint.Length);

    private static IEnumerable<Cell> Area(int x, int y, int width, int length) =>
        Founding.Line(x, y, x + width - 1, y + length - 1);
}

namespace Tessary.World.Features;

/// <summary>The cells of a city's map: where buildings have room, and which streets lead to the main hall.</summary>
internal static class Grid
{
    public const int Size = 50;

    /// <summary>The width and length of one square of land, in cells.</summary>
    public const int Square = 5;

    private static readonly Cell[] Steps = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    public static RefusalException InvalidPosition(string why) => new("No room here", why, RefusalException.InvalidPosition);

    public static bool IsInside(int x, int y) => x is >= 0 and < Size && y is >= 0 and < Size;

    public static IEnumerable<Cell> Around(Cell cell, int distance = 1) =>
        Steps.Select(step => new Cell(cell.X + step.X * distance, cell.Y + step.Y * distance));

    /// <param name="except">A building to ignore, because it is the one that needs the room.</param>
    public static bool HasRoom(City city, Blueprint blueprint, int x, int y, Building? except = null) =>
        IsInside(x, y)
        && CellsOf(blueprint, x, y).All(cell => city.Land.Contains(new Cell(cell.X - cell.X % Square, cell.Y - cell.Y % Square)))
        && !city.Buildings.Any(other => other.Id != except?.Id && Overlaps(other, blueprint, x, y));

    /// <summary>Returns the free place that is nearest to the building's old place; null if there is none.</summary>
    /// <param name="except">A building to ignore, because it will be removed.</param>
    public static Cell? NearestRoom(City city, Building building, Building? except = null)
    {
        var free = city.Land.SelectMany(corner => CellsOf(corner, Square, Square)).ToHashSet();
        free.ExceptWith(city.Buildings.Where(other => other.Id != except?.Id).SelectMany(CellsOf));
        return free.Where(cell => CellsOf(building.Blueprint, cell.X, cell.Y).All(free.Contains)).Cast<Cell?>()
            .MinBy(cell => Math.Abs(cell!.Value.X - building.X) + Math.Abs(cell.Value.Y - building.Y));
    }

    public static void RequireRoom(City city, Blueprint blueprint, int x, int y, Building? except = null)
    {
        if (!HasRoom(city, blueprint, x, y, except))
            throw InvalidPosition("A building needs free ground inside your city.");
    }

    public static HashSet<Cell> StreetsFromTownHall(City city)
    {
        var streets = city.Buildings.Where(each => each.Blueprint.Role == Role.Street).SelectMany(CellsOf).ToHashSet();
        var reached = new HashSet<Cell>();
        var frontier = new Queue<Cell>(CellsOf(city.Find(Role.TownHall)!));
        while (frontier.TryDequeue(out var cell))
        {
            foreach (var next in Around(cell))
            {
                if (streets.Contains(next) && reached.Add(next))
                    frontier.Enqueue(next);
            }
        }

        return reached;
    }

    /// <summary>Whether two buildings have a part of a side in common. A corner is not enough.</summary>
    public static bool Touch(Building one, Building other)
    {
        var first = one.Blueprint;
        var second = other.Blueprint;
        var (right, below) = (Math.Max(one.X, other.X), Math.Max(one.Y, other.Y));
        var (left, above) = (
            Math.Min(one.X + first.Width, other.X + second.Width), Math.Min(one.Y + first.Length, other.Y + second.Length));
        return (left == right && above > below) || (above == below && left > right);
    }

    public static IEnumerable<Cell> CellsOf(Building building) => CellsOf(building.Blueprint, building.X, building.Y);

    private static bool Overlaps(Building building, Blueprint blueprint, int x, int y) =>
        building.X < x + blueprint.Width && building.Y < y + blueprint.Length
        && x < building.X + building.Blueprint.Width && y < building.Y + building.Blueprint.Length;

    private static IEnumerable<Cell> CellsOf(Blueprint blueprint, int x, int y) =>
        CellsOf(new Cell(x, y), blueprint.Width, blueprint.Length);

    private static IEnumerable<Cell> CellsOf(Cell corner, int width, int length) =>
        Enumerable.Range(0, width * length).Select(index => new Cell(corner.X + index % width, corner.Y + index / width));
}

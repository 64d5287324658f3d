namespace Tessary.World.Features;

/// <summary>The map of hexagonal cells around the player's city at (0, 0). Every odd column lies half a cell lower.</summary>
internal static class Territory
{
    private const int Period = 9;

    private static readonly int[] Shifts = [6, 6, 3, 0, 0, 6, 3, 3, 0];

    private static readonly string[] Goods =
        ["marble", "scrolls", "gems", "steel", "silk", "elixir", "planks", "crystal", "magic_dust"];

    /// <summary>Whether the cell is for a player's city or a gold mine instead of goods.</summary>
    public static bool IsCity(int column, int row) => Mod(row - (column & 1), 3) == 0;

    public static Good GoodOf(int column, int row)
    {
        var id = Goods[(Shifts[Mod(row, Period)] + Mod(column, Period)) % Period];
        return Array.Find(Good.All, good => good.Id == id)!;
    }

    public static IEnumerable<(int Column, int Row)> Around(int column, int row)
    {
        var lower = column & 1;
        return
        [
            (column - 1, row - 1 + lower), (column, row - 1), (column + 1, row - 1 + lower), (column - 1, row + lower),
                (column, row + 1),
            (column + 1, row + lower),
        ];
    }

    /// <summary>How many cells away from the city a cell lies.</summary>
    public static int Distance(int column, int row)
    {
        var (u, v) = ((long)column, (long)row - (column >> 1));
        return (int)Math.Min(int.MaxValue, Math.Max(Math.Abs(u), Math.Max(Math.Abs(v), Math.Abs(u + v))));
    }

    /// <summary>A pseudo-random number. It is always the same for the same cell and purpose.</summary>
    public static int Lot(int column, int row, int purpose)
    {
        var mixed = unchecked((uint)column * 73_856_093 ^ (uint)row * 19_349_663 ^ (uint)purpose * 83_492_791);
        mixed = unchecked((mixed ^ mixed >> 15) * 2_246_822_519);
        return (int)((mixed ^ mixed >> 13) & int.MaxValue);
    }

    private static int Mod(int value, int modulus) => (int)(((long)value % modulus + modulus) % modulus);
}

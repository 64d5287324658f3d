namespace Tessary.World.Features;

/// <summary>Numbers the places for cities. Each player's map has its own coordinates, with the player's city at (0, 0).</summary>
internal static class Sites
{
    // Only this many rings of places around the middle have numbers. No city lies further out.
    private const int Edge = 10_000;

    // The six steps to the neighbouring places for cities, in axial coordinates. Only every third cell is such a place.
    private static readonly (int U, int V)[] StepsInCells = [(2, -1), (1, 1), (-1, 2), (-2, 1), (-1, -1), (1, -2)];
    private static readonly (int I, int J)[] StepsInPlaces = [(1, 0), (0, 1), (-1, 1), (-1, 0), (0, -1), (1, -1)];

    /// <summary>
    /// The cell of the city at <paramref name="site"/>, on the map of the player whose city is at <paramref name="seenFrom"/>.
    /// </summary>
    public static (int Column, int Row) CellOf(int site, int seenFrom)
    {
        var (i, j) = PlaceOf(site);
        var (i0, j0) = PlaceOf(seenFrom);
        var (first, second) = (StepsInCells[0], StepsInCells[1]);
        var (u, v) = ((i - i0) * first.U + (j - j0) * second.U, (i - i0) * first.V + (j - j0) * second.V);
        return (u, v + (u >> 1));
    }

    /// <summary>Returns the number of the place in this cell of a player's map, or null if no city can lie there.</summary>
    public static int? At(int column, int row, int seenFrom)
    {
        var (u, v) = (column, row - (column >> 1));
        if ((u - v) % 3 != 0)
            return null;
        var (i0, j0) = PlaceOf(seenFrom);
        return NumberOf((u - v) / 3 + i0, (u + 2 * v) / 3 + j0);
    }

    private static (int I, int J) PlaceOf(int site)
    {
        if (site == 0)
            return (0, 0);
        var ring = RingOf(site);
        var (side, along) = Math.DivRem(site - FirstOf(ring), ring);
        var start = StepsInPlaces[side];
        var turn = StepsInPlaces[(side + 2) % 6];
        return (start.I * ring + turn.I * along, start.J * ring + turn.J * along);
    }

    private static int? NumberOf(int i, int j)
    {
        var ring = Math.Max(Math.Abs((long)i), Math.Max(Math.Abs((long)j), Math.Abs((long)i + j)));
        if (ring is 0 or > Edge)
            return ring == 0 ? 0 : null;
        for (var side = 0; ; side++)
        {
            var start = StepsInPlaces[side];
            var turn = StepsInPlaces[(side + 2) % 6];
            var (x, y) = (i - start.I * (int)ring, j - start.J * (int)ring);
            var along = turn.I == 0 ? y * turn.J : x * turn.I;
            if (along >= 0 && along < ring && (x, y) == (turn.I * along, turn.J * along))
                return FirstOf((int)ring) + side * (int)ring + along;
        }
    }

    private static int FirstOf(int ring) => ring == 0 ? 0 : 1 + 3 * ring * (ring - 1);

    private static int RingOf(int site)
    {
        var ring = (int)((3 + Math.Sqrt(12.0 * site - 3)) / 6);
        return site < FirstOf(ring) ? ring - 1 : site >= FirstOf(ring + 1) ? ring + 1 : ring;
    }
}

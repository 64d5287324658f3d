namespace Tessary.Client.Game.City.Grid;

/// <summary>A rectangle of cells with its four edges.</summary>
public class GridArea
{
    private readonly GridEdge[] edges;

    public GridArea(int x, int y, int width, int length)
    {
        X = x;
        Y = y;
        Width = width;
        Length = length;
        GridPosition top = new(x, y), right = new(x + width, y), bottom = new(x + width, y + length), left = new(x, y + length);
        edges = [new(top, right), new(bottom, right), new(left, bottom), new(top, left)];
    }

    public int X { get; }

    public int Y { get; }

    /// <summary>Cells along X.</summary>
    public int Width { get; }

    /// <summary>Cells along Y.</summary>
    public int Length { get; }

    public GridPosition Position => new(X, Y);

    public IReadOnlyList<GridEdge> Edges => edges;

    /// <summary>
    /// Limits <paramref name="c"/> to the range between the other two values. Either of them may be the smaller one.
    /// </summary>
    public static int FindMedian(int a, int b, int c) => Math.Clamp(c, Math.Min(a, b), Math.Max(a, b));

    public bool IsPositionInsideArea(GridPosition cell) => new GridRect(X, Y, Width, Length).Contains(cell);

    public GridPosition FindClosestTileInsideArea(GridPosition cell) =>
        new(FindMedian(X, X + Width - 1, cell.X), FindMedian(Y, Y + Length - 1, cell.Y));

    /// <summary>Whether a whole side of the other area touches a side of this area.</summary>
    public bool SharesEdge(GridArea otherArea)
    {
        foreach (var edge in edges)
        {
            foreach (var other in otherArea.edges)
            {
                if (edge.IsSameOrBigger(other))
                    return true;
            }
        }

        return false;
    }
}

namespace Tessary.Client.Game.WorldMap;

/// <summary>
/// The position of a cell on the hexagonal world map. Q is the column, counted to the right, and R is the row, counted downwards.
/// Areas, which are blocks of cells, are numbered in the same way. The server's records swap the names: <c>r</c> is the column
/// and <c>q</c> the row.
/// </summary>
public readonly record struct OffsetCoordinate(int Q, int R)
{
    public OffsetCoordinate(AxialCoordinate axial) : this(axial.U, axial.V + (axial.U >> 1))
    {
    }

    public override string ToString() => $"{Q}/{R}";
}

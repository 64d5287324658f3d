namespace Tessary.Client.Game.WorldMap;

/// <summary>
/// A cell of the hexagonal world map, or an area of it: the column, growing to the right, and the row, growing downwards.
/// On the wire <c>r</c> is the column and <c>q</c> the row.
/// </summary>
public readonly record struct OffsetCoordinate(int Q, int R)
{
    public OffsetCoordinate(AxialCoordinate axial) : this(axial.U, axial.V + (axial.U >> 1))
    {
    }

    public override string ToString() => $"{Q}/{R}";
}

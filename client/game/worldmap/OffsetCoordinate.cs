namespace Tessary.Client.Game.WorldMap;

/// <summary>A cell's column (Q) and row (R) on the hexagonal world map. The server's records swap the two names.</summary>
public readonly record struct OffsetCoordinate(int Q, int R)
{
    public OffsetCoordinate(AxialCoordinate axial) : this(axial.U, axial.V + (axial.U >> 1))
    {
    }

    public override string ToString() => $"{Q}/{R}";
}

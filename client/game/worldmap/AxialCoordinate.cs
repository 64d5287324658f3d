namespace Tessary.Client.Game.WorldMap;

/// <summary>A cell in axial coordinates, where the offsets to the neighbours are the same for every cell.</summary>
public readonly record struct AxialCoordinate(int U, int V)
{
    private static readonly (int U, int V)[] NeighbourOffsets = [(-1, 0), (0, -1), (1, -1), (-1, 1), (0, 1), (1, 0)];

    public AxialCoordinate(OffsetCoordinate cell) : this(cell.Q, cell.R - (cell.Q >> 1))
    {
    }

    /// <summary>Returns the cell that contains a point. The coordinates of the point can be fractions.</summary>
    public static AxialCoordinate Round(float u, float v)
    {
        var s = -u - v;
        var roundU = MathF.Round(u);
        var roundS = MathF.Round(s);
        var roundV = MathF.Round(v);
        var offU = Math.Abs(roundU - u);
        var offS = Math.Abs(roundS - s);
        var offV = Math.Abs(roundV - v);
        if (offU > offS && offU > offV)
            return new AxialCoordinate((int)(-roundS - roundV), (int)roundV);
        return new AxialCoordinate((int)roundU, (int)(offS <= offV ? -roundU - roundS : roundV));
    }

    public AxialCoordinate GetNeighbour(ProvinceSide side)
    {
        var (u, v) = NeighbourOffsets[(int)side];
        return new AxialCoordinate(U + u, V + v);
    }

    public override string ToString() => $"(U,V) = ({U},{V})";
}

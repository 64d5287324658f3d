namespace Tessary.Client.Game.City.Grid;

/// <summary>A line along one axis, between two corners of cells.</summary>
public sealed class GridEdge(GridPosition start, GridPosition end)
{
    public GridPosition Start => start;

    public GridPosition End => end;

    public float Length => (end - start).Magnitude;

    public bool IsPointOnEdge(GridPosition point)
    {
        if (start.X == end.X || start.Y == end.Y)
        {
            return GridArea.FindMedian(start.X, end.X, point.X) == point.X &&
                GridArea.FindMedian(start.Y, end.Y, point.Y) == point.Y;
        }

        Log.Warning("Edge has to be in ONE dimension");
        return false;
    }

    /// <summary>Whether the other edge lies completely on this edge. Their directions do not matter.</summary>
    public bool IsSameOrBigger(GridEdge other) => IsPointOnEdge(other.Start) && IsPointOnEdge(other.End);
}

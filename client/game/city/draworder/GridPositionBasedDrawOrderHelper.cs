using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>
/// Sorts entities by their distance from the map's top corner. This is fast, but wrong for some long buildings.
/// </summary>
public sealed class GridPositionBasedDrawOrderHelper : RotatingBufferBasedDrawOrderHelper
{
    protected override int GetEntityOrder(GridPosition position, int width, int length) =>
        position.X + position.Y + Math.Max(width, length);
}

using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>Orders by the distance from the map's top corner: cheap, but wrong for some long buildings.</summary>
public sealed class GridPositionBasedDrawOrderHelper : RotatingBufferBasedDrawOrderHelper
{
    protected override int GetEntityOrder(GridPosition position, int width, int length) =>
        position.X + position.Y + Math.Max(width, length);
}

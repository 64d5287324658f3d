using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Cameras;

/// <summary>
/// Converts between the city's grid and positions in the world. The top corner of cell (0, 0) is the world's origin.
/// </summary>
public static class SceneProjectionHelper
{
    public const float SCENE_ROTATION_ANGLE = 45;

    private static readonly Matrix3x2 WorldToGrid = Matrix3x2.CreateScale(1 / 0.73f, 1 / 0.365f)
        * Matrix3x2.CreateRotation(float.DegreesToRadians(SCENE_ROTATION_ANGLE)) * Matrix3x2.CreateScale(1, -1);

    private static readonly Matrix3x2 GridToWorld = Matrix3x2.Invert(WorldToGrid, out var inverse) ? inverse : default;

    /// <summary>Returns the cell at a point in the world. Coordinates are rounded towards 0, so -0.5 becomes 0.</summary>
    public static GridPosition GetGridPosition(Vector2 hitPoint)
    {
        var point = GetGridPoint(hitPoint);
        return new GridPosition(Truncate(point.X), Truncate(point.Y));
    }

    /// <summary>Converts a point in the world to cell coordinates, without rounding them.</summary>
    public static Vector2 GetGridPoint(Vector2 hitPoint) => Vector2.Transform(hitPoint, WorldToGrid);

    /// <summary>Returns the world position of the cell's top corner, not of its centre.</summary>
    public static Vector2 GetWorldPosition(GridPosition position) => GetWorldPosition(position.X, position.Y);

    public static Vector2 GetWorldPosition(float gridX, float gridY) => GetWorldPosition(new Vector2(gridX, gridY));

    public static Vector2 GetWorldPosition(Vector2 position) => Vector2.Transform(position, GridToWorld);

    private static int Truncate(float value) => float.IsFinite(value) ? (int)value : int.MinValue;
}

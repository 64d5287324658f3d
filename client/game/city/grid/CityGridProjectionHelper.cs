using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;

namespace Tessary.Client.Game.City.Grid;

/// <summary>Converts between cells of the city, positions in the world and points on the screen.</summary>
public static class CityGridProjectionHelper
{
    /// <summary>Returns the top corner of the entity's footprint, which is also the position of the entity's view.</summary>
    public static Vector2 GetBuildingWorldPositionForEntity(ICityEntity entity) =>
        SceneProjectionHelper.GetWorldPosition(entity.Position);

    public static Vector2 GetWorldPositionOfEntityCenter(ICityEntity entity) =>
        SceneProjectionHelper.GetWorldPosition(entity.Position.X + entity.Width * 0.5f, entity.Position.Y + entity.Length * 0.5f);

    public static Vector2 GetCenterPositionForCell(GridPosition cell) =>
        SceneProjectionHelper.GetWorldPosition(cell.X + 0.5f, cell.Y + 0.5f);

    public static Vector2 GetInhabitantCenterPositionForCell(GridPosition cell) =>
        SceneProjectionHelper.GetWorldPosition(cell.X + 0.25f, cell.Y + 0.25f);

    /// <summary>The cell at a point in the world. Coordinates are rounded towards 0, so both 0.5 and -0.5 become 0.</summary>
    public static GridPosition GetCellIndexAtPosition(Vector2 worldPoint) => SceneProjectionHelper.GetGridPosition(worldPoint);

    /// <summary>
    /// Converts a point of the screen to a position in the world. Returns null if the point is outside the map.
    /// </summary>
    public static Vector2? GetGridWorldPositionForMousePosition(
        Vector2 screenPoint, IReadOnlyList<Camera> cameras, ICityMapSizeModel map)
    {
        for (var i = 0; i < cameras.Count; i++)
        {
            var point = cameras[i].ScreenToWorld(screenPoint);
            var cell = SceneProjectionHelper.GetGridPoint(point);
            if (cell.X >= 0 && cell.Y >= 0 && cell.X < map.GetWidth() && cell.Y < map.GetHeight())
                return point;
        }

        return null;
    }

    /// <summary>Returns the touched cell, or an unset position if the touch was outside the map.</summary>
    public static GridPosition GetGridPositionForMousePosition(
        Vector2 screenPoint, IReadOnlyList<Camera> cameras, ICityMapSizeModel map) =>
        GetGridWorldPositionForMousePosition(screenPoint, cameras, map) is { } point ? GetCellIndexAtPosition(point) : default;

    /// <summary>
    /// Returns the cell at a point of the screen, even if the cell lies outside the map. Unset if there is no camera.
    /// </summary>
    public static GridPosition GetGridPositionForMousePositionOnPlane(Vector2 screenPoint, IReadOnlyList<Camera> cameras) =>
        cameras.Count > 0 ? GetCellIndexAtPosition(cameras[0].ScreenToWorld(screenPoint)) : default;

    /// <summary>
    /// Returns a number for the street's kind. The kinds are numbered from 0, in the order in which they first appear.
    /// </summary>
    public static int GetStreetSortingId(ICityEntity entity)
    {
        var ids = Stage.Current.Get<StreetIdCache>();
        ids.TryAdd(entity.ConfigId, ids.Count);
        return ids[entity.ConfigId];
    }

    private sealed class StreetIdCache : Dictionary<string, int>;
}

using Tessary.Client.Engine.Cameras;

namespace Tessary.Client.Game.City.Grid;

/// <summary>Where cells and entities lie in the scene, and which cell lies under a point.</summary>
public static class CityGridProjectionHelper
{
    /// <summary>The top corner of the footprint, where the entity's view stands.</summary>
    public static Vector2 GetBuildingWorldPositionForEntity(ICityEntity entity) =>
        SceneProjectionHelper.GetWorldPosition(entity.Position);

    public static Vector2 GetWorldPositionOfEntityCenter(ICityEntity entity) =>
        SceneProjectionHelper.GetWorldPosition(entity.Position.X + entity.Width * 0.5f, entity.Position.Y + entity.Length * 0.5f);

    public static Vector2 GetCenterPositionForCell(GridPosition cell) =>
        SceneProjectionHelper.GetWorldPosition(cell.X + 0.5f, cell.Y + 0.5f);

    public static Vector2 GetInhabitantCenterPositionForCell(GridPosition cell) =>
        SceneProjectionHelper.GetWorldPosition(cell.X + 0.25f, cell.Y + 0.25f);

    /// <summary>Points up to a cell outside the map's near edges still fall into column or row 0.</summary>
    public static GridPosition GetCellIndexAtPosition(Vector2 worldPoint) => SceneProjectionHelper.GetGridPosition(worldPoint);

    /// <summary>The same for all pieces of one kind of street, counting from 0 in the order in which kinds are first seen.</summary>
    public static int GetStreetSortingId(ICityEntity entity)
    {
        var ids = Stage.Current.Get<StreetIdCache>();
        ids.TryAdd(entity.ConfigId, ids.Count);
        return ids[entity.ConfigId];
    }

    private sealed class StreetIdCache : Dictionary<string, int>;
}

using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Grid;

public static class CityGridUtils
{
    /// <summary>Prevents a building that is dragged along the far edge of the map from jumping to the opposite edge.</summary>
    public static GridPosition PreventCoordinateWrapping(
        ICityEntity? selectedEntity, GridPosition newPosition, ICityMapSizeModel cityMapSizeModel)
    {
        if (selectedEntity?.GridRect is not { } footprint)
            return newPosition;
        var wraps = (footprint.XMax >= cityMapSizeModel.GetWidth() && newPosition.X < footprint.Width) ||
            (footprint.YMax >= cityMapSizeModel.GetHeight() && newPosition.Y < footprint.Height);
        return wraps ? selectedEntity.Position : newPosition;
    }
}

using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Views.Flat;

public static class FootprintPlanes
{
    private const float Gap = 0.08f;

    /// <summary>
    /// Makes the overlay cover the entity's footprint. The overlay must be placed at the footprint's top corner.
    /// </summary>
    public static void CoverFootprint(this GridOverlay plane, ICityEntity entity)
    {
        plane.ColumnStep = SceneProjectionHelper.GetWorldPosition(GridPosition.X_AXIS_STEP);
        plane.RowStep = SceneProjectionHelper.GetWorldPosition(GridPosition.Y_AXIS_STEP);
        plane.SetCells(entity.Width, entity.Length, static (_, _) => false);
        plane.Marks.Clear();
        plane.Marks.Add(new Rect(Gap, Gap, entity.Width - 2 * Gap, entity.Length - 2 * Gap));
    }
}

using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.City.Views;

/// <summary>
/// Draws lines around the cells on which the player can build, and marks the area of the building that is being placed.
/// </summary>
public sealed class CityGrid : SceneObjectWithSignalSubscriber
{
    private const float ANIMATION_TIME = 0.3f, MarkOverhang = 0.03f;

    [Wired] private readonly GridOverlay overlay = null!;

    private IUnlockedAreasModel unlockedAreasModel = null!;
    private ICityModelDataProvider city = null!;
    private Rect secondHighlightArea;
    private Tween? masterAlphaTween;

    public Color OccupiedAreaColor { get; set; }

    public Color OccupiedBorderColor { get; set; }

    public bool IsActive { get; private set; }

    /// <summary>Fades the grid in or out. A fade that is under way is reversed.</summary>
    public void ToggleGrid(bool on)
    {
        if (IsDestroyed || on == IsActive)
            return;
        IsActive = on;
        overlay.Enabled = true;
        masterAlphaTween?.Kill();
        var end = on ? 1 : 0;
        masterAlphaTween = overlay.TweenAlpha(end, ANIMATION_TIME * Math.Abs(end - overlay.Color.A))
            .OnComplete(() => overlay.Enabled = IsActive);
    }

    /// <summary>
    /// Marks the entity's footprint in the given colours. If the ground is occupied, uses <see cref="OccupiedAreaColor"/> and
    /// <see cref="OccupiedBorderColor"/> instead. The second area always has the given colours.
    /// </summary>
    public void HighlightEntity(ICityEntity entity, bool isOccupied, Color gridBorderColor, Color gridAreaColor)
    {
        overlay.MarkColor = gridAreaColor;
        overlay.MarkBorderColor = gridBorderColor;
        HighlightArea(entity.Position, entity.Width, entity.Length);
        if (isOccupied)
            overlay.Marks[0] = new GridMark(overlay.Marks[0].Area, OccupiedAreaColor, OccupiedBorderColor);
    }

    public void HighlightArea(GridPosition position, int width, int height)
    {
        overlay.Marks[0] = MarkOf(position.X, position.Y, width, height);
        overlay.Marks[1] = secondHighlightArea;
    }

    /// <summary>Marks a second area, to draw the player's attention to it.</summary>
    public void SetSecondHighlightArea(int x, int y, int width, int height) =>
        overlay.Marks[1] = secondHighlightArea = MarkOf(x, y, width, height);

    public void ClearSecondHighlightArea() => overlay.Marks[1] = secondHighlightArea = default;

    /// <summary>Hides both marks. The second area is kept, so the next <see cref="HighlightArea"/> marks it again.</summary>
    public void ClearGridHighlighting() => overlay.Marks[0] = overlay.Marks[1] = default;

    protected override void OnWake()
    {
        overlay.ColumnStep = SceneProjectionHelper.GetWorldPosition(GridPosition.X_AXIS_STEP);
        overlay.RowStep = SceneProjectionHelper.GetWorldPosition(GridPosition.Y_AXIS_STEP);
        overlay.Marks.AddRange([default, default]);
        overlay.Color = Color.White.WithAlpha(0);
        overlay.Enabled = false;
    }

    private static Rect MarkOf(int x, int y, int width, int height) =>
        new(x - MarkOverhang, y - MarkOverhang, width + 2 * MarkOverhang, height + 2 * MarkOverhang);

    [Inject]
    private void Initialize(
        ICityModelDataProvider cityModel, IUnlockedAreasModel areas, CityUnlockedAreasChangedSignal areasSignal)
    {
        city = cityModel;
        unlockedAreasModel = areas;
        Subscribe(areasSignal, OnUnlockedAreasChanged);
        OnUnlockedAreasChanged();
    }

    private void OnUnlockedAreasChanged() => overlay.SetCells(
        city.GetMapWidth(), city.GetMapHeight(),
        (x, y) => unlockedAreasModel.IsGridPositionWithinUnlockedAreas(new GridPosition(x, y)));
}

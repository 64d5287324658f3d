using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Hud.Sounds;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>
/// A mode in which the player drags the selected entity over the map. Shows whether the entity fits at its present position.
/// </summary>
public abstract class AbstractCityMapInteractionMoveEntity : AbstractSelectEntityInteraction<ICityEntity?, ICityEntityConfig?>
{
    private HashSet<ICityEntity> transparentEntities = [];

    // Where the player grabbed the entity: the offset, in cells, from the entity's top corner to the ground under the finger.
    private Vector2? buildingSelectionCellOffset;

    public bool AllowBuildingMovement { get; set; } = true;

    /// <summary>If set, this is the only position at which the entity can be placed, until this mode starts again.</summary>
    public GridPosition OnlyAllowMovingToGridPosition { get; set; }

    [field: Inject]
    protected ICityModelDataProvider City { get; private set; } = null!;

    [field: Inject]
    protected CityEntityUpdatedSignal.Trigger EntityUpdated { get; private set; } = null!;

    [field: Inject]
    protected PlayButtonSoundCommand PlaySound { get; private set; } = null!;

    /// <summary>The entity on which the gesture began.</summary>
    protected ICityEntity? PressedEntity { get; set; }

    protected bool IsFloating => SelectedEntity is { IsInHand: true };

    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        OnlyAllowMovingToGridPosition = GridPosition.UnsetPosition;
        buildingSelectionCellOffset = null;
        Grid.ToggleGrid(true);
        if (entity is not null && entity != SelectedEntity)
            SelectEntity(entity);
        else if (SelectedEntity is { } selected)
            OnCityEntitySelected(selected);
        else
            UpdateSelectedEntityGridPosition();
    }

    public override void Exit()
    {
        DeselectEntity();
        PressedEntity = null;
        Grid.ToggleGrid(false);
        base.Exit();
    }

    public override void HandleJustPressed(ICityEntity? entity, Vector2 position)
    {
        base.HandleJustPressed(entity, position);
        PressedEntity = IsOnSelectedEntity(position) ? SelectedEntity : entity;
        buildingSelectionCellOffset = null;
        Camera.IsInputAllowed = !CanDrag(PressedEntity);
    }

    public override void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position)
    {
        base.HandlePanning(entity, lastPosition, position);
        if (PressedEntity is not { } dragged || !CanDrag(dragged))
            return;
        Camera.IsInputAllowed = false;
        SelectEntity(dragged);
        buildingSelectionCellOffset ??= GridPointAt(lastPosition) - dragged.Position.ToVector();
        if (HasPanned())
            StartFloating(dragged);
        if (IsFloating)
            MoveTo(dragged, CellFor(dragged, position, buildingSelectionCellOffset.Value));
    }

    public override void HandleInterrupted()
    {
        PressedEntity = null;
        Camera.IsInputAllowed = true;
    }

    protected override void OnCityEntitySelected(ICityEntity entity)
    {
        UpdateSelectedEntityGridPosition();
        MapView.SelectEntity(entity);
    }

    protected override void OnCityEntityDeselected(ICityEntity entity)
    {
        StopFloating(entity);
        UpdateSelectedEntityGridPosition();
    }

    protected virtual bool CanDrag(ICityEntity? entity) =>
        AllowBuildingMovement && entity is not null && entity == SelectedEntity;

    protected virtual bool HasValidPosition(ICityEntity entity) =>
        !City.IsAnyEntityOverlappingWith(entity) &&
        (!OnlyAllowMovingToGridPosition.IsSet || entity.Position == OnlyAllowMovingToGridPosition);

    protected virtual void SpawnPlacingEffect(ICityEntity entity) => MapView.SpawnDust(entity);

    /// <summary>
    /// Highlights the entity's footprint, and makes the entities that it overlaps transparent. For a street, makes all buildings
    /// transparent.
    /// </summary>
    protected virtual void UpdateSelectedEntityGridPosition()
    {
        foreach (var covered in transparentEntities)
            MapView.SetEntityAlpha(covered, false, false);
        transparentEntities.Clear();
        if (SelectedEntity is not { } entity)
        {
            Grid.ClearGridHighlighting();
            return;
        }

        Highlight(entity, isOccupied: !HasValidPosition(entity));
        transparentEntities = entity.IsStreet() ? City.GetAllBuildings() : City.GetOverlappingEntities(entity);
        foreach (var covered in transparentEntities)
            MapView.SetEntityAlpha(covered, true, false);
    }

    /// <summary>
    /// Centres the entity on the last position of the pointer. If the land there is locked, uses the nearest unlocked land.
    /// </summary>
    protected void BringToPointer(ICityEntity entity)
    {
        var target = CellFor(entity, PointerPosition, new Vector2(entity.Width, entity.Length) / 2);
        MoveTo(entity, City.IsEntityWithinUnlockedAreasAtNewPosition(entity, target)
            ? target
            : City.FindClosestPositionInUnlockedArea(new FakeCityEntity(entity.CityEntityConfig, target)));
    }

    protected void StartFloating(ICityEntity entity)
    {
        if (entity.IsInHand)
            return;
        entity.TakenFrom = entity.Position;
        MapView.SetFloating(entity, true);
        MapView.DisableBehaviors(entity);
        MapView.SetEntityAlpha(entity, true, true);
    }

    private void StopFloating(ICityEntity entity)
    {
        if (!entity.IsInHand)
            return;
        entity.TakenFrom = null;
        MapView.SetEntityAlpha(entity, false, false);
        SpawnPlacingEffect(entity);
        MapView.EnableBehaviors(entity);
        MapView.SetFloating(entity, false);
    }

    private bool IsOnSelectedEntity(Vector2 position) =>
        SelectedEntity is { } selected &&
        ((CellAt(position) is { IsSet: true } cell && selected.IsPositionInEntityArea(cell))
            || MapView.IsSeenAt(selected, position));

    private Vector2 GridPointAt(Vector2 position) =>
        SceneProjectionHelper.GetGridPoint(Camera.GetCamera()!.ScreenToWorld(position));

    private GridPosition CellFor(ICityEntity entity, Vector2 pointer, Vector2 offset)
    {
        var corner = Vector2.Round(GridPointAt(pointer) - offset);
        return CityGridUtils.PreventCoordinateWrapping(entity, new GridPosition((int)corner.X, (int)corner.Y), MapSize);
    }

    private void MoveTo(ICityEntity entity, GridPosition target)
    {
        if (target == entity.Position || !City.IsEntityWithinUnlockedAreasAtNewPosition(entity, target))
            return;
        entity.UpdatePosition(target);
        EntityUpdated.Fire(entity, false);
        UpdateSelectedEntityGridPosition();
    }
}

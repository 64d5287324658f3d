using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>Drags the selected entity from cell to cell, and shows whether it fits there.</summary>
public abstract class AbstractCityMapInteractionMoveEntity : AbstractSelectEntityInteraction<ICityEntity?, ICityEntityConfig?>
{
    private HashSet<ICityEntity> transparentEntities = [];
    private ICityEntity? floatingEntity;

    // From the entity's corner to the cell by which it is held; unset until that is known.
    private GridPosition buildingSelectionCellOffset;

    public bool AllowBuildingMovement { get; set; } = true;

    /// <summary>If set, no other cell counts as free.</summary>
    public GridPosition OnlyAllowMovingToGridPosition { get; set; }

    [field: Inject]
    protected ICityModelDataProvider City { get; private set; } = null!;

    [field: Inject]
    protected CityEntityUpdatedSignal.Trigger EntityUpdated { get; private set; } = null!;

    /// <summary>What the gesture began on.</summary>
    protected ICityEntity? PressedEntity { get; set; }

    protected bool IsFloating => floatingEntity is not null;

    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        buildingSelectionCellOffset = GridPosition.UnsetPosition;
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
        var cell = CellAt(position);
        PressedEntity = cell.IsSet && SelectedEntity?.IsPositionInEntityArea(cell) == true ? SelectedEntity : entity;
        buildingSelectionCellOffset = GridPosition.UnsetPosition;
        Camera.IsInputAllowed = !CanDrag(PressedEntity);
    }

    public override void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position)
    {
        base.HandlePanning(entity, lastPosition, position);
        if (PressedEntity is not { } dragged || !CanDrag(dragged))
            return;
        Camera.IsInputAllowed = false;
        SelectEntity(dragged);
        if (!buildingSelectionCellOffset.IsSet)
            buildingSelectionCellOffset = CellAt(lastPosition) - dragged.Position;
        if (HasPanned())
            StartFloating(dragged);
        if (IsFloating && CellAt(position) is { IsSet: true } cell)
            MoveTo(dragged, CityGridUtils.PreventCoordinateWrapping(dragged, cell - buildingSelectionCellOffset, MapSize));
    }

    public override void HandleInterrupted() => (PressedEntity, Camera.IsInputAllowed) = (null, true);

    protected override void OnCityEntitySelected(ICityEntity entity)
    {
        UpdateSelectedEntityGridPosition();
        MapView.SelectEntity(entity);
    }

    protected override void OnCityEntityDeselected(ICityEntity entity)
    {
        StopFloating();
        UpdateSelectedEntityGridPosition();
    }

    protected virtual bool CanDrag(ICityEntity? entity) =>
        AllowBuildingMovement && entity is not null && entity == SelectedEntity;

    protected virtual bool HasValidPosition(ICityEntity entity) =>
        !City.IsAnyEntityOverlappingWith(entity) &&
        (!OnlyAllowMovingToGridPosition.IsSet || entity.Position == OnlyAllowMovingToGridPosition);

    protected virtual void SpawnPlacingEffect(ICityEntity entity) => MapView.SpawnDust(entity);

    /// <summary>Marks the footprint, and lets the player see through what is in the way: for a street, every building.</summary>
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

        Highlight(entity, !HasValidPosition(entity));
        transparentEntities = entity.IsStreet() ? City.GetAllBuildings() : City.GetOverlappingEntities(entity);
        foreach (var covered in transparentEntities)
            MapView.SetEntityAlpha(covered, true, false);
    }

    protected void StartFloating(ICityEntity entity)
    {
        if (IsFloating)
            return;
        floatingEntity = entity;
        MapView.SetFloating(entity, true);
        MapView.DisableBehaviors(entity);
        MapView.SetEntityAlpha(entity, true, true);
    }

    private void StopFloating()
    {
        if (floatingEntity is not { } entity)
            return;
        floatingEntity = null;
        MapView.SetEntityAlpha(entity, false, false);
        SpawnPlacingEffect(entity);
        MapView.EnableBehaviors(entity);
        MapView.SetFloating(entity, false);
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

using System.Diagnostics.CodeAnalysis;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views.Effects;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>The normal mode, in which the player selects buildings, collects products and starts to move buildings.</summary>
public sealed class CityMapInteractionDefault(ICityEntityProductionDataProvider production)
    : AbstractSelectEntityInteraction<ICityEntity?, ICityEntityConfig?>
{
    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        Grid.ToggleGrid(false);
        Grid.ClearGridHighlighting();
        Camera.IsInputAllowed = true;
        Slider.MaxReached += EnterMoveMode;
        if (entity is not null)
            SelectEntity(entity);
    }

    public override void Exit()
    {
        Slider.MaxReached -= EnterMoveMode;
        Slider.StopProgress();
        base.Exit();
    }

    public override bool PicksByPicture(ICityEntity? onCell) => true;

    public override void HandleJustPressed(ICityEntity? entity, Vector2 position)
    {
        base.HandleJustPressed(entity, position);
        if (entity is null || entity.IsExpansion())
            TouchGround(position);
        else if (Constraints.AllowCollect && production.IsPossibleToCollect(entity))
            ChangeMode.Fire(CityActionState.AUTO_COLLECT, entity);
    }

    public override void HandleHeld(ICityEntity? entity, Vector2 position, float timeHeld)
    {
        base.HandleHeld(entity, position, timeHeld);
        if (!IsBuilding(entity) || entity.IsNewEntity || HasPanned() || !Constraints.AllowLongHold)
            return;
        var center = CityGridProjectionHelper.GetWorldPositionOfEntityCenter(entity);
        Slider.StartProgress(entity, Camera.GetCamera()?.WorldToScreen(center) ?? position, timeHeld);
    }

    public override void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position)
    {
        base.HandlePanning(entity, lastPosition, position);
        if (HasPanned())
            Slider.StopProgress();
    }

    public override void HandleJustReleased(ICityEntity? entity)
    {
        base.HandleJustReleased(entity);
        if (HasPanned())
            return;
        if (!IsBuilding(entity))
        {
            if (Constraints.AllowDeselection)
                DeselectEntity();
        }
        else if (IsAllowedToSelectEntity(entity))
        {
            // The building's window opens only when the selection changes. If the building is already selected, it is therefore
            // deselected first.
            if (entity == SelectedEntity && Constraints.AllowDeselection)
                DeselectEntity();
            MapView.StartWobbling(entity);
            MapView.ExecuteSelectBehavior(entity);
        }
    }

    public override void HandleInterrupted() => Slider.StopProgress();

    protected override void OnCityEntitySelected(ICityEntity entity) => MapView.SelectEntity(entity);

    private static bool IsBuilding([NotNullWhen(true)] ICityEntity? entity) =>
        entity is not null && !entity.IsStreet() && !entity.IsExpansion();

    private void TouchGround(Vector2 position)
    {
        var cameras = Camera.GetDepthSortedCameras();
        if (CityGridProjectionHelper.GetGridWorldPositionForMousePosition(position, cameras, MapSize) is { } point)
            EffectManager.Instance?.SpawnGroundHit(point);
    }

    // The finger is still down. From now on, it drags the building, so it must not move the camera as well.
    private void EnterMoveMode(ICityEntity entity)
    {
        Camera.IsInputAllowed = false;
        ChangeMode.Fire(CityActionState.MOVE_ENTITY, entity);
    }
}

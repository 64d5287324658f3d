using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Hud.Sounds;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>
/// The mode for moving buildings and streets, one after another. The server is told when the player drops an entity on free land.
/// </summary>
public sealed class CityMapInteractionMove(
    CityMapMoveEntityCommand moveEntity,
    ISetBuildingsDataProvider setBuildings,
    ISettingsModelDataProvider playerSettings,
    OpenDialogCommand openDialog) : AbstractCityMapInteractionMoveEntity
{
    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);

        // A long press on a building also starts this mode. The finger is then still down and drags the building.
        PressedEntity = SelectedEntity;
    }

    public override void Exit()
    {
        ResetAndDeselectEntity();
        base.Exit();
    }

    // While a street is selected, the streets behind buildings can be seen, and are picked by their cell.
    public override bool PicksByPicture(ICityEntity? onCell) => SelectedEntity?.IsStreet() != true || onCell?.IsStreet() != true;

    public override void HandleJustReleased(ICityEntity? entity)
    {
        if (SelectedEntity is { } held && held == PressedEntity)
        {
            if (IsFloating)
                TryToPlaceEntity(held);
        }
        else if (!HasPanned())
        {
            Tap(entity);
        }

        base.HandleJustReleased(entity);
    }

    // New entities cannot be moved, because the server does not know them.
    protected override bool CanDrag(ICityEntity? entity) =>
        AllowBuildingMovement && entity is { IsNewEntity: false } &&
        (entity == SelectedEntity || (SelectedEntity is null && IsAllowedToSelectEntity(entity)));

    private void Tap(ICityEntity? entity)
    {
        if (SelectedEntity is { } selected)
        {
            if (HasValidPosition(selected))
                TryToPlaceEntity(selected);
            else if (Constraints.AllowDeselection)
                ResetAndDeselectEntity();
        }

        var isUnplaced = SelectedEntity is { } left && left.Position != Origin(left);
        if (!isUnplaced && IsAllowedToSelectEntity(entity))
            SelectEntity(entity);
    }

    private static GridPosition Origin(ICityEntity entity) => entity.TakenFrom ?? entity.Position;

    private void TryToPlaceEntity(ICityEntity entity)
    {
        if (!HasValidPosition(entity))
            return;
        if (entity.Position == Origin(entity) || !WouldLoseSetProduction(entity))
        {
            Place();
            return;
        }

        var message = this._(
            "SETS|If you move a set building from its position, the production timer will be reset. " +
            "Do you really want to move this set building?");
        openDialog.Execute(
            DialogConstants.ConfirmationPopupSetBuildingMovement,
            ConfirmationPopupParam.Create(this._("SETS|Moving a set building"), message)
                .SetOnConfirm(this._("Ok"), Place).SetOnCancel(this._("Cancel"), ResetAndDeselectEntity));
    }

    private bool WouldLoseSetProduction(ICityEntity entity) =>
        entity.State.HasProduction && setBuildings.IsSetBuilding(entity.CityEntityConfig) &&
        playerSettings.ShouldShowSetBuildingConfirmation();

    private void Place()
    {
        if (SelectedEntity is not { } entity || !IsFloating)
            return;
        if (Origin(entity) is var origin && origin != entity.Position)
        {
            moveEntity.Execute(entity, entity.Position, origin);
            PlaySound.Execute(ButtonClickType.BUILDING_PLACED);
        }

        if (entity.IsStreet())
            entity.SetCurrentPositionAsLastServerPosition();
        DeselectEntity();
    }

    private void ResetAndDeselectEntity()
    {
        if (SelectedEntity is { } entity && Origin(entity) is var origin && origin != entity.Position)
        {
            entity.UpdatePosition(origin);
            EntityUpdated.Fire(entity, false);
        }

        DeselectEntity();
    }
}

using System.Diagnostics.CodeAnalysis;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Views.Effects;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>
/// The mode for selling. A tap or a drag sells streets immediately. Before a building is sold, the player is asked.
/// </summary>
public sealed class CityMapInteractionSellMode(CityRemoveBuildingCommand remove, OpenDialogCommand openDialog)
    : AbstractSelectEntityInteraction<ICityEntity?, ICityEntityConfig?>
{
    private readonly CanSellEntityGuard guard = new();

    // Whether the gesture began on a street. Only then does dragging sell streets. Otherwise, it moves the map.
    private bool isErasing;

    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        MapView.ToggleBuildings(false);
        Grid.ToggleGrid(true);
    }

    public override void Exit()
    {
        base.Exit();
        isErasing = false;
        Grid.ToggleGrid(false);
    }

    // While the player drags along streets to sell them, roofs in front of the streets are ignored.
    public override bool PicksByPicture(ICityEntity? onCell) => !isErasing;

    public override void HandleJustPressed(ICityEntity? entity, Vector2 position)
    {
        base.HandleJustPressed(entity, position);
        isErasing = CanSell(entity, onlyStreets: true);
        Camera.IsInputAllowed = !isErasing;
        Sell(entity, onlyStreets: true);
    }

    public override void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position)
    {
        base.HandlePanning(entity, lastPosition, position);
        if (isErasing)
            Sell(entity, onlyStreets: true);
    }

    public override void HandleJustReleased(ICityEntity? entity)
    {
        // At the end of a drag, the player may be asked about a building, but a street would be sold without a question.
        if (!HasPanned() || entity?.IsStreet() != true)
            Sell(entity, onlyStreets: false);
        base.HandleJustReleased(entity);
    }

    public override void HandleInterrupted()
    {
        isErasing = false;
        Camera.IsInputAllowed = true;
    }

    // An entity that the server has not confirmed yet cannot be sold, because it has no id.
    private bool CanSell([NotNullWhen(true)] ICityEntity? entity, bool onlyStreets) =>
        entity is { IsNewEntity: false } && (entity.IsStreet() || !onlyStreets) && guard.IsApproving(entity);

    private void Sell(ICityEntity? entity, bool onlyStreets)
    {
        if (!CanSell(entity, onlyStreets))
            return;
        if (!entity.IsStreet())
        {
            openDialog.Execute(DialogConstants.SellBuilding, entity);
            return;
        }

        remove.Execute(entity, true);
        EffectManager.Instance?.SpawnGroundHit(CityGridProjectionHelper.GetWorldPositionOfEntityCenter(entity));
    }
}

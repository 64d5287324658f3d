using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>Places a building from the inventory. Cancelling opens the inventory again.</summary>
public sealed class CityMapInteractionPlaceItem(
    IInventoryDataProvider inventory, PlaceCityEntityItemCommand placeItem, OpenDialogCommand openDialog,
    CloseAllDialogsCommand closeAllDialogs) : CityMapInteractionCreateEntity
{
    protected override Color FreeGridBorderColor => GridColors.FreeSpaceBorderSummoning;

    protected override Color FreeGridAreaColor => GridColors.FreeSpaceAreaSummoning;

    protected override CityActionState<ICityEntity?, ICityEntityConfig?> StreetPlacementState =>
        CityActionState.PLACE_STREET_FROM_INVENTORY;

    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        closeAllDialogs.Execute();
    }

    public override void Cancel()
    {
        base.Cancel();
        openDialog.Execute(DialogConstants.Inventory, DialogConstants.InventoryBuildingScrollView);
    }

    protected override Action GetPlacing(ICityEntityConfig config, GridPosition position) => () =>
    {
        if (inventory.GetCityEntityItemForConfig(config) is { } item)
            placeItem.Execute(item, position);
    };

    protected override void SpawnPlacingEffect(ICityEntity entity) => MapView.SpawnSummonEffect(entity);
}

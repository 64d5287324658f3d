/*
 * Carries out the two commands for evolving buildings. EvolveBuilding finds the item that pays for
 * the next stage and uses it on the building, then lowers the local item count and fakes the new
 * stage. OpenEvolvingBuildingStageOverview needs just a configuration, which it wraps in a fake
 * entity for the dialog.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>Evolves buildings, and shows the change before the server has answered.</summary>
public sealed class EvolvingBuildingsController(
    UseInstantItemWithTargetCommand useItem, IInventoryDataProvider inventory, IItemConfigDataProvider items,
    IInventoryModelSetter inventorySetter, IEvolvingBuildingsDataProvider evolving, ICityEntitiesModelFaker faker,
    OpenDialogCommand openDialog, ICityEntityConfigsModelDataProvider configs) : QuorController
{
    public void EvolveBuilding(ICityEntity cityEntity)
    {
        var config = cityEntity.CityEntityConfig;
        // Stops before the item is used if the building has no price, the item is unknown or the
        // player does not hold it.
        if (evolving.GetConfiguration(config.BaseEntityName)?.Costs.FirstOrDefault() is not { } cost
            || items.GetItemConfig(cost.Type.GetName()) is not { } itemConfig
            || inventory.GetInstantItem(itemConfig) is not { } item)
            return;
        useItem.Execute(item, cityEntity);
        // Without a next stage there is nothing to show early, so the local state stays as it is.
        if (evolving.GetCityEntityAtEvolveStage(config, config.EvolveStage + 1) is not { } evolved)
            return;
        inventorySetter.ReduceItemAmount(item, 1);
        faker.FakeEvolveBuilding(cityEntity, evolved);
    }

    public void OpenEvolvingBuildingStageOverview(ICityEntityConfig config)
    {
        // The dialog takes an entity, so the configuration gets a fake one without a position. The
        // overview shows no evolve button for it.
        if (configs.GetCityEntityByLevel(config, config.Level) is { } shown)
            openDialog.Execute(DialogConstants.EvolvingStageOverview, new FakeCityEntity(shown, GridPosition.UnsetPosition));
    }
}

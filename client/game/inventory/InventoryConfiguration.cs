namespace Tessary.Client.Game.Inventory;

public sealed class InventoryConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<InventoryUpdatedSignal>().FiredBy<InventoryModel>();

    protected override void BindCommands()
    {
        Command<LoadInventoryCommand>().To((InventoryController c) => c.LoadInventory);
        Command<PlaceCityEntityItemCommand>().To((InventoryController c) => c.PlaceCityEntityItem);
        Command<UseInstantItemCommand>().To((InventoryController c) => c.UseInstantItem);
        Command<UseInstantItemWithTargetCommand>().To((InventoryController c) => c.UseInstantItemWithTarget);
        Command<CastSpellOnBuildingCommand>().To((InventoryController c) => c.CastSpellOnBuilding);
        Command<CastSpellCommand>().To((InventoryController c) => c.CastSpell);
    }

    protected override void BindModels()
    {
        Model<ItemSpriteResolver>().As<IItemSpriteResolver>();
        Model<InventoryModel>().As<IInventoryModelSetter>().As<IInventoryModel>();
        Model<InventoryDataProvider>().As<IInventoryDataProvider>();
        Model<FilteredInventoryDataProvider>().As<IFilteredInventoryDataProvider>();
        Model<InventorySuggestionsDataProvider>().As<IInventorySuggestionsDataProvider>();
        Model<TimeReductionDataProvider>().As<ITimeReductionDataProvider>();
        Model<ItemConfigModel>()
            .As<IItemConfigModel>().As<IItemConfigModelSetter>().FilledBy<ItemConfigsStaticDataController>();
        Model<ItemConfigDataProvider>().As<IItemConfigDataProvider>();
        Model<InstantItemDataProvider>().As<IInstantItemDataProvider>();
        Model<ItemConfigFactory>().AsSelf();
        Model<InventoryItemFactory>().AsSelf();
    }

    protected override void BindControllers() => Controller<InventoryController>();
}

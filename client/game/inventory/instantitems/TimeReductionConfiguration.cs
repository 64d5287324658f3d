namespace Tessary.Client.Game.Inventory.InstantItems;

[Place(101)]
public sealed class TimeReductionConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<OpenTimeReductionWindowForConstructionCommand>().To((TimeReductionController c) => c.OpenWindowForConstruction);
        Command<OpenTimeReductionWindowForProductionCommand>().To((TimeReductionController c) => c.OpenWindowForProduction);
        Command<OpenTimeReductionWindowForQueuedProductionCommand>()
            .To((TimeReductionController c) => c.OpenWindowForQueuedProduction);
        Command<OpenTimeReductionWindowForCraftingCommand>().To((TimeReductionController c) => c.OpenWindowForCrafting);
        Command<UseTimeReductionItemForCraftingCommand>().To((TimeReductionController c) => c.UseCraftingItem);
        Command<UseTimeReductionItemForCityEntityCommand>().To((TimeReductionController c) => c.UseCityEntityItem);
    }
}

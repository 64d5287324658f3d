
/*
 * Wires the crafting feature together by naming the class that fires each signal, the controller
 * method that runs each command and the interfaces that expose each model. The parameters of a
 * method match those of its command, as with the recipe id of CraftRecipeCommand.
 */
namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class CraftingConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<DisenchantModeUpdatedSignal>().FiredBy<CraftingModel>();
        Signal<CraftedItemsCollectedSignal>().FiredBy<CraftingController>();
        Signal<CraftingChestRewardsCollectedSignal>().FiredBy<CraftingController>();
        // The academy's tab unblocks on this signal. It comes from the model, so the controller
        // can end the wait only through the model.
        Signal<CraftDataUpdatedSignal>().FiredBy<CraftingModel>();
    }

    protected override void BindCommands()
    {
        Command<DisenchantItemCommand>().To((DisenchantController c) => c.DisenchantItem);
        Command<CraftRecipeCommand>().To((CraftingController c) => c.CraftRecipe);
        Command<PremiumCraftRecipeCommand>().To((CraftingController c) => c.PremiumCraftRecipe);
        Command<InstantFinishCraftingCommand>().To((CraftingController c) => c.InstantFinishCrafting);
        Command<CancelCraftingCommand>().To((CraftingController c) => c.CancelCrafting);
        Command<CollectCraftedItemCommand>().To((CraftingController c) => c.CollectCraftedItem);
        Command<CollectChestCommand>().To((CraftingController c) => c.CollectChest);
        Command<GetCraftingDataCommand>().To((CraftingController c) => c.GetData);
        Command<InstantRefreshSlotsCommand>().To((CraftingController c) => c.InstantRefreshSlots);
        // Unlike the other commands bound to CraftingController, this one changes the model
        // directly and sends no request.
        Command<UpdateSlotStateCommand>().To((CraftingController c) => c.UpdateSlotState);
    }

    protected override void BindModels()
    {
        Model<CraftingDataProvider>().As<ICraftingDataProvider>();
        Model<CraftingSettingsModel>().As<ICraftingSettingsModelSetter>().As<ICraftingSettingsModel>();
        // Code that only reads can ask for ICraftingModel, while the controller takes the setter.
        Model<CraftingModel>().As<ICraftingModel>().As<ICraftingModelSetter>();
        Model<UnsentDisenchantments>().AsSelf().As<IUnsentDisenchantments>();
    }
}

/*
 * Connects the time-reduction commands to methods of TimeReductionController, so that callers need
 * to know only the command. One group opens the window for a kind of timer, the other reports a
 * used item.
 */
using Tessary.Client.Game.Trade.Merchants;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class TimeReductionConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// A command's type arguments have to fit the method's parameters in number and order:
    /// Command&lt;int, ITimeReductionItem&gt; fits UseCraftingItem(int, ITimeReductionItem). A new
    /// command needs its own line here to reach the controller.
    /// </summary>
    protected override void BindCommands()
    {
        Command<OpenTimeReductionWindowForConstructionCommand>().To((TimeReductionController c) => c.OpenWindowForConstruction);
        Command<OpenTimeReductionWindowForProductionCommand>().To((TimeReductionController c) => c.OpenWindowForProduction);
        Command<OpenTimeReductionWindowForQueuedProductionCommand>()
            .To((TimeReductionController c) => c.OpenWindowForQueuedProduction);
        Command<OpenTimeReductionWindowForCraftingCommand>().To((TimeReductionController c) => c.OpenWindowForCrafting);
        Command<OpenTimeReductionWindowForScoutingCommand>().To((TimeReductionController c) => c.OpenWindowForScouting);
        Command<OpenTimeReductionWindowForTournamentCommand>().To((TimeReductionController c) => c.OpenWindowForTournament);
        // The merchants' own request command opens this window, so its name does not follow the
        // pattern of the others.
        Command<RequestMerchantsTimeReductionCommand>().To((TimeReductionController c) => c.OpenWindowForMerchant);
        // Here the item comes first and the seconds second, whereas the other use commands begin
        // with the target.
        Command<UseTimeReductionItemForSpireGateCommand>().To((TimeReductionController c) => c.UseSpireGateItem);
        Command<UseTimeReductionItemForMerchantCommand>().To((TimeReductionController c) => c.UseMerchantItem);
        Command<UseTimeReductionItemForScoutingCommand>().To((TimeReductionController c) => c.UseScoutingItem);
        Command<UseTimeReductionItemForTournamentCommand>().To((TimeReductionController c) => c.UseTournamentItem);
        Command<UseTimeReductionItemForCraftingCommand>().To((TimeReductionController c) => c.UseCraftingItem);
        Command<UseTimeReductionItemForCityEntityCommand>().To((TimeReductionController c) => c.UseCityEntityItem);
    }
}

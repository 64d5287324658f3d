/*
 * Takes the price of an event chest from the player's resources, remembers the chest's id and then
 * runs the command that opens it. The id stays set until one of the three result signals arrives,
 * and meanwhile TrySpendResourcesToOpenChest refuses further chests. If the player cannot pay, the
 * event's currency shop opens instead.
 */
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events;

/// <summary>Opens the chests of currency events, and fires a signal when a currency event ends.</summary>
public sealed class CurrencyEventController(
    ICurrencyEventAssetProvider assets, ICurrencyEventDataProvider currencyEvent, ICurrencyEventChestModelDataManipulator opening,
    IResourcesModelSetters resourceSetters, IResourceModelDataProvider resources, OpenChestCommand openChest,
    OpenChestAndCollectCommand openChestAndCollect, OpenDialogCommand openDialog, CurrencyEventFinishedSignal.Trigger finished)
    : QuorController
{
    public void OpenCurrencyEventChest(ChestConfig chest)
    {
        if (!TrySpendResourcesToOpenChest(chest))
            return;
        opening.SetChestId(chest.Id);
        openChest.Execute(chest);
    }

    public void OpenAndCollectCurrencyEventChest(ChestConfig chest)
    {
        // The event is checked before the payment, because the second check already deducts the
        // price.
        if (currencyEvent.GetActiveEvent() is not { } active || !TrySpendResourcesToOpenChest(chest))
            return;
        // Set before the command runs, so that a result signal finds the id in place and clears
        // it.
        opening.SetChestId(chest.Id);
        openChestAndCollect.Execute(chest, active);
    }

    public void OpenGrandPrizeTeaser() =>
        openDialog.Execute(assets.GetEventAssetMapping().GrandPrizeTeaser ?? DialogConstants.EventGrandPrizeTeaser);

    [Inject]
    private void Listen(
        SeasonalEventFinishedSignal eventFinished, ChestOpenedSignal opened,
        ChestOpenedAndCollectedSignal openedAndCollected, ChestNotOpenedSignal notOpened)
    {
        Subscribe(eventFinished, seasonalEvent =>
        {
            // The signal covers seasonal events of other types too, so these are filtered out.
            if (currencyEvent.IsCurrencyEvent(seasonalEvent))
                finished.Fire();
        });
        Subscribe(opened, (_, _) => opening.ClearChestId());
        Subscribe(openedAndCollected, (_, _) => opening.ClearChestId());
        Subscribe(notOpened, _ =>
        {
            // The price was deducted before the server answered. Only the server knows whether the player really paid it.
            opening.ClearChestId();
            MessageBus.SendBackendMessage(new RequestCityResourcesServiceGetResources());
        });
    }

    private bool TrySpendResourcesToOpenChest(ChestConfig chest)
    {
        // A chest without a configured price is refused here, not opened for free.
        if (currencyEvent.IsWaitingForChestToOpen() || currencyEvent.GetResourcesToOpenChest(chest) is not { } costs)
            return false;
        if (resources.HasEnoughResourcesFor(costs))
        {
            resourceSetters.DeductResource(costs);
            return true;
        }

        // A theme without a shop shows nothing. Either way the chest stays closed, and the player
        // has to try again after shopping.
        if (assets.GetEventAssetMapping().EventCurrencyShop is { } shop)
            openDialog.Execute(shop);
        return false;
    }
}

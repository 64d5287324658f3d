/*
 * Reacts to two signals. When city start-up has been processed, it orders the resource sets,
 * stores the purchasable resources and names the event currencies. When the seasonal events are
 * updated, it repeats only the naming.
 */
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Resources;

/// <summary>
/// Sorts the resources after the start-up data has arrived, and gives the event currencies their names in the current event.
/// </summary>
public sealed class ResourceConfigurationController(
    ICurrencyEventDataProvider currencyEvent,
    ICurrencyEventConfigDataProvider currencyEventConfigs,
    IResourceConfigurationModelSetters configurations,
    IResourcesModelSetters resourceSetters,
    IResourceModel resources,
    SeasonalEventsUpdatedSignal eventsUpdated,
    CityStartupProcessedSignal startupProcessed) : QuorController
{
    protected override void SubscribeToBus()
    {
        Subscribe(eventsUpdated, NameEventCurrencies);
        Subscribe(startupProcessed, CompleteStartup);
    }

    private void CompleteStartup()
    {
        // The sets are ordered before the purchasable one is read and passed on as a new
        // collection.
        resourceSetters.OrderResourceSets();
        resourceSetters.SetPurchasableResources([.. resources.GetResourceSet(ResourceSetId.PREMIUM_PURCHASABLE_GOODS)]);
        NameEventCurrencies();
    }

    /// <summary>
    /// Runs from both signals because it gives up when no event is active or the event
    /// configurations are not initialized; a later signal can then still set the names.
    /// </summary>
    private void NameEventCurrencies()
    {
        if (!currencyEvent.IsEventActive() || !currencyEventConfigs.IsInitialized())
            return;
        foreach (var type in (ResourceType[])[ResourceType.EVENT_CURRENCY, ResourceType.EVENT_PAYBACK])
        {
            // A currency that the active event does not define keeps its present name.
            if (currencyEvent.GetActiveEventConfig()?.GetEventCurrency(type) is { } currency)
                configurations.UpdateResourceName(type, currency.Name);
        }
    }
}

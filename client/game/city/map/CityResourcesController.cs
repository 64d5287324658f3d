/*
 * Listens for the server's replies about the city's stock, premium currency, population, culture
 * and relics, and passes each one to the model that holds it. Population and culture are stored
 * twice: in full in their own models, and as a surplus among the resources. Spell items are
 * rebuilt from the stock, but only between the startup signal and the next invalidation.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Game.City.Map;

/// <summary>Stores the resources, population, culture and relics that the server reports.</summary>
public sealed class CityResourcesController(
    IResourcesModelSetters setter,
    IResourceModelDataProvider resources,
    IRelicsModelSetters relicsSetter,
    IRelicsModelDataProvider relics,
    ICultureModelSetters culture,
    IPopulationModelSetter population,
    IInventoryModelSetter inventory,
    InventoryItemFactory itemFactory,
    IUnsentDisenchantments unsentDisenchantments,
    CityStartupProcessedSignal startupProcessed) : QuorController
{
    /// <summary>
    /// While this is false, stock updates still reach the resource model but leave the inventory's
    /// spell items alone.
    /// </summary>
    private bool hasReceivedStartup;

    /// <summary>
    /// Only sends the request. The stock arrives later through the subscription to the reply.
    /// </summary>
    public void RefreshResources() => MessageBus.SendBackendMessage(new RequestCityResourcesServiceGetResources());

    protected override void SubscribeToBus()
    {
        Subscribe(startupProcessed, () => hasReceivedStartup = true);
        Subscribe<ResponseCityResourcesServiceUpdateResourceCaps>(
            reply => setter.UpdateResourceCaps(reply.ResponseData, resources.GetAllResourceConfigurations()));
        Subscribe<ResponseCityResourcesServiceGetResources>(reply => UpdateStock(reply.ResponseData));
        Subscribe<ResponseCityResourcesServiceGetPremium>(reply => Set(ResourceType.PREMIUM, reply.ResponseData));
        Subscribe<ResponseCityResourcesServiceGetCityPopulation>(reply => UpdatePopulation(reply.ResponseData));
        Subscribe<ResponseCityResourcesServiceGetCityCulture>(reply => UpdateCulture(reply.ResponseData));
        Subscribe<ResponseCityInformationServiceGetCulture>(reply => UpdateCulture(reply.ResponseData));
        Subscribe<ResponseRelicServiceGetRelicsInformation>(reply => UpdateRelics(reply.ResponseData));
        Subscribe<ResponseRelicServiceGetRelicBoostGoodInformation>(reply => UpdateRelicBoosts(reply.ResponseData));
    }

    protected override void Invalidate() => hasReceivedStartup = false;

    private void Set(ResourceType type, int amount) => setter.UpdateResource(new Resource(type, amount));

    /// <summary>
    /// The spell items are built from the resource provider and not from the reply, so the
    /// corrected stock has to be stored first.
    /// </summary>
    private void UpdateStock(CityResourceVO stock)
    {
        setter.UpdateCurrentResources(unsentDisenchantments.Correct(stock));
        if (hasReceivedStartup)
            inventory.SetSpellItems(itemFactory.CreateSpellItems(resources.GetCurrentResources(ResourceSetId.SPELLS)));
    }

    private void UpdatePopulation(CityPopulationVO vo)
    {
        // The model comes first, because views read it when they hear that the resource has changed.
        population.SetPopulation(vo);
        // The resource is what remains after demand: 120 people with a demand of 90 give 30. It is
        // negative if the demand is higher.
        Set(ResourceType.POPULATION, vo.currentPopulation - vo.currentPopulationDemand);
    }

    /// <summary>
    /// Handles the replies of two services. As with population, the resource is the surplus: 500
    /// culture with a demand of 420 gives 80.
    /// </summary>
    private void UpdateCulture(CityCultureVO vo)
    {
        Set(ResourceType.CULTURE, vo.currentCulture - vo.currentCultureDemand);
        culture.UpdateCulture(vo);
    }

    private void UpdateRelics(List<RelicVO> records)
    {
        ErrorTracking.Log("Update relics...");
        relicsSetter.UpdateRelics(records);
    }

    private void UpdateRelicBoosts(List<RelicBoostGoodVO> records)
    {
        relicsSetter.UpdateRelicBoosts(records);
        ErrorTracking.Log("Will update dynamic resources from relic boost update");
        // The setup is given the relic provider, so the new boosts are stored before it runs.
        ResourceType.SetupDynamicResources(resources, relics);
    }
}

using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.DrawOrder;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Spire.Cauldron;
using Tessary.Client.Game.Trade;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Core.Frame.Startup;

/// <summary>
/// Fills the models that every feature's own parser relies on. The order matters: later steps read earlier ones.
/// </summary>
public sealed class CoreModelsStartupParser(
    IFeaturesManipulator features,
    IFeatureModelDataProvider featureModel,
    IResourcesModelSetters resources,
    IResourceModel resourceModel,
    ICauldronManipulator cauldron,
    ITradeOffersModelSetters tradeOffers,
    ISeasonalEventFactory seasonalEventFactory,
    ISeasonalEventsModelSetter seasonalEvents,
    ITournamentManipulator tournament,
    IRelicsModelSetters relics,
    ICityEntityConfigsModelSetters entityConfigs,
    IPremiumConstantsSetter premiumConstants,
    ICityEntityConfigResearchModelSetters research,
    ICultureModelSetters culture,
    ICityMapSizeModelSetter mapSize,
    IUnitsTrainingModelSetters training,
    IProductionBoostConfigSetters productionBoosts,
    ISettingsModelSetters settings,
    ICityEntitiesModelSetters entities,
    IPopulationModelSetter population,
    IChestsDataManipulator chests,
    IUnlockedAreasModelSetters unlockedAreas) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        features.SetFeatureFlags(startup.featureFlags);
        features.SetFeatures(startup.features);
        features.SetFeaturesUnlockedByTech(startup.featureTechnologies);
        resources.SetResourceSets(startup.resourceSets);
        resources.UpdateCurrentResources(startup.resources);
        ResourceCollectionBuilder.SetResourceTypeOrder(resourceModel.GetOrderedResourceTypes());
        cauldron.SetCauldronData(startup.cauldron);
        cauldron.SetTrophyGobletUsageResult(startup.lastUsedGobletResult);
        tradeOffers.SetBaseTraderFee(startup.trade_fee_percentage / 100f);
        seasonalEvents.SetSeasonalEvents(seasonalEventFactory.CreateSeasonalEvents(startup.seasonal_events));
        tournament.SetTotalTournamentProvinceUpgradeTime(startup.tournamentProvinceUnlockTime);
        relics.UpdateRelicBoosts(startup.relic_boost_good);
        relics.UpdateRelics(startup.player_relics);
        entityConfigs.InitializeWithFeatureFlags(featureModel.IsFeatureFlagEnabled);
        premiumConstants.SetConstants(startup.premium_prices);
        foreach (var item in startup.unlocked_items ?? [])
            research.AddResearchEntry(item.name, item.unlocked);
        var cityCulture = startup.city_culture;
        resources.UpdateResource(
            new Resource(ResourceType.CULTURE, cityCulture.currentCulture - cityCulture.currentCultureDemand));
        culture.UpdateCulture(cityCulture);
        RotatingBufferBasedDrawOrderHelper.SetCityGridSize(startup.mapSize.width, startup.mapSize.height);
        mapSize.SetSize(startup.mapSize);
        training.SetBarracksTrainingSize(startup.army_details.baseClusterSize);
        productionBoosts.SetProductionBoosts(startup.production_boost);
        settings.SetSharedSettings(startup.settings);
        foreach (var entity in startup.city_map.entities ?? [])
            entities.UpdateCityEntity(entity, updateEventRequired: true);
        population.SetPopulation(startup.city_population);
        chests.SetIdsOfUnavailableChests(startup.idsOfUnavailableChests);
        unlockedAreas.UpdateUnlockedAreasWithVOs(startup.city_map.unlocked_areas);
    }
}

/*
 * Builds the answer to the client's startup request, which describes the whole city and account at
 * once. GetData first adds separate responses to the turn, then fills one large StartupVO from the
 * city, the account and the catalogue, mostly through CityRecords and ProgressRecords. At the end
 * each Feature gets the turn and that object, to add its own part before it is returned. Several
 * values are constants or empty lists, which do not depend on the city.
 */
using Tessary.World.Catalogue;
using Tessary.World.Features;
using Tessary.World.Game;
using Tessary.World.Rules;

namespace Tessary.World.Services;

internal static class StartupService
{
    /// <summary>
    /// Each name is sent as a feature flag with status 1; a name that is missing here is not sent
    /// at all.
    /// </summary>
    private static readonly string[] Flags = ["new_tutorial_layout", "mobile_weather", "mobile_sort_by_date"];

    public static StartupVO GetData(Turn turn, RequestStartupServiceGetData _)
    {
        var (city, account) = (turn.City, turn.Account);
        turn.TellsEverything = true;
        // These travel beside the returned StartupVO, as responses of their own. QueuesOf is
        // spread into the list because it can yield several. The daily gift is reported as already
        // collected, without rewards and with a full day (86,400 seconds) remaining, so there is
        // nothing to claim.
        turn.Responses.AddRange(
        [
            new ResponseQuestServiceGetUpdates { ResponseData = ProgressRecords.Quests(city) },
            new ResponseCityMapServiceUpdateExpansions { ResponseData = ProgressRecords.ExpansionOffers(city) },
            new ResponseCityProductionServiceUpdateBoost { ResponseData = CityRecords.ActiveBoosts(city) },
            .. Changes.QueuesOf(city, city.Buildings),
            new ResponseDailyGiftServiceUpdateDailyGifts
            {
                ResponseData = new DailyGiftVO { collected = true, rewards = [], remainingTime = 86_400 },
            },
            new ResponseEffectsServiceGetAllSources { ResponseData = [] },
            new ResponseVideoAdServiceGetFeatures { ResponseData = [] },
            new ResponseRankingServiceNewRank { ResponseData = new RankingVO { rank = 1 } },
            new ResponseIndicatorsServiceGetIndicators { ResponseData = [] },
            new ResponseValueManipulationServiceGetValueManipulations { ResponseData = [] },
            new ResponseOfferServiceRefreshActiveOffers { ResponseData = [] },
            new ResponseCrm3ServiceGetInterstitials { ResponseData = [] },
        ]);
        // Chapters count from 1 and the array from 0, so chapter 5 reads Chapters[4]. Stored
        // settings are JSON text and win over the defaults, which serve only a city that has none.
        // A technology gives one featureTechnologies entry for each part it opens, and none if it
        // opens nothing; its id depends on the city's people. Boost percentages become fractions,
        // 150 being sent as 1.5; dividing by 100.0 rather than 100 keeps the decimals.
        var data = new StartupVO
        {
            user_data = new CityUserDataVO
            {
                player_id = account.Id,
                user_name = account.Name,
                city_name = city.People.Pick("Hearthford", "Silverbough"),
                race = city.Race,
                profile_text = "",
                portrait_id = Lore.PortraitOf(city.People),
                rank = 1,
                technologySection = Technologies.Chapters[Research.ChapterOf(city) - 1],
            },
            privacyVO = new PrivacyVO { isNameChangeable = !account.IsNamed, emailConfirmed = !account.IsGuest, cmpData = [] },
            settings = city.Settings is null ? DefaultSettings() : WireJson.Deserialize<SettingsVO>(city.Settings),
            featureFlags = [.. Flags.Select(flag => new FeatureFlagVO { feature = flag, status = 1 })],
            features = ProgressRecords.Features(city),
            featureTechnologies =
            [
                .. from technology in Technologies.All
                   from part in technology.Opens
                   select new FeatureTechnologyVO { featureId = part, techId = technology.IdFor(city.People) },
            ],
            unlocked_items = ProgressRecords.Unlocks(city),
            knowledgePointPackages = ProgressRecords.KnowledgePackages(city),
            resourceSets = Resources.Sets(),
            resources = CityRecords.Stock(city),
            resources_cap = CityRecords.Caps(city),
            premium_prices = Prices.Records(),
            player_relics = CityRecords.Relics(city),
            relic_boost_good = CityRecords.BoostedGoods(city),
            production_boost =
            [
                .. from level in Boosts.RelicLevels
                   select new ProductionBoostVO { relics_needed = level.Relics, boost = level.Percent / 100.0 },
            ],
            city_map = turn.TellMap(),
            mapSize = new CityGridSizeVO { width = Grid.Size, height = Grid.Size },
            city_population = CityRecords.Population(city),
            city_culture = CityRecords.Culture(city),
            army_details = CityRecords.Army(city),
            trade_fee_percentage = 50,
            trade_ratios = new TradeRatiosVO { trade_quality_ratio = 4, trade_min_ratio = 0.25, trade_max_ratio = 4 },
            craftingSettings = new CraftingSettingsVO { refreshCost = 25, progressChestCost = 100, shardsPerPremium = 10 },
            tournamentProvinceUnlockTime = 57_600,
            decayTimer = 86_400,
            season = "",
            ancient_wonder_phases = [],
            seasonal_events = [],
            idsOfUnavailableChests = [],
            effects = CityRecords.Effects(city),
        };
        // Runs last, so that a feature finds the general fields filled and can change or extend
        // them. Features run in the order of Feature.All, and a later one sees what an earlier one
        // wrote.
        foreach (var feature in Feature.All)
            feature.StartUp(turn, data);
        return data;
    }

    /// <summary>
    /// Makes a new object on each call, so a change made to one answer's settings does not reach
    /// the next. Nothing is stored in the city here: until it has settings of its own, every
    /// startup gets these again.
    /// </summary>
    private static SettingsVO DefaultSettings() => new()
    {
        backgroundSound = true,
        effectSound = true,
        zoomFactor = 1,
        animationSpeedup = 1,
        battleQuality = "high",
        cityQuality = "high",
        showPremiumConfirmDialog = true,
        showCityOverlays = true,
        showUnboostedManufactoryConfirmDialog = true,
        leaveSpireDiplomacyPopup = true,
        drawTechTreeConnections = true,
    };
}

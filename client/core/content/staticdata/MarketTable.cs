/*
 * Links each listed static data file to its tracking step, its loading state and its place in one
 * fixed order. Of returns the whole row for a file, while PlaceOf returns a number by which files
 * can be sorted. Of goes through PlaceOf, so both fail in the same way for a file that has no row.
 * The position in the list is the only record of the order: a new file needs one row, placed after
 * the tables it relies on, and moving a row changes when its model is filled.
 */
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using static Tessary.Client.Core.Content.StaticData.StaticDataConfiguration;
using static Tessary.Client.Core.Frame.LoadingScreen.CityLoadingState;
using static Tessary.Client.Core.Frame.Tracking.Funnel.StartupTrackingStep;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>A table of static data, with the tracking step and the loading state to report when it has been loaded.</summary>
internal sealed record MarketTable(StaticDataConfiguration File, StartupTrackingStep Step, CityLoadingState State)
{
    /// <summary>Sorted in the order in which the models are filled, because a table may rely on the tables before it.</summary>
    private static readonly MarketTable[] All =
    [
        new(MERCHANT_METADATA, StaticDataLoadedMerchantConfigs, LOADING_MERCHANTS_CONFIG),
        new(LOADING_HINTS_CONFIGS, StaticDataLoadedHintConfigs, LOADING_STATIC_DATA_LOADING_HINTS),
        new(CITY_ENTITY_CONFIGS, StaticDataLoadedCityEntities, LOADING_STATIC_DATA_CITY_ENTITIES),
        new(CITY_ENTITY_CAPS, StaticDataLoadingEntityCaps, LOADING_STATIC_DATA_ENITIYCAPS),
        new(RESEARCH_TECHNOLOGIES, StaticDataLoadedResearchTechnologies, LOADING_STATIC_DATA_RESEARCH_TECHNOLOGIES),
        new(CONNECTION_STRATEGIES, StaticDataLoadedConnectionStrategies, LOADING_STATIC_DATA_CONNECTION_STRATEGIES),
        new(RESEARCH_TECHNOLOGY_SECTIONS, StaticDataLoadedResearchTechnologySections,
            LOADING_STATIC_DATA_RESEARCH_TECHNOLOGY_SECTIONS),
        new(UNIT_CONFIGS, StaticDataLoadedUnits, LOADING_STATIC_DATA_UNITS),
        new(PROVINCE_NORMAL_ENCOUNTERS, StaticDataLoadedProvinceEncounters, LOADING_STATIC_DATA_PROVINCE_ENCOUNTERS),
        new(PROVINCE_DIFFICULTY, StaticDataLoadedProvinceDifficulties, LOADING_STATIC_DATA_PROVINCE_DIFFICULTIES),
        new(PREMIUM_BUILDING_HINTS_HUMANS, StaticDataLoadedPremiumBuildingHintHumans,
            LOADING_STATIC_DATA_PREMIUM_BUILDING_HINT_HUMANS),
        new(PREMIUM_BUILDING_HINTS_ELVES, StaticDataLoadedPremiumBuildingHintElves,
            LOADING_STATIC_DATA_PREMIUM_BUILDING_HINT_ELVES),
        new(SPELL_CONFIGS, StaticDataLoadedSpells, LOADING_STATIC_DATA_SPELLS),
        new(EFFECT_CONFIGS, StaticDataLoadedEffects, LOADING_STATIC_DATA_EFFECTS),
        new(INHABITANTS, StaticDataLoadedStreetNPCs, LOADING_STATIC_DATA_STREET_NPCS),
        new(SET_BUILDINGS, StaticDataSetBuildings, LOADING_STATIC_DATA_SET_BUILDINGS),
        new(RACE_SPECIFIC_RESOURCE_CONFIG, StaticDataLoadedRaceSpecificResourcesConfig,
            LOADING_STATIC_DATA_RACE_SPECIFIC_RESOURCES_CONFIG),
        new(ITEM_CONFIGS, StaticDataLoadedItemConfigs, LOADING_STATIC_DATA_ITEM_CONFIGS),
        new(INTERMEDIATE_REWARD_CONFIGS, StaticDataLoadedIntermediateRewardsConfigs,
            LOADING_STATIC_DATA_INTERMEDIATE_REWARDS_CONFIGS),
        new(FLEXIBLE_REWARD_CONFIGS, StaticDataLoadedFlexibleRewardsConfigs, LOADING_STATIC_DATA_FLEXIBLE_REWARDS_CONFIGS),
        new(PORTRAIT_CONFIGS, StaticDataLoadedAvatars, LOADING_STATIC_DATA_AVATARS),
        new(EVOLVING_BUILDINGS, StaticDataEvolvingBuildings, LOADING_STATIC_DATA_EVOLVING_BUILDINGS),
        new(TROPHY_CONFIGS, StaticDataLoadedTrophiesConfigs, LOADING_STATIC_DATA_TROPHIES_CONFIGS),
        new(EFFECT_CONFIG_TOOLTIP, StaticDataLoadedEffectConfigTooltip, LOADING_STATIC_DATA_EFFECT_CONFIG_TOOLTIP),
        new(QUEST_GIVER_CONFIGS, StaticDataLoadedQuestGiverConfigs, LOADING_STATIC_DATA_QUESTGIVER_CONFIGS),
        new(FOCUS_MARKER_TOOLTIPS, StaticDataLoadedFocusMarkerTooltipsConfig, LOADING_STATIC_DATA_FOCUS_MARKER_TOOLTIPS_CONFIG),
        new(REWARD_SELECTION_KIT_CONFIG, StaticDataLoadedRewardSelectionKitConfigs,
            LOADING_STATIC_DATA_REWARD_SELECTION_KIT_CONFIGS),
        new(FELLOWSHIP_PERKS_CONFIGURATION, StaticDataLoadedFellowShipPerksConfigs, LOADING_STATIC_DATA_FELLOWSHIP_PERK),
        new(RESOURCE_CONFIGS, StaticDataLoadedResourceConfigs, LOADING_STATIC_DATA_RESOURCE_CONFIGS),
        new(BASIC_VALUES, StaticDataLoadedBasicValues, LOADING_STATIC_DATA_BASIC_VALUES),
        new(NOTIFICATION_FILTER, StaticDataLoadedNotificationFilters, LOADING_STATIC_DATA_NOTIFICATION_FILTERS),
        new(VIDEO_AD_CITY_INCIDENTS, StaticDataLoadedVideoAds, LOADING_STATIC_DATA_VIDEO_ADS),
        new(PROVIDED_REQUIREMENTS, StaticDataLoadedProvidedRequirements, LOADING_STATIC_DATA_PROVIDED_REQUIREMENTS),
        new(VIDEO_AD_REWARDS, StaticDataLoadedVideoAdRewards, LOADING_STATIC_DATA_VIDEO_AD_REWARDS),
        new(FEATURES_HELP, HelpStaticDataLoaded, LOADING_STATIC_DATA_HELP),
        new(WEIGHTED_REWARD_CONFIGS_REDUCED, StaticDataLoadedWeightedRewardsConfigs,
            LOADING_STATIC_DATA_WEIGHTED_REWARDS_CONFIGS),
        new(SET_OVERVIEWS, StaticDataSetOverviews, LOADING_STATIC_DATA_SET_OVERVIEWS),
        new(SUBSTITUTED_AW_EFFECTS, StaticDataLoadedSubstitutedAncientWonderEffects, LOADING_STATIC_DATA_SUBSTITUTED_AW_EFFECTS),
    ];

    /// <summary>
    /// Returns the shared row itself, which is found by its place in the list. For example,
    /// UNIT_CONFIGS is at place 7, so the result holds StaticDataLoadedUnits and
    /// LOADING_STATIC_DATA_UNITS. The index is always in range, because PlaceOf throws for a file
    /// without a row before the array is read.
    /// </summary>
    public static MarketTable Of(StaticDataConfiguration file) => All[PlaceOf(file)];

    /// <summary>
    /// Searches from the start and returns the position of the first match, counted from 0:
    /// MERCHANT_METADATA gives 0 and CITY_ENTITY_CONFIGS gives 2. FindIndex returns -1 if nothing
    /// matches; the pattern turns that into an exception, because a place of -1 would otherwise
    /// sort an unlisted file before every other table. If a file had two rows, the second would
    /// never be found. Adding a row shifts the places of those after it, so compare places with
    /// each other and do not write them down as fixed numbers.
    /// </summary>
    public static int PlaceOf(StaticDataConfiguration file) =>
        Array.FindIndex(All, table => table.File == file) is >= 0 and var place
            ? place
            : throw new ArgumentException($"{file} is no table of the markets: give it a place in {nameof(MarketTable)}.");
}

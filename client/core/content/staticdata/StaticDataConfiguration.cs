/*
 * Ties the name of each common static data file to the type of its rows, and derives the file's
 * manifest key, local name and download path from that name. The static fields are initialized in
 * textual order before the class is first used, and the base constructor enters each instance in
 * one shared dictionary. Lookups by name and the complete list both read that dictionary, so a new
 * file needs no further registration here. Configurations created outside this class pass through
 * the same constructor and land in the same dictionary. The generic subclass adds nothing but the
 * row type, which lets the compiler match a file with its controller.
 */
using System.Collections.Concurrent;
using Tessary.Api.Records;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Describes a file of static data. The static fields list all these files, except those of seasonal events.</summary>
public class StaticDataConfiguration
{
    /// <summary>
    /// Has no slash at its end, because GetUrlForLocale adds the separator.
    /// </summary>
    private const string URL_PREFIX = "/frontend/static";
    /// <summary>
    /// Holds no dot; both methods that build a file name put it in.
    /// </summary>
    private const string FILENAME_EXTENSION = "json";

    // Must be declared before the files below, because their constructor adds them to this dictionary.
    private static readonly ConcurrentDictionary<string, StaticDataConfiguration> AllConfigurations = new();

    /// <summary>
    /// The string must match the key in the manifests exactly: StaticDataDiffManifest looks up the
    /// file's hash by it and gets null for an unknown name.
    /// </summary>
    public static readonly StaticDataConfiguration<ConnectionStrategyVO> CONNECTION_STRATEGIES =
        new("xml.balancing.city.ConnectionsStrategies");
    public static readonly StaticDataConfiguration<ResearchTechnologyConfigVO> RESEARCH_TECHNOLOGIES =
        new("xml.balancing.ResearchTechnologies");
    public static readonly StaticDataConfiguration<TechnologySectionVO> RESEARCH_TECHNOLOGY_SECTIONS =
        new("xml.balancing.ResearchTechnologySections");
    public static readonly StaticDataConfiguration<BattleUnitTypeVO> UNIT_CONFIGS = new("xml.balancing.battle.BattleUnitTypes");
    public static readonly StaticDataConfiguration<EncounterConfigVO> PROVINCE_NORMAL_ENCOUNTERS =
        new("xml.balancing.world_map.Encounters");
    public static readonly StaticDataConfiguration<ProvinceDifficultyVO> PROVINCE_DIFFICULTY =
        new("xml.balancing.world_map.ProvinceDifficulties");
    /// <summary>
    /// This file and the next share a row type, so the type alone does not identify a table. Rows
    /// are kept in a manifest under the type of their controller, which is why two such files need
    /// two controller classes.
    /// </summary>
    public static readonly StaticDataConfiguration<PremiumBuildingHintVO> PREMIUM_BUILDING_HINTS_HUMANS =
        new("xml.balancing.city.PremiumBuildingHintsHumans");
    public static readonly StaticDataConfiguration<PremiumBuildingHintVO> PREMIUM_BUILDING_HINTS_ELVES =
        new("xml.balancing.city.PremiumBuildingHintsElves");
    public static readonly StaticDataConfiguration<CityEntityVO> CITY_ENTITY_CONFIGS = new("xml.balancing.city.Buildings");
    public static readonly StaticDataConfiguration<SpellVO> SPELL_CONFIGS = new("xml.balancing.city.SpellsById");
    public static readonly StaticDataConfiguration<EffectConfigVO> EFFECT_CONFIGS = new("xml.balancing.effects.EffectConfigs");
    /// <summary>
    /// Field and file names can differ: GetConfigurationForName finds this entry under
    /// "xml.balancing.city.StreetInhabitants", not under the field's name.
    /// </summary>
    public static readonly StaticDataConfiguration<StreetTypeVO> INHABITANTS = new("xml.balancing.city.StreetInhabitants");
    public static readonly StaticDataConfiguration<BuildingSetVO> SET_BUILDINGS = new("xml.balancing.city.SetBuildings");
    public static readonly StaticDataConfiguration<SetOverviewVO> SET_OVERVIEWS = new("xml.balancing.city.SetOverviews");
    public static readonly StaticDataConfiguration<StageConfigurationVO> EVOLVING_BUILDINGS =
        new("xml.balancing.city.EvolvingBuildings");
    public static readonly StaticDataConfiguration<ItemVO> ITEM_CONFIGS = new("xml.balancing.city.Items");
    public static readonly StaticDataConfiguration<IntermediateRewardVO> INTERMEDIATE_REWARD_CONFIGS =
        new("xml.balancing.rewards.intermediate.IntermediateRewards");
    public static readonly StaticDataConfiguration<WeightedRewardVO> WEIGHTED_REWARD_CONFIGS_REDUCED =
        new("xml.balancing.rewards.WeightedRewards");
    public static readonly StaticDataConfiguration<FlexibleRewardContainerVO> FLEXIBLE_REWARD_CONFIGS =
        new("xml.balancing.rewards.flexible.FlexibleRewards");
    public static readonly StaticDataConfiguration<RecipeVO> RECIPE_CONFIGS = new("xml.balancing.crafting.Recipes");
    public static readonly StaticDataConfiguration<RecipeRewardVO> RECIPE_REWARD_CONFIGS =
        new("xml.balancing.crafting.RecipesRewards");
    public static readonly StaticDataConfiguration<RecipeCostsVO> RECIPE_COST_CONFIGS =
        new("xml.balancing.crafting.RecipesCosts");
    public static readonly StaticDataConfiguration<EventIntroDataVO> EVENT_INTRO_DATA =
        new("xml.balancing.eventIntro.EventIntroData");
    public static readonly StaticDataConfiguration<WaypointPositionVO> FELLOWSHIP_ADVENTURE_CHECKPOINTS_CONFIGS =
        new("xml.balancing.multiplayer_events.WaypointPositions");
    public static readonly StaticDataConfiguration<AvatarVO> PORTRAIT_CONFIGS = new("xml.balancing.Avatar");
    public static readonly StaticDataConfiguration<CityEntityCapVO> CITY_ENTITY_CAPS = new("xml.balancing.city.CityEntityCaps");
    public static readonly StaticDataConfiguration<TrophyConfigsVO> TROPHY_CONFIGS = new("xml.balancing.Trophies");
    public static readonly StaticDataConfiguration<RaceSpecificResourceVO> RACE_SPECIFIC_RESOURCE_CONFIG =
        new("xml.balancing.RaceSpecificResources");
    public static readonly StaticDataConfiguration<QuestGiverVO> QUEST_GIVER_CONFIGS = new("xml.balancing.quests.QuestGivers");
    public static readonly StaticDataConfiguration<EffectConfigMetadataTooltipVO> EFFECT_CONFIG_TOOLTIP =
        new("xml.balancing.effects.EffectConfigTooltips");
    public static readonly StaticDataConfiguration<FocusMarkerTooltipVO> FOCUS_MARKER_TOOLTIPS =
        new("xml.balancing.FocusMarkerTooltips");
    public static readonly StaticDataConfiguration<LoadingTipsVO> LOADING_HINTS_CONFIGS = new("xml.balancing.LoadingScreenTexts");
    public static readonly StaticDataConfiguration<MerchantConfigVO> MERCHANT_METADATA = new("xml.balancing.Merchants");
    public static readonly StaticDataConfiguration<PerkConfigVO> FELLOWSHIP_PERKS_CONFIGURATION =
        new("xml.balancing.guild.Perks");
    public static readonly StaticDataConfiguration<RewardSelectionKitVO> REWARD_SELECTION_KIT_CONFIG =
        new("xml.balancing.rewards.reward_selection_kit.RewardSelectionKit");
    public static readonly StaticDataConfiguration<GoodConfigurationVO> RESOURCE_CONFIGS = new("xml.balancing.Goods");
    public static readonly StaticDataConfiguration<BasicValuesVO> BASIC_VALUES = new("xml.balancing.BasicValues");
    /// <summary>
    /// The name starts with "xml.technical", unlike the others here, so code must not rely on a
    /// common "xml.balancing" prefix.
    /// </summary>
    public static readonly StaticDataConfiguration<NotificationFilterGroupVO> NOTIFICATION_FILTER =
        new("xml.technical.NotificationFilter");
    public static readonly StaticDataConfiguration<VideoAdCityIncidentVO> VIDEO_AD_CITY_INCIDENTS =
        new("xml.balancing.videoads.VideoAdCityIncidents");
    public static readonly StaticDataConfiguration<ProvidedRequirementVO> PROVIDED_REQUIREMENTS =
        new("xml.balancing.city.ProvidedRequirements");
    public static readonly StaticDataConfiguration<VideoAdRewardVO> VIDEO_AD_REWARDS =
        new("xml.balancing.videoads.VideoAdRewards");
    public static readonly StaticDataConfiguration<HelpDataComponentVO> FEATURES_HELP =
        new("xml.balancing.help.FeaturesHelpData");
    public static readonly StaticDataConfiguration<NewAwEffectVO> SUBSTITUTED_AW_EFFECTS =
        new("xml.balancing.effects.NewAwEffects");

    /// <summary>
    /// Serves as dictionary key, manifest key and part of the URL, so it has to stay the same for
    /// the life of the object.
    /// </summary>
    private readonly string baseFileName;

    /// <summary>Replaces an existing configuration of the same name.</summary>
    protected StaticDataConfiguration(string baseFileName)
    {
        this.baseFileName = baseFileName;
        // The indexer overwrites where Add would throw, and an exception during static
        // initialization would make the whole class unusable. If a second configuration named
        // "xml.balancing.Goods" is created, lookups return the new one, while RESOURCE_CONFIGS
        // still refers to the first.
        AllConfigurations[baseFileName] = this;
    }

    /// <exception cref="KeyNotFoundException">No file has this name.</exception>
    public static StaticDataConfiguration GetConfigurationForName(string baseFileName) => AllConfigurations[baseFileName];

    /// <summary>
    /// Copies the values into a new list, so callers may change it freely. The order is that of the
    /// dictionary, not of the declarations above.
    /// </summary>
    public static List<StaticDataConfiguration> GetAllStaticData() => [.. AllConfigurations.Values];

    /// <summary>The file's key in every manifest.</summary>
    public string GetBaseFileName() => baseFileName;

    /// <summary>
    /// Contains no hash, so the name is the same for all versions of a file, for example
    /// "xml.balancing.Goods.json".
    /// </summary>
    public string GetFullFileName() => $"{baseFileName}.{FILENAME_EXTENSION}";

    /// <summary>The file's path, relative to the address of the content network.</summary>
    public string GetUrlForLocale(Locale locale, string? groupName, string? fileHash)
    {
        // The slash belongs to the group, so that a missing group leaves no double slash. With
        // locale "en", hash "abc" and no group, the Goods file gets
        // "/frontend/static/en/xml.balancing.Goods_abc.json"; group "w1" puts "w1/" before "en".
        var group = string.IsNullOrEmpty(groupName) ? "" : groupName + "/";
        // Escapes just the name and hash, so a "/" within a hash becomes "%2F" and does not split
        // the path. The group stays unescaped and may itself consist of several path segments. A
        // null hash leaves the bare underscore at the end of the name.
        return $"{URL_PREFIX}/{group}{locale}/{Uri.EscapeDataString($"{baseFileName}_{fileHash}")}.{FILENAME_EXTENSION}";
    }

    /// <summary>
    /// Controllers put the configuration into their error messages, which thereby name the file
    /// concerned.
    /// </summary>
    public override string ToString() => baseFileName;
}

/// <summary>A file that holds a JSON array of <typeparamref name="TVO"/>.</summary>
public sealed class StaticDataConfiguration<TVO>(string baseFileName) : StaticDataConfiguration(baseFileName);

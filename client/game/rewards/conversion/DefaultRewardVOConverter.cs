/*
 * Converts the server's reward records, except those for research, into reward objects. The
 * constructor registers a function for each reward type; the base class holds them, and they run
 * later, when a record is converted. The functions look up configs, pools and portraits in the
 * models and return null if there is no reward to give. Names of resources and buildings may
 * contain placeholders, which are filled from the active tournament, the chapter and the player's
 * race.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;
using static Tessary.Client.Game.Rewards.Conversion.RewardConverterConstants;
using static Tessary.Client.Game.Rewards.DefaultRewardType;

namespace Tessary.Client.Game.Rewards.Conversion;

public static class RewardConverterConstants
{
    public const int DAILY_REWARD_ITERATIONS = 10;

    /// <summary>
    /// The theme, chapter and race placeholders are searched for inside a name, whereas
    /// strategy_points must be the whole name.
    /// </summary>
    public const string
        TOURNAMENT_TYPE_REPLACEMENT_STRING = "%theme%",
        KNOWLEDGE_POINTS_TYPE_REPLACEMENT_STRING = "strategy_points",
        SECRET_CHAPTER_REPLACEMENT_STRING = "${chapter}",
        SECRET_RACE_REPLACEMENT_STRING = "${race}",
        HUMANS_RACE_REPLACEMENT_STRING = "Humans",
        ELVES_RACE_REPLACEMENT_STRING = "Elves";
}

/// <summary>Turns the server's records into <see cref="IReward"/> objects. Research has its own converter.</summary>
public interface IDefaultRewardVOConverter : IRewardVOConverter;

public class DefaultRewardVOConverter : RewardVOConverter, IDefaultRewardVOConverter
{
    private readonly ICityEntityConfigsModelDataProvider cityEntityConfigs;
    private readonly IOwnPlayerModelDataProvider ownPlayer;
    private readonly ISeasonalEventsModelDataProvider seasonalEvents;

    /// <summary>
    /// Only the providers used by the helper methods below are kept in fields; the functions
    /// capture the others. Lookups happen on conversion, so models may still be empty when this
    /// runs.
    /// </summary>
    public DefaultRewardVOConverter(
        IWeightedRewardModelDataProvider weightedRewards, IEpisodicRewardsDataProvider episodicRewards,
        ICityEntityConfigsModelDataProvider cityEntityConfigs, IOwnPlayerModelDataProvider ownPlayer,
        IItemConfigDataProvider itemConfigs, ISeasonalEventsModelDataProvider seasonalEvents,
        IFlexibleRewardsDataProvider flexibleRewards, IPortraitDataProvider portraits,
        IRaceSpecificMappingDataProvider raceSpecific)
    {
        this.cityEntityConfigs = cityEntityConfigs;
        this.ownPlayer = ownPlayer;
        this.seasonalEvents = seasonalEvents;

        Map<ModifierRewardVO>(BOOST, vo => new BoostReward(Named(vo.subType), (float)vo.oldValue, (float)vo.newValue));
        Map<RewardVO>(EXPANSION, _ => new ExpansionReward());
        Map<RewardVO>(EXPANSION_PROVINCES_NEEDED, vo => new ExpansionNeededReward(vo.amount));
        // The subtype "random" isn't a resource name and has to be caught before the lookup.
        Map<RewardVO>(RUNE_SHARD, vo => Amount(vo.subType == "random" ? ResourceType.RANDOM_RUNE : Named(vo.subType), vo));
        Map<RewardVO>(RANKING, vo => Amount(ResourceType.RANKING_POINTS, vo));
        // These four types carry a resource name and an amount in the same way, so they share one
        // function.
        foreach (var type in (string[])[RESOURCE, GOOD, UNIT, UNIT_PACKAGE])
            Map<RewardVO>(type, vo => Amount(ResourceOf(vo.subType), vo));
        // A building that isn't found still gives a reward, with a null config, unlike items,
        // pools and portraits below.
        Map<RewardVO>(BUILDING, vo => new ReceiveBuildingReward(BuildingOf(vo.subType), vo.amount));
        Map<RewardVO>(KNOWLEDGE_POINTS, vo => Amount(ResourceType.KNOWLEDGE_POINTS, vo));
        // Gives one worker, whatever amount the record states.
        Map<RewardVO>(WORKER_PREMIUM, _ => new ReceiveResourceReward(new Resource(ResourceType.Building.WORKER, 1)));
        // An unknown item gives null, and thus no reward.
        Map<RewardVO>(ITEM, vo => Known(itemConfigs.GetItemConfig(vo.subType), vo, vo.subType) is { } item
            ? new ReceiveItemReward(item, vo.amount) : null);
        Map<RewardVO>(EPISODIC, vo => new ReceiveEpisodicReward(episodicRewards.GetReward(vo.subType)));
        Map<RewardVO>(WEIGHTED, vo =>
            Known(weightedRewards.GetRewardConfigByRewardSubType(vo.subType), vo, vo.subType) is { } pool
                ? new ReceiveWeightedReward(pool) : null);
        Map<RewardVO>(DAILY, vo =>
            new ReceiveDailyResourceReward(new Resource(Named(vo.subType), vo.amount), DAILY_REWARD_ITERATIONS));
        Map<RewardVO>(TOURNAMENT_POINTS, vo => Amount(ResourceType.TOURNAMENT_POINTS, vo));
        // An unknown package type gives no reward; this lookup doesn't go through Known.
        Map<RewardVO>(SHUFFLE_EVENT_SPECIAL_PACKAGE, vo =>
            ShuffleEventSpecialPackageType.FromString(vo.subType) is { } package
                ? new ReceiveShuffleEventSpecialReward(package) : null);
        // The model first tries the pool named after the chest, so "gold" looks for
        // "reward_pool_gold", and then the chest's own rewards. The chest id is kept beside the
        // pool.
        Map<RewardVO>(CHEST, vo => Known(weightedRewards.GetRewardConfigByChestId(vo.subType), vo, vo.subType) is { } pool
            ? new ReceiveChestReward(pool, vo.subType) : null);
        // The reward gets this converter to convert its content, along with the fixed chapter, if
        // there is one. FixedChapter is read when the function runs, so a subclass can change it
        // between calls.
        Map<RewardVO>(FLEXIBLE_REWARD, vo => new ReceiveFlexibleReward(
            flexibleRewards, this, ownPlayer, raceSpecific, vo.subType, vo.amount, FixedChapter));
        Map<RewardVO>(AVATAR, vo => Known(portraits.GetConfigById(vo.subType), vo, vo.subType) is { } portrait
            ? new UnlockPortraitReward(portrait) : null);
        Map<RewardVO>(FEATURE_TOKEN, vo => new ReceiveFeatureTokenReward(vo.subType));
        Map<RewardVO>(FELLOWSHIP_EXPERIENCE, vo => new ReceiveFellowshipExperienceReward(vo.amount));
        Map<RewardVO>(DAILY_EXCLUSIVE_REROLL, _ => new ReceiveDailyExclusiveReRollReward());
        Map<RewardVO>(REWARD_SELECTION_KIT, vo =>
            new ReceiveRewardSelectionKitReward(ownPlayer.TechnologySectionIndex, vo.subType, vo.amount));
        Map<RewardVO>(MERGE_EVENT_GENERATOR, vo => new ReceiveGeneratedMergeable(vo.amount, vo.subType));
        Map<RewardVO>(SPECIAL_PACKAGE_NEW_ORDER, _ => new SpecialPackageNewOrder());
        // A known type for which there is no reward object. The entry makes the null a deliberate
        // answer.
        Map<RewardVO>(MERGEABLE, _ => null);
        Map<RewardVO>(TILE_EVENT_REVEAL_CHARGE, _ => new TileEventRevealChargeReward());
    }

    /// <summary>
    /// The chapter for buildings and rewards that depend on a chapter. If this is null, the player's current chapter is used.
    /// </summary>
    protected virtual int? FixedChapter => null;

    /// <summary>
    /// An unknown name becomes UNKNOWN, so the reward and its amount survive.
    /// </summary>
    private static ResourceType Named(string name) => ResourceType.GetResourceTypeForString(name) ?? ResourceType.UNKNOWN;

    private static ReceiveResourceReward Amount(ResourceType type, RewardVO vo) => new(new Resource(type, vo.amount));

    /// <summary>
    /// Finds the resource for a subtype, with two special cases before the plain lookup by name.
    /// </summary>
    private ResourceType ResourceOf(string subType)
    {
        if (subType == KNOWLEDGE_POINTS_TYPE_REPLACEMENT_STRING)
            return ResourceType.KNOWLEDGE_POINTS;
        // The comparison with true covers a null subtype. The theme stays null if the name has no
        // placeholder or no tournament is active.
        var theme = subType?.Contains(TOURNAMENT_TYPE_REPLACEMENT_STRING) == true
            ? seasonalEvents.GetActiveSeasonalEventByType(SeasonalEventType.TOURNAMENT)?.SubType
            : null;
        // The theme replaces the whole name, not just the placeholder: with the theme "x", the
        // result is the relic prefix followed by "x". Without a theme, the name is looked up
        // unchanged.
        return Named(string.IsNullOrEmpty(theme) ? subType! : ResourceType.RELIC_PREFIX + theme);
    }

    /// <summary>
    /// Fills in the placeholders and finds the building's config, or returns null after recording
    /// the failure.
    /// </summary>
    private ICityEntityConfig? BuildingOf(string subType)
    {
        // The chapter brings its own underscore: "Main${chapter}" in chapter 5 becomes "Main_5". A
        // race other than Humans counts as Elves. A null subtype becomes an empty name.
        var name = (subType ?? "")
            .Replace(SECRET_CHAPTER_REPLACEMENT_STRING, $"_{FixedChapter ?? ownPlayer.TechnologySectionIndex}")
            .Replace(
                SECRET_RACE_REPLACEMENT_STRING,
                ownPlayer.Race == Race.Humans ? HUMANS_RACE_REPLACEMENT_STRING : ELVES_RACE_REPLACEMENT_STRING);
        // The name may be a base name or a full entity id. The base name is tried first and wins
        // if both would match.
        var config = cityEntityConfigs.GetCityEntityConfigForEntityBaseName(name)
            ?? cityEntityConfigs.GetCityEntityConfigForEntityId(name);
        if (config is null)
            ErrorTracking.RecordException("RewardParserBuildingConfigNotFound", $"No Building Config found for {name}");
        return config;
    }
}

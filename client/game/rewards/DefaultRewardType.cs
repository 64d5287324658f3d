/*
 * Names the reward types as constants, so that code can use them in comparisons and as switch
 * cases. The strings follow no single style, as "unit_package" and "runeShard" show, and some
 * differ from their constant's name: FELLOWSHIP_EXPERIENCE is "guild_xp" and BOOST is
 * "relic_boost_modifier". A value therefore can't be worked out from its name.
 */
namespace Tessary.Client.Game.Rewards;

/// <summary>The server's names for the types of rewards.</summary>
public static class DefaultRewardType
{
    /// <summary>
    /// Renaming a constant affects only the code, but a changed value no longer matches what the
    /// server sends.
    /// </summary>
    public const string
        KNOWLEDGE_POINTS = "knowledge_points",
        RUNE_SHARD = "runeShard",
        BOOST = "relic_boost_modifier",
        RESOURCE = "resource",
        GOOD = "good",
        UNIT = "unit",
        UNIT_PACKAGE = "unit_package",
        BUILDING = "building",
        EXPANSION = "expansionUnlocked",
        EXPANSION_PROVINCES_NEEDED = "provincesNeeded",
        RANKING = "ranking",
        WORKER_PREMIUM = "worker_premium",
        ITEM = "item",
        EPISODIC = "episodic",
        WEIGHTED = "weighted",
        DAILY = "daily",
        TOURNAMENT_POINTS = "tournamentPoints",
        SHUFFLE_EVENT_SPECIAL_PACKAGE = "shuffle_event_special_package",
        CHEST = "chest",
        FLEXIBLE_REWARD = "flexible_reward",
        AVATAR = "avatar",
        FEATURE_TOKEN = "feature_token",
        FELLOWSHIP_EXPERIENCE = "guild_xp",
        DAILY_EXCLUSIVE_REROLL = "episodic_reward_reroll",
        REWARD_SELECTION_KIT = "reward_selection_kit",
        MERGE_EVENT_GENERATOR = "merge_event_generator",
        SPECIAL_PACKAGE_NEW_ORDER = "special_package_new_order",
        MERGEABLE = "mergeable",
        TILE_EVENT_REVEAL_CHARGE = "tile_event_reveal_action";
}

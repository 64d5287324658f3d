/*
 * Holds the iteration count for daily rewards and the strings that reward conversion searches for
 * or inserts, among them placeholders written as %…% and ${…}.
 */
namespace Tessary.Client.Game.Rewards.Conversion;

public static class RewardConverterConstants
{
    public const int DAILY_REWARD_ITERATIONS = 10;

    public const string
        TOURNAMENT_TYPE_REPLACEMENT_STRING = "%theme%",
        KNOWLEDGE_POINTS_TYPE_REPLACEMENT_STRING = "strategy_points",
        SECRET_CHAPTER_REPLACEMENT_STRING = "${chapter}",
        SECRET_RACE_REPLACEMENT_STRING = "${race}",
        HUMANS_RACE_REPLACEMENT_STRING = "Humans",
        ELVES_RACE_REPLACEMENT_STRING = "Elves";
}

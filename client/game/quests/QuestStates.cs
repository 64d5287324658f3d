/*
 * Names the states of a quest as strings. A value can differ from its constant's name, as with
 * WAITING.
 */
namespace Tessary.Client.Game.Quests;

public static class QuestStates
{
    public const string
        ACCEPTED = "accepted",
        REJECTED = "rejected",
        ACCOMPLISHED = "accomplished",
        ABORTED = "aborted",
        COLLECT_REWARD = "collectReward",
        CLOSED = "closed",
        WAITING = "waitingForEpisode";
}

/*
 * Answers a request for quest updates from the city's progress.
 */
using Tessary.World.Game;

namespace Tessary.World.Services;

internal static class QuestService
{
    public static List<QuestVO> GetUpdates(Turn turn, RequestQuestServiceGetUpdates _) => ProgressRecords.Quests(turn.City);
}

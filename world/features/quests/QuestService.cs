namespace Tessary.World.Features;

internal static class QuestService
{
    public static List<QuestVO> GetUpdates(Turn turn, RequestQuestServiceGetUpdates _) => Quests.Of(turn.City);
}

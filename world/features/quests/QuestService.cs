namespace Tessary.World.Features;

internal static class QuestService
{
    public static List<QuestVO> GetUpdates(Turn turn, RequestQuestServiceGetUpdates _) => QuestRecords.Of(turn);

    public static List<QuestRewardVO> AdvanceQuest(Turn turn, RequestQuestServiceAdvanceQuest request) =>
        GreatGoal.Of(turn.City) is { } goal && goal.Id == request.questId
            ? goal.Finish(turn)
            : Quests.Finish(turn, Quests.Get(turn.City, request.questId));

    public static void AbortQuest(Turn turn, RequestQuestServiceAbortQuest request) =>
        Quests.Decline(turn, Quests.Get(turn.City, request.questId));

    /// <summary>
    /// Remembers how much of the quest's progress the player has seen. Does nothing if the quest was finished in the meantime.
    /// </summary>
    public static void MarkSeen(Turn turn, RequestQuestServiceMarkSeen request)
    {
        if (turn.City.Quests.Find(quest => quest.Id == request.questId) is { } quest)
            quest.Seen = QuestRecords.ProgressOf(turn, quest);
    }
}

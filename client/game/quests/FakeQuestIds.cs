/*
 * Marks quests made by the client with negative ids, so zero and above belong to the server.
 */
namespace Tessary.Client.Game.Quests;

public static class FakeQuestIds
{
    public const int LAST_QUEST_MILESTONE_QUEST_ID = -1;

    public static bool IsFakeQuestId(int id) => id < 0;
}

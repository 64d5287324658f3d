/*
 * Looks up a quest giver by id; callers must handle null.
 */
namespace Tessary.Client.Game.Quests.Givers;

public interface IQuestGiverModelDataProvider
{
    IQuestGiver? GetQuestGiver(string? id);
}

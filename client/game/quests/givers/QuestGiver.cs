/*
 * An immutable quest giver; two are equal if id and name match.
 */
namespace Tessary.Client.Game.Quests.Givers;

public sealed record QuestGiver(string Id, string Name) : IQuestGiver;

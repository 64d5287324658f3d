/*
 * Holds an event's milestones and the quest types that count; record equality compares the two
 * lists by reference.
 */
namespace Tessary.Client.Game.Quests.Milestones;

public sealed record QuestMilestoneGroup(string Id, IReadOnlyList<QuestMilestone> QuestMilestones, IReadOnlyList<string> Types)
    : IQuestMilestoneGroup;

/*
 * Lists the states of a milestone; Undefined stands for an unknown server word and is also the
 * enum's default value.
 */
namespace Tessary.Client.Game.Quests.Milestones;

public enum QuestMilestoneProgress
{
    Undefined,
    Locked,
    Progress,
    Collectable,
    Collected,
}

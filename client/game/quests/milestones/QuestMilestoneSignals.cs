/*
 * Tells listeners that milestone data changed; they then read it again.
 */
namespace Tessary.Client.Game.Quests.Milestones;

public sealed class QuestMilestoneModelUpdatedSignal : Signal<QuestMilestoneModelUpdatedSignal>;

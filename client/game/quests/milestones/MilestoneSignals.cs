namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>The milestone quest has left the model.</summary>
public sealed class MilestoneQuestRemovedSignal : Signal<MilestoneQuestRemovedSignal>;

public sealed class QuestMilestoneModelUpdatedSignal : Signal<QuestMilestoneModelUpdatedSignal>;

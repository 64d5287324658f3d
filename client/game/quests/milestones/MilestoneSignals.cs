namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>The milestone quest was removed from the player's quests.</summary>
public sealed class MilestoneQuestRemovedSignal : Signal<MilestoneQuestRemovedSignal>;

public sealed class QuestMilestoneModelUpdatedSignal : Signal<QuestMilestoneModelUpdatedSignal>;

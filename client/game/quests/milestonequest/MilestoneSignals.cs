namespace Tessary.Client.Game.Quests.MilestoneQuest;

/// <summary>The milestone quest has left the model.</summary>
public sealed class MilestoneQuestRemovedSignal : Signal<MilestoneQuestRemovedSignal>;

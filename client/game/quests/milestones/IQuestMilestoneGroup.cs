namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneGroup
{
    /// <summary>The sub type of its event.</summary>
    string Id { get; }

    /// <summary>By rising counter.</summary>
    IReadOnlyList<QuestMilestone> QuestMilestones { get; }

    /// <summary>The types of quests that count.</summary>
    IReadOnlyList<string> Types { get; }
}

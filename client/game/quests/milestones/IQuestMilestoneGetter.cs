namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneGetter
{
    /// <summary>How many quests count so far.</summary>
    int RawProgress { get; }

    IReadOnlyDictionary<string, IQuestMilestoneGroup> GetIdToQuestMilestoneGroupsMapping { get; }

    /// <summary>One for each milestone of the running event.</summary>
    IReadOnlyList<QuestMilestoneProgress> GetQuestMilestoneProgress { get; }
}

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>The long-running quest whose progress the HUD shows.</summary>
public interface IMilestoneDataProvider
{
    bool HasMilestone { get; }

    IQuest? GetMilestoneQuest();

    bool IsMilestoneQuest(IQuest quest);

    bool ContainsMilestoneQuest(IEnumerable<IQuest> quests);

    /// <summary>The condition of the milestone quest. Null, and reported as an error, if there is no milestone quest.</summary>
    IQuestProgress? GetMilestoneQuestRequirement();

    /// <summary>The progress of the milestone quest's condition. An accomplished quest always has full progress.</summary>
    int GetMilestoneQuestProgress();

    /// <summary>
    /// The current story quest, which leads towards the milestone. Null, and reported as an error, if there is no story quest.
    /// </summary>
    IQuest? GetNextSubQuest();
}

public sealed class MilestoneDataProvider(IQuestModelDataProvider quests) : IMilestoneDataProvider
{
    private static readonly int[] MilestoneQuestIds = [45010, 45011];

    public bool HasMilestone => GetMilestoneQuest() is not null;

    public IQuest? GetMilestoneQuest() =>
        Array.Find(MilestoneQuestIds, quests.HasQuest) is > 0 and var id ? quests.GetQuest(id) : null;

    public bool IsMilestoneQuest(IQuest quest) => MilestoneQuestIds.Contains(quest.Id);

    public bool ContainsMilestoneQuest(IEnumerable<IQuest> quests) => quests.Any(IsMilestoneQuest);

    public IQuestProgress? GetMilestoneQuestRequirement()
    {
        if (GetMilestoneQuest() is { } milestone)
            return milestone.GetRequirements().FirstOrDefault();
        ErrorTracking.RecordException("NoMilestoneRequirement", "Could not find milestone quest");
        return null;
    }

    public int GetMilestoneQuestProgress()
    {
        var isDone = GetMilestoneQuest()?.State == QuestStates.ACCOMPLISHED;
        return GetMilestoneQuestRequirement() is { } condition
            ? isDone ? condition.MaxProgress : condition.CurrentProgress
            : 0;
    }

    public IQuest? GetNextSubQuest()
    {
        if (quests.GetStoryQuest() is { } story)
            return story;
        ErrorTracking.RecordException(
            "NoNextMilestoneQuest", $"There was no quest for milestone {GetMilestoneQuest()?.Id ?? -1}");
        return null;
    }
}

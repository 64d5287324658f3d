namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>The long-running quest whose progress the HUD shows while the story goes on.</summary>
public interface IMilestoneDataProvider
{
    bool HasMilestone { get; }

    IQuest? GetMilestoneQuest();

    bool IsMilestoneQuest(IQuest quest);

    bool ContainsMilestoneQuest(IEnumerable<IQuest> quests);

    /// <summary>Null, and reported, without a milestone quest.</summary>
    IQuestProgress? GetMilestoneQuestRequirement();

    /// <summary>Full for an accomplished quest, whatever its condition says.</summary>
    int GetMilestoneQuestProgress();

    /// <summary>The story quest that brings the player nearer; null, and reported, if there is none.</summary>
    IQuest? GetNextSubQuest();
}

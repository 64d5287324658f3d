namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>
/// The rewards for the number of quests finished in an event, whose sub type names their group. A missing group is reported,
/// except by <see cref="HasQuestMilestones"/>.
/// </summary>
public interface IQuestMilestoneDataProvider
{
    IReadOnlyList<QuestMilestone>? GetQuestMilestones(string? questMilestoneId);

    bool HasQuestMilestones(string? questMilestoneId);

    /// <summary>From 0 to 1, on a bar on which the milestones stand at equal distances.</summary>
    float GetNormalizedProgress(string? questMilestoneId);

    /// <inheritdoc cref="GetNormalizedProgress(string)"/>
    float GetNormalizedProgress(int progress, string? questMilestoneId);

    int GetRawProgress();

    /// <summary>The collected ones too.</summary>
    int GetFinishedMilestonesCount();

    int GetCollectedMilestoneCount();

    /// <summary>True when the server has told no states.</summary>
    bool HasCollectedAllMilestones();

    bool IsMilestoneRewardCollectable();

    bool IsQuestMilestoneQuest(string? questType, string? eventSubType);
}

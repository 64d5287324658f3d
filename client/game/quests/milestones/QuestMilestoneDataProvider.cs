using static Tessary.Client.Game.Quests.Milestones.QuestMilestoneProgress;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>
/// An event rewards players for milestones, such as 10 finished quests. Pass the event's sub type as <c>questMilestoneId</c>.
/// </summary>
public interface IQuestMilestoneDataProvider
{
    IReadOnlyList<QuestMilestone>? GetQuestMilestones(string? questMilestoneId);

    bool HasQuestMilestones(string? questMilestoneId);

    /// <summary>The position of the progress on the bar, from 0 to 1. All milestones are equally far apart on the bar.</summary>
    float GetNormalizedProgress(string? questMilestoneId);

    /// <inheritdoc cref="GetNormalizedProgress(string)"/>
    float GetNormalizedProgress(int progress, string? questMilestoneId);

    int GetRawProgress();

    /// <summary>The number of milestones that the player has reached, whether or not the rewards were collected.</summary>
    int GetFinishedMilestonesCount();

    int GetCollectedMilestoneCount();

    /// <summary>Also true if the server has not sent any progress.</summary>
    bool HasCollectedAllMilestones();

    bool IsMilestoneRewardCollectable();

    bool IsQuestMilestoneQuest(string? questType, string? eventSubType);
}

public sealed class QuestMilestoneDataProvider(IQuestMilestoneGetter model) : IQuestMilestoneDataProvider
{
    public IReadOnlyList<QuestMilestone>? GetQuestMilestones(string? questMilestoneId) =>
        GetGroup(questMilestoneId)?.QuestMilestones;

    public bool HasQuestMilestones(string? questMilestoneId) =>
        model.GetIdToQuestMilestoneGroupsMapping.ContainsKey(questMilestoneId ?? "");

    public float GetNormalizedProgress(string? questMilestoneId) => GetNormalizedProgress(GetRawProgress(), questMilestoneId);

    public float GetNormalizedProgress(int progress, string? questMilestoneId) => NonLinearProgressBarMapper.GetProgress(
        progress, GetGroup(questMilestoneId)?.QuestMilestones.Select(milestone => milestone.Counter).ToArray());

    public int GetRawProgress() => model.RawProgress;

    public int GetFinishedMilestonesCount() => model.GetQuestMilestoneProgress.Count(state => state is Collectable or Collected);

    public int GetCollectedMilestoneCount() => model.GetQuestMilestoneProgress.Count(state => state == Collected);

    public bool HasCollectedAllMilestones() => GetCollectedMilestoneCount() == model.GetQuestMilestoneProgress.Count;

    public bool IsMilestoneRewardCollectable() => model.GetQuestMilestoneProgress.Contains(Collectable);

    public bool IsQuestMilestoneQuest(string? questType, string? eventSubType) =>
        questType is not null && GetGroup(eventSubType)?.Types.Contains(questType) == true;

    private IQuestMilestoneGroup? GetGroup(string? id)
    {
        if (model.GetIdToQuestMilestoneGroupsMapping.TryGetValue(id ?? "", out var group))
            return group;
        ErrorTracking.RecordException(
            "NoQuestMilestonesForEventFound", $"Tried to get quest milestones for event '{id}' but none found");
        return null;
    }
}

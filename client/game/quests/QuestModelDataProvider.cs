/*
 * Answers questions about the player's quests by filtering the model's current list on each call.
 * Lists are returned as copies, so callers can keep or change them without touching the model.
 * HasQuestWithNewProgress is the exception to plain reading: a yes also stores the progress of all
 * quests, and the next call compares against that.
 */
namespace Tessary.Client.Game.Quests;

public interface IQuestModelDataProvider
{
    bool IsWaitingForNewRepeatableQuest { get; }

    bool HasTutorialQuest();

    /// <summary>Returns a copy of the list of all quests.</summary>
    List<IQuest> GetQuests();

    /// <summary>The quests whose reward can be collected now.</summary>
    List<IQuest> GetFinishedQuests();

    /// <summary>Whether there is a new quest, or progress that this method has not reported before.</summary>
    bool HasQuestWithNewProgress();

    IQuest? GetQuest(int id);

    bool HasQuest(int id);

    IQuest? GetStoryQuest();

    List<IQuest> GetQuestsByType(string type);
}

public sealed class QuestModelDataProvider(IQuestModelGetter model) : IQuestModelDataProvider
{
    public bool IsWaitingForNewRepeatableQuest => model.IsWaitingForNewRepeatableQuest;

    public bool HasTutorialQuest() => model.Quests.Any(quest => quest.IsTutorial);

    public List<IQuest> GetQuests() => [.. model.Quests];

    /// <summary>
    /// Quests that still wait for their unlock time are left out, even if every condition is met.
    /// </summary>
    public List<IQuest> GetFinishedQuests() =>
        [.. model.Quests.Where(quest => quest is { IsAccomplished: true, IsWaitingForUnlock: false })];

    /// <summary>
    /// Calling this changes the answer to the next call. With progress 3 stored, 4 gives yes and
    /// stores 4, and asking again gives no. A quest marked as new keeps giving yes until that mark
    /// is cleared elsewhere.
    /// </summary>
    public bool HasQuestWithNewProgress()
    {
        if (!model.Quests.Any(HasNews))
            return false;
        // The whole record is rebuilt, not just the quest with news, so quests that are gone drop
        // out of it.
        model.LastHandledQuestProgresses.Clear();
        foreach (var quest in model.Quests)
        {
            var progresses = model.LastHandledQuestProgresses[quest.Id] = [];
            foreach (var condition in quest.GetRequirements())
                progresses[condition.Id] = condition.CurrentProgress;
        }

        return true;
    }

    public IQuest? GetQuest(int id) => model.GetQuest(id);

    public bool HasQuest(int id) => model.HasQuest(id);

    public IQuest? GetStoryQuest() => model.Quests.FirstOrDefault(quest => quest.Type == QuestTypes.Story);

    public List<IQuest> GetQuestsByType(string type) => [.. model.Quests.Where(quest => quest.Type == type)];

    /// <summary>
    /// A quest in the waiting state doesn't count as news for being new, but its progress still
    /// can.
    /// </summary>
    private bool HasNews(IQuest quest) => (quest.IsNew && quest.State != QuestStates.WAITING) || HasProgressChanged(quest);

    private bool HasProgressChanged(IQuest quest)
    {
        if (!quest.HasProgressChangeSinceLastSeen)
            return false;
        // Nothing has been stored yet, so the changed mark alone is enough.
        if (model.LastHandledQuestProgresses.Count == 0)
            return true;
        // Only a rise counts, not a fall. A condition that was not stored counts from 0.
        if (model.LastHandledQuestProgresses.TryGetValue(quest.Id, out var handled))
            return quest.GetRequirements().Exists(c => c.CurrentProgress > handled.GetValueOrDefault(c.Id));
        ErrorTracking.Log($"The progress of the quest was suppose to be cached: {quest.Id}");
        // A changed quest that is missing from a filled record is treated as news, and the next
        // record will include it.
        return true;
    }
}

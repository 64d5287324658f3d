/*
 * Applies the server's quest lists to the client's quest model and fires signals about what
 * changed. UpdateQuests is the main path: it works on a copy of the list, adds a client-made
 * milestone quest if one is due, then handles known, new and vanished quests in turn, with a
 * signal for each group. Two shared records steer this: RecentlyCompletedQuests stops collected
 * quests from being announced again, and LocalQuestPopupOpenedMap keeps the opened marks while the
 * quest objects are replaced. Outside an update, signals about chest payments, milestones and
 * ended events refresh or remove quests.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Quests;

public interface IQuestModelManipulator
{
    /// <summary>Setting a new value fires <see cref="QuestModelNextRepeatableQuestRequestedSignal"/>.</summary>
    bool IsWaitingForNewRepeatableQuest { set; }

    /// <summary>Replaces all of the player's quests, and fires signals for new, changed and removed quests.</summary>
    void UpdateQuests(List<IQuest> quests);

    /// <summary>Removes the quests. While the server still reports them as accomplished, they are not announced as new.</summary>
    void RemoveQuests(List<IQuest> quests);

    /// <summary>Call this if the server refuses to complete a quest. The next update then shows the quest again.</summary>
    void ForgetCompletion(IQuest quest);

    /// <summary>
    /// Null is ignored. A quest that the model does not hold is recorded as an error and changes
    /// nothing.
    /// </summary>
    void SetQuestPopupOpened(IQuest? quest);

    /// <summary>
    /// Clears the progress mark on the model's own quest objects, found by id; ids that the model
    /// lacks are skipped.
    /// </summary>
    void MarkQuestsAsSeen(List<IQuest> quests);

    void InitializeQuestPopupOpenedMap(Dictionary<int, bool> map);
}

public sealed class QuestModelManipulator : SignalSubscriber, IQuestModelManipulator
{
    private readonly IQuestModelGetter model;
    private readonly IQuestModelSetters setters;
    private readonly IQuestFactory factory;
    private readonly ICurrencyEventDataProvider currencyEvents;
    private readonly IQuestMilestoneDataProvider milestones;
    private readonly IChestsDataProvider chests;
    private readonly QuestsUpdatedSignal.Trigger updated;
    private readonly QuestsAddedSignal.Trigger added;
    private readonly QuestsRemovedSignal.Trigger removed;
    private readonly QuestReplacedSignal.Trigger replaced;
    private readonly QuestsModifiedSignal.Trigger modified;
    private readonly LastMilestoneQuestAddedSignal.Trigger lastMilestoneQuestAdded;
    private readonly QuestModelNextRepeatableQuestRequestedSignal.Trigger nextRepeatableQuestRequested;

    public QuestModelManipulator(
        IQuestModelGetter model, IQuestModelSetters setters, IQuestFactory factory, ICurrencyEventDataProvider currencyEvents,
        IQuestMilestoneDataProvider milestones, IChestsDataProvider chests, QuestsUpdatedSignal.Trigger updated,
        QuestsAddedSignal.Trigger added, QuestsRemovedSignal.Trigger removed, QuestReplacedSignal.Trigger replaced,
        QuestsModifiedSignal.Trigger modified, LastMilestoneQuestAddedSignal.Trigger lastMilestoneQuestAdded,
        QuestModelNextRepeatableQuestRequestedSignal.Trigger nextRepeatableQuestRequested,
        ChestPayInProgressUpdatedSignal payInProgressUpdated, QuestMilestoneModelUpdatedSignal milestonesUpdated,
        SeasonalEventFinishedSignal eventFinished)
    {
        this.model = model;
        this.setters = setters;
        this.factory = factory;
        this.currencyEvents = currencyEvents;
        this.milestones = milestones;
        this.chests = chests;
        this.updated = updated;
        this.added = added;
        this.removed = removed;
        this.replaced = replaced;
        this.modified = modified;
        this.lastMilestoneQuestAdded = lastMilestoneQuestAdded;
        this.nextRepeatableQuestRequested = nextRepeatableQuestRequested;
        // These three signals are needed only here, to subscribe, so they are not kept in fields.
        Subscribe(payInProgressUpdated, OnPayInProgressUpdated);
        Subscribe(milestonesUpdated, () =>
        {
            if (milestones.HasCollectedAllMilestones())
                RemoveLastMilestoneQuest();
        });

        Subscribe(eventFinished, ended =>
        {
            // Without such a quest in the model the left side is null. Should the ended event's
            // subtype be null as well, the call still does no harm, because
            // RemoveLastMilestoneQuest returns when it finds no quest.
            if (model.GetQuest(FakeQuestIds.LAST_QUEST_MILESTONE_QUEST_ID)?.SubType == ended.SubType)
                RemoveLastMilestoneQuest();
        });
    }

    public bool IsWaitingForNewRepeatableQuest
    {
        set
        {
            // The signal fires only on a real change, and before the new value is stored.
            if (value != setters.IsWaitingForNewRepeatableQuest)
                nextRepeatableQuestRequested.Fire(value);
            setters.IsWaitingForNewRepeatableQuest = value;
        }
    }

    // Views rely on the order of these steps and of their signals.
    public void UpdateQuests(List<IQuest> quests)
    {
        // The copy lets AddLastMilestoneQuestIfDue remove and add entries without changing the
        // caller's list.
        quests = [.. quests];
        // On the first update this puts all the received quests into the model, so AddNewQuests
        // does not announce them. The milestone quest joins the list one step later and can still
        // be announced as new.
        InitializeModel(quests);
        AddLastMilestoneQuestIfDue(quests);
        // Must run before AddNewQuests, which reads this list. An id stays only while the server
        // reports that quest as accomplished. For example, after quest 7 was collected, an update
        // with 7 accomplished keeps the id and stays silent; an update without 7 drops the id, so
        // a later quest 7 counts as new.
        setters.RecentlyCompletedQuests.RemoveAll(id => !quests.Exists(quest => quest.Id == id && quest.IsAccomplished));
        UpdateExistingQuests(quests);
        AddNewQuests(quests);
        ReplaceQuests(quests);
        // AddNewQuests announces each new quest with the mark set to false, so the stored marks
        // are written once more here, for the quests that ended up in the model.
        RememberOpened(quests.Where(quest => model.HasQuest(quest.Id)));
        modified.Fire();
    }

    public void RemoveQuests(List<IQuest> quests)
    {
        foreach (var quest in quests)
        {
            // The opened mark goes as well, so a quest with the same id that comes back later
            // starts as unopened.
            setters.RemoveQuest(quest.Id);
            setters.RecentlyCompletedQuests.Add(quest.Id);
            setters.LocalQuestPopupOpenedMap.Remove(quest.Id);
        }

        removed.Fire(quests);
    }

    public void ForgetCompletion(IQuest quest)
    {
        // Removes the quest from the list and from the model, so that the next update announces the quest as new.
        setters.RecentlyCompletedQuests.RemoveAll(id => id == quest.Id);
        // The quest can be in the model again, because ReplaceQuests stores every quest that is
        // not closed, even one on the completed list. AddNewQuests would then skip it as known.
        setters.RemoveQuest(quest.Id);
    }

    public void SetQuestPopupOpened(IQuest? quest)
    {
        if (quest is null)
            return;
        if (model.GetQuest(quest.Id) is { } known)
        {
            // Both places are written: the quest for readers of the present object, and the map
            // because the next update brings new objects that take their mark from it.
            known.WasQuestPopupOpened = setters.LocalQuestPopupOpenedMap[quest.Id] = true;
            return;
        }

        ErrorTracking.RecordException(
            "QuestModelManipulatorSetQuestPopupOpenedFailed", $"Quest with id {quest.Id} not found in quest model.");
    }

    public void MarkQuestsAsSeen(List<IQuest> quests)
    {
        foreach (var quest in quests)
            model.GetQuest(quest.Id)?.HasProgressChangeSinceLastSeen = false;
    }

    /// <summary>
    /// Changes only the map. Quests already in the model get their marks from it in the next
    /// UpdateQuests.
    /// </summary>
    public void InitializeQuestPopupOpenedMap(Dictionary<int, bool> map) => setters.LocalQuestPopupOpenedMap = map;

    private void InitializeModel(List<IQuest> quests)
    {
        if (model.IsInitialized)
            return;
        setters.IsInitialized = true;
        foreach (var quest in quests)
            setters.AddQuest(quest);
    }

    /// <summary>
    /// Adds the client's own milestone quest while the active event has milestones left to collect
    /// and the list holds no milestone quest of that event. This is repeated for each update, since
    /// ReplaceQuests drops every quest that is not in the list.
    /// </summary>
    private void AddLastMilestoneQuestIfDue(List<IQuest> quests)
    {
        if (currencyEvents.GetActiveEvent()?.SubType is { Length: > 0 } subType && milestones.HasQuestMilestones(subType)
            && !milestones.HasCollectedAllMilestones()
            && !quests.Exists(quest => quest.SubType == subType && milestones.IsQuestMilestoneQuest(quest.Type, subType))
            && factory.CreateLastQuestMilestoneQuest(subType) is { } last)
        {
            // Any entry with the same id goes first, so that the list holds this quest once.
            quests.RemoveAll(quest => quest.Id == last.Id);
            quests.Add(last);
        }
    }

    private void UpdateExistingQuests(List<IQuest> quests)
    {
        var existing = quests.FindAll(quest => model.HasQuest(quest.Id));
        // Stores the received object under an id that the model already holds, before subscribers
        // hear of the update.
        existing.ForEach(setters.AddQuest);

        // Marks the quests whose window the player has opened before. Subscribers of the signal below may read the mark.
        RememberOpened(existing);
        RefreshPayInConditions(existing);
        if (existing.Count > 0)
            updated.Fire(existing);
    }

    private void RememberOpened(IEnumerable<IQuest> quests)
    {
        foreach (var quest in quests)
            quest.WasQuestPopupOpened = setters.LocalQuestPopupOpenedMap.GetValueOrDefault(quest.Id);
    }

    private void AddNewQuests(List<IQuest> quests)
    {
        // A quest is new if the model lacks it and it was not just collected. Quests handled by
        // UpdateExistingQuests are in the model and drop out here.
        var fresh = quests.FindAll(
            quest => !setters.RecentlyCompletedQuests.Contains(quest.Id) && !model.HasQuest(quest.Id));
        foreach (var quest in fresh)
        {
            // TryAdd leaves an existing entry alone. If the map already says true for quest 7, the
            // quest is announced with false, and the last step of UpdateQuests sets it to true.
            setters.LocalQuestPopupOpenedMap.TryAdd(quest.Id, false);
            quest.WasQuestPopupOpened = false;
            quest.IsNew = true;
            setters.AddQuest(quest);
            if (quest.Type == QuestTypes.FakeLastQuestMilestoneQuest)
                lastMilestoneQuestAdded.Fire(quest);
        }

        RefreshPayInConditions(fresh);
        if (fresh.Count == 0)
            return;
        added.Fire(fresh);
        // Kept for ReplaceQuests, which passes it on as the successor. The old quest may vanish
        // only in a later update; the value stays until then unless another batch of new quests
        // overwrites it.
        if (model.IsWaitingForNewRepeatableQuest)
            setters.NewRepeatableQuest = fresh.Find(quest => quest.IsRepeatable);
    }

    /// <summary>
    /// Makes the model equal to the list without its closed quests. With 1, 2, 3 and 4 in the model
    /// and a list of 1, 2 (closed) and 4, the model keeps 1 and 4, and quests 2 and 3 are reported
    /// as removed.
    /// </summary>
    private void ReplaceQuests(List<IQuest> quests)
    {
        var kept = new OrderedDictionary<int, IQuest>();
        // If an id occurs twice, the later quest wins but takes the place of the earlier one.
        foreach (var quest in quests.Where(quest => !quest.IsClosed))
            kept[quest.Id] = quest;
        // Collected into a list before RemoveAllQuests, because afterwards the model could no
        // longer tell which quests it had.
        List<IQuest> gone = [.. model.Quests.Where(quest => !kept.ContainsKey(quest.Id))];
        foreach (var quest in gone)
        {
            setters.LocalQuestPopupOpenedMap.Remove(quest.Id);
            ErrorTracking.Log($"Removed quest with id: {quest.Id}");
        }

        setters.RemoveAllQuests();
        foreach (var quest in kept.Values)
            setters.AddQuest(quest);
        if (gone.Count > 0)
            removed.Fire(gone);
        // The wait ends only when a repeatable quest has vanished. The property is used rather
        // than the setter object, so that the end of the wait is signalled too.
        if (model.IsWaitingForNewRepeatableQuest && gone.Find(quest => quest.IsRepeatable) is { } old)
        {
            replaced.Fire(old, setters.NewRepeatableQuest);
            IsWaitingForNewRepeatableQuest = false;
            setters.NewRepeatableQuest = null;
        }
    }

    /// <returns>Whether any quest has a condition that the player meets by paying into a chest.</returns>
    private bool RefreshPayInConditions(IEnumerable<IQuest> quests)
    {
        var hasAny = false;
        // The loop does not stop at the first match, since each pay condition has to be refreshed.
        // A condition without a payment in progress keeps its numbers but still counts for the
        // result.
        foreach (var condition in quests.SelectMany(quest => quest.GetRequirements()).Where(c => c.HasPayCondition))
        {
            hasAny = true;
            if (chests.GetChestPayInProgress(condition.TypeData ?? "") is { } progress)
                condition.UpdateProgress(progress.CurrentValue, progress.MaxValue);
        }

        return hasAny;
    }

    private void OnPayInProgressUpdated()
    {
        // If there is any pay condition, the signal carries all quests of the model, not just
        // those whose numbers changed.
        if (RefreshPayInConditions(model.Quests))
            updated.Fire([.. model.Quests]);
    }

    private void RemoveLastMilestoneQuest()
    {
        // Both the milestone signal and the end of the event lead here, so the quest may be gone
        // already; then no signal fires. The id is not put on the completed list, so a later
        // update can add the quest again if it is due.
        if (model.GetQuest(FakeQuestIds.LAST_QUEST_MILESTONE_QUEST_ID) is not { } last)
            return;
        setters.RemoveQuest(last.Id);
        removed.Fire([last]);
    }
}

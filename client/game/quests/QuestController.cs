/*
 * Keeps the quest model in step with the server and remembers on the device which quest windows
 * were opened. Server lists go through the factory into the manipulator, but wait in a cache until
 * startup is processed. Collecting and exchanging change the model first and undo that if the
 * server refuses. The map of opened windows is loaded once the player's id is known, and is saved
 * when the app goes to the background or the model is invalidated.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Quests;

/// <summary>Passes the server's quests to the model, and sends the player's actions on quests to the server.</summary>
public sealed class QuestController(
    IQuestModelManipulator manipulator, IQuestModelDataProvider quests, IOwnPlayerModelDataProvider ownPlayer,
    QuestCollectedSignal.Trigger questCollected, ISeasonalEventsModelDataProvider seasonalEvents,
    IDialogModelDataProvider dialogs, IStartupModelDataProvider startup, OpenDialogAsQueuedCommand openDialogAsQueued,
    CloseDialogTypeCommand closeDialog, IQuestFactory factory) : QuorController
{
    private const float WaitTimeForUpdateAfterCollect = 5;
    private const string QuestsShown = "questsShown";

    /// <summary>
    /// Zero means that no player is known; it is also part of the storage key.
    /// </summary>
    private int playerId;
    /// <summary>
    /// The first flag blocks saving until the stored map has been loaded, so that an early save
    /// can't overwrite it. The second tells whether a server list has come since the last collect.
    /// </summary>
    private bool hasQuestDataBeenLoadedFromDisk, didReceiveQuestUpdate;
    private List<QuestVO>? cachedQuests;
    private DelayedCall? updateAfterCollect;

    /// <summary>
    /// Removes the quest at once, without waiting for the answer. A refusal or a failed request
    /// both end in OnAnswered(false), which lets the quest come back with the next server list.
    /// </summary>
    public void CollectQuest(IQuest quest)
    {
        questCollected.Fire(quest);
        manipulator.RemoveQuests([quest]);
        SendForVerdict([new RequestQuestServiceAdvanceQuest(quest.Id)], OnAnswered, () => OnAnswered(false));

        didReceiveQuestUpdate = false;
        // Drops the timer of an earlier collect, so only the latest one counts down its 5 seconds.
        GameClock.RemoveDelayedCall(updateAfterCollect);
        updateAfterCollect = GameClock.DelayCall(UpdateUnlessDone, WaitTimeForUpdateAfterCollect);

        void OnAnswered(bool isGranted)
        {
            // Invalidate sets the id to 0, so an answer that arrives after it must not touch the
            // model.
            if (isGranted || playerId == 0)
                return;
            manipulator.ForgetCompletion(quest);
            RequestQuestUpdates();
        }

        void UpdateUnlessDone()
        {
            // If no server list came in time, the model gets its own current quests again, so that
            // an update still runs after the removal.
            if (!didReceiveQuestUpdate)
                manipulator.UpdateQuests(quests.GetQuests());
        }
    }

    public void AbortQuest(int questId) => MessageBus.SendBackendMessage(new RequestQuestServiceAbortQuest(questId));

    public void RequestNextQuest(IQuest quest)
    {
        // Set before sending, so the wait is already visible when the answer comes. Only a refusal
        // clears it here.
        manipulator.IsWaitingForNewRepeatableQuest = true;
        SendForVerdict([new RequestQuestServiceAbortQuest(quest.Id)], OnAnswered, () => OnAnswered(false));

        void OnAnswered(bool isGranted)
        {
            if (!isGranted)
                manipulator.IsWaitingForNewRepeatableQuest = false;
        }
    }

    public void MarkQuestsAsSeen(List<IQuest> seen)
    {
        // Quests without unseen changes are left out, and if none remain, nothing is sent.
        var changed = seen.FindAll(quest => quest.HasProgressChangeSinceLastSeen);
        if (changed.Count == 0)
            return;
        MessageBus.SendBackendMessage([.. changed.Select(quest => new RequestQuestServiceMarkSeen(quest.Id))]);
        manipulator.MarkQuestsAsSeen(changed);
    }

    public void RequestQuestUpdates() => MessageBus.SendBackendMessage(new RequestQuestServiceGetUpdates());

    protected override void SubscribeToBus() =>
        Subscribe<ResponseQuestServiceGetUpdates>(response => HandleQuestServiceGetUpdates(response.ResponseData));

    /// <summary>
    /// Stops the timer as well as clearing the state, or a pending update would run after the
    /// reset.
    /// </summary>
    protected override void Invalidate()
    {
        GameClock.RemoveDelayedCall(updateAfterCollect);
        cachedQuests = null;
        playerId = 0;
        hasQuestDataBeenLoadedFromDisk = false;
        didReceiveQuestUpdate = false;
    }

    [Inject]
    private void Listen(
        QuestShownSignal shown, PlayerModelUpdatedSignal playerUpdated, AppEnteredBackgroundSignal background,
        QuestModelSaveSeenQuestsSignal saveSeenQuests, SeasonalEventFinishedSignal eventFinished,
        SeasonalEventsUpdatedSignal eventsUpdated, CityStartupProcessedSignal startupProcessed,
        LastMilestoneQuestAddedSignal lastMilestoneQuestAdded)
    {
        Subscribe(shown, manipulator.SetQuestPopupOpened);
        Subscribe(playerUpdated, OnPlayerModelUpdated);
        Subscribe(background, () => SaveQuestPopupOpenedMap(quests.GetQuests()));
        Subscribe(saveSeenQuests, OnSaveQuests);
        Subscribe(eventFinished, OnEventFinished);
        Subscribe(eventsUpdated, () => RemoveQuestsOf(
            [.. seasonalEvents.GetSeasonalEvents().Where(known => !seasonalEvents.IsSupported(known.Type))]));
        Subscribe(startupProcessed, OnStartupProcessed);
        Subscribe(lastMilestoneQuestAdded, OnLastMilestoneQuestAdded);
    }

    private void HandleQuestServiceGetUpdates(List<QuestVO> list)
    {
        didReceiveQuestUpdate = true;
        // Before startup is processed, a later list replaces the cached one; only the last is
        // applied.
        if (startup.IsStartupProcessed)
            manipulator.UpdateQuests(factory.ConvertQuestVOs(list));
        else
            cachedQuests = list;
    }

    private void OnStartupProcessed()
    {
        // Runs even without a cached list, so the model gets an update at the end of startup in
        // either case.
        manipulator.UpdateQuests(quests.GetQuests());
        if (cachedQuests is null)
            return;
        manipulator.UpdateQuests(factory.ConvertQuestVOs(cachedQuests));
        cachedQuests = null;
    }

    private void OnPlayerModelUpdated()
    {
        // Player updates can repeat, but the map is read only once, until the flag is reset.
        if (ownPlayer.Id == 0 || hasQuestDataBeenLoadedFromDisk)
            return;
        playerId = ownPlayer.Id;
        // The key includes the id, such as "questsShown42" for player 42, so players who share a
        // device keep separate maps.
        manipulator.InitializeQuestPopupOpenedMap(PlayerPrefsHelper.GetDictionary<int, bool>(QuestsShown + playerId));
        hasQuestDataBeenLoadedFromDisk = true;
    }

    private void OnSaveQuests(IReadOnlyCollection<IQuest> all)
    {
        SaveQuestPopupOpenedMap(all);
        // Must follow the save, which does nothing when the flag is false. Clearing it makes the
        // next player update load the map again.
        hasQuestDataBeenLoadedFromDisk = false;
    }

    /// <summary>
    /// Writes only the quests passed in, so entries for quests that are gone disappear from
    /// storage.
    /// </summary>
    private void SaveQuestPopupOpenedMap(IReadOnlyCollection<IQuest> all)
    {
        if (hasQuestDataBeenLoadedFromDisk)
            PlayerPrefsHelper.SetDictionary(
                QuestsShown + playerId, all.ToDictionary(quest => quest.Id, q => q.WasQuestPopupOpened));
    }

    private void OnEventFinished(ISeasonalEvent finished)
    {
        // Checked before the removal, after which the answer would be no. The server is asked for
        // a new list only if the event had quests.
        var hadQuests = quests.GetQuests().Exists(quest => quest.SubType == finished.SubType);
        RemoveQuestsOf([finished]);
        if (hadQuests)
            RequestQuestUpdates();
    }

    private void RemoveQuestsOf(ISeasonalEvent[] events) => manipulator.RemoveQuests(
        quests.GetQuests().FindAll(quest => Array.Exists(events, seasonalEvent => seasonalEvent.SubType == quest.SubType)));

    private void OnLastMilestoneQuestAdded(IQuest quest)
    {
        // Switches windows only for a player who is looking at the quest window; otherwise nothing
        // opens by itself.
        if (!dialogs.HasOpenDialog(DialogConstants.KeyDialogQuests))
            return;
        closeDialog.Execute(DialogConstants.KeyDialogQuests);
        openDialogAsQueued.Execute(DialogConstants.KeyDialogLastQuestMilestone, quest);
    }
}

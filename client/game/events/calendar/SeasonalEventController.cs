/*
 * Every relevant signal leads to one pass over the events in OnSeasonalEventsAdded, where Follow
 * decides by state whether to announce an event, wait for its next change or end it. Server
 * answers go through the factory into the model, whose updated signal starts the next pass. When a
 * wait runs out, the controller ends a running event locally and asks the server for an update,
 * which closes the circle. Passes can be repeated freely, because announced events are skipped and
 * old waits are replaced.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.Lifecycle;

namespace Tessary.Client.Game.Events.Calendar;

/// <summary>Updates the events with the server's data, and starts and ends each event on time.</summary>
public sealed class SeasonalEventController(
    ISeasonalEventsModelSetter setter, ISeasonalEventsModelDataProvider events, ISeasonalEventFactory factory,
    IEventIntroModelDataProvider intros, SeasonalEventWindows windows, IGameStateModelDataProvider gameState,
    IMarketModelDataProvider markets, IAllAssetsProvider assets, IStaticDataDataProvider staticData,
    RedownloadAndApplyStaticDataCommand redownload, SeasonalEventStartedSignal.Trigger started) : QuorController
{
    /// <summary>
    /// The running wait of each event, by event id. There is at most one per event.
    /// </summary>
    private readonly Dictionary<int, Routine> waits = [];
    /// <summary>
    /// Ids of events for which the static data was downloaded again. The finished download starts
    /// another pass, and if the intro data is still missing, this set keeps that pass from
    /// downloading once more.
    /// </summary>
    private readonly HashSet<int> redownloadedFor = [];
    /// <summary>
    /// True while an update request is open. Further requests are dropped until an answer, a
    /// callback or Invalidate clears it.
    /// </summary>
    private bool isWaitingForUpdate;

    public void StartEvent(ISeasonalEvent seasonalEvent) => StartEvents([seasonalEvent]);

    public void UpdateSeasonalEvent(int eventId) =>
        MessageBus.SendBackendMessage(new RequestSeasonalEventsServiceGetSeasonalEvent(eventId));

    public void RequestUpdateEvents()
    {
        if (isWaitingForUpdate)
            return;
        // Set before sending, so that a callback that runs during the send is not overwritten.
        isWaitingForUpdate = true;
        MessageBus.SendBackendMessage(
            new BaseRequestCallback(() => isWaitingForUpdate = false, _ => isWaitingForUpdate = false),
            new RequestSeasonalEventsServiceRequestEventsUpdate());
    }

    protected override void Invalidate()
    {
        // Without this, a wait from before the reset could still end its event and send a request.
        foreach (var wait in waits.Values)
            CoroutineService.StopCoroutine(wait);
        waits.Clear();
        redownloadedFor.Clear();
        isWaitingForUpdate = false;
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseSeasonalEventsServiceGetEvents>(response =>
        {
            isWaitingForUpdate = false;
            var told = factory.CreateSeasonalEvents(response.ResponseData);
            // Must come before the set, so that the updated signal goes out when the missed events
            // are already gone.
            ForgetMissed(told);
            setter.SetSeasonalEvents(told);
        });
        // An answer about one event says nothing about the others, so no missed events are removed
        // here.
        Subscribe<ResponseSeasonalEventsServiceGetSeasonalEvent>(
            response => setter.SetSeasonalEvent(factory.CreateSeasonalEvent(response.ResponseData)));
    }

    [Inject]
    private void Listen(
        SeasonalEventsUpdatedSignal updated, StaticDataDownloadedSignal downloaded, GameStateChangedSignal stateChanged,
        AssetsDownloadedSignal assetsDownloaded, AppEnteredForegroundSignal enteredForeground)
    {
        // These signals share one handler because each can lift something that blocked an earlier
        // pass: missing events, static data or assets, or a game state other than the city.
        Subscribe(updated, OnSeasonalEventsAdded);
        Subscribe(downloaded, OnSeasonalEventsAdded);
        Subscribe(assetsDownloaded, (_, isAborted) =>
        {
            if (!isAborted)
                OnSeasonalEventsAdded();
        });
        Subscribe(stateChanged, _ => OnSeasonalEventsAdded());
        // Asks the server instead of starting a pass, since the events may have changed while the
        // app was in the background.
        Subscribe(enteredForeground, () =>
        {
            if (markets.IsLoggedIntoWorld() && staticData.IsStaticDataDownloaded)
                RequestUpdateEvents();
        });
    }

    /// <summary>
    /// Removes events that began and ended while the connection was lost: the server does not mention them again.
    /// </summary>
    private void ForgetMissed(IReadOnlyList<ISeasonalEvent> told) => events.GetSeasonalEvents()
        .FindAll(
            each =>
                each.State == SeasonalEventState.COMING && each.RemainingTime <= 0
                && told.All(other => other.EventId != each.EventId))
        .ForEach(setter.RemoveSeasonalEvent);

    private void OnSeasonalEventsAdded()
    {
        if (gameState.CurrentGameStateId != GameStateId.City)
            return;
        if (!assets.AreAllRequiredAssetsAvailable())
        {
            ErrorTracking.Log("SeasonalEventsController - Some required assets missing - not showing event intro");
            return;
        }

        // Shows the windows of tournaments after the windows of all other events.
        var eventsToStart = new List<ISeasonalEvent>();
        // False sorts before true and the sort is stable, so the other events keep the model's
        // order. The model hands out a new list, so Follow may remove events during the loop.
        foreach (var each in events.GetSeasonalEvents().OrderBy(each => each.Type == SeasonalEventType.TOURNAMENT))
            Follow(each, eventsToStart);
        if (eventsToStart.Count > 0)
            StartEvents(eventsToStart);
    }

    private void Follow(ISeasonalEvent seasonalEvent, List<ISeasonalEvent> eventsToStart)
    {
        // An unsupported event gets neither a window nor a wait. It stays in the model until the
        // server reports its end.
        if (!events.IsSupported(seasonalEvent.Type))
        {
            if (seasonalEvent.State == SeasonalEventState.END)
                setter.RemoveSeasonalEvent(seasonalEvent);
            return;
        }

        // The old wait holds the replaced event object. If a running event is extended from 600 to
        // 900 seconds, that wait would still end it after 600.
        if (waits.Remove(seasonalEvent.EventId, out var wait))
            CoroutineService.StopCoroutine(wait);
        switch (seasonalEvent.State)
        {
            // A new event that is already announced matches no case, so nothing happens until its
            // state changes.
            case SeasonalEventState.NEW when !events.IsAnnounced(seasonalEvent):
                Announce(seasonalEvent, eventsToStart);
                break;
            // At 0 seconds no wait starts. Otherwise it would expire at once, request an update
            // and be started again by the pass that follows, over and over if the state stays the
            // same.
            case SeasonalEventState.COMING or SeasonalEventState.RUNNING when seasonalEvent.RemainingTime > 0:
                waits[seasonalEvent.EventId] = CoroutineService.StartCoroutine(WaitForStateChange(seasonalEvent));
                break;
            case SeasonalEventState.END:
                EndEvent(seasonalEvent);
                break;
        }
    }

    private void Announce(ISeasonalEvent seasonalEvent, List<ISeasonalEvent> eventsToStart)
    {
        ErrorTracking.Log($"Starting new event: {seasonalEvent}");
        // Without an intro there is no window to wait for, so the event counts as announced now.
        // The caller starts the collected events together after the loop.
        if (SeasonalEventsModel.NoIntroTypes.Contains(seasonalEvent.Type))
        {
            setter.SetAnnounced(seasonalEvent.EventId);
            eventsToStart.Add(seasonalEvent);
        }
        else if (intros.GetEventIntroData(seasonalEvent.Type, seasonalEvent.SubType) is not null)
        {
            // The start is not confirmed here for an event with a window; StartEvent does that
            // when StartSeasonalEventCommand is executed.
            ShowEventIntro(seasonalEvent);
        }
        else if (redownloadedFor.Add(seasonalEvent.EventId))
        {
            ErrorTracking.Log("StaticDataMissingForEventStart Skipping event intro until next relog due to missing static data: "
                + seasonalEvent);
            redownload.Execute();
        }
    }

    private void ShowEventIntro(ISeasonalEvent seasonalEvent)
    {
        if (windows.GetIntro(seasonalEvent) is { } intro)
        {
            // If the window could not be queued, the event stays unannounced and the next pass
            // tries again.
            if (windows.ShowIntro(intro, seasonalEvent))
                setter.SetAnnounced(seasonalEvent.EventId);
            return;
        }

        ErrorTracking.RecordException(
            "NoEventIntroScreenFound",
            $"Trying to open an intro screen for event: {seasonalEvent.EventId}. Just starting the event");
        MessageBus.SendBackendMessage(new RequestSeasonalEventsServiceConfirmEventStarted(seasonalEvent.EventId));
    }

    private void EndEvent(ISeasonalEvent seasonalEvent)
    {
        // The window gets the event object itself and does not look it up in the model, so the
        // removal below does not suppress it.
        if (windows.ShowEnd(seasonalEvent))
            setter.SetAnnounced(seasonalEvent.EventId);
        setter.RemoveSeasonalEvent(seasonalEvent);
    }

    private void StartEvents(IReadOnlyList<ISeasonalEvent> eventsToStart)
    {
        // The server is told first, because listeners of the started signal may rely on that. The
        // confirmations go out in one call.
        MessageBus.SendBackendMessage(
            [.. eventsToStart.Select(each => new RequestSeasonalEventsServiceConfirmEventStarted(each.EventId))]);
        foreach (var each in eventsToStart)
            started.Fire(each);
    }

    /// <summary>
    /// Waits out the time left when the routine starts. A coming event is not started here: the
    /// server's answer to the update request brings its new state.
    /// </summary>
    private IEnumerator WaitForStateChange(ISeasonalEvent seasonalEvent)
    {
        yield return new WaitForGameClockRealtimeSeconds(seasonalEvent.RemainingTime);
        // The routine is about to finish, so a later pass must not find it and try to stop it.
        waits.Remove(seasonalEvent.EventId);
        if (seasonalEvent.State == SeasonalEventState.RUNNING)
            EndEvent(seasonalEvent);
        RequestUpdateEvents();
    }
}

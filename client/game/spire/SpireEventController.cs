/*
 * Follows the spire's event in the calendar. Its start requests the map data, and each calendar
 * update may refresh the state, passes on the subtype and restarts the timer for the end. The
 * finished signal and the timer both lead to LeaveSpire, which does nothing if the player is
 * elsewhere, so it can be called twice for one end.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Spire;

/// <summary>Requests the spire's data when its event begins, and returns the player to the city when the event ends.</summary>
public sealed class SpireEventController(
    ISpireDataProvider spire, ISpireManipulator manipulator, ISeasonalEventsModelDataProvider events,
    IGameStateModelDataProvider gameState, IGameStateMachine gameStates, SpireGetDataCommand getSpireData,
    SpireGetStateDataCommand getSpireStateData, CloseAllDialogsCommand closeAllDialogs, OpenGameStateCommand openGameState,
    SpireEventStartedSignal.Trigger spireStarted, SpireEventFinishedSignal.Trigger spireFinished) : QuorController
{
    private readonly CountDownTimer untilEnd = new();

    public override void Dispose()
    {
        untilEnd.Stop();
        base.Dispose();
    }

    /// <summary>
    /// A timer left running would still call LeaveSpire after the controller's data has become
    /// invalid.
    /// </summary>
    protected override void Invalidate() => untilEnd.Stop();

    [Inject]
    private void Listen(
        SeasonalEventStartedSignal started, SeasonalEventFinishedSignal finished, SeasonalEventsUpdatedSignal eventsUpdated)
    {
        Subscribe(started, OnEventStarted);
        Subscribe(finished, OnEventFinished);
        Subscribe(eventsUpdated, OnEventsUpdated);
    }

    private void OnEventStarted(ISeasonalEvent started)
    {
        if (started.Type != SeasonalEventType.SPIRE)
            return;
        getSpireData.Execute();
        // Fires right after the request is sent, so listeners cannot count on the new data being
        // stored yet.
        spireStarted.Fire();
    }

    private void OnEventFinished(ISeasonalEvent finished)
    {
        if (finished.Type != SeasonalEventType.SPIRE)
            return;
        spireFinished.Fire();
        LeaveSpire();
    }

    private void OnEventsUpdated()
    {
        var running = events.GetActiveSeasonalEventByType(SeasonalEventType.SPIRE);

        // If the spire ended while the computer was asleep, the client still stores it as running and must request the new state.
        if (running is not null || !spire.GetSpireState().IsSpireLocked())
            getSpireStateData.Execute();
        if (running is null)
            return;
        // SpireDataProvider picks the current level from the levels of this subtype.
        manipulator.SetSubType(running.SubType);
        untilEnd.Start(running.RemainingTime, null, LeaveSpire);
    }

    private void LeaveSpire()
    {
        // Also covers a player who is still on the way into the spire. In other game states the
        // player must not be pulled out to the city.
        if (gameState.CurrentGameStateId != GameStateId.Spire && !gameStates.IsActiveTransition(GameStateId.Spire))
            return;
        closeAllDialogs.Execute();
        openGameState.Execute(GameStateId.City);
    }
}

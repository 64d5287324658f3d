using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Events.Calendar;

/// <summary>Queues the windows that announce the start or end of an event.</summary>
public sealed class SeasonalEventWindows(
    ISeasonalEventsModelDataProvider events, ICurrencyEventAssetProvider currencyEventAssets,
    IGameStateModelDataProvider gameState, IGameStateMachine gameStates, ITutorialModelDataProvider tutorial,
    IMilestoneDataProvider milestones, ITournamentModelGetter tournaments, ITournamentManipulator tournamentManipulator,
    OpenDialogAsQueuedCommand openQueued)
{
    private bool IsPlayerFree =>
        !tutorial.IsTutorialCurrentlyActive && !tutorial.ShouldStartTutorial && !milestones.HasMilestone;

    /// <summary>Null for a type of event that has no intro window.</summary>
    public Dialog<ISeasonalEvent>? GetIntro(ISeasonalEvent seasonalEvent) => seasonalEvent.Type switch
    {
        SeasonalEventType.CURRENCY_EVENT => currencyEventAssets.GetEventAssetMapping().EventIntro,
        SeasonalEventType.TOURNAMENT => DialogConstants.TournamentEventIntro,
        SeasonalEventType.FELLOWSHIP_ADVENTURE => DialogConstants.FellowshipAdventureEventIntro,
        SeasonalEventType.CHALLENGE_EVENT => DialogConstants.ChallengeEventIntro,
        SeasonalEventType.SPIRE => DialogConstants.SpireEventIntro,
        SeasonalEventType.SEASON_PASS => DialogConstants.SeasonPassEventIntro,
        _ => null,
    };

    /// <returns>Whether the window was queued; if not, the caller should try again later.</returns>
    public bool ShowIntro(Dialog<ISeasonalEvent> intro, ISeasonalEvent seasonalEvent) =>
        (seasonalEvent.Type != SeasonalEventType.CURRENCY_EVENT || IsPlayerFree)
        && Show(intro, seasonalEvent, () => HasBegun(seasonalEvent));

    /// <summary>Queues the window for the end of a tournament, but only once while the client runs.</summary>
    /// <returns>Whether the window was queued.</returns>
    public bool ShowEnd(ISeasonalEvent seasonalEvent)
    {
        if (seasonalEvent.Type != SeasonalEventType.TOURNAMENT || tournaments.DidShowTournamentEndDialog)
            return false;
        tournamentManipulator.DidShowTournamentEndDialog = true;
        return Show(DialogConstants.TournamentEnd, seasonalEvent, () => true);
    }

    private bool Show(Dialog<ISeasonalEvent> dialog, ISeasonalEvent seasonalEvent, Func<bool> isTimely)
    {
        if (IsPlayerFree)
        {
            openQueued.Execute(dialog, seasonalEvent, arePrerequisitesMet: () => IsInCityAndNotTransitioning() && isTimely());
            return true;
        }

        // The player is busy with a milestone quest or the tutorial.
        if (!milestones.HasMilestone)
            ErrorTracking.RecordException(
                "EventStartDuringTutorial",
                "Seasonal Event intro screen was tried to be opened during tutorial. "
                + $"isActive: {tutorial.IsTutorialCurrentlyActive} shouldStart: {tutorial.ShouldStartTutorial} "
                + $"mileStone: {milestones.HasMilestone}");
        return false;
    }

    // The event may have ended while its window waited in the queue.
    private bool HasBegun(ISeasonalEvent seasonalEvent) => events.GetSeasonalEvents()
        .Exists(each => each.EventId == seasonalEvent.EventId && SeasonalEventState.NEW_OR_RUNNING.Contains(each.State));

    private bool IsInCityAndNotTransitioning() =>
        gameState.CurrentGameStateId == GameStateId.City && !gameStates.IsInTransition();
}

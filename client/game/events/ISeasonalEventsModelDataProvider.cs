using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events;

/// <summary>The player's timed events. Where several would do, the first heard of is given.</summary>
public interface ISeasonalEventsModelDataProvider
{
    List<ISeasonalEvent> GetSeasonalEvents();

    List<ISeasonalEvent> GetSeasonalEventsByType(string eventType);

    List<ISeasonalEvent> GetSeasonalEventsForSubType(string subtype);

    List<ISeasonalEvent> GetSeasonalEventsByTypeAndStates(string eventType, IReadOnlyList<string> states);

    ISeasonalEvent? GetSeasonalEventByTypeAndStates(string eventType, IReadOnlyList<string> states);

    /// <summary>A running one wins over a coming one.</summary>
    ISeasonalEvent? GetRunningOrUpcomingSeasonalEventByType(string eventType);

    /// <summary>Active events are the running ones, whose start the player knows of.</summary>
    ISeasonalEvent? GetActiveSeasonalEventByType(string eventType);

    ISeasonalEvent? GetActiveSeasonalEventBySubType(string subType);

    bool IsSeasonalEventActiveByType(string eventType);

    bool IsSeasonalEventActiveBySubType(string subType);

    /// <summary>Whether the player has been told of the event's start.</summary>
    bool IsAnnounced(ISeasonalEvent seasonalEvent);

    bool IsSeasonalEventQuest(IQuest quest);

    /// <summary>The event, in any state, that the quest belongs to.</summary>
    ISeasonalEvent? GetSeasonalEvent(IQuest quest);

    bool DoesCurrentEventUseConditionals();

    bool IsSupported(string seasonalEventType);

    ISeasonalEvent? GetCurrencyEventOfStateNew();

    ISeasonalEvent? GetTournamentOfEventStateComing();

    /// <summary>The one that starts first.</summary>
    ISeasonalEvent? GetNextComingEvent(string eventType);

    /// <summary>The next one, if it starts within that many seconds.</summary>
    ISeasonalEvent? GetEventInPreviewState(string eventType, float maxTimeTillEvent);

    /// <summary>The season that has begun, whether or not the player knows.</summary>
    ISeasonalEvent? GetActiveSeason();
}

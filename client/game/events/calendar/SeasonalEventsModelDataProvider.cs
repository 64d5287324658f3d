using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.Calendar;

/// <summary>
/// Finds events. If several events match, methods that return only one choose the event that the client heard of first.
/// </summary>
public interface ISeasonalEventsModelDataProvider
{
    List<ISeasonalEvent> GetSeasonalEvents();

    List<ISeasonalEvent> GetSeasonalEventsByType(string eventType);

    List<ISeasonalEvent> GetSeasonalEventsForSubType(string subtype);

    List<ISeasonalEvent> GetSeasonalEventsByTypeAndStates(string eventType, IReadOnlyList<string> states);

    ISeasonalEvent? GetSeasonalEventByTypeAndStates(string eventType, IReadOnlyList<string> states);

    /// <summary>A running event takes precedence over a coming one.</summary>
    ISeasonalEvent? GetRunningOrUpcomingSeasonalEventByType(string eventType);

    /// <summary>An event is active if it is running and the player has been told of its start.</summary>
    ISeasonalEvent? GetActiveSeasonalEventByType(string eventType);

    ISeasonalEvent? GetActiveSeasonalEventBySubType(string subType);

    bool IsSeasonalEventActiveByType(string eventType);

    bool IsSeasonalEventActiveBySubType(string subType);

    /// <summary>Whether the player has been told of the event's start.</summary>
    bool IsAnnounced(ISeasonalEvent seasonalEvent);

    bool IsSeasonalEventQuest(IQuest quest);

    /// <summary>Returns the event that the quest belongs to, even if the event is not running.</summary>
    ISeasonalEvent? GetSeasonalEvent(IQuest quest);

    bool DoesCurrentEventUseConditionals();

    bool IsSupported(string seasonalEventType);

    ISeasonalEvent? GetCurrencyEventOfStateNew();

    ISeasonalEvent? GetTournamentOfEventStateComing();

    /// <summary>The coming event that starts first.</summary>
    ISeasonalEvent? GetNextComingEvent(string eventType);

    /// <summary>The next coming event, if it starts within the given number of seconds.</summary>
    ISeasonalEvent? GetEventInPreviewState(string eventType, float maxTimeTillEvent);

    /// <summary>The current season, even if the player has not been told yet that it has begun.</summary>
    ISeasonalEvent? GetActiveSeason();
}

public sealed class SeasonalEventsModelDataProvider(ISeasonalEventsModelGetter model) : ISeasonalEventsModelDataProvider
{
    private static readonly IReadOnlyList<CurrencyEventType> EventsUsingConditionals = [CurrencyEventType.MERGE];

    public List<ISeasonalEvent> GetSeasonalEvents() => model.GetSeasonalEvents();

    public List<ISeasonalEvent> GetSeasonalEventsByType(string eventType) =>
        model.GetSeasonalEvents().FindAll(each => each.Type == eventType);

    public List<ISeasonalEvent> GetSeasonalEventsForSubType(string subtype) =>
        model.GetSeasonalEvents().FindAll(each => each.SubType == subtype);

    public List<ISeasonalEvent> GetSeasonalEventsByTypeAndStates(string eventType, IReadOnlyList<string> states) =>
        model.GetSeasonalEvents().FindAll(each => each.Type == eventType && states.Contains(each.State));

    public ISeasonalEvent? GetSeasonalEventByTypeAndStates(string eventType, IReadOnlyList<string> states) =>
        GetSeasonalEventsByTypeAndStates(eventType, states).FirstOrDefault();

    public ISeasonalEvent? GetRunningOrUpcomingSeasonalEventByType(string eventType) =>
        GetActiveSeasonalEventByType(eventType) ?? InState(eventType, SeasonalEventState.COMING);

    public ISeasonalEvent? GetActiveSeasonalEventByType(string eventType) => InState(eventType, SeasonalEventState.RUNNING);

    public ISeasonalEvent? GetActiveSeasonalEventBySubType(string subType) =>
        GetSeasonalEventsForSubType(subType).Find(each => each.State == SeasonalEventState.RUNNING);

    public bool IsSeasonalEventActiveByType(string eventType) => GetActiveSeasonalEventByType(eventType) is not null;

    public bool IsSeasonalEventActiveBySubType(string subType) => GetActiveSeasonalEventBySubType(subType) is not null;

    public bool IsAnnounced(ISeasonalEvent seasonalEvent) =>
        seasonalEvent.State == SeasonalEventState.RUNNING || model.GetAnnouncedEvents().Contains(seasonalEvent.EventId);

    public bool IsSeasonalEventQuest(IQuest quest) => GetSeasonalEvent(quest) is not null;

    public ISeasonalEvent? GetSeasonalEvent(IQuest quest) =>
        string.IsNullOrEmpty(quest.SubType) ? null : GetSeasonalEventsForSubType(quest.SubType).FirstOrDefault();

    public bool DoesCurrentEventUseConditionals() =>
        GetActiveSeasonalEventByType(SeasonalEventType.CURRENCY_EVENT) is { } running
        && EventsUsingConditionals.Contains(running.CurrencyEventType);

    public bool IsSupported(string seasonalEventType) => model.IsSupported(seasonalEventType);

    public ISeasonalEvent? GetCurrencyEventOfStateNew() => InState(SeasonalEventType.CURRENCY_EVENT, SeasonalEventState.NEW);

    public ISeasonalEvent? GetTournamentOfEventStateComing() => InState(SeasonalEventType.TOURNAMENT, SeasonalEventState.COMING);

    public ISeasonalEvent? GetNextComingEvent(string eventType) =>
        GetSeasonalEventsByTypeAndStates(eventType, [SeasonalEventState.COMING]).MinBy(each => each.RemainingTime);

    public ISeasonalEvent? GetEventInPreviewState(string eventType, float maxTimeTillEvent) =>
        GetNextComingEvent(eventType) is { } next && next.RemainingTime <= maxTimeTillEvent ? next : null;

    public ISeasonalEvent? GetActiveSeason() =>
        GetSeasonalEventByTypeAndStates(SeasonalEventType.SEASON_PASS, SeasonalEventState.NEW_OR_RUNNING);

    private ISeasonalEvent? InState(string eventType, string state) => GetSeasonalEventByTypeAndStates(eventType, [state]);
}

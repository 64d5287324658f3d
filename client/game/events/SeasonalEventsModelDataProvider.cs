/*
 * Answers questions about the events in the model by type, sub type, state and remaining time. It
 * keeps no events of its own: each lookup takes a new list from the model and filters it, so an
 * answer holds only until the model changes. The lookups for a single event return null if nothing
 * matches, and the Is methods build on them.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events;

public sealed class SeasonalEventsModelDataProvider(ISeasonalEventsModelGetter model) : ISeasonalEventsModelDataProvider
{
    private static readonly IReadOnlyList<CurrencyEventType> EventsUsingConditionals = [CurrencyEventType.MERGE];

    public List<ISeasonalEvent> GetSeasonalEvents() => model.GetSeasonalEvents();

    /// <summary>
    /// Compares with the type that the factory assigned. A "tileEvent" from the server is stored as
    /// "currencyEvent", so it is found under CURRENCY_EVENT and not under TILE_EVENT.
    /// </summary>
    public List<ISeasonalEvent> GetSeasonalEventsByType(string eventType) =>
        model.GetSeasonalEvents().FindAll(each => each.Type == eventType);

    public List<ISeasonalEvent> GetSeasonalEventsForSubType(string subtype) =>
        model.GetSeasonalEvents().FindAll(each => each.SubType == subtype);

    public List<ISeasonalEvent> GetSeasonalEventsByTypeAndStates(string eventType, IReadOnlyList<string> states) =>
        model.GetSeasonalEvents().FindAll(each => each.Type == eventType && states.Contains(each.State));

    /// <summary>
    /// If several events match, the first in the model's order wins, not the one that starts or
    /// ends soonest.
    /// </summary>
    public ISeasonalEvent? GetSeasonalEventByTypeAndStates(string eventType, IReadOnlyList<string> states) =>
        GetSeasonalEventsByTypeAndStates(eventType, states).FirstOrDefault();

    /// <summary>
    /// A running event takes precedence; a coming one is looked up only if none is running.
    /// </summary>
    public ISeasonalEvent? GetRunningOrUpcomingSeasonalEventByType(string eventType) =>
        GetActiveSeasonalEventByType(eventType) ?? InState(eventType, SeasonalEventState.COMING);

    public ISeasonalEvent? GetActiveSeasonalEventByType(string eventType) => InState(eventType, SeasonalEventState.RUNNING);

    public ISeasonalEvent? GetActiveSeasonalEventBySubType(string subType) =>
        GetSeasonalEventsForSubType(subType).Find(each => each.State == SeasonalEventState.RUNNING);

    public bool IsSeasonalEventActiveByType(string eventType) => GetActiveSeasonalEventByType(eventType) is not null;

    public bool IsSeasonalEventActiveBySubType(string subType) => GetActiveSeasonalEventBySubType(subType) is not null;

    /// <summary>
    /// A running event counts as announced even if its id was never marked, so it gets no intro
    /// after the marks are cleared.
    /// </summary>
    public bool IsAnnounced(ISeasonalEvent seasonalEvent) =>
        seasonalEvent.State == SeasonalEventState.RUNNING || model.GetAnnouncedEvents().Contains(seasonalEvent.EventId);

    public bool IsSeasonalEventQuest(IQuest quest) => GetSeasonalEvent(quest) is not null;

    /// <summary>
    /// Matches on the sub type alone, so an event in any state counts, also one that is coming or
    /// has ended.
    /// </summary>
    public ISeasonalEvent? GetSeasonalEvent(IQuest quest) =>
        string.IsNullOrEmpty(quest.SubType) ? null : GetSeasonalEventsForSubType(quest.SubType).FirstOrDefault();

    public bool DoesCurrentEventUseConditionals() =>
        GetActiveSeasonalEventByType(SeasonalEventType.CURRENCY_EVENT) is { } running
        && EventsUsingConditionals.Contains(running.CurrencyEventType);

    public bool IsSupported(string seasonalEventType) => model.IsSupported(seasonalEventType);

    public ISeasonalEvent? GetCurrencyEventOfStateNew() => InState(SeasonalEventType.CURRENCY_EVENT, SeasonalEventState.NEW);

    public ISeasonalEvent? GetTournamentOfEventStateComing() => InState(SeasonalEventType.TOURNAMENT, SeasonalEventState.COMING);

    /// <summary>
    /// Picks the smallest RemainingTime, or null if no event is coming. A coming event whose time
    /// has run out has 0 and therefore comes first.
    /// </summary>
    public ISeasonalEvent? GetNextComingEvent(string eventType) =>
        GetSeasonalEventsByTypeAndStates(eventType, [SeasonalEventState.COMING]).MinBy(each => each.RemainingTime);

    /// <summary>
    /// The limit is inclusive: with a limit of 3600, an event 3600 seconds away is returned and one
    /// 3601 seconds away gives null.
    /// </summary>
    public ISeasonalEvent? GetEventInPreviewState(string eventType, float maxTimeTillEvent) =>
        GetNextComingEvent(eventType) is { } next && next.RemainingTime <= maxTimeTillEvent ? next : null;

    public ISeasonalEvent? GetActiveSeason() =>
        GetSeasonalEventByTypeAndStates(SeasonalEventType.SEASON_PASS, SeasonalEventState.NEW_OR_RUNNING);

    private ISeasonalEvent? InState(string eventType, string state) => GetSeasonalEventByTypeAndStates(eventType, [state]);
}

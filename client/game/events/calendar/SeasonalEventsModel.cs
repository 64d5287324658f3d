namespace Tessary.Client.Game.Events.Calendar;

public interface ISeasonalEventsModelSetter
{
    /// <summary>Adds or updates the events in the list. All other events stay.</summary>
    void SetSeasonalEvents(IReadOnlyList<ISeasonalEvent> events);

    void SetSeasonalEvent(ISeasonalEvent seasonalEvent);

    void RemoveSeasonalEvent(ISeasonalEvent seasonalEvent);

    /// <summary>Marks the event as announced, so that its intro window is not shown again.</summary>
    void SetAnnounced(int eventId);
}

public interface ISeasonalEventsModelGetter
{
    IReadOnlyCollection<int> GetAnnouncedEvents();

    /// <summary>All events, in the order in which the client first heard of them.</summary>
    List<ISeasonalEvent> GetSeasonalEvents();

    /// <summary>Whether this client can play that kind of event.</summary>
    bool IsSupported(string type);
}

public sealed class SeasonalEventsModel(
    SeasonalEventsUpdatedSignal.Trigger updated, SeasonalEventFinishedSignal.Trigger finished)
    : InvalidatableModel, ISeasonalEventsModelSetter, ISeasonalEventsModelGetter
{
    /// <summary>Types of event that start without an intro window.</summary>
    public static readonly IReadOnlyList<string> NoIntroTypes = [SeasonalEventType.CAULDRON];

    private static readonly HashSet<string> SupportedEventTypes =
    [
        SeasonalEventType.CURRENCY_EVENT, SeasonalEventType.TOURNAMENT, SeasonalEventType.FELLOWSHIP_ADVENTURE,
        SeasonalEventType.CHALLENGE_EVENT, SeasonalEventType.SPIRE, SeasonalEventType.SHUFFLE_EVENT, SeasonalEventType.TILE_EVENT,
        SeasonalEventType.CAULDRON, SeasonalEventType.MERGE_EVENT, SeasonalEventType.SEASON_PASS,
    ];

    private readonly OrderedDictionary<int, ISeasonalEvent> seasonalEventsByEventId = [];
    private readonly HashSet<int> announcedEvents = [];

    public void SetSeasonalEvents(IReadOnlyList<ISeasonalEvent> events)
    {
        foreach (var each in events)
        {
            // Ignores late answers that describe an event as coming although it has already begun.
            if (each.State != SeasonalEventState.COMING || !HasBegun(each.EventId))
                seasonalEventsByEventId[each.EventId] = each;
        }

        if (events.Count > 0)
            updated.Fire();
    }

    public void SetSeasonalEvent(ISeasonalEvent seasonalEvent) => SetSeasonalEvents([seasonalEvent]);

    public void RemoveSeasonalEvent(ISeasonalEvent seasonalEvent)
    {
        if (seasonalEventsByEventId.Remove(seasonalEvent.EventId))
            finished.Fire(seasonalEvent);
    }

    public void SetAnnounced(int eventId) => announcedEvents.Add(eventId);

    public IReadOnlyCollection<int> GetAnnouncedEvents() => announcedEvents;

    public List<ISeasonalEvent> GetSeasonalEvents() => [.. seasonalEventsByEventId.Values];

    public bool IsSupported(string type) => SupportedEventTypes.Contains(type);

    public override void Invalidate()
    {
        seasonalEventsByEventId.Clear();
        announcedEvents.Clear();
    }

    private bool HasBegun(int eventId) =>
        seasonalEventsByEventId.TryGetValue(eventId, out var known) && known.State != SeasonalEventState.COMING;
}

namespace Tessary.Client.Game.Events;

/// <summary>One or all of the events were set.</summary>
public sealed class SeasonalEventsUpdatedSignal : Signal<SeasonalEventsUpdatedSignal>;

/// <summary>The event is gone.</summary>
public sealed class SeasonalEventFinishedSignal : Signal<SeasonalEventFinishedSignal, ISeasonalEvent>;

/// <summary>The server was told that the player knows of the event's start.</summary>
public sealed class SeasonalEventStartedSignal : Signal<SeasonalEventStartedSignal, ISeasonalEvent>;

using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>The currency event is over, and its windows close.</summary>
public sealed class CurrencyEventFinishedSignal : Signal<CurrencyEventFinishedSignal>;

public sealed class CurrencyEventProgressBarReachedFullSignal : Signal<CurrencyEventProgressBarReachedFullSignal>;

public sealed class CurrencyEventProgressBarAnimationFinishedSignal : Signal<CurrencyEventProgressBarAnimationFinishedSignal>;

public sealed class CurrencyEventShopClosedSignal : Signal<CurrencyEventShopClosedSignal>;

public sealed class ScrollingBackgroundAnimationSkipButtonPressedSignal
    : Signal<ScrollingBackgroundAnimationSkipButtonPressedSignal>;

public sealed class ScrollingBackgroundAnimationStartedSignal : Signal<ScrollingBackgroundAnimationStartedSignal>;

public sealed class ScrollingBackgroundAnimationFinishedSignal : Signal<ScrollingBackgroundAnimationFinishedSignal>;

public sealed class SkipEventAnimationSignal : Signal<SkipEventAnimationSignal>;

public sealed class StartedEventAnimationSignal : Signal<StartedEventAnimationSignal>;

public sealed class FinishedEventAnimationSignal : Signal<FinishedEventAnimationSignal>;

/// <summary>The event's day is over; the next has begun.</summary>
public sealed class EventEpisodeEndedSignal : Signal<EventEpisodeEndedSignal>;

/// <summary>One or all of the events were set.</summary>
public sealed class SeasonalEventsUpdatedSignal : Signal<SeasonalEventsUpdatedSignal>;

/// <summary>The event is gone.</summary>
public sealed class SeasonalEventFinishedSignal : Signal<SeasonalEventFinishedSignal, ISeasonalEvent>;

/// <summary>The server was told that the player knows of the event's start.</summary>
public sealed class SeasonalEventStartedSignal : Signal<SeasonalEventStartedSignal, ISeasonalEvent>;

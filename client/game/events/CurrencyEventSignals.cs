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

/// <summary>One day of the event is over.</summary>
public sealed class EventEpisodeEndedSignal : Signal<EventEpisodeEndedSignal>;

/// <summary>The client has received new data about one or more events.</summary>
public sealed class SeasonalEventsUpdatedSignal : Signal<SeasonalEventsUpdatedSignal>;

/// <summary>The event is over, and the client has removed its data.</summary>
public sealed class SeasonalEventFinishedSignal : Signal<SeasonalEventFinishedSignal, ISeasonalEvent>;

/// <summary>The client has confirmed the event's start to the server.</summary>
public sealed class SeasonalEventStartedSignal : Signal<SeasonalEventStartedSignal, ISeasonalEvent>;

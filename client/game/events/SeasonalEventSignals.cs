namespace Tessary.Client.Game.Events;

/// <summary>One or all of the events were set.</summary>
public sealed class SeasonalEventsUpdatedSignal : Signal<SeasonalEventsUpdatedSignal>;

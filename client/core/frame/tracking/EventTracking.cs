using System.Collections.Concurrent;

namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>An event without attributes.</summary>
public sealed class EmptyEventTracking(string eventName) : ICustomEventTracking
{
    public string GetEventName() => eventName;

    public void FillEventTrackingAttributes(Dictionary<string, object?> attributes)
    {
    }
}

/// <summary>
/// Sends analytics events to the tracker. Can be called from any thread. Until a tracker is set, events are queued.
/// </summary>
public static class EventTracking
{
    private static State Current => Stage.Current.Get<State>();

    /// <summary>Sets the tracker. Events that were queued before are sent by <see cref="SendEventsAfterSetup"/>.</summary>
    public static void Initialize(IEventTracker eventTracker) => Current.Tracker = eventTracker;

    /// <summary>
    /// Sends the event to the tracker, or queues the event if there is no tracker yet. The attributes are read when the event is
    /// sent.
    /// </summary>
    public static void LogCustomEvent(ICustomEventTracking customEvent)
    {
        var state = Current;
        if (state.Tracker is not { } tracker)
        {
            state.QueuedEvents.Enqueue(customEvent);
            return;
        }

        var attributes = new Dictionary<string, object?>();
        customEvent.FillEventTrackingAttributes(attributes);
        tracker.LogCustomEvent(customEvent.GetEventName(), attributes);
    }

    public static void LogCustomEvent(string eventName) => LogCustomEvent(new EmptyEventTracking(eventName));

    /// <summary>Sends the queued events to the tracker, oldest first.</summary>
    public static void SendEventsAfterSetup()
    {
        var state = Current;
        while (state.Tracker is not null && state.QueuedEvents.TryDequeue(out var customEvent))
            LogCustomEvent(customEvent);
    }

    private sealed class State
    {
        public volatile IEventTracker? Tracker;

        public ConcurrentQueue<ICustomEventTracking> QueuedEvents { get; } = new();
    }
}

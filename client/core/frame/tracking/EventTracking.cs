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
/// Where analytics events go. Callable from any thread and at any time: until a tracker is installed, they wait.
/// </summary>
public static class EventTracking
{
    private static State Current => Stage.Current.Get<State>();

    /// <summary>Replaces the tracker. Waiting events stay where they are until <see cref="SendEventsAfterSetup"/>.</summary>
    public static void Initialize(IEventTracker eventTracker) => Current.Tracker = eventTracker;

    /// <summary>
    /// Sends the event to the tracker, or queues it if there is none yet. Its attributes are read when it is sent.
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

    /// <summary>Hands the waiting events to the tracker, oldest first.</summary>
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

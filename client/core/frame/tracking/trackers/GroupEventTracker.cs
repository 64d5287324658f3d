namespace Tessary.Client.Core.Frame.Tracking.Trackers;

/// <summary>Hands every event to each of its members, in order.</summary>
public sealed class GroupEventTracker(params IEventTracker[] eventTrackers) : IEventTracker
{
    public void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes)
    {
        foreach (var tracker in eventTrackers)
            tracker.LogCustomEvent(eventName, customAttributes);
    }
}

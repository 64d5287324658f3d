namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>Receives analytics events, from any thread.</summary>
public interface IEventTracker
{
    /// <param name="customAttributes">Made for this one event, so the tracker may keep it.</param>
    void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes);
}

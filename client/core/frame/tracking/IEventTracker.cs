namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>Receives analytics events. Called from any thread.</summary>
public interface IEventTracker
{
    /// <param name="customAttributes">Created for this event only, so the tracker may keep the dictionary.</param>
    void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes);
}

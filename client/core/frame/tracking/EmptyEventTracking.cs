/*
 * Wraps a bare name so that EventTracking can queue and send it like other events.
 */
namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>An event without attributes.</summary>
public sealed class EmptyEventTracking(string eventName) : ICustomEventTracking
{
    public string GetEventName() => eventName;

    /// <summary>
    /// Adds nothing, so the tracker receives an empty dictionary.
    /// </summary>
    public void FillEventTrackingAttributes(Dictionary<string, object?> attributes)
    {
    }
}

/*
 * Turns an analytics event into the name of a counter, and passes it with the value 1 to
 * TrackCustomEventCommand. Names are built on the main thread only, because all events share one
 * builder and one list.
 */
using System.Globalization;
using System.Text;

namespace Tessary.Client.Core.Frame.Tracking.Counters;

/// <summary>
/// Counts events by name and attributes. A counter is named "Name.key_value.key_value", with the keys in alphabetical order.
/// </summary>
public sealed class GraphiteEventTracker(IMainThreadChecker mainThreadChecker, TrackCustomEventCommand trackCustomEvent)
    : IEventTracker
{
    private readonly StringBuilder identifierBuilder = new();
    private readonly List<KeyValuePair<string, object?>> sortedAttributes = [];

    /// <summary>
    /// From another thread, the event is queued and its dictionary is read only later, so the
    /// caller must not change it after the call.
    /// </summary>
    public void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes)
    {
        if (mainThreadChecker.IsOnMainThread())
            Count(eventName, customAttributes);
        else
            MainThreadQueueService.QueueOnMainThread(() => Count(eventName, customAttributes));
    }

    /// <summary>
    /// The invariant culture keeps the text of a number independent of the device's language.
    /// </summary>
    private static string Filtered(object? value) =>
        (Convert.ToString(value ?? "null", CultureInfo.InvariantCulture) ?? "").OnlyAlphaNumericAndUnderscore();

    private void Count(string eventName, Dictionary<string, object?> attributes)
    {
        identifierBuilder.Clear().Append(Filtered(eventName));
        sortedAttributes.Clear();
        sortedAttributes.AddRange(attributes);
        // Makes the name independent of the order of insertion: ForceDownload adds gameState
        // first, but its counter begins with
        // "ForceDownload.downloadTrigger_MissingBuilding.gameState_".
        sortedAttributes.Sort(static (one, other) => string.CompareOrdinal(one.Key, other.Key));
        foreach (var (key, value) in sortedAttributes)
            identifierBuilder.Append('.').Append(Filtered(key)).Append('_').Append(Filtered(value));
        // Releases the attribute values, which the list would otherwise hold until the next event.
        sortedAttributes.Clear();
        trackCustomEvent.Execute(identifierBuilder.ToString(), 1);
    }
}

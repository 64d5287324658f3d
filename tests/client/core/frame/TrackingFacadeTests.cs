/*
 * Checks what tracking calls do when they are made before any tracker exists. Errors and events
 * are held back and reach the RecordingTracker made later, while an early breadcrumb is dropped.
 */
namespace Tessary.Client.Tests.Core.Frame;

public sealed class TrackingFacadeTests
{
    [Fact]
    public void Errors_and_events_wait_for_a_tracker_but_breadcrumbs_do_not()
    {
        using var host = new HeadlessHost();
        var late = new Counted { Count = 1 };
        ErrorTracking.RecordException("First", "");
        ErrorTracking.RecordException("Second", "");
        // The unclosed brace is no valid format string, and logging it must not throw.
        ErrorTracking.LogFormat("{broken");
        EventTracking.LogCustomEvent(late);
        // Sending without a tracker must not empty the queues, or the asserts below would find
        // nothing.
        ErrorTracking.SendEventsAfterSetup();
        EventTracking.SendEventsAfterSetup();
        // Attributes are read on delivery, so the waiting event reports 2 and not 1.
        late.Count = 2;

        var tracker = new RecordingTracker();
        EventTracking.LogCustomEvent("Plain");
        TagLog.Log<Tags.VideoAds.AdNetwork>("Show");

        Assert.Equal(["First", "Second"], tracker.ErrorNames);
        Assert.Equal(["[VideoAds][AdNetwork] Show"], tracker.Breadcrumbs);
        Assert.Equal(
            ["Counted [count, 2]", "Plain "], tracker.Events.Select(each => $"{each.Name} {string.Concat(each.Attributes)}"));
    }

    private sealed class Counted : ICustomEventTracking
    {
        public int Count { get; set; }

        public string GetEventName() => "Counted";

        public void FillEventTrackingAttributes(Dictionary<string, object?> attributes) => attributes["count"] = Count;
    }
}

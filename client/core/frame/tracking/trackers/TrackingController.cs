using Tessary.Client.Core.Frame.Tracking.Counters;

namespace Tessary.Client.Core.Frame.Tracking.Trackers;

/// <summary>Puts the build's trackers behind the facades, and hands them what was recorded before they existed.</summary>
public sealed class TrackingController : QuorController, IInitializable
{
    private readonly Lazy<IGraphiteRequestService> graphiteRequestService;

    public TrackingController(
        IErrorTracker errorTracker, IEventTracker eventTracker, Lazy<IGraphiteRequestService> graphiteRequestService)
    {
        ErrorTracking.Initialize(errorTracker);
        EventTracking.Initialize(eventTracker);
        this.graphiteRequestService = graphiteRequestService;
    }

    public void Initialize()
    {
        ErrorTracking.SendEventsAfterSetup();
        EventTracking.SendEventsAfterSetup();
    }

    public void LogToGraphite(string eventIdentifier, double value) =>
        graphiteRequestService.Value.SendRequest(eventIdentifier, (float)value);
}

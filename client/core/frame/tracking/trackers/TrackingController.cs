using Tessary.Client.Core.Frame.Tracking.Counters;

namespace Tessary.Client.Core.Frame.Tracking.Trackers;

/// <summary>
/// Gives <see cref="ErrorTracking"/> and <see cref="EventTracking"/> their trackers. Then sends the errors and events that were
/// queued before.
/// </summary>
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

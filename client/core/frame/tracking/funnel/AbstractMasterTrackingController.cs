using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>
/// Reports one kind of event to the master server that was selected when the controller was created. The player sees no errors.
/// If the previous report is still being sent, the new event is dropped.
/// </summary>
public abstract class AbstractMasterTrackingController(string trackingName, string endpoint)
    : HttpRequestResponseController<SuccessVO, Market, object?>(CallOf(trackingName, endpoint))
{
    private static readonly BaseBackendRequestSettings TrackToMasterSettings =
        new(timeout: TimeSpan.FromSeconds(30), shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    private Market? market;

    public override void OnSuccess(SuccessVO responseVO, Market server, object? param)
    {
    }

    protected void TrackToMaster(AbstractVO request)
    {
        if (market is not null)
            SendHttpRequest(request, market, null, TrackToMasterSettings);
    }

    private static PreLoginCall CallOf(string trackingName, string endpoint)
    {
        var problem = "Could not track " + trackingName;
        return new PreLoginCall(endpoint, problem, problem, trackingName, problem);
    }

    [Inject]
    private void Initialize(IMarketModelDataProvider markets) => market = markets.GetSelectedMarket();
}

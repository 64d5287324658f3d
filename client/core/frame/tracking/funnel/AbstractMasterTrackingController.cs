using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Frame.Tracking.Funnel;

/// <summary>
/// Tells the selected market one kind of fact. Failures show nothing, and a fact that overlaps the last one is dropped.
/// </summary>
public abstract class AbstractMasterTrackingController(string trackingName, string endpoint)
    : HttpRequestResponseController<SuccessVO, Market, object?>
{
    private static readonly BaseBackendRequestSettings TrackToMasterSettings =
        new(timeout: TimeSpan.FromSeconds(30), shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    private IMarketModelDataProvider markets = null!;

    private string ErrorMessage => "Could not track " + trackingName;

    public override void OnSuccess(SuccessVO responseVO, Market server, object? param)
    {
    }

    protected override string GetEndpoint() => endpoint;

    protected override string GetRequestStatusNotOkLogText() => ErrorMessage;

    protected override string GetRequestStatusNotOkErrorMessage() => ErrorMessage;

    protected override string GetResponseProblemMessage() => ErrorMessage;

    protected override string GetStopwatchId() => trackingName;

    protected void TrackToMaster(AbstractVO request)
    {
        if (markets.GetSelectedMarket() is { } market)
            SendHttpRequest(request, market, null, TrackToMasterSettings);
    }

    [Inject]
    private void Initialize(IMarketModelDataProvider marketModel) => markets = marketModel;
}

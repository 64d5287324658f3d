using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.ServerLog;

namespace Tessary.Client.Core.Frame.Startup;

/// <summary>
/// Requests the start-up data, which contains the complete state of the player, and later fills the models from it.
/// </summary>
public sealed class StartupDataController(
    Container container,
    IStartupModelSetters startupModel,
    IPerformanceTrackerService performance,
    TrackDownloadFinishCommand trackDownloadFinish,
    StartupDataMissingSignal.Trigger missing) : QuorController
{
    private const string STARTUP_STOPWATCH_LABEL_PREFIX = "StartupController : ";

    private static readonly BaseBackendRequestSettings STARTUP_REQUEST_SETTINGS =
        new(numberOfSilentRetries: 1, shouldShowRetryPopup: true, timeout: TimeSpan.FromSeconds(30));

    private readonly IStartupParser[] parsers =
        [.. FeatureParts.Find<IStartupParser>().Select(type => (IStartupParser)container.Create(type))];

    private StartupVO? startupVO;
    private IPerformanceStopwatch? startupDataLoadingWatch;

    public void RequestStartupData()
    {
        startupVO = null;
        startupDataLoadingWatch = performance.CreateStopwatch(STARTUP_STOPWATCH_LABEL_PREFIX + "Loading");
        MessageBus.SendBackendMessage(
            new BaseRequestCallback(OnAnswered), STARTUP_REQUEST_SETTINGS, new RequestStartupServiceGetData());
        MessageBus.SendBackendMessage(new RequestMobileServiceGetSocketInfo(), new RequestAmbrinServiceGetData());
    }

    public void ProcessStartupData()
    {
        if (startupVO is not { } startup)
        {
            ErrorTracking.RecordException("StartupVO is null", "StartupVO is null when trying to ProcessStartupData");
            return;
        }

        foreach (var parser in parsers)
        {
            using (performance.CreateStopwatch(STARTUP_STOPWATCH_LABEL_PREFIX + parser.GetType().Name))
                parser.Parse(startup);
        }

        startupModel.SetStartupProcessed();
        startupVO = null;
    }

    protected override void SubscribeToBus() => Subscribe<ResponseStartupServiceGetData>(HandleStartupResponse);

    protected override void Invalidate()
    {
        startupVO = null;
        startupDataLoadingWatch = null;
    }

    private void HandleStartupResponse(ResponseStartupServiceGetData response)
    {
        if (response.ResponseData is null)
            return;
        startupVO = response.ResponseData;
        startupModel.SetStartupReceived();
        startupDataLoadingWatch?.End();
        trackDownloadFinish.Execute(DownloadCategory.city_data, 0, startupDataLoadingWatch?.Duration() ?? 0);
        startupDataLoadingWatch = null;
    }

    private void OnAnswered()
    {
        if (startupDataLoadingWatch is not null)
            missing.Fire();
    }
}
